namespace Fair.Engine;

/// <summary>Widgets over each other in one box, the later ones in front.</summary>
public class Overlay : Widget
{
    private readonly Align align;

    public Overlay(Sides padding = default, Align align = Align.Centre)
    {
        this.align = align;
        Padding = padding;
    }

    protected override Align ContentAlign => align;
}
