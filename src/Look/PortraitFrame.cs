/*
 * Paints a brass box with an ink outline, a smaller ground box on it and the portrait cut to that
 * inner box, fetching the resting picture whenever a figure is set.
 */
using System.Numerics;

namespace Fair.Game.Look;

/// <summary>A figure's portrait in a square golden frame: the player's face, a recipe at hand.</summary>
public class PortraitFrame : Button
{
    private readonly Shade ground;
    private Picture portrait;

    public PortraitFrame(string figure, float size = 104, Shade? ground = null)
    {
        portrait = Engine.Figure.AtRest(figure);
        this.ground = ground ?? Colors.Of(0x6A3DB8);
        Width = Height = size;
    }

    public string Figure
    {
        set => portrait = Engine.Figure.AtRest(value);
    }

    protected override void OnDraw(Painter inPainter)
    {
        // Both follow the width: at 104 the rim is 10.4, so the ground box is 83.2 wide and the
        // portrait's half width is 52 - 10.4 = 41.6.
        float radius = 0.29f * Size.X, rim = 0.1f * Size.X;
        new BoxPaint(Size, radius, Shade.Brass, Colors.Ink).DrawWith(inPainter);
        inPainter.Push(Matrix3x2.CreateTranslation(rim, rim), 1);
        new BoxPaint(Size - new Vector2(2 * rim), radius - 8, ground).DrawWith(inPainter);
        inPainter.Pop();
        new PortraitPaint(portrait, Size, Size.X / 2 - rim, radius - 8).DrawWith(inPainter);
    }
}
