namespace Fair.Game.Battle.Popups;

/// <summary>Lets the player choose one of these modifiers.</summary>
public sealed record PickBattleEffect(IReadOnlyList<BattleEffectInfo> Offer) : PopupWish<BattleEffectInfo>;

[Popup(ePopupType.BATTLE_SELECT_BATTLE_EFFECT)]
public sealed class BattleEffectPopup : PopupBase<PickBattleEffect, BattleEffectInfo>
{
    private readonly Column effects = new(gap: Space.M);

    public BattleEffectPopup() => Content = new PopupFrame("", gap: 32) { effects };

    protected override Task OnOpenPopup()
    {
        if (BattleManager.Current is { } battle) HoldWhileOpen(battle.Pause());
        effects.Clear();
        foreach (var effect in Wish.Offer)
        {
            string name = Texts.Of(GameUtil.GetLocalizationKeyBattleEffectName(effect.ResId));
            effects.Add(new FairButton(eButtonKind.Lilac, name, style: Lettering.Name) { OnClick = () => Close(effect) }.Sized(760, 140));
        }
        return Task.CompletedTask;
    }

    protected override void OnTouchClosePopupAsync() { }
}
