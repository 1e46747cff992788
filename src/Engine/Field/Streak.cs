using System.Numerics;

namespace Fair.Engine;

/// <summary>One trail behind something that moves, or one beam through given points.</summary>
public sealed class Streak
{
    private readonly List<(Vector2 Place, float Age)> points = [];
    private readonly Streaks home;
    private float fading;

    internal Streak(Streaks inHome, StreakStyle inStyle, Node? inCarrier) => (home, Style, Carrier) = (inHome, inStyle, inCarrier);

    public StreakStyle Style { get; set; }

    /// <summary>No longer carried on; it fades and is forgotten.</summary>
    public bool IsEnding { get; private set; }

    internal Node? Carrier { get; }

    /// <summary>In the home's measures, the oldest first.</summary>
    internal IReadOnlyList<(Vector2 Place, float Age)> Points => points;

    internal float Alpha => Carrier != null || !IsEnding ? 1 : 1 - fading / Style.Seconds;

    internal bool IsOver => IsEnding && (Carrier != null ? points.Count < 2 : fading >= Style.Seconds);

    /// <summary>Lays a beam anew; the places are beside the layer, on the field or the screen.</summary>
    public void Through(params ReadOnlySpan<Vector2> inPlaces)
    {
        points.Clear();
        foreach (var place in inPlaces) points.Add((home.ToInside(place), 0));
    }

    public void End() => IsEnding = true;

    internal void Step(float inDelta)
    {
        if (IsEnding) fading += inDelta;
        if (Carrier == null) return;
        for (int i = 0; i < points.Count; i++) points[i] = points[i] with { Age = points[i].Age + inDelta };
        while (points.Count > 0 && points[0].Age > Style.Seconds) points.RemoveAt(0);
        if (!Carrier.IsLive) IsEnding = true;
        else if (!IsEnding && inDelta > 0) points.Add((home.ToInside(Carrier.WorldPosition), 0));
    }
}
