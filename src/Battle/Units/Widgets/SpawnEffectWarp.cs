using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>A ring on the ground in the colour of a grade, where a unit arrives or changes its place.</summary>
public sealed class SpawnEffectWarp(int inGrade) : WideningRing(Shade.Grade(inGrade).Top, new Vector2(90, 29))
{
    protected override bool IsHeld => BattleManager.Instance.isPause;

    public void PlayEffect(float inDurationSec, Action? inCallback = null) => Play(inDurationSec, inCallback);

    protected override void GoBack() => BattleManager.Instance.Despawn(this);
}
