namespace Fair.Game.Events;

/// <summary>Paper that explains something, with more below the words if need be, and one button.</summary>
public sealed class RulesFrame : PopupFrame
{
    private readonly FairButton ok;

    public RulesFrame(string title, string text, params ReadOnlySpan<Widget> more) : base(title, eMood.Neutral, width: 1000, gap: 40)
    {
        Add(new Label(text, Lettering.Sentence.At(32).In(Colors.Ink), fit: eTextFit.Wrap) { Width = 880 });
        foreach (var one in more) Add(one);
        Add((ok = new FairButton(eButtonKind.Mint, Texts.CommonOk, style: Lettering.Name)).Sized(420, 140));
    }

    public new Delegate? OnClose
    {
        get => ok.OnClick;
        set => ok.OnClick = base.OnClose = value;
    }
}
