/*
 * Checks that a node which throws while drawing does not disturb the nodes drawn after it, by
 * comparing the pixels with those of a stage without it.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Engine.Tests.Drawing;

public sealed class PainterTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFaultHalfWayThroughADrawingLeavesTheOthersTheirPlaces(bool isBatching)
    {
        var stage = new Stage();
        using var expected = new OffscreenView(108, 192, isBatching);
        using var view = new OffscreenView(108, 192, isBatching);
        var sound = new Image("icons/coin") { Position = new(300) };
        stage.Root.Add(sound);
        expected.Draw(stage);

        Log.Sink = static _ => { };
        stage.Root.Add(new Broken());
        // The coin must come after the broken node, or nothing left behind by that node could
        // reach it.
        sound.MoveToFront();
        // Several frames, so that nothing may pile up from one to the next either.
        for (int i = 0; i < 3; i++) view.Draw(stage);
        Assert.Equal(expected.Pixels(), view.Pixels());
    }

    private sealed class Broken : Node
    {
        protected override void OnDraw(Painter inPainter)
        {
            // Leaves a tiny clip, a scale and a half alpha open before it throws, so the stage has
            // to undo them.
            inPainter.Canvas.Save();
            inPainter.Canvas.ClipRect(SKRect.Create(1, 1));
            inPainter.Push(Matrix3x2.CreateScale(3), 0.5f);
            throw new InvalidOperationException("on purpose");
        }
    }
}
