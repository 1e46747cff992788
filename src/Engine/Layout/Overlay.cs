namespace Fair.Engine;

/// <summary>Widgets over each other in one box, the later ones in front.</summary>
public class Overlay : Widget
{
    private readonly eAlign align;

    public Overlay(Sides padding = default, eAlign align = eAlign.Center)
    {
        this.align = align;
        Padding = padding;
    }

    protected override eAlign ContentAlign => align;
}
