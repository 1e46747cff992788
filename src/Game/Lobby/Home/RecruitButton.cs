/*
 * The button in the middle of the navigation, which leads to recruiting. Its counter follows the
 * live amount of pickup tokens, and its mark follows the red dot for recruiting.
 */
namespace Fair.Game.Lobby;

/// <summary>Stands out of the bar: new friends wait here. It counts the scrolls against what a draw costs.</summary>
public sealed class RecruitButton : FairButton
{
    public RecruitButton() : base(eButtonKind.Sun)
    {
        (Name, Width, Height) = (Texts.LobbyRecruit, 200, 216);
        OnClick = static () => Way.To(eSceneTaskType.LOBBY_PICKUP);
        Padding = default;
        Add(
            new Image(Icons.RecruitScroll, 124).Anchored(eAlign.Center, eAlign.Start, 0, 10),
            new Label(Texts.LobbyRecruit, Lettering.Button).Anchored(eAlign.Center, eAlign.Start, 0, 126),
            new Label(Lettering.Counter.At(26)).Follow(Scrolls, static (label, count) => label.Text = Count(count)).OnPill().Anchored(eAlign.Center, eAlign.Start, 0, 170).Sized(124, 34),
            new Mark().ShowWhile(static () => ContentsPartSystem.Instance.RedDots.Recruit).Anchored(eAlign.End, eAlign.Start, 7, -7));
    }

    private static Reactive<int> Scrolls => ContentsPartSystem.Instance.Assets.Live(eAssetType.PICKUP_TOKEN);

    /// <summary>
    /// Below the cost the count is coloured as too little and set before the cost: with 4 of 10, a
    /// coloured 4 and then /10. From the cost upwards ParsingShare writes both.
    /// </summary>
    private static string Count(int inCount)
    {
        int cost = GameControl.LocalSheet.Pickup.PickupCost;
        return inCount < cost ? $"{Colors.InTooLittle(inCount)}/{cost}" : StringUtil.ParsingShare(inCount, cost);
    }
}
