using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

public sealed partial class Painter
{
    private static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    private static readonly SKColor shade = new(0x78, 0x68, 0x98);

    /// <summary>Pixels of a picture that covers much of the screen.</summary>
    private const float SCENERY = 700 * 700;

    /// <summary>And of a panel.</summary>
    private const float PANEL = 300 * 300;

    private readonly SKPaint paint = new();

    /// <summary>A colour of a backdrop as it is beside the game.</summary>
    public static SKColor InShade(SKColor inColor) =>
        new((byte)(inColor.Red * shade.Red / 255), (byte)(inColor.Green * shade.Green / 255), (byte)(inColor.Blue * shade.Blue / 255), inColor.Alpha);

    /// <summary>Draws a picture into a frame, which may stretch it.</summary>
    public void DrawPicture(Picture inPicture, SKRect inTo, SKColor? inTint = null) => DrawPicture(inPicture, inTo, new Tone(Tint: inTint));

    public void DrawPicture(Picture inPicture, SKRect inTo, Tone inTone)
    {
        var frame = inPicture.Drawing.Bounds;
        float x = inTo.Width / frame.Width, y = inTo.Height / frame.Height;
        var sprite = sprites.Get(inPicture, frame, Math.Max(x, y) * Level(Matrix), inPicture.Drawing.Drawing);
        var to = new SKRect(
            inTo.Left + (sprite.Bounds.Left - frame.Left) * x,
            inTo.Top + (sprite.Bounds.Top - frame.Top) * y,
            inTo.Left + (sprite.Bounds.Right - frame.Left) * x,
            inTo.Top + (sprite.Bounds.Bottom - frame.Top) * y);
        Draw(sprite, sprite.Source, OnPixels(sprite, to), inTone);
    }

    /// <summary>
    /// Draws a picture as wide as the screen, and to both sides of it its mirror images as far as the window shows them.
    /// What there is only once is not in them. Their edges meet, so a wide window sees one long meadow, which lies in the shade where the game is not.
    /// </summary>
    public void DrawBackdrop(Picture inPicture, float inTop = 0)
    {
        const float OVERLAP = 1.002f; // hides the seams
        var room = SKRect.Create(Stage.Width, inPicture.Size.Y * Stage.Width / inPicture.Size.X);
        var seen = Canvas.LocalClipBounds;
        seen.Inflate(-2, 0); // it tells a pixel more than is seen
        for (int i = (int)MathF.Floor(seen.Left / room.Width); i * room.Width < seen.Right; i++)
        {
            if (i == 0) continue;
            float side = (i & 1) != 0 ? -OVERLAP : OVERLAP;
            var middle = new Vector2((i + 0.5f) * room.Width, inTop);
            Push(Matrix3x2.CreateTranslation(-room.MidX, 0) * Matrix3x2.CreateScale(side, 1) * Matrix3x2.CreateTranslation(middle), 1);
            DrawPicture(inPicture.Aside, room, shade);
            Pop();
        }
        room.Offset(0, inTop);
        DrawPicture(inPicture, room);
        inHasten?.Invoke();
    }

