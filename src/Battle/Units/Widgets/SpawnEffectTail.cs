using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>A light that flies to where a new unit will stand, from below the view or from those who became it. A pause brings it there at once.</summary>
public sealed class SpawnEffectTail(int inGrade, float inHeight = 3.2f) : FlyingLight(Shade.Grade(inGrade), inHeight)
{
    private const float SECONDS = 0.2f, BELOW_VIEW = 5;

    private static BattleManager Battle => BattleManager.Instance;

    protected override bool IsCut => Battle.isPause;

    public void PlayEffect(Vector2 inTargetPos, Action? inCallback, Vector2? inStartPos = null) =>
        Fly(inStartPos ?? Battle.Field.Camera.Position - new Vector2(0, BELOW_VIEW), inTargetPos, SECONDS, inCallback);

    protected override void GoBack() => Battle.Despawn(this);
}
