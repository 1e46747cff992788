/*
 * Keeps a single page alive at a time. Both buttons, the keys and the start lead to Turn, which
 * moves the index, destroys the old page and makes the next one from GalleryPage.Types. The key
 * handler is attached on waking and taken off on destruction, so a frame that is gone no longer
 * answers keys.
 */
namespace Fair.Gallery;

/// <summary>Shows the pages one at a time in a window. Page up and down, or the arrows at the lower edge, turn them; tab changes the language.</summary>
public sealed class GalleryFrame : Node
{
    private static readonly eTextLanguage[] languages = Enum.GetValues<eTextLanguage>();

    private readonly Label title = new(Lettering.Tiny);
    private GalleryPage? page;
    private int index;

    public GalleryFrame(string inFirst = "")
    {
        // FindIndex gives -1 when no page name contains the text, and Max turns that into the
        // first page.
        index = Math.Max(0, GalleryPage.Types.ToList().FindIndex(type => type.Name.Contains(inFirst, StringComparison.OrdinalIgnoreCase)));
        Add(new ScreenBox
        {
            new Row(gap: 20)
            {
                new FairButton(eButtonKind.Cream, "<", style: Lettering.Small) { Name = "Page before", OnClick = () => Turn(-1) }.Sized(56, 40),
                title,
                new FairButton(eButtonKind.Cream, ">", style: Lettering.Small) { Name = "Next page", OnClick = () => Turn(1) }.Sized(56, 40),
            }.Anchored(eAlign.Center, eAlign.End, 0, -4),
        });
    }

    protected override void OnAwake() => Input.KeyPressed += Press;

    protected override void OnDestroy() => Input.KeyPressed -= Press;

    protected override void OnStart() => Turn(0);

    private void Press(KeyPressed inKey)
    {
        if (inKey.Key is eKey.PageDown or eKey.Right) Turn(1);
        if (inKey.Key is eKey.PageUp or eKey.Left) Turn(-1);
        if (inKey.Key != eKey.Tab) return;
        // The remainder leads from the last language back to the first. Turn(0) then rebuilds the
        // same page, since texts are chosen while a page is made.
        Fonts.Language = Words.Language = languages[(Array.IndexOf(languages, Words.Language) + 1) % languages.Length];
        Turn(0);
    }

    private void Turn(int inWay)
    {
        int count = GalleryPage.Types.Count;
        // Adding the count keeps the remainder from going negative: with 10 pages, one step back
        // from 0 gives 9.
        index = (index + inWay + count) % count;
        page?.Destroy();
        page = GalleryPage.Make(GalleryPage.Types[index]);
        title.Text = $"{page.Name} {index + 1}/{count}";
        Add(page);
        // The page is added after the buttons, so it has to go behind them or it would cover them.
        page.MoveToBack();
    }
}
