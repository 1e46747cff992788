namespace Fair.Gallery.Pages;

/// <summary>A page whose pieces are opened by a scene, as in the game: a row of buttons over the evening fair.</summary>
public abstract class ShellPage : GalleryPage
{
    protected ShellPage()
    {
        Add(Backdrop.Fair());
        Add(new ScreenBox { Buttons.Anchored(eAlign.Center, eAlign.End, 0, -70) });
        Scene = GalleryScene.Open();
        Add(Scene);
    }

    protected GalleryScene Scene { get; }

    /// <summary>What the page offers to press.</summary>
    protected Grid Buttons { get; } = new(3, gap: 16);

    protected void Offer(string inText, Delegate inOnClick) =>
        Buttons.Add(new FairButton(eButtonKind.Lilac, inText, style: Lettering.Small) { OnClick = inOnClick }.Sized(320, 96));
}
