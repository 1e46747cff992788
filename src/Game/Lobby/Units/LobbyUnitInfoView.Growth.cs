/*
 * Carries out buying and levelling up the shown unit, and the return to the list. Both actions
 * check and reserve the price, ask the server, and settle the payment only after it agreed; then
 * OpenInfoView redraws the values. Myths raised on the way are collected in
 * mythicUnitLevelTrigger, and OnTouchCloseView turns them into offers before the parent shows its
 * list again.
 */
namespace Fair.Game.Lobby;

public sealed partial class LobbyUnitInfoView
{
    /// <summary>Health and attack, which stand first.</summary>
    private const int GROWING = 2;

    /// <summary>Myths that were raised since the view was opened: some levels bring an offer.</summary>
    private readonly List<int> mythicUnitLevelTrigger = [];

    private ISceneBase Scene => parentView.Scene;

    private async Task OnTouchUnitBuy()
    {
        // The field can point to another unit once something was awaited, so the reward and the
        // check use the unit that was bought.
        var bought = unitInfoData;
        if (!await TryBuy(bought)) return;
        await Hub.Reward.ShowUnits([new UnitRewardLocalData(bought.Id, 1)]);
        if (bought.Grade == UnitGrowth.MYTH_GRADE) await Hub.Unit.CheckUpdatedUnit(bought.Id);
        OpenInfoView(unitInfoData);
    }

    private async Task<bool> TryBuy(UnitInfo inUnit)
    {
        // The payment lives until the method ends. Settle is reached only after a good reply; on a
        // refusal or an exception it is disposed of unsettled.
        using var payment = Hub.Assets.Pay(eAssetType.CASH, GameControl.GameSetting.UnitBuyCost);
        if (payment == null) return Refuse(Texts.NotEnoughDiamonds);
        using var busy = Scene.Busy();
        var reply = await UnitService.AddUnit(new Unit_AddUnit { targetUnitId = inUnit.Id });
        if (reply.code != 0 || reply.GetData() is not { } answer)
        {
            Log.Error($"AddUnit Error : {reply.error}");
            return Refuse(reply.error);
        }
        payment.Settle();
        Hub.Trigger.ActivateTriggerProductsWithResponse(ContentsPartSystem.ConvertToETriggerTypeDict(answer.updateTriggers));
        return true;
    }

    private async Task OnTouchUpgrade()
    {
        var raised = unitInfoData;
        if (!await TryLevelUp(raised)) return;
        // Each myth is noted once, however many levels it gains; its level is read only at
        // closing.
        if (raised.Grade >= UnitGrowth.MYTH_GRADE && !mythicUnitLevelTrigger.Contains(raised.Id)) mythicUnitLevelTrigger.Add(raised.Id);
        Scene.SoundSystem.PlaySFX("outgame_hero_upgrade");
        OpenInfoView(unitInfoData);
        // Must follow OpenInfoView, which rebuilds the page: value lines set leaping before that
        // would be thrown away.
        Celebrate();
    }

    private async Task<bool> TryLevelUp(UnitInfo inUnit)
    {
        // Ownership, highest level and material are checked before Pay, so no payment is opened
        // for a request that is refused anyway.
        var now = UnitProgress.Of(inUnit);
        if (!now.IsOwned) return Refuse(Texts.UnitNotYours);
        if (now.IsHighest) return Refuse(Texts.HighestLevel);
        if (!now.IsUpdatable) return Refuse(Texts.NotEnoughYet);
        using var payment = Hub.Assets.Pay(eAssetType.GOLD, now.Gold);
        if (payment == null) return Refuse(Texts.NotEnoughGold);
        using var busy = Scene.Busy();
        var reply = await UnitService.LevelUpUnit(new Unit_LevelUpUnit { targetUnitId = inUnit.Id });
        if (reply.code != 0)
        {
            Log.Error($"LevelUp Fail : {reply.error}");
            return Refuse(reply.error);
        }
        payment.Settle();
        return true;
    }

    private bool Refuse(string inReason)
    {
        Scene.ToastSystem.Say(inReason);
        return false;
    }

    /// <summary>A hop, and light round the feet.</summary>
    private void Celebrate()
    {
        var figure = stage.Find<FigureStand>()!;
        // Ends a hop still under way, so that quick upgrades don't start from a squashed figure.
        figure.StopTweens(isCompleting: true);
        figure.Over(0.1f).ScaleTo(new System.Numerics.Vector2(1.16f, 0.84f), Ease.Out).Then(Motion.Normal).ScaleTo(1, Ease.Back);
        // Centred across the stage; 712 is the height at which OpenInfoView places the figure, and
        // 62% of the light lies above it.
        var light = new LevelUpLight(unitInfoData.Grade).At(Stage.Width / 2f - LevelUpLight.SIZE / 2, 712 - 0.62f * LevelUpLight.SIZE);
        stage.Add(light);
        light.MoveToBack();
        level.Leap();
        foreach (var value in page.FindAll<UnitStatItem>().Where(static value => value.IsLive).Take(GROWING)) value.Leap();
    }

    internal async Task OnTouchCloseView()
    {
        // Copied and cleared before the first await, so closing twice doesn't report the same
        // myths again.
        int[] raised = [.. mythicUnitLevelTrigger];
        mythicUnitLevelTrigger.Clear();
        try
        {
            using var busy = Scene.Busy();
            await ActivateTrigger(raised);
        }
        finally
        {
            // Stands in finally so that the list comes back even if the offers fail.
            parentView.OnTouchCloseUnitInfo();
        }
    }

    private static Task ActivateTrigger(int[] inMyths)
    {
        eTriggerType[] offers = [.. inMyths.Select(static id => Hub.Unit.GetUserUnit(id)?.Level switch
        {
            2 => eTriggerType.LEVEL_3_ARRIVAL,
            5 => eTriggerType.LEVEL_6_ARRIVAL,
            11 => eTriggerType.LEVEL_12_ARRIVAL,
            _ => eTriggerType.NONE,
        }).Where(static offer => offer != eTriggerType.NONE)];
        // No request goes out without an offer. The second array holds one true for each offer, so
        // both have the same length.
        return offers.Length == 0 ? Task.CompletedTask : Hub.Trigger.ActivateTriggerProducts(offers, [.. offers.Select(static _ => true)]);
    }
}
