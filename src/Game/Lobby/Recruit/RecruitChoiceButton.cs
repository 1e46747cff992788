/*
 * Draws a button for one pull or ten and keeps the token balance on it in step with the price. The
 * price is worked out once, in the constructor, through Recruitment.CostOf; the label follows the
 * live balance and has Show redraw it.
 */
namespace Fair.Game.Lobby;

/// <summary>Recruits once or ten times. It counts the scrolls against what that costs.</summary>
public sealed class RecruitChoiceButton : FairButton
{
    private readonly int cost;

    public RecruitChoiceButton(int times, eButtonKind kind) : base(kind)
    {
        (Name, Padding, cost) = (times == 1 ? Texts.LobbyRecruitOne : Texts.LobbyRecruitTen, default, Recruitment.CostOf(times));
        if (times == 1) Add(new Image(Icons.RecruitScroll, 104).At(198, 10));
        else Add(new Image(Icons.RecruitScroll, 92).At(154, 20), new Image(Icons.RecruitScroll, 92).At(254, 20), new Image(Icons.RecruitScroll, 108).At(196, 4));
        Add(
            new Label(Name, Lettering.Title.At(62)).At(30, 106, 440, 84),
            new Panel(static size => new BoxPaint(size, 24, Colors.Ink.At(0.82f)), align: eAlign.Start)
            {
                new Image(Icons.RecruitScroll, 48).At(16, 0),
                new Label(Lettering.Counter.At(36)).Follow(Hub.Assets.Live(eAssetType.PICKUP_TOKEN), Show).At(64, 0, 180, 48),
            }.At(120, 196, 260, 48));
    }

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    /// <summary>
    /// The comparison is strict: at a cost of 30, 29 tokens take the colour TooLittle and 30 are
    /// white. Nothing but the label changes.
    /// </summary>
    private void Show(Label inLabel, int inTokens) => (inLabel.Text, inLabel.Color) = (StringUtil.ParsingShare(inTokens, cost), inTokens < cost ? Colors.TooLittle : Colors.White);
}
