using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>The sign over the gate of the fair.</summary>
public sealed class LogoPage : GalleryPage
{
    public LogoPage()
    {
        var logo = new Logo(Say("", "달빛 장터"));
        Add(Backdrop.Fair(), new ScreenBox(align: eAlign.Start) { logo.At(50, 130) });
    }
}
