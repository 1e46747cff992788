namespace Fair.Game.Popups;

/// <summary>One of two saved games to choose from; the chosen one has a gold ring and a tick.</summary>
public sealed class LinkCheckBox : Button
{
    private readonly Label title;
    private readonly Tick checkBox;

    public LinkCheckBox(string icon)
    {
        this.Sized(328, 380);
        Add(
            new Image(icon, 150).At(89, 56),
            (title = new Label("", Lettering.Heading.In(Colors.Ink), fit: eTextFit.Wrap)).At(20, 226, 288, 130),
            (checkBox = new Tick(72) { IsActive = false }).At(266, -10));
    }

    public void SetTitle(string text) => title.Text = text;

    public void SetCheck(bool isActive) => checkBox.IsActive = isActive;

    protected override void OnDraw(Painter inPainter)
    {
        bool isChosen = checkBox.IsActive;
        new BoxPaint(Size, 44, isChosen ? Shade.Of(0xFFF7CF, 0xFFE08A) : Shade.Cream, isChosen ? Colors.Gold : Colors.Ink, isChosen ? 10 : 5).DrawWith(inPainter);
    }
}
