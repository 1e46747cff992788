namespace Fair.Engine;

/// <summary>A box as large as the screen, for everything that is laid out on it.</summary>
public class ScreenBox(eScreenPart part = eScreenPart.Safe, eAlign align = eAlign.Center) : Overlay(align: align)
{
    internal override void LayOutAsRoot()
    {
        var seen = Stage!.Viewport.Seen;
        Arrange(part == eScreenPart.Whole ? new Area(seen.Left, seen.Top, seen.Width, seen.Height) : Stage.SafeArea);
    }
}
