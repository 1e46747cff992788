namespace Fair.Game.Shell;

/// <summary>The head of a screen of the lobby: the way home, and where one is.</summary>
public sealed class TitleBar : Overlay
{
    private const float BESIDE_BACK = 146, ALONE = 32;

    private readonly FairButton back;
    private readonly Label title;

    public TitleBar(string title, float width = 600) : base(align: eAlign.Start)
    {
        (Width, Height) = (BESIDE_BACK + width, 150);
        Add(
            (back = new FairButton(eButtonKind.Cream, icon: Icons.Back, iconSize: 60) { Name = "Back" }).At(24, 26, 96, 96),
            (this.title = new Label(title, Lettering.Title, eTextAlign.Left)).At(BESIDE_BACK, 30, width, 88));
        OnBack = Way.Home;
    }

    /// <summary>The way out is there. A screen takes it away while it plays out what cannot be left.</summary>
    public bool IsLeaving
    {
        set
        {
            if (back.IsActive == value) return;
            back.IsActive = value;
            title.Over(Motion.Normal).MoveXTo(value ? BESIDE_BACK : ALONE);
        }
    }

    /// <summary>By itself it leads home.</summary>
    public Delegate? OnBack
    {
        get => back.OnClick;
        set => back.OnClick = value;
    }
}
