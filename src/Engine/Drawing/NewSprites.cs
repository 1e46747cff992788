using SkiaSharp;

namespace Fair.Engine;

/// <summary>Sprites that have their image already but not its pixels: each drawing is noted down first, then all cores paint them together.</summary>
internal sealed class NewSprites
{
    /// <summary>From so many pixels on a sprite is painted in strips.</summary>
    private const int LARGE = 500 * 500;

    private readonly List<Unpainted> waiting = [];

    /// <summary>A drawing may show other new sprites, whose turn is before its own.</summary>
    private int turn;

    /// <param name="inBounds">The room the drawing needs, in its own measures.</param>
    public Sprite Add(SKRect inBounds, float inScale, Action<SKCanvas> inDraw)
    {
        const float LARGEST = 4096;
        float scale = Math.Min(inScale, LARGEST / Math.Max(1, Math.Max(inBounds.Width, inBounds.Height)));
        int left = (int)MathF.Floor(inBounds.Left * scale) - 1, top = (int)MathF.Floor(inBounds.Top * scale) - 1;
        int right = (int)MathF.Ceiling(inBounds.Right * scale) + 1, bottom = (int)MathF.Ceiling(inBounds.Bottom * scale) + 1;
        var size = new SKImageInfo(right - left, bottom - top, SKColorType.Bgra8888, SKAlphaType.Premul);
        int around = turn;
        turn = 0;
        try
        {
            using var notes = new SKPictureRecorder();
            var canvas = notes.BeginRecording(SKRect.Create(size.Width, size.Height), useRTree: size.Width * size.Height >= LARGE);
            canvas.Clear();
            canvas.Translate(-left, -top);
            canvas.Scale(scale);
            inDraw(canvas);
            var pixels = SKData.Create(size.BytesSize64);
            var sprite = new Sprite(SKImage.FromPixels(size, pixels, size.RowBytes), new SKRect(left / scale, top / scale, right / scale, bottom / scale)) { Turn = turn + 1 };
            waiting.Add(new Unpainted(sprite, notes.EndRecording(), size, pixels));
            return sprite;
        }
        finally
        {
            turn = around;
        }
    }

    /// <summary>What is being noted down shows this sprite.</summary>
    public void Use(Sprite inSprite) => turn = Math.Max(turn, inSprite.Turn);

    public void Paint()
    {
        if (waiting.Count == 0) return;
        foreach (var together in waiting.GroupBy(static one => one.Sprite.Turn).OrderBy(static one => one.Key))
        {
            var pieces = together.SelectMany(static one => one.Pieces).ToArray();
            AllCores.Each(pieces.Length, i => pieces[i]());
        }
        foreach (var one in waiting) one.Finish();
        waiting.Clear();
        turn = 0;
    }

    private sealed record Unpainted(Sprite Sprite, SKPicture Notes, SKImageInfo Size, SKData Pixels)
    {
        public IEnumerable<Action> Pieces
        {
            get
            {
                int rows = Size.Width * Size.Height < LARGE ? Size.Height : Strips.HEIGHT;
                for (int top = 0; top < Size.Height; top += rows)
                {
                    int from = top;
                    yield return () => Strips.PaintRows(Notes, Size, Pixels.Data, Size.RowBytes, from, rows);
                }
            }
        }

        public void Finish()
        {
            Sprite.Turn = 0;
            Notes.Dispose();
            Pixels.Dispose();
        }
    }
}
