namespace Fair.Game.Battle.Popups;

/// <summary>Lets the player choose one of these cards.</summary>
public sealed record PickUpgrade(IReadOnlyList<SelectUpgradeData> Offer, int Grade) : PopupWish<SelectUpgradeData>;

[Popup(ePopupType.BATTLE_UPGRADE)]
public sealed class BattleUpgradePopup : PopupBase<PickUpgrade, SelectUpgradeData>
{
    private readonly Column cards = new(gap: Space.M);

    public BattleUpgradePopup() => Content = new PopupFrame("", gap: 32) { cards };

    protected override Task OnOpenPopup()
    {
        if (BattleManager.Current is { } battle) HoldWhileOpen(battle.Pause());
        cards.Clear();
        foreach (var card in Wish.Offer)
            cards.Add(new FairButton(eButtonKind.Lilac, UpgradeTexts.Name(card.TableData), style: Lettering.Name) { OnClick = () => Close(card) }.Sized(760, 140));
        return Task.CompletedTask;
    }

    /// <summary>A card must be taken.</summary>
    protected override void OnTouchClosePopupAsync() { }
}
