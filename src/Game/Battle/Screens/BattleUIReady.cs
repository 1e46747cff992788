using Fair.Game.Battle.Tasks;

namespace Fair.Game.Battle.Screens;

/// <summary>All that a run needs of its player, in plain buttons.</summary>
[Screen(eSceneTaskType.BATTLE_READY, eSceneTaskType.BATTLE_EXIT)]
public sealed class BattleUIReady : UIBase
{
    private const int FIRST_BATTLE = 1;

    private readonly Label state = new("", Lettering.Title);
    private readonly Row board, result;

    public BattleUIReady() => Add(new ScreenBox
    {
        state.Anchored(eAlign.Center, eAlign.Start, 0, 40),
        (board = new Row(gap: Space.M)
        {
            new FairButton(eButtonKind.Sun, Texts.BattleSpin) { OnClick = Spin }.Sized(330, 170),
            new FairButton(eButtonKind.Lilac, Texts.BattleMerge) { OnClick = Merge }.Sized(330, 170),
            new FairButton(eButtonKind.Mint, Texts.BattleStart) { OnClick = Fight }.Sized(330, 170),
        }).Anchored(eAlign.Center, eAlign.End, 0, -80),
        (result = new Row { new FairButton(eButtonKind.Mint, Texts.BattleResultHome) { OnClick = Leave }.Sized(480, 170) })
            .Anchored(eAlign.Center, eAlign.End, 0, -80),
    });

    private static BattleManager Battle => BattleManager.Instance;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        result.IsActive = inCurrentViewType == eSceneTaskType.BATTLE_EXIT;
        board.IsActive = !result.IsActive;
    }

    protected override void OnUpdate() => state.Text = $"{Battle.Wave.CurrentWave}/{Battle.Wave.MaxWave}   {Battle.Asset.CurrentCoin} (-{Battle.Spin.CurrentSpinCost})";

    private static async Task Spin()
    {
        if (Battle.Spin.TrySpin() == eSpinType.NONE) return;
        Battle.StartSpin();
        await Battle.ResultSpin();
        Battle.ResetSpin();
    }

    private static void Merge()
    {
        foreach (var (id, slot) in Battle.Slot.PlayerSlotDic)
            if (slot.IsMergeable) Battle.Unit.MergeUnit(id);
    }

    private void Fight()
    {
        if (Battle.Player.TutorialStep > 0) EndLesson();
        Scene.TaskSystem.GetCurrentTask<BattleTaskReady>()?.StartWave();
    }

    /// <summary>The first battle has no lesson yet, so the newcomer plays a run of his own.</summary>
    private static void EndLesson()
    {
        ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(FIRST_BATTLE);
        TutorialService.ConfirmTutorial(new Tutorial_ConfirmTutorial { tutorialId = FIRST_BATTLE }).Forget("the end of the lesson");
    }

    private async Task Leave()
    {
        var exit = Scene.TaskSystem.GetCurrentTask<BattleTaskExit>()!;
        var (code, error) = await exit.TrySendDataServer(isWatchAd: false);
        if (code == 0) exit.Leave();
        else Scene.ToastSystem.Say(error);
    }
}
