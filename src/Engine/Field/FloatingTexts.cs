using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>Damage, healing and coins as they float up from a fight: hundreds at once, each a place in one list.</summary>
public sealed class FloatingTexts(int inMost = 256) : Upright("FloatingTexts")
{
    private const float POP_SECONDS = 0.16f;
    private const float BESIDE = 16;

    private readonly Queue<Floating> floating = [];
    private readonly Dictionary<TextStyle, FloatingLetters> letters = [];
    private double time;
    private int number;

    public int Count => floating.Count;

    /// <summary>The place is beside this node, on the field or the screen. The oldest text makes room when there are too many.</summary>
    public void Show(string inText, Vector2 inAt, FloatingStyle inStyle)
    {
        if (floating.Count >= inMost) floating.Dequeue();
        float aside = BESIDE * MathF.Sin(++number * 2.4f); // two that come together stay readable
        floating.Enqueue(new Floating(inText, inStyle, ToInside(inAt) + new Vector2(aside, 0), time));
    }

    public void Stop() => floating.Clear();

    protected override void OnUpdate()
    {
        time += IsOnField ? Clock.Delta : Clock.UnscaledDelta;
        while (floating.TryPeek(out var oldest) && oldest.Start + oldest.Style.Seconds <= time) floating.Dequeue();
    }

    protected override void OnDraw(Painter inPainter)
    {
        foreach (var text in floating)
        {
            float age = (float)(time - text.Start), share = age / text.Style.Seconds;
            if (share >= 1) continue;
            float pop = Math.Min(1, age / POP_SECONDS);
            float scale = 1 + (text.Style.Pop - 1) * MathF.Sin(pop * MathF.PI);
            var place = text.Place - new Vector2(0, text.Style.Rise * Ease.Out.At(share));
            inPainter.Push(Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(place), Math.Min(1, 3 * (1 - share)));
            if (text.Style.Behind is { } behind) DrawBehind(inPainter, Pictures.Get(behind));
            var letters = LettersOf(text.Style.Text);
            letters.Draw(inPainter, text.Text);
            if (text.Style.Icon is { } icon) DrawBefore(inPainter, Pictures.Get(icon), letters.WidthOf(text.Text), text.Style.Text.Size);
            inPainter.Pop();
        }
    }

    private static void DrawBehind(Painter inPainter, Picture inPicture)
    {
        var size = inPicture.Size;
        inPainter.DrawPicture(inPicture, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y));
    }

    private static void DrawBefore(Painter inPainter, Picture inIcon, float inWidth, float inTextSize)
    {
        float size = inTextSize * 1.2f;
        inPainter.DrawPicture(inIcon, SKRect.Create(-inWidth / 2 - size * 1.15f, -size / 2, size, size));
    }

    private FloatingLetters LettersOf(TextStyle inStyle)
    {
        if (!letters.TryGetValue(inStyle, out var found)) letters[inStyle] = found = new FloatingLetters(inStyle);
        return found;
    }

    private readonly record struct Floating(string Text, FloatingStyle Style, Vector2 Place, double Start);
}