    /// <summary>Draws a panel once at one size and stretches its middle, which is given in its own measures, to any other; corners keep their shape.</summary>
    public void DrawSliced(object inKey, SKRect inBounds, SKRect inMiddle, SKRect inTo, Action<SKCanvas> inDraw)
    {
        var sprite = sprites.Get(inKey, inBounds, Level(Matrix), inDraw);
        inTo = OnPixels(sprite, inTo);
        ReadOnlySpan<float> fromX = [inBounds.Left, inMiddle.Left, inMiddle.Right, inBounds.Right];
        ReadOnlySpan<float> fromY = [inBounds.Top, inMiddle.Top, inMiddle.Bottom, inBounds.Bottom];
        ReadOnlySpan<float> toX = [inTo.Left, inTo.Left + inMiddle.Left - inBounds.Left, inTo.Right - inBounds.Right + inMiddle.Right, inTo.Right];
        ReadOnlySpan<float> toY = [inTo.Top, inTo.Top + inMiddle.Top - inBounds.Top, inTo.Bottom - inBounds.Bottom + inMiddle.Bottom, inTo.Bottom];
        float pixelsX = sprite.Source.Width / sprite.Bounds.Width, pixelsY = sprite.Source.Height / sprite.Bounds.Height;
        for (int row = 0; row < 3; row++)
        {
            for (int column = 0; column < 3; column++)
            {
                var to = new SKRect(toX[column], toY[row], toX[column + 1], toY[row + 1]);
                if (to.Width <= 0 || to.Height <= 0) continue;
                var from = new SKRect(
                    sprite.Source.Left + (fromX[column] - sprite.Bounds.Left) * pixelsX,
                    sprite.Source.Top + (fromY[row] - sprite.Bounds.Top) * pixelsY,
                    sprite.Source.Left + (fromX[column + 1] - sprite.Bounds.Left) * pixelsX,
                    sprite.Source.Top + (fromY[row + 1] - sprite.Bounds.Top) * pixelsY);
                Draw(sprite, from, to, default);
            }
        }
    }

    /// <summary>
    /// Draws a panel, a button face or anything else that stays the same once, and from then on its pixels.
    /// The key must say everything that the looks of it depends on; <paramref name="inBounds"/> must hold its shadows too.
    /// </summary>
    public void DrawCached(object inKey, SKRect inBounds, Action<SKCanvas> inDraw) => DrawCached(inKey, inBounds, inDraw, default);

    /// <summary>For what is drawn in each frame and paints itself: with a static <paramref name="inDraw"/> nothing new is made as long as its pixels are there.</summary>
    public void DrawCached<T>(T inKey, SKRect inBounds, Action<T, SKCanvas> inDraw) where T : class
    {
        float scale = Level(Matrix);
        var sprite = sprites.Find(inKey, scale) ?? Make(sprites, inKey, inBounds, scale, inDraw);
        Draw(sprite, sprite.Source, OnPixels(sprite, sprite.Bounds), default);

        static Sprite Make(SpriteCache sprites, T key, SKRect bounds, float scale, Action<T, SKCanvas> draw) => sprites.Get(key, bounds, scale, canvas => draw(key, canvas));
    }

    public void DrawCached(object inKey, SKRect inBounds, Action<SKCanvas> inDraw, Tone inTone)
    {
        var sprite = sprites.Get(inKey, inBounds, Level(Matrix), inDraw);
        Draw(sprite, sprite.Source, OnPixels(sprite, sprite.Bounds), inTone);
    }

    /// <summary>The same for what is itself made of pictures and texts.</summary>
    public void DrawKept(object inKey, SKRect inBounds, Action<Painter> inDraw)
    {
        float scale = Level(Matrix);
        var sprite = sprites.Find(inKey, scale) ?? MakeKept(inKey, inBounds, scale, inDraw);
        Draw(sprite, sprite.Source, OnPixels(sprite, sprite.Bounds), default);
    }

    private Sprite MakeKept(object inKey, SKRect inBounds, float inScale, Action<Painter> inDraw) => sprites.Get(inKey, inBounds, inScale, canvas =>
    {
        var place = canvas.TotalMatrix;
        var painter = new Painter(Matrix3x2.CreateScale(place.ScaleX) * Matrix3x2.CreateTranslation(place.TransX, place.TransY), sprites) { IsLookingBack = IsLookingBack };
        painter.Begin(canvas);
        inDraw(painter);
        painter.Finish();
    });

    /// <summary>
    /// Draws the whole frame that was on show when the owner first asked, for what fades away. False where the screen cannot tell it cheaply.
    /// </summary>
    public bool DrawLastFrame(object inOwner)
    {
        if (DrawSnapshot(inOwner)) return true;
        if (inLastFrame?.Invoke() is not { } frame) return false;
        DrawOnScreen(sprites.KeepSnapshot(inOwner, new Sprite(frame, SKRect.Create(frame.Width, frame.Height))));
        return true;
    }

