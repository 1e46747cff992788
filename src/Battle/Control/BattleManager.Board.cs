namespace Fair.Game.Battle.Control;

/// <summary>What the player does between the fights and what several controllers have a part in.</summary>
public sealed partial class BattleManager
{
    private const int SPIN_MISSION = 11, SALE_BONUS = 205, SPIN_BONUS = 302, SPINS_FOR_BONUS = 5, GAIN_EFFECT = 1;

    /// <summary>The reels begin to turn.</summary>
    public void StartSpin() => isSpinning = true;

    /// <summary>The reels stand: the spin is counted, and what they show comes, one thing after the other.</summary>
    public async Task ResultSpin()
    {
        try
        {
            CountSpin();
            Mission.UpdateMission(SPIN_MISSION);
            var reels = Spin.MatchCountDic.ToDictionary();
            if (reels.TryGetValue(eSpinType.UNIT, out int units)) await Unit.SpinConfirm(units);
            if (reels.TryGetValue(eSpinType.UPGRADE, out int upgrades)) await Upgrade.SpinConfirm(upgrades);
            if (reels.TryGetValue(eSpinType.COIN, out int coins)) await Asset.SpinConfirm(coins);
        }
        finally
        {
            isSpinning = false;
        }
    }

    public void ResetSpin()
    {
        isSpinning = false;
        Spin.Reset();
    }

    /// <summary>Sells one unit of a slot. False, and nothing changes, when there is nobody to sell or the fine cannot be paid.</summary>
    public bool SellUnit(int inSlotId)
    {
        if (Slot.GetPlayerSlotData(inSlotId) is not { UnitSellCost: >= 0 } slot) return false;
        Scene.PlaySFX("ingame_ui_selling");
        if (BattleEffect.GetBattleEffect(eBattleEffectType.SELL_PENALTY, out var penalty))
        {
            if (!Asset.UseCoin(penalty.TableData.UpgradeValues[1]))
            {
                Scene.Say(Tables.Texts.NotEnoughCoins);
                return false;
            }
        }
        else Asset.AddCoin(PriceOf(slot), GAIN_EFFECT);
        UnitControl.DespawnPlayerUnit(slot.InUnitSpawnIdList[0]);
        Unit.CheckEnableCombine();
        BattleLog.AddUnitSellCount(1);
        if (Upgrade.ActiveUpgradeValue.TryGetValue(eUpgradeType.UPGRADE_PER_SELL, out var card))
            card.DataDic[CardNotes.STACK_COUNT] = card.Noted(CardNotes.STACK_COUNT) + 1;
        return true;
    }

    /// <summary>An artifact rewards every fifth spin.</summary>
    private void CountSpin()
    {
        BattleLog.AddTotalSpinCount(1);
        if (BattleLog.TotalSpinCount % SPINS_FOR_BONUS == 0 && ValueOfArtifact(SPIN_BONUS) is { } coins) Asset.AddCoin(coins, GAIN_EFFECT);
        switch ((eSlotGrade)Spin.GetHighMatchCount())
        {
            case eSlotGrade.NORMAL:
                BattleLog.AddNormalSpinCount(Spin.MatchCountDic.Values.Count(static count => count == (int)eSlotGrade.NORMAL));
                break;
            case eSlotGrade.RARE:
                BattleLog.AddRareSpinCount(1);
                break;
            case eSlotGrade.EPIC:
                BattleLog.AddEpicSpinCount(1);
                break;
            case eSlotGrade.LEGENDARY:
                BattleLog.AddLegendarySpinCount(1);
                break;
        }
    }

    private int PriceOf(ISlotData inSlot)
    {
        int price = inSlot.UnitSellCost;
        if (BattleEffect.GetBattleEffect(eBattleEffectType.SELL_SPIN_INCREASE, out var increase))
            price += Ratio.Of(price, increase.TableData.UpgradeValues[0]);
        if (ValueOfArtifact(SALE_BONUS) is { } bonus && Well512.Next(0, Ratio.ONE) < Table.ArtifactInfo.GetData(SALE_BONUS)!.SettingValues[0])
            price += Ratio.Of(price, bonus);
        return price;
    }
}
