using System.Numerics;

namespace Fair.Engine;

/// <summary>One trail behind something that moves. It ends when that hides, fades and is forgotten.</summary>
internal sealed class Streak(Streaks inHome, StreakStyle inStyle, Node inCarrier)
{
    private readonly List<(Vector2 Place, float Age)> points = [];
    private bool isEnding;

    public StreakStyle Style => inStyle;

    /// <summary>In the home's measures, the oldest first.</summary>
    public IReadOnlyList<(Vector2 Place, float Age)> Points => points;

    public bool IsOver => isEnding && points.Count < 2;

    public void Step(float inDelta)
    {
        for (int i = 0; i < points.Count; i++) points[i] = points[i] with { Age = points[i].Age + inDelta };
        while (points.Count > 0 && points[0].Age > Style.Seconds) points.RemoveAt(0);
        if (!inCarrier.IsLive) isEnding = true;
        else if (!isEnding && inDelta > 0) points.Add((inHome.ToInside(inCarrier.WorldPosition), 0));
    }
}
