using System.Numerics;
using SkiaSharp;

namespace Fair.Engine.Tests;

public sealed class FigureTests
{
    private const int COLUMNS = 8;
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
        Assert.Equal(0, Vector2.Distance(shoulder + new Vector2(10 - way.Y, way.X), figure.PlaceOf("weapon")), 0.001);
    }

    private sealed class Meadow : Node
    {
        protected override void OnDraw(Painter inPainter) => inPainter.Canvas.DrawColor(SKColor.Parse("#6CCBA2"));
    }
}
