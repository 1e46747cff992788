/*
 * Shows a title and a longer text in a frame that scrolls. The constructor builds the widgets
 * empty, and opening fills them from the Wish and sets the scroll offset to 0, so a page starts at
 * its top even after another was scrolled.
 */
namespace Fair.Game.Host;

/// <summary>A page to read, like the policies.</summary>
public sealed record ReadPage(string Title, string Text) : PopupWish;

[Popup(ePopupType.PLATFORM_PAGE)]
public sealed class PagePopup : PopupBase<ReadPage>
{
    private readonly PopupFrame frame;
    private readonly ScrollView window;
    private readonly Label text;

    public PagePopup() => Content = frame = new PopupFrame("", eMood.Neutral, width: 900)
    {
        (window = new ScrollView { (text = new Label("", Lettering.Sentence.In(Colors.Ink), eTextAlign.Left, eTextFit.Wrap)) }),
    };

    protected override Task OnOpenPopup()
    {
        (frame.Ribbon.Title, text.Text, window.Offset) = (Wish.Title, Wish.Text, 0);
        frame.OnClose = Close;
        return Task.CompletedTask;
    }
}
