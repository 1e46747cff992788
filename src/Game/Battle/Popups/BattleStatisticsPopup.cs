/*
 * Shows the run's statistics on a page with two tabs, and holds the fight while open. An opening
 * sets the heights by whether the battle scene is in its exit task, then UpdateView builds the
 * view for the chosen tab; choosing a tab comes to the same method. The tab is not reset on
 * opening, which is why it stays where it was.
 */
namespace Fair.Game.Battle.Popups;

/// <summary>What has happened in this run.</summary>
public sealed record ReadStatistics : PopupWish;

/// <summary>The run in numbers, and its myths. It opens where it was closed.</summary>
[Popup(ePopupType.BATTLE_STATISTICS)]
public sealed class BattleStatisticsPopup : PopupBase<ReadStatistics>
{
    /// <summary>
    /// The window starts at 300. During the run it ends at 1670, above the buttons at 1716; after
    /// the run the buttons are hidden and it may reach 1880.
    /// </summary>
    private const float TOP = 300, GOING_ON = 1370, OVER = 1580;

    private readonly BookPage page;
    private readonly Widget buttons, window;
    private readonly ScrollView view = new();

    public BattleStatisticsPopup()
    {
        Content = page = new BookPage(Texts.BattleStatistics, eMood.Neutral, 1560, [(Texts.BattleStatisticsRun, Icons.Statistics), (Texts.BattleStatisticsMyths, Icons.Units)], Close)
        {
            (window = ScrollEdge.Of(view, Shade.Paper.Bottom)).At(32, TOP, 1016, GOING_ON),
            (buttons = new Overlay(align: eAlign.Start)
            {
                new FairButton(eButtonKind.Coral, Texts.BattleGiveUp, style: Lettering.Name) { OnClick = OnTouchBattleEnd }.At(24, 1716, 400, 164),
                new FairButton(eButtonKind.Mint, Texts.BattleResume, style: Lettering.Title) { OnClick = Close }.At(448, 1716, 608, 164),
            }).Sized(Stage.Width, Stage.Height),
        };
        page.Tabs.OnChoose = _ => UpdateView();
    }

    private bool IsOver => Scene.TaskSystem.CurrentSceneTask == eSceneTaskType.BATTLE_EXIT;

    protected override Task OnOpenPopup()
    {
        // Without a battle nothing may be built, because both views read BattleManager.Instance.
        if (BattleManager.Current is not { } battle) return Task.CompletedTask;
        HoldWhileOpen(battle.Pause());
        buttons.IsActive = !IsOver;
        // The paper starts at 118, so adding 190 lets it end 8 below the window in both cases.
        float height = IsOver ? OVER : GOING_ON;
        (window.Height, page.PaperHeight) = (height, height + 190);
        UpdateView();
        return Task.CompletedTask;
    }

    private void UpdateView()
    {
        // The old view is thrown away instead of refreshed, as the views read their numbers only
        // when made. The new one starts at its top.
        view.Clear();
        view.Add(page.Tabs.Chosen == 0 ? new BattleStatisticsNormalView(IsOver) : new BattleStatisticsMythView());
        view.Offset = 0;
    }

    private Task OnTouchBattleEnd() => ((BattleScene)Scene).AskToGiveUp();
}
