using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>All trails and beams of a field or screen, drawn together.</summary>
public sealed class Streaks() : Upright("Streaks")
{
    private readonly List<Streak> streaks = [];
    private readonly StripBatch batch = new();
    private readonly List<Vector2> places = [];

    /// <summary>A trail behind a node; it ends when the node hides.</summary>
    public Streak Follow(Node inCarrier, StreakStyle inStyle) => Add(new Streak(this, inStyle, inCarrier));

    /// <summary>A beam that stands until it is ended, then fades.</summary>
    public Streak Beam(StreakStyle inStyle, params ReadOnlySpan<Vector2> inPlaces)
    {
        var beam = Add(new Streak(this, inStyle, null));
        beam.Through(inPlaces);
        return beam;
    }

    protected override void OnLateUpdate()
    {
        float delta = IsOnField ? Clock.Delta : Clock.UnscaledDelta;
        for (int i = streaks.Count - 1; i >= 0; i--)
        {
            streaks[i].Step(delta);
            if (streaks[i].IsOver) streaks.RemoveAt(i);
        }
    }

    protected override void OnDraw(Painter inPainter)
    {
        foreach (var streak in streaks)
        {
            places.Clear();
            foreach (var (place, _) in streak.Points) places.Add(place);
            Add(inPainter, streak, streak.Style.Width, streak.Style.Color);
            if (streak.Style.Core is { } core) Add(inPainter, streak, streak.Style.Width * 0.45f, core);
        }
        batch.Draw(inPainter);
    }

    private void Add(Painter inPainter, Streak inStreak, float inWidth, SKColor inColor) =>
        batch.Add(inPainter, CollectionsMarshal.AsSpan(places), inWidth, inColor.WithAlpha((byte)(inColor.Alpha * inStreak.Alpha)), inStreak.Style.IsTapered);

    private Streak Add(Streak inStreak)
    {
        streaks.Add(inStreak);
        return inStreak;
    }
}
