namespace Fair.Game.Look;

/// <summary>
/// The paper of a popup with its ribbon riding on the upper edge. What is added stands below each other on the paper;
/// a row of buttons comes last.
/// </summary>
public class PopupFrame : Widget
{
    /// <summary>How far the ribbon stands above the paper.</summary>
    private const float RIDE = 44;

    private readonly Column content;
    private readonly Panel paper;
    private FairButton? close;

    public PopupFrame(string title, eMood mood = eMood.Coral, float width = 860, float gap = Space.L)
    {
        Padding = new Sides(0, RIDE, 0, 0);
        paper = Panel.Paper(new Sides(Space.Xl, 112, Space.Xl, 48));
        paper.Add(content = new Column(gap));
        (paper.AlignX, paper.AlignY, paper.IsTouchable) = (eAlign.Fill, eAlign.Fill, true);
        base.Add(paper);
        base.Add(Ribbon = new Ribbon(title, mood, MathF.Min(width - 160, 620)).Anchored(eAlign.Center, eAlign.Start, 0, -RIDE));
        Width = width;
    }

    public Ribbon Ribbon { get; }

    /// <summary>The room for what stands on the paper.</summary>
    public float PaperWidth => Width!.Value - paper.Padding.Sum.X;

    /// <summary>Puts a button to close it on the upper right corner.</summary>
    public Delegate? OnClose
    {
        get => close?.OnClick;
        set
        {
            if (close == null)
            {
                close = new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 56) { Name = "Close" };
                base.Add(close.Sized(88, 88).Anchored(eAlign.End, eAlign.Start, 20, -24));
            }
            close.OnClick = value;
        }
    }

    /// <summary>What stands on the paper.</summary>
    public new void Add(Node inChild) => content.Add(inChild);

    public new void Add(IEnumerable<Node> inChildren) => content.Add(inChildren);

    public new void Add(params ReadOnlySpan<Node> inChildren) => content.Add(inChildren);

    /// <summary>The frame comes first, the ribbon a moment later.</summary>
    public Tween Appear()
    {
        var ribbon = Ribbon.Over(Motion.Normal).ScaleFrom(0.6f, Ease.Back).Delay(Motion.Instant);
        this.FadeIn(Motion.Quick);
        this.ScaleFrom(Motion.NearlyGrown, Motion.Normal, Ease.Back);
        return ribbon;
    }

    public Tween Disappear() => this.Over(Motion.Quick).ScaleTo(0.92f, Ease.In).FadeOut(Ease.In);
}
