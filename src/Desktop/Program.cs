using Fair.Engine;

bool isSoftware = args.Contains("--software");
return GameWindow.Run("Moonlit Fair", Open, isSoftware);

static void Open(Stage inStage)
{
    inStage.Sounds.Prepare();
    inStage.ShowScene(() => new Meadow());
}

/// <summary>The fair from outside, before it opens.</summary>
internal sealed class Meadow : Node
{
    private readonly Picture fair = Pictures.Get("scenery/lobby");
    private readonly SvgDrawing rider = Pictures.Get("figures/105106-dragon-rider-mouse").Drawing;
    private readonly TextBlock title = new("Moonlit Fair", new TextStyle(120, new(0xFF, 0xE2, 0x7A), Outline: new(0x2A, 0x16, 0x38), OutlineWidth: 24));

    protected override void OnDraw(Painter inPainter)
    {
        inPainter.DrawBackdrop(fair);
        inPainter.DrawText(title, new SkiaSharp.SKRect(0, 120, Stage.Width, 320));
        inPainter.Push(System.Numerics.Matrix3x2.CreateScale(2) * System.Numerics.Matrix3x2.CreateTranslation(550, 1300), 1);
        inPainter.DrawFigure(rider);
        inPainter.Pop();
    }
}
