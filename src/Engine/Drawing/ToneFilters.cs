/*
 * Turns a Tone into one Skia colour filter and keeps it for the next time the same look is asked
 * for. Equal tones share a filter, since Tone compares by value.
 */
using SkiaSharp;

namespace Fair.Engine;

/// <summary>The colour filter of each look in use.</summary>
internal sealed class ToneFilters
{
    private const int MOST_KEPT = 512;

    private static readonly float[] grey =
    [
        0.299f, 0.587f, 0.114f, 0, 0,
        0.299f, 0.587f, 0.114f, 0, 0,
        0.299f, 0.587f, 0.114f, 0, 0,
        0, 0, 0, 1, 0,
    ];

    private readonly Dictionary<Tone, SKColorFilter> known = [];

    public SKColorFilter? Of(Tone inTone)
    {
        if (inTone.IsPlain) return null;
        if (known.TryGetValue(inTone, out var filter)) return filter;
        // The whole store is emptied when a new look finds 512 in it. Nothing here disposes the
        // filters, so one already handed out still works.
        if (known.Count >= MOST_KEPT) known.Clear();
        return known[inTone] = Make(inTone);
    }

    private static SKColorFilter Make(Tone inTone)
    {
        // Each step wraps the one before, in the order grey, tint, shine, wash: a tint colours the
        // grey picture, and a full wash covers everything.
        SKColorFilter? filter = inTone.IsGrey ? SKColorFilter.CreateColorMatrix(grey) : null;
        if (inTone.Tint is { } tint) filter = Over(SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate), filter);
        if (inTone.Shine is { } shine) filter = Over(Light(shine), filter);
        if (inTone.Wash is { } wash) filter = Over(SKColorFilter.CreateBlendMode(wash, SKBlendMode.SrcATop), filter);
        return filter!;
    }

    /// <summary>Twice as bright where it shines fully.</summary>
    private static SKColorFilter Light(SKColor inShine)
    {
        // A part of 255 with an alpha of 128 gives 1 + 255 * 128 / 65025, about 1.5. Black stays
        // black, because it is only multiplied.
        float Gain(byte inPart) => 1 + inPart * inShine.Alpha / (255f * 255f);
        return SKColorFilter.CreateColorMatrix(
        [
            Gain(inShine.Red), 0, 0, 0, 0,
            0, Gain(inShine.Green), 0, 0, 0,
            0, 0, Gain(inShine.Blue), 0, 0,
            0, 0, 0, 1, 0,
        ]);
    }

    private static SKColorFilter Over(SKColorFilter inOuter, SKColorFilter? inInner) =>
        inInner == null ? inOuter : SKColorFilter.CreateCompose(inOuter, inInner);
}
