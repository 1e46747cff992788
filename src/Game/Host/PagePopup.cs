using Fair.Game.Look;
using Fair.Game.Shell;

namespace Fair.Game.Host;

/// <summary>A page to read, like the policies: its title, then its text.</summary>
[Popup(ePopupType.PLATFORM_PAGE)]
public sealed class PagePopup : PopupBase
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
        if (PopupRegData.PopupData is not [string title, string page]) throw new ArgumentException("A page needs a title and a text.");
        (frame.Ribbon.Title, text.Text, window.Offset) = (title, page, 0);
        frame.OnClose = () => Close();
        return Task.CompletedTask;
    }
}
