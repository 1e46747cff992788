using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>Damage, healing and coins as they float up from a fight: hundreds at once, each a place in one list.</summary>
public sealed class FloatingTexts(int inMost = 256) : Upright("FloatingTexts")
{
    private const float POP_SECONDS = 0.16f;
    private const float LINE = 1.1f;
    private const float GAP = 8;
    private const int ROWS = 3;
    private const float LIFT_SPEED = 18;

    /// <summary>An icon and its place before the text, for each pixel of the letters.</summary>
    private const float ICON = 1.2f, BEFORE = 1.15f;

    /// <summary>Numbers of one place stand in three columns, the middle one first.</summary>
    private static readonly int[] columns = [0, 1, -1];

    private readonly List<Floating> floating = [];
    private readonly Dictionary<TextStyle, FloatingLetters> letters = [];
    private double time;

    public int Count => floating.Count;

    /// <summary>
    /// The place is beside this node, on the field or the screen, and the text is never cut off at a side of the screen. Where others stand already,
    /// it takes the emptiest column and they move up a line; those at the top go. The oldest text makes room when there are too many.
    /// </summary>
    public void Show(string inText, Vector2 inAt, FloatingStyle inStyle)
    {
        if (floating.Count >= inMost) floating.RemoveAt(0);
        var size = new Vector2(LettersOf(inStyle.Text).WidthOf(inText), inStyle.Text.Size * LINE);
        var text = new Floating(inText, inStyle, size, time) { Place = ToInside(inAt) };
        var (middle, widest, least) = (text.Place, 0f, int.MaxValue);
        foreach (var other in floating)
            if (other.IsInWayOf(middle, size)) widest = Math.Max(widest, other.Size.X);
        foreach (int column in columns)
        {
            var place = middle + new Vector2(column * ((size.X + widest) / 2 + GAP), column == 0 ? 0 : size.Y / 2); // on one line they would read as one number
            place.X = ToScreen(place.X, text);
            int crowd = floating.Count(other => other.IsInWayOf(place, size));
            if (crowd >= least) continue;
            (least, text.Place) = (crowd, place);
        }
        if (least > 0) MakeRoom(text);
        floating.Add(text);
    }

    /// <summary>The oldest makes room for a new one, if it could be read for so long.</summary>
    public bool DropOldest(float inSeconds)
    {
        if (floating.Count == 0 || time - floating[0].Start < inSeconds) return false;
        floating.RemoveAt(0);
        return true;
    }

    protected override void OnUpdate()
    {
        float delta = IsOnField ? Clock.Delta : Clock.UnscaledDelta;
        time += delta;
        floating.RemoveAll(text => text.Start + text.Style.Seconds <= time);
        foreach (var text in floating) text.Lift += (text.Row * text.Size.Y - text.Lift) * Math.Min(1, LIFT_SPEED * delta);
    }

    protected override void OnDraw(Painter inPainter)
    {
        foreach (var text in floating)
        {
            float age = (float)(time - text.Start), share = age / text.Style.Seconds;
            if (share >= 1) continue;
            float pop = Math.Min(1, age / POP_SECONDS);
            float scale = 1 + (text.Style.Pop - 1) * MathF.Sin(pop * MathF.PI);
            var place = new Vector2(ToScreen(text.Place.X, text, scale), text.Place.Y - text.Style.Rise * Ease.Out.At(share) - text.Lift);
            inPainter.Push(Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(place), Math.Min(1, 3 * (1 - share)));
            if (text.Style.Behind is { } behind) DrawBehind(inPainter, Pictures.Get(behind));
            var letters = LettersOf(text.Style.Text);
            letters.Draw(inPainter, text.Text);
            if (text.Style.Icon is { } icon) DrawBefore(inPainter, Pictures.Get(icon), letters.WidthOf(text.Text), text.Style.Text.Size);
            inPainter.Pop();
        }
    }

    /// <summary>The nearest place at which all of it is seen.</summary>
    private float ToScreen(float inX, Floating inText, float inScale = 1)
    {
        Matrix3x2.Invert(StageMatrix, out var toHere);
        float half = inScale * (inText.Size.X + inText.Style.Text.OutlineWidth) / 2;
        float icon = inText.Style.Icon == null ? 0 : inScale * BEFORE * ICON * inText.Style.Text.Size;
        float left = Vector2.Transform(default, toHere).X + half + icon, right = Vector2.Transform(new Vector2(Fair.Engine.Stage.Width, 0), toHere).X - half;
        return Math.Clamp(inX, left, Math.Max(left, right));
    }

    private void MakeRoom(Floating inNew)
    {
        for (int i = floating.Count - 1; i >= 0; i--)
            if (floating[i].IsInWayOf(inNew.Place, inNew.Size) && ++floating[i].Row >= ROWS) floating.RemoveAt(i);
    }

    private static void DrawBehind(Painter inPainter, Picture inPicture)
    {
        var size = inPicture.Size;
        inPainter.DrawPicture(inPicture, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y));
    }

    private static void DrawBefore(Painter inPainter, Picture inIcon, float inWidth, float inTextSize)
    {
        float size = inTextSize * ICON;
        inPainter.DrawPicture(inIcon, SKRect.Create(-inWidth / 2 - size * BEFORE, -size / 2, size, size));
    }

    private FloatingLetters LettersOf(TextStyle inStyle)
    {
        if (!letters.TryGetValue(inStyle, out var found)) letters[inStyle] = found = new FloatingLetters(inStyle);
        return found;
    }

    private sealed record Floating(string Text, FloatingStyle Style, Vector2 Size, double Start)
    {
        public Vector2 Place { get; set; }

        /// <summary>How many came after it in its column.</summary>
        public int Row { get; set; }

        public float Lift { get; set; }

        public bool IsInWayOf(Vector2 inPlace, Vector2 inSize) =>
            Math.Abs(Place.X - inPlace.X) < 0.45f * (Size.X + inSize.X) && Math.Abs(Place.Y - inPlace.Y) < 0.5f * (Size.Y + inSize.Y);
    }
}
