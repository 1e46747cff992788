/*
 * Keeps the trails of moving nodes, ages and extends them in the late update, and draws them
 * through one shared strip batch. Each trail collects its own points; here they are only copied
 * out, and trails that are over are dropped.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>All trails of a field or screen, drawn together.</summary>
public sealed class Streaks() : Upright("Streaks")
{
    private readonly List<Streak> streaks = [];
    private readonly StripBatch batch = new();
    /// <summary>
    /// Refilled for each trail to spare a new list. The batch reads it through a span, so it must
    /// not change during Add.
    /// </summary>
    private readonly List<Vector2> places = [];

    /// <summary>A trail behind a node; it ends when the node hides.</summary>
    public void Follow(Node inCarrier, StreakStyle inStyle) => streaks.Add(new Streak(this, inStyle, inCarrier));

    protected override void OnLateUpdate()
    {
        float delta = IsOnField ? Clock.Delta : Clock.UnscaledDelta;
        // Backwards, so that removing one does not skip the next.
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
            Add(inPainter, streak.Style.Width, streak.Style.Color);
            // Added after the wide band, so it lies on top: a width of 20 gets a core of 9.
            if (streak.Style.Core is { } core) Add(inPainter, streak.Style.Width * 0.45f, core);
        }
        batch.Draw(inPainter);
    }

    private void Add(Painter inPainter, float inWidth, SKColor inColor) =>
        batch.Add(inPainter, CollectionsMarshal.AsSpan(places), inWidth, inColor, isTapered: true);
}
