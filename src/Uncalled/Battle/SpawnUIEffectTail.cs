using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>A light that flies over the screen, whatever happens on the field. Its children are what it carries.</summary>
public sealed class SpawnUIEffectTail(Shade inShade) : FlyingLight(inShade, -450)
{
    private const float SECONDS = 0.2f;

    private bool isUpright;

    /// <param name="imageRotFix">What it carries stays upright and does not look along the way.</param>
    public void PlayEffect(Vector2 inStartPos, Vector2 inTargetPos, Action? inCallback = null, bool imageRotFix = false)
    {
        isUpright = imageRotFix;
        Rotation = 0;
        Fly(inStartPos, inTargetPos, SECONDS, inCallback);
    }

    protected override void Turn(Vector2 inWay)
    {
        if (!isUpright) base.Turn(inWay);
    }

    protected override void GoBack() => this.DespawnObject();
}
