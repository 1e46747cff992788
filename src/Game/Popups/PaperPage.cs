using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>
/// The whole screen of a large popup: paper with a ribbon riding on its upper edge, a button to close it, and friends who look over it.
/// What is added stands where the 1080 x 1920 sheet has it.
/// </summary>
public sealed class PaperPage : Overlay
{
    /// <summary>The shortest ribbon, and how much longer than its title one is.</summary>
    private const float SHORT = 363, ENDS = 150;

    private static readonly SKColor lamp = Colors.Lantern.At(0.5f);

    private readonly Node? friend;

    public PaperPage(string title, eMood mood, Area paper, Action close, params ReadOnlySpan<Node> behind) : base(align: eAlign.Start)
    {
        this.Sized(Stage.Width, Stage.Height);
        Add(behind);
        friend = behind.Length > 0 ? behind[^1] : null;
        Add(
            Panel.Paper().At(paper.Corner.X, paper.Corner.Y, paper.Size.X, paper.Size.Y),
            new Ribbon(title, mood, Math.Clamp(new TextBlock(title, Lettering.Title).Size.X + ENDS, SHORT, paper.Size.X - 260), Lettering.Title)
                .Anchored(eAlign.Center, eAlign.Start, 0, paper.Corner.Y - 56),
            new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = close }.At(paper.End.X - 84, paper.Corner.Y - 34, 96, 96));
    }

    /// <summary>A moment after the paper, its friend looks over it.</summary>
    protected override void OnShow()
    {
        friend?.StopTweens(isCompleting: true);
        friend?.MoveFrom(friend.Position + new Vector2(0, 150), 0.2f, Ease.Back).Delay(0.08f);
    }

    /// <summary>A figure by where its feet stand.</summary>
    public static FigureStand Friend(string inFigure, float inX, float inY, float inScale, bool isOurs = false) =>
        new FigureStand(inFigure, scale: inScale, isOurs: isOurs).At(inX - 55 * inScale, inY - 122 * inScale);

    /// <summary>Soft light behind them.</summary>
    public static Glow Light(float inX, float inY, float inRadius, SKColor? inColor = null) => new Glow(inColor ?? lamp)
        .At(inX - inRadius, inY - inRadius, 2 * inRadius, 2 * inRadius);

    /// <summary>Lets a list fade into the paper at its foot, which is here.</summary>
    public static Panel Fade(float inY) => new Panel(static size => new BoxPaint(size, 0, new Shade(Shade.Paper.Bottom.WithAlpha(0), Shade.Paper.Bottom))).At(56, inY - 50, 968, 50);
}
