/*
 * Draws an evening scene whose moving parts hang on one number. The owner calls Begin, then sets
 * Place from 0 to 1 as time passes, and calls Celebrate at the end; the parade keeps no clock of
 * its own. Place moves the moon and the friends, while sky, stars and meadow are painted from
 * fixed figures and look the same in each frame.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Host;

/// <summary>The show itself: friends march over the meadow while the moon rises behind them, and fireworks end it.</summary>
internal sealed class Parade : Widget
{
    public const float BREADTH = 940;

    private const float HEIGHT = 900, GROUND = 760, MOON_LOW = 620, MOON_HIGH = 230;
    private static readonly string[] troupe = ["105106-dragon-rider-mouse", "102001-archer-fox", "105208-healer-sheep",
        "101005-bandit-raccoon", "105007-ninja-cat"];

    private readonly Image moon;
    private readonly List<FigureStand> friends = [];
    private readonly Confetti confetti = new Confetti { IsActive = false }.Filling();
    private readonly SKPaint frame = new() { IsAntialias = true, IsStroke = true, StrokeWidth = 12, Color = Colors.Gold };

    public Parade()
    {
        (Width, Height) = (BREADTH, HEIGHT);
        // The order of adding is the order of depth: moon, hill, friends, confetti. Added after
        // the hill, the moon would no longer rise from behind it.
        Add(moon = new Image("scenery/moon", 340).At(300, MOON_LOW));
        Add(new Hill().Filling());
        foreach (string friend in troupe)
        {
            var stand = new FigureStand(friend, scale: 2).At(0, GROUND - 244);
            friends.Add(stand);
            Add(stand);
        }
        Add(confetti);
    }

    /// <summary>How far the show is, from 0 to 1.</summary>
    public float Place
    {
        set
        {
            // The sine lets the moon rise fast and settle slowly: Y is 620 at 0, about 344 at 0.5
            // and 230 at 1.
            moon.Position = new Vector2(300, MOON_LOW + (MOON_HIGH - MOON_LOW) * MathF.Sin(value * MathF.PI / 2));
            // The friends walk in a line, 168 apart. At 0 the first stands at -260 and the fifth
            // at -932, out of sight on the left; at 1 they stand at 668, 500, 332, 164 and -4.
            for (int i = 0; i < friends.Count; i++)
                friends[i].Position = friends[i].Position with { X = float.Lerp(-260, 668, value) - i * 168 };
        }
    }

    public void Begin()
    {
        confetti.IsActive = false;
        Place = 0;
        foreach (var friend in friends) friend.Figure.Play("Walk");
    }

    public void Celebrate()
    {
        confetti.IsActive = true;
        foreach (var friend in friends) friend.Figure.Play("Idle");
    }

    protected override void DrawInside(Painter inPainter)
    {
        var canvas = inPainter.Canvas;
        using var screen = new SKRoundRect(Size.Box(), 48);
        canvas.Save();
        canvas.ClipRoundRect(screen, antialias: true);
        // The rounded clip cuts off friends who are still outside the screen. It is lifted before
        // the golden frame is drawn, since the outer half of that stroke lies beyond it.
        base.DrawInside(inPainter);
        canvas.Restore();
        frame.Color = Colors.Gold.At(inPainter.Alpha);
        canvas.DrawRoundRect(screen, frame);
    }

    protected override void OnDraw(Painter inPainter) => new Evening(Size).DrawWith(inPainter);

    /// <summary>In front of the moon, below the friends.</summary>
    private sealed class Hill : Widget
    {
        protected override void OnDraw(Painter inPainter) => new Grass(Size).DrawWith(inPainter);
    }

    private sealed record Grass(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // The curve is closed along the bottom for the fill but left open for the stroke, so
            // the bright rim follows the hilltop alone. Its numbers fit a widget of 940 by 900 and
            // do not scale with Size.
            inCanvas.FillPath("M0 690C240 640 560 640 940 700V900H0Z", Shade.Of(0x8FE0B0, 0x4FAE97));
            inCanvas.StrokePath("M0 690C240 640 560 640 940 700", Colors.Of(0xC8F5D4), 6);
        }
    }

    private sealed record Evening(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box, 0, Shade.Of(0x24185A, 0xB65FB4));
            // The remainders scatter 26 stars without chance, so they keep their places between
            // frames. Star 5 lies at 0.09 of the width and 0.135 of the height, with radius 4;
            // none comes lower than 0.55 of the height.
            for (int i = 0; i < 26; i++)
                inCanvas.FillCircle(Size * new Vector2(i * 0.618034f % 1, i * 0.137f % 0.55f), 2 + i % 3, Colors.Glow.At(0.7f));
        }
    }
}
