using System.Numerics;

namespace Fair.Engine;

public sealed partial class Painter
{
    /// <summary>
    /// Draws a text with its upper left corner here. One that rests is drawn letter by letter, which is sharpest; one that moves
    /// or is shared by several places as a picture, since its letters would have to be placed anew in each frame.
    /// </summary>
    public void DrawText(TextBlock inText, Vector2 inAt)
    {
        var place = Matrix3x2.CreateTranslation(inAt) * Matrix;
        bool isResting = inText.IsDrawnAt(place);
        if (isResting)
        {
            inText.Draw(Canvas, inAt, Alpha);
            return;
        }
        var sprite = sprites.Get(inText.Key, inText.Bounds, Level(Matrix), inText.Drawing);
        Push(Matrix3x2.CreateTranslation(inAt), 1);
        Draw(sprite, sprite.Source, sprite.Bounds, default);
        Pop();
    }
}
