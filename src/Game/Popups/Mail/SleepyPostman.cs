/*
 * Draws a dozing figure with three letters that rise above it in a loop. Each update works out
 * their place, opacity and size from the clock alone, so no state is kept between updates.
 */
using System.Numerics;

namespace Fair.Game.Popups;

/// <summary>There is nothing to deliver, so the postman sleeps.</summary>
internal sealed class SleepyPostman : Node
{
    private const float SCALE = 2.4f, BREATH = 3.4f;
    private const int SNORES = 3;

    private readonly Label[] snores = [.. Enumerable.Range(0, SNORES).Select(static i => new Label("z", Lettering.Name.At(44 + 14 * i).In(Colors.Haze)))];

    public SleepyPostman()
    {
        var figure = new Figure("105204") { Scale = new Vector2(SCALE) };
        figure.Play("Doze");
        Add(figure);
        Add(snores);
    }

    /// <summary>They rise from his head, one after another, and fade.</summary>
    protected override void OnUpdate()
    {
        for (int i = 0; i < SNORES; i++)
        {
            // Runs from 0 to 1, a third apart for each letter: at a RealTime of 1.7 the three
            // stand at 0.5, 0.83 and 0.17. The opacity below is 0 at both ends, which hides the
            // jump back.
            float way = (float)(Clock.RealTime / BREATH + (float)i / SNORES) % 1;
            snores[i].Position = new Vector2(86 + 90 * way + 12 * MathF.Sin(way * 9), -290 - 150 * way);
            snores[i].Alpha = MathF.Sin(way * MathF.PI);
            snores[i].Scale = new Vector2(0.6f + 0.5f * way);
        }
    }
}
