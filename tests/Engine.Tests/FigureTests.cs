/*
 * Checks figures made of parts: that their clips can be drawn, that a turned part carries what it
 * holds, and that drawing through a SpriteCache looks like plain drawing. The clip test saves a
 * sheet of pictures to look at and asserts only that Log.Sink got no faults. The cache test draws
 * the same stage twice a frame, once plainly and once through recorded notes and sprites, and
 * compares the bytes.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Engine.Tests;

public sealed class FigureTests
{
    private const int COLUMNS = 8;
    /// <summary>
    /// Cells are 135 by 160, which leaves room for twelve rows on a screen 1920 high.
    /// </summary>
    private const float CELL_WIDTH = 1080f / COLUMNS, CELL_HEIGHT = 160;

    private readonly Stage stage = new();

    /// <summary>Leaves pictures of clips step by step, a row for each state, to be looked at.</summary>
    [Theory]
    [InlineData("101005-bandit-raccoon")]
    [InlineData("102001-archer-fox")]
    [InlineData("103001-mage-owl")]
    [InlineData("104007-gunner-duck")]
    [InlineData("105106-dragon-rider-mouse")]
    [InlineData("201009-bat")]
    [InlineData("201015-pebble-snail")]
    [InlineData("203001-golem-clay")]
    [InlineData("102006-digger-mole")]
    [InlineData("105007-ninja-cat")]
    [InlineData("201001-soot")]
    [InlineData("202001-empty-armour")]
    [InlineData("202010-the-eclipse")]
    [InlineData("201025-powder-keg")]
    public void EveryClipIsDrawnFromItsBeginningToItsEnd(string inFigure)
    {
        var faults = new List<string>();
        Log.Sink = faults.Add;
        stage.Root.Add(new Meadow());
        string[] states = [.. ClipBook.For(inFigure).States];
        for (int row = 0; row < states.Length; row++)
        {
            for (int column = 0; column < COLUMNS; column++)
            {
                var figure = new Figure(inFigure) { Position = new((column + 0.5f) * CELL_WIDTH, (row + 1) * CELL_HEIGHT + 20) };
                stage.Root.Add(figure);
                // Eight moments from 0 to 0.875 of the clip; without the cast the whole-number
                // division would give 0 in every column.
                figure.Animator.Play(states[row], column / (float)COLUMNS);
                figure.Animator.Speed = 0;
            }
        }
        OffscreenView.Save(stage, $"figures/{inFigure}");
        Assert.Empty(faults);
    }

    [Fact]
    public void APartTurnsAboutItsPivotWithAllItHoldsAndGoesWithTheWhole()
    {
        const string CLIP = """{ "length": 1, "parts": { "whole": { "place": [[0, 10, 0]] }, "arm-front": { "turn": [[0, 90]] } } }""";
        var figure = new Figure("101005");
        stage.Root.Add(figure);
        var shoulder = figure.PlaceOf("arm-front");
        var way = figure.PlaceOf("weapon") - shoulder;
        figure.Animator.Clips = new ClipSet(new Dictionary<string, Clip> { ["Idle"] = ClipReader.Read("turned", CLIP) });
        figure.Play("Idle");
        // A quarter turn takes (x, y) to (-y, x) about the shoulder, and the whole moves 10 to the
        // right, so both are added to the old shoulder.
        Assert.Equal(0, Vector2.Distance(shoulder + new Vector2(10 - way.Y, way.X), figure.PlaceOf("weapon")), 0.001);
    }

    /// <summary>Where there is no graphics card.</summary>
    [Fact]
    public void WhoOnlyBreathesIsNotPaintedInEachFrameButShowsEveryChangeAtOnce()
    {
        const int WIDTH = 360, HEIGHT = 640;
        string[] troupe = ["101005", "102001", "103001", "201009", "202001", "105106"];
        Figure[] figures = [.. troupe.Select(static (name, i) => new Figure(name) { Position = new(200 + i % 3 * 330, 600 + i / 3 * 600), Scale = new(2.5f) })];
        stage.Root.Add(new Meadow());
        stage.Root.Add(figures);
        foreach (var figure in figures) figure.Play("Idle");
        figures[4].Alpha = 0.5f;
        using var plain = new OffscreenView(WIDTH, HEIGHT);
        // The view is 360 wide for a screen of 1080, so the sprites take the same third.
        using var sprites = new SpriteCache(isForNotes: true) { PixelScale = 1 / 3f };
        using var screen = new SKBitmap(new SKImageInfo(WIDTH, HEIGHT, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(screen);
        var painter = new Painter(new Viewport(WIDTH, HEIGHT).Matrix, sprites);
        var raccoons = new List<int>();
        for (int i = 0; i < 60; i++)
        {
            Assert.InRange(Difference(), 0, 1);
            var hash = new HashCode();
            // A strip 120 wide and 130 high near the upper left, where the first figure stands:
            // (200, 600) comes to about (67, 200).
            for (int y = 70; y < 200; y++) hash.AddBytes(screen.GetPixelSpan().Slice(y * screen.RowBytes, 120 * screen.BytesPerPixel));
            raccoons.Add(hash.ToHashCode());
        }
        // Fewer than 5 pictures in 60 frames would mean it hardly breathes, more than 30 that it
        // is painted too often.
        Assert.InRange(raccoons.Distinct().Count(), 5, 30);

        // With the clips at rest, only the change itself can make a sprite outdated.
        foreach (var figure in figures) figure.Animator.Speed = 0;
        Action[] changes =
        [
            () => figures[0].Tint = SKColors.Orange, () => figures[1].Glow = SKColors.White, () => figures[2].Wash = SKColors.Red, () => figures[3].Position += new Vector2(3, 0),
            () => figures[5].ShowPart("weapon", false), () => figures[0].Picture = "102006", figures[1].Flinch,
        ];
        foreach (var change in changes)
        {
            // Three frames let the cache settle before the difference is measured against which
            // the change is judged. A sprite kept from before the change would raise it.
            for (int i = 0; i < 3; i++) Difference();
            double before = Difference();
            change();
            Assert.InRange(Difference(), 0, before + 0.02);
        }

        // Advances one frame and gives the mean difference of a byte, from 0 to 255. The stage is
        // recorded first, so that PaintNew can paint the sprites it asked for before DrawPicture
        // puts the record on the screen.
        double Difference()
        {
            stage.Advance(1 / 60d);
            plain.Draw(stage);
            using var notes = new SKPictureRecorder();
            painter.Begin(notes.BeginRecording(SKRect.Create(WIDTH, HEIGHT)), Viewport.Night);
            stage.Draw(painter);
            sprites.PaintNew();
            using var frame = notes.EndRecording();
            canvas.DrawPicture(frame);
            sprites.EndFrame();
            return plain.Pixels().Zip(screen.Bytes, static (one, other) => Math.Abs(one - other)).Average();
        }
    }

    private sealed class Meadow : Node
    {
        protected override void OnDraw(Painter inPainter) => inPainter.Canvas.DrawColor(SKColor.Parse("#6CCBA2"));
    }
}
