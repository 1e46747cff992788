using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <summary>A unit in sight of somebody, and how far away it was when last measured.</summary>
public sealed class FindTargetData
{
    public FindTargetData(UnitBase inTargetUnit, Vector2 inFinderPos)
    {
        TargetUnit = inTargetUnit;
        UpdateDistance(inFinderPos);
    }

    public UnitBase TargetUnit { get; }

    public float Distance { get; private set; }

    public float DistanceX { get; private set; }

    public float DistanceY { get; private set; }

    public void UpdateDistance(Vector2 inFinderPos)
    {
        var way = TargetUnit.WorldPosition - inFinderPos;
        (DistanceX, DistanceY, Distance) = (Math.Abs(way.X), Math.Abs(way.Y), way.Length());
    }
}
