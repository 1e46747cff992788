/*
 * A button on the home screen leads to the subscriptions and is marked while
 * Hub.RedDots.Subscriptions holds.
 */
namespace Fair.Game.Shop;

[HomePlace(eHomeSide.Right, 40)]
public sealed class LobbySubscribeButton : HomeButton
{
    public LobbySubscribeButton() : base(Icons.Calendar, Texts.ShopSubscriptionsShort)
    {
        OnClick = static () => GoTo(eSceneTaskType.LOBBY_SUBSCRIBE);
        Mark.ShowWhile(static () => Hub.RedDots.Subscriptions);
    }
}
