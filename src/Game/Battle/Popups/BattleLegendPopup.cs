namespace Fair.Game.Battle.Popups;

/// <summary>The recipe book of a run.</summary>
public sealed record ReadRecipes : PopupWish;

/// <summary>Who makes which myth, and what makes which item. It opens where it was closed.</summary>
[Popup(ePopupType.BATTLE_LEGEND_COMBINE)]
public sealed class BattleLegendPopup : PopupBase<ReadRecipes>
{
    private readonly BookPage page;
    private readonly MythRecipes myths;
    private readonly ItemRecipes items;

    public BattleLegendPopup()
    {
        Content = page = new BookPage(Texts.BattleRecipes, eMood.Coral, 1770, [(Texts.BattleRecipesUnits, Icons.Units), (Texts.BattleRecipesItems, Icons.Backpack)], Close)
        {
            (myths = new MythRecipes(Close)).Sized(Stage.Width, Stage.Height),
            (items = new ItemRecipes()).Sized(Stage.Width, Stage.Height),
        };
        page.Tabs.OnChoose = _ => UpdateView();
    }

    /// <summary>What the first battle's lesson points at.</summary>
    public MythRecipes Myths => myths;

    protected override Task OnOpenPopup()
    {
        if (BattleManager.Instance.Player.IsTutorialRunning) page.Tabs.Chosen = 0;
        UpdateView();
        return Task.CompletedTask;
    }

    private void UpdateView()
    {
        (myths.IsActive, items.IsActive) = (page.Tabs.Chosen == 0, page.Tabs.Chosen == 1);
        if (myths.IsActive) myths.SetCombineUnitScrollView();
        else items.SetCombineEquipScrollView();
    }
}
