namespace Fair.Game.Look;

/// <summary>An entry at the side of a screen: an icon whose name hangs over the lower edge, with a time below and a mark on its corner.</summary>
public class SideButton : Overlay
{
    private const float ALONE = 132, WITH_TIME = 168, WIDEST = 156;

    /// <summary>The name below is pressed like the button.</summary>
    private const float CAPTION = 26;

    private readonly Chip time;

    public SideButton(string icon, string text, eButtonKind kind = eButtonKind.Cream) : base(align: eAlign.Start)
    {
        (Width, Height) = (124, ALONE);
        Add(
            (Button = new FairButton(kind, icon: icon, iconSize: 82) { Name = text, Reach = CAPTION }).At(6, 0, 112, 108),
            new Label(text, Lettering.Tiny).Sized(146, 34).Anchored(eAlign.Center, eAlign.Start, 0, 96),
            new Overlay
            {
                (time = new Chip("", fill: Colors.Night.At(0.7f), style: Lettering.Counter.At(26).In(Colors.Lantern), height: 34) { IsActive = false }),
            }.Sized(WIDEST, 34).Anchored(eAlign.Center, eAlign.Start, 0, 134),
            (Mark = new Mark { IsActive = false }).Anchored(eAlign.End, eAlign.Start, 5, -8));
    }

    public FairButton Button { get; }

    /// <summary>Hidden until there is news.</summary>
    public Mark Mark { get; }

    public Delegate? OnClick
    {
        get => Button.OnClick;
        set => Button.OnClick = value;
    }

    /// <summary>What is left of its time; empty hides it, and the next button moves up.</summary>
    public string Time
    {
        get => time.Text;
        set => (time.Text, time.IsActive, Height) = (value, value.Length > 0, value.Length > 0 ? WITH_TIME : ALONE);
    }
}
