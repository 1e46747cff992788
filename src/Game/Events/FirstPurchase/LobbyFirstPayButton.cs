/*
 * Puts a gift on the left of the home screen that opens FirstPurchase; its visibility and its mark
 * hang on conditions, not on calls.
 */
namespace Fair.Game.Events;

/// <summary>From the first run until the gift was taken.</summary>
[HomePlace(eHomeSide.Left, 50)]
public sealed class LobbyFirstPayButton : HomeButton
{
    public LobbyFirstPayButton() : base(Icons.Gift, Texts.ShopFirstShort)
    {
        OnClick = static () => Open(new FirstPurchase());
        Mark.ShowWhile(static () => Hub.RedDots.FirstPay);
        this.ShowWhile(static () => Hub.Battle.Data.UserBattleData.TotalPlayCount > 0 && !Hub.Purchase.HasFirstPayReward);
    }
}
