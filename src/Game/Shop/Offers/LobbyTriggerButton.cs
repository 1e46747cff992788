namespace Fair.Game.Shop;

/// <summary>At home as long as there are offers, with the time of the first that ends.</summary>
[HomePlace(eHomeSide.Left, 40)]
public sealed class LobbyTriggerButton : HomeButton
{
    public LobbyTriggerButton() : base(Icons.Gift, Texts.ShopOffersShort, eButtonKind.Coral)
    {
        OnClick = static () => GoTo(eSceneTaskType.LOBBY_TRIGGER_SHOP);
        Mark.ShowWhile(static () => Hub.RedDots.Offers);
        this.Follow(static () => Offers.NextEnd is { } end ? (long)(end - TimeStandard.Utc).TotalMinutes : -1, (_, left) => Show(left));
    }

    private void Show(long inMinutes)
    {
        if (IsActive && inMinutes < 0) Hub.Trigger.Refresh();
        IsActive = inMinutes >= 0;
        if (IsActive) Time = GameControl.CloudTime.GetLeftTimeString((inMinutes + 1) * 60, false);
    }
}
