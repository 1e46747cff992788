namespace Fair.Engine;

/// <summary>A box as large as the screen, for everything that is laid out on it.</summary>
public class ScreenBox(ScreenPart part = ScreenPart.Safe, Align align = Align.Centre) : Overlay(align: align)
{
    internal override void LayOutAsRoot()
    {
        var viewport = Stage!.Viewport;
        Arrange(part == ScreenPart.Whole ? viewport.Visible : viewport.Safe);
    }
}
