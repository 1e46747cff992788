using Fair.Game.Look;
using Fair.TestKit;

namespace Fair.Gallery.Pages;

/// <summary>66 against 16 without end: hits, numbers, sparks and beams at their busiest.</summary>
public sealed class BattlefieldPage : GalleryPage
{
    public override float PictureAt => 12;

    public BattlefieldPage()
    {
        Add(Backdrop.Meadow());
        Add(new Skirmish());
    }
}
