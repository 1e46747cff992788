namespace Fair.Game.Look;

/// <summary>The face of a button on a card that is pressed as a whole.</summary>
public sealed class ButtonPlate : Panel
{
    public ButtonPlate(eButtonKind kind, float height = 70) : base(size => new ButtonPaint(kind, size, FairButton.RadiusOf(size))) =>
        (Height, Padding) = (height, new Sides(16, 0, 16, ButtonPaint.LipOf(height)));
}
