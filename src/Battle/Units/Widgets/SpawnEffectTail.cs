using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>A light that flies from below the view to where a new unit will stand. A pause brings it there at once.</summary>
public sealed class SpawnEffectTail(int inGrade) : FlyingLight(Shade.Grade(inGrade), 3.2f)
{
    private const float SECONDS = 0.2f, BELOW_VIEW = 5;

    private static BattleManager Battle => BattleManager.Instance;

    protected override bool IsCut => Battle.isPause;

    public void PlayEffect(Vector2 inTargetPos, Action? inCallback) =>
        Fly(Battle.Field.Camera.Position - new Vector2(0, BELOW_VIEW), inTargetPos, SECONDS, inCallback);

    protected override void GoBack() => Battle.Despawn(this);
}
