/*
 * Offers the golems of the current challenge type and battle mode, and answers with the chosen
 * row. Each opening builds the list anew from the sheet, while the last chosen step and the steps
 * already seen unlocked live on in fields. Steps newly within reach are first shown locked, and
 * ShowNews opens them a moment later. Every choice goes through Choose, which keeps the chosen
 * row, the ticks and the take button in agreement. The close button leaves without a golem.
 */
namespace Fair.Game.Battle.Popups;

/// <summary>Lets the player choose a golem to face, or none.</summary>
public sealed record PickChallenge : PopupWish<ChallengeWaveInfo>;

[Popup(ePopupType.BATTLE_WAVE_CHALLENGE)]
public sealed class BattleWaveChallengePopup : PopupBase<PickChallenge, ChallengeWaveInfo>
{
    /// <summary>
    /// Types of challenge as the battle numbers them. ChallengeRewardItem counts differently, with
    /// coins at 0 and items at 1, so the two must not be mixed.
    /// </summary>
    private const int COINS = 1, ITEMS = 2, CARDS = 3;

    private readonly Column selectViewItem = new(gap: 18);
    private readonly ScrollView scrollView = new();
    private readonly FairButton selectBtn;

    /// <summary>The step chosen last, also the next time.</summary>
    private int selectStep;

    /// <summary>Steps whose lock has fallen off before the player's eyes.</summary>
    private int openedSteps = 1;

    /// <summary>
    /// Null as long as nothing is chosen; the take button is hidden then.
    /// </summary>
    private ChallengeWaveInfo? selectChallengeInfo;

    public BattleWaveChallengePopup()
    {
        scrollView.Add(selectViewItem);
        Content = new Overlay(align: eAlign.Start)
        {
            new Ribbon(Texts.BattleGolem, eMood.Coral, 776, Lettering.Name).Anchored(eAlign.Center, eAlign.Start, -40, 40),
            new Label(Texts.BattleGolemChoose, Lettering.Heading.In(Colors.Lantern)) { Width = 900 }.Anchored(eAlign.Center, eAlign.Start, -40, 172),
            new FairButton(eButtonKind.Coral, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = (Action)Close }.At(956, 44, 96, 96),
            scrollView.At(0, 238, 1080, 1384),
            (selectBtn = new FairButton(eButtonKind.Mint, Texts.BattleGolemTake, Icons.Sword, Lettering.Loud, 110) { OnClick = OnTouchSelect }).At(230, 1652, 620, 176),
        }.Sized(Stage.Width, Stage.Height);
    }

    private static BattleManager? Battle => BattleManager.Current;

    protected override Task OnOpenPopup()
    {
        if (Battle is not { } battle) return Task.CompletedTask;
        HoldWhileOpen(battle.Pause());
        PlaySFX("ingame_ui_suddenattack_popup");
        var rows = RowsOf(battle);
        int level = battle.Challenge.CurChallengeLevel;
        selectViewItem.Clear();
        foreach (var row in rows)
        {
            // With level 3 and openedSteps 1, steps 2 and 3 are news: they start locked though
            // they may be faced. Step 4 is beyond the level and simply stays locked.
            bool isNews = row.ChallengeStep <= level && row.ChallengeStep > openedSteps;
            selectViewItem.Add(new ChallengeSelectItemView(row, isLocked: row.ChallengeStep > level || isNews, OnTouchChallenge));
        }
        // Must come after the rows are added, since it searches them, and while it waits the
        // opening goes on.
        ShowNews(level).Forget("a golem that may be faced now");
        // Chooses the step of last time again if this list has it; otherwise null clears the
        // choice and hides the button.
        Choose(rows.FirstOrDefault(row => row.ChallengeStep == selectStep));
        scrollView.Offset = 0;
        // Scrolls from the top only as far as the chosen row asks for, so a choice far down is in
        // sight at once.
        if (selectChallengeInfo != null) scrollView.ShowItem(Steps.First(step => step.ChallengeData == selectChallengeInfo));
        return Task.CompletedTask;
    }

    /// <summary>Only a choice or the close button leads out.</summary>
    protected internal override void OnTouchAndroidBackKey() { }

    private IEnumerable<ChallengeSelectItemView> Steps => selectViewItem.Children.OfType<ChallengeSelectItemView>();

    private static IReadOnlyList<ChallengeWaveInfo> RowsOf(BattleManager inBattle)
    {
        var sheet = inBattle.LocalSheet.ChallengeWave;
        var rows = inBattle.Challenge.CurChallengeTypeId switch { COINS => sheet.AssetChallengeDic, ITEMS => sheet.EquipChallengeDic, CARDS => sheet.UpgradeChallengeDic, _ => null };
        // An unknown type or a mode missing from the sheet gives an empty list, not an error.
        return rows?.GetValueOrDefault(inBattle.CurBattleMode) ?? [];
    }

    private async Task ShowNews(int inLevel)
    {
        // ToArray is needed: the filter reads openedSteps, which the next line raises, and a query
        // run later would find nothing.
        var news = Steps.Where(step => step.ChallengeData.ChallengeStep <= inLevel && step.ChallengeData.ChallengeStep > openedSteps).ToArray();
        // Raised before the wait and never lowered, so a lock falls only once even if the popup is
        // closed early.
        openedSteps = Math.Max(openedSteps, inLevel);
        if (news.Length == 0) return;
        // Lets the player see the locks before they fall.
        await Waits.Milliseconds(400, Ended);
        foreach (var step in news)
        {
            scrollView.ShowItem(step, isGliding: true);
            step.Unlock();
        }
    }

    private void OnTouchChallenge(ChallengeWaveInfo inRow)
    {
        // Only a press is remembered for the next opening; Choose itself leaves selectStep alone.
        selectStep = inRow.ChallengeStep;
        Choose(inRow);
    }

    private void Choose(ChallengeWaveInfo? inRow)
    {
        selectChallengeInfo = inRow;
        selectBtn.IsActive = inRow != null;
        // Goes through all the rows, so the tick of the former choice is taken away in the same
        // pass.
        foreach (var step in Steps) step.IsSelected = step.ChallengeData == inRow;
    }

    private void OnTouchSelect()
    {
        if (selectChallengeInfo is { } row) Close(row);
        else Scene.ToastSystem.Say(Texts.ChooseOneFirst);
    }
}
