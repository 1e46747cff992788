namespace Fair.Game.Lobby;

/// <summary>The head of a screen of the lobby: the way home, and where one is.</summary>
public sealed class TitleBar : Overlay
{
    private readonly FairButton back;

    public TitleBar(string title, float width = 600) : base(align: eAlign.Start)
    {
        (Width, Height) = (146 + width, 150);
        Add(
            (back = new FairButton(eButtonKind.Cream, icon: Icons.Back, iconSize: 60) { Name = "Back" }).At(24, 26, 96, 96),
            new Label(title, Lettering.Title, eTextAlign.Left).At(146, 30, width, 88));
        OnBack = Way.Home;
    }

    /// <summary>The way out is there. A screen takes it away while it plays out what cannot be left.</summary>
    public bool IsLeaving
    {
        set => back.IsActive = value;
    }

    /// <summary>By itself it leads home.</summary>
    public Delegate? OnBack
    {
        get => back.OnClick;
        set => back.OnClick = value;
    }
}
