using System.Numerics;

namespace Fair.Game.Battle.Effects;

/// <summary>Flies in an arc. Its speed counts along the ground, so a higher aim takes no longer.</summary>
public sealed class ArchProjectile(ProjectileRow inRow) : ProjectileBase(inRow)
{
    protected override void Fly(float inDelta)
    {
        if (mainTarget is { } target) targetPos = target.WorldPosition;
        var (from, to, place) = (spawnPos, targetPos, WorldPosition);
        float step = Row.Speed * inDelta;
        var next = to.X == from.X ? StraightUp(place, to, step) : Along(from, to, Towards(place.X, to.X, step));
        if (next != place) Rotation = MathF.Atan2(next.Y - place.Y, next.X - place.X) * (180 / MathF.PI);
        WorldPosition = next;
        if (Vector2.DistanceSquared(next, to) < 1e-10f) OnComplete();
    }

    private Vector2 Along(Vector2 inFrom, Vector2 inTo, float inX)
    {
        float share = Math.Clamp((inX - inFrom.X) / (inTo.X - inFrom.X), 0, 1);
        return inX == inTo.X ? inTo : new Vector2(inX, inFrom.Y + (inTo.Y - inFrom.Y) * share + 4 * Row.Arc * share * (1 - share));
    }

    /// <summary>With the aim right above or below there is no way along the ground to measure an arc by.</summary>
    private static Vector2 StraightUp(Vector2 inPlace, Vector2 inTo, float inStep) => new(inTo.X, Towards(inPlace.Y, inTo.Y, inStep));

    private static float Towards(float inFrom, float inTo, float inStep) =>
        MathF.Abs(inTo - inFrom) <= inStep ? inTo : inFrom + MathF.CopySign(inStep, inTo - inFrom);
}
