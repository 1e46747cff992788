namespace Fair.Game.Battle.Popups;

/// <summary>A sheet of paper over the whole screen with two tabs. What is added lies on it, in the measures of the screen.</summary>
public sealed class BookPage : Overlay
{
    private readonly Panel paper = Panel.Paper();

    public BookPage(string title, eMood mood, float height, (string Title, string Icon)[] tabs, Action close) : base(align: eAlign.Start)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        Add(paper.At(24, 118, 1032, height));
        Add(
            new Ribbon(title, mood, 560, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, -40, 48),
            new FairButton(eButtonKind.Coral, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = close }.At(954, 68, 100, 100),
            (Tabs = new Tabs([.. tabs.Select(static tab => tab.Title)], isOnPaper: true, [.. tabs.Select(static tab => tab.Icon)]) { Gap = 20 }).At(60, 196, 960, 92));
    }

    public Tabs Tabs { get; }

    public float PaperHeight
    {
        set => paper.Height = value;
    }
}