    /// <summary>Shows once more how something stood when <see cref="TakeSnapshot"/> was called for it last; false when that is gone.</summary>
    internal bool DrawSnapshot(object inOwner)
    {
        if (sprites.GetSnapshot(inOwner) is not { } sprite) return false;
        DrawOnScreen(sprite);
        return true;
    }

    /// <summary>Draws something and keeps its pixels for the frames in which it stays as it is.</summary>
    /// <param name="inRoom">In pixels of the screen.</param>
    internal void TakeSnapshot(object inOwner, SKRect inRoom, Action<Painter> inDraw)
    {
        canvas.ResetMatrix();
        isMoved = true;
        if (!canvas.QuickReject(inRoom)) DrawOnScreen(sprites.TakeSnapshot(inOwner, inRoom, DrawAside));

        void DrawAside(SKCanvas inAside)
        {
            var outside = (canvas, Matrix, Alpha);
            var place = inAside.TotalMatrix;
            (canvas, Matrix, Alpha, isMoved) = (inAside, Matrix * Matrix3x2.CreateTranslation(place.TransX, place.TransY), 1, true);
            try
            {
                inDraw(this);
            }
            finally
            {
                (canvas, Matrix, Alpha) = outside;
                isMoved = true;
            }
        }
    }

    /// <summary>Draws what one part of a figure paints. <paramref name="inPlace"/> leads from the part's measures to those of the node.</summary>
    public void DrawPart(PartLayer inLayer, Matrix3x2 inPlace, Tone inTone = default, float inAlpha = 1)
    {
        var sprite = sprites.Get(inLayer, inLayer.Bounds, Level(inPlace * Matrix), inLayer.Drawing);
        Push(inPlace, inAlpha);
        Draw(sprite, sprite.Source, sprite.Bounds, inTone);
        Pop();
    }

    /// <summary>
    /// Pixels are made for the size at rest and for steps of a fifth up and down, so that something that grows is not drawn anew in each frame.
    /// </summary>
    private float Level(Matrix3x2 inMatrix)
    {
        float scale = Math.Clamp(inMatrix.MeanScale() / viewScale, 1 / 64f, 64);
        return MathF.Pow(2, MathF.Ceiling(4 * MathF.Log2(scale) - 0.2f) / 4);
    }

    private void Draw(Sprite inSprite, SKRect inSource, SKRect inTo, Tone inTone)
    {
        var color = SKColors.White.WithAlpha((byte)MathF.Round(Math.Clamp(Alpha, 0, 1) * 255));
        if (batch != null && inTone.IsPlain && inSprite.IsSmall)
        {
            if (!batch.HasRoomFor(inSprite.Page!)) Finish();
            batch.Add(inSprite.Page!, inSource, inTo, Matrix, color);
            return;
        }
        paint.Color = color;
        paint.ColorFilter = sprites.Filters.Of(inTone);
        Canvas.DrawImage(inSprite.Image, inSource, inTo, smooth, paint);
    }

    /// <summary>Draws pixels that were made for this very place.</summary>
    private void DrawOnScreen(Sprite inSprite)
    {
        canvas.ResetMatrix();
        isMoved = true;
        paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(Math.Clamp(Alpha, 0, 1) * 255));
        paint.ColorFilter = null;
        canvas.DrawImage(inSprite.Image, inSprite.Bounds.Left, inSprite.Bounds.Top, new SKSamplingOptions(SKFilterMode.Nearest), paint);
    }

    /// <summary>
    /// Scenery that drifts goes from pixel to pixel: in between it costs ten times as much and is blurred. Without a graphics card so do panels and long lists.
    /// </summary>
    private SKRect OnPixels(Sprite inSprite, SKRect inTo)
    {
        if (inSprite.Pixels <= (sprites.IsThrifty ? PANEL : SCENERY) || Matrix.M12 != 0 || Matrix.M21 != 0) return inTo;
        var corner = Vector2.Transform(new Vector2(inTo.Left, inTo.Top), Matrix);
        inTo.Offset((MathF.Round(corner.X) - corner.X) / Matrix.M11, (MathF.Round(corner.Y) - corner.Y) / Matrix.M22);
        return inTo;
    }
}
