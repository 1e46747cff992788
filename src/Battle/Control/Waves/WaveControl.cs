/*
 * Runs the course of waves in a battle and pays what they bring: coins, cards, items and units.
 * Init puts the count back to wave 1, ConfirmWave moves it on and then pays the active modifiers,
 * and CheckWaveReward pays for the wave that Battle holds as current. An item subscription lives
 * in the inherited ActiveUpgradeValue: UpdateUpgrade stores the card together with its wave count,
 * and WaveReady counts on it. Work that may wait for a popup is either awaited or started with
 * Forget, so WaveReady, UpdateUpgrade and ConfirmWave return without waiting for the player.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IWaveControl"/>
public sealed class WaveControl(BattleManager inBattle) : IngameControlBase(inBattle), IWaveControl
{
    /// <summary>
    /// EPIC and LEGENDARY are the grades handed to OpenUpgradePopup. COINS_FOR_A_WAVE is the id of
    /// an artifact whose value gives the coins, not an amount, and LENDER is likewise the id of an
    /// item.
    /// </summary>
    private const int EPIC = 3, LEGENDARY = 4, GAIN_EFFECT = 1, TREATS_FOR_A_BOSS = 20, COINS_FOR_A_WAVE = 402, LENDER = 2015;
    public int MaxWave => Battle.CurBattleWaveData.Count;

    public int ClearWave { get; set; }

    public int CurrentWave { get; private set; } = 1;

    public override void Init()
    {
        (CurrentWave, ClearWave) = (1, 0);
        // The subscription card holds its own wave count, so clearing the cards drops the count as
        // well.
        ActiveUpgradeValue.Clear();
    }

    public override void WaveReady()
    {
        if (!ActiveUpgradeValue.TryGetValue(eUpgradeType.ITEM_SUBSCRIBE, out var card)) return;
        // The count is compared before it is raised. With a value of 3, three calls see 0, 1 and 2
        // and return; the fourth sees 3, goes on and starts again from 0, so an item comes with
        // each fourth wave.
        if (card.DataDic[CardNotes.WAVE_COUNT]++ < card.TableData.UpgradeValues[0]) return;
        card.DataDic[CardNotes.WAVE_COUNT] = 0;
        OfferAnyItem().Forget("an item for a regular guest");
    }

    public override Task WaveEnd(float inRunSec)
    {
        if (Battle.ValueOfArtifact(COINS_FOR_A_WAVE) is { } coins) Battle.Asset.AddCoin(coins, GAIN_EFFECT);
        return Task.CompletedTask;
    }

    public override void UpdateUpgrade(SelectUpgradeData inUpgrade)
    {
        if (inUpgrade.TableData.FunctionType != eUpgradeType.ITEM_SUBSCRIBE) return;
        // A better card takes over the count of the one it replaces, so waves already waited for
        // are not lost. A first card needs the 0 written, because WaveReady reads the entry before
        // it raises it.
        if (ActiveUpgradeValue.TryGetValue(eUpgradeType.ITEM_SUBSCRIBE, out var held)) inUpgrade.CopyDataDic(held.DataDic);
        else inUpgrade.DataDic[CardNotes.WAVE_COUNT] = 0;
        ActiveUpgradeValue[eUpgradeType.ITEM_SUBSCRIBE] = inUpgrade;
        // Each choice of the card brings an item at once, apart from those that WaveReady counts
        // out.
        OfferAnyItem().Forget("an item for a regular guest");
    }

    /// <summary>
    /// ConfirmWave pays only after moving on, so wave 1 can pay a subscription only here, when the
    /// modifier arrives during it.
    /// </summary>
    public override Task UpdateBattleEffect(BattleEffectInfo inBattleEffect) => PaySubscription(inBattleEffect);

    public async Task CheckWaveReward()
    {
        // Without data for the current wave nothing is paid, neither coins nor cards.
        if (Battle.CurrentWaveData is not { } wave) return;
        Battle.Asset.AddCoin(CoinsOf(wave), GAIN_EFFECT);
        if (wave.BossLevel < 1) return;
        await Battle.Popups.ShowBossClear(TREATS_FOR_A_BOSS, wave.BossLevel);
        // The cards open once the task of the boss popup has ended. Boss level 1 gives grade 3,
        // and a higher level gives grade 4.
        await Battle.Upgrade.OpenUpgradePopup(wave.BossLevel == 1 ? EPIC : LEGENDARY);
    }

    public void ConfirmWave()
    {
        // The last wave is the ceiling: of 80 waves, 79 leads to 80, and 80 stays 80. The number
        // has to move before PayModifiers runs, since the modifiers are checked against the wave
        // that begins.
        CurrentWave = Math.Min(CurrentWave + 1, MaxWave);
        PayModifiers().Forget("the rewards of modifiers");
    }

    private int CoinsOf(WaveInfoData inWave)
    {
        int coins = inWave.WaveRewardCoin;
        // The random amount replaces the coins of the wave and is not added to them. The decrease
        // comes after it and so cuts whichever amount was chosen.
        if (Battle.BattleEffect.GetBattleEffect(eBattleEffectType.WAVECOIN_RANDOM_GET, out var random)) coins = Between(random.TableData.UpgradeValues);
        if (Battle.BattleEffect.GetBattleEffect(eBattleEffectType.COIN_DECREASE_GET_EQUIP, out var decrease))
            coins = (int)((long)coins * (Ratio.ONE - decrease.TableData.UpgradeValues[0]) / Ratio.ONE);
        return coins;
    }

    private async Task PayModifiers()
    {
        foreach (var effect in Battle.BattleEffect.ActiveTotalBattleEffect)
        {
            // Modifiers are paid one after another, so a card popup for one holds back the next. A
            // RANDOM_REWARD pays only in the one wave that its first value names.
            await PaySubscription(effect.TableData);
            if (effect.TableData.EffectId == eBattleEffectType.RANDOM_REWARD && CurrentWave == effect.TableData.UpgradeValues[0]) await PayAnything();
        }
    }

    /// <summary>Some modifiers pay with every tenth wave, from the first on.</summary>
    private Task PaySubscription(BattleEffectInfo inBattleEffect)
    {
        if (CurrentWave % 10 != 1) return Task.CompletedTask;
        if (inBattleEffect.EffectId == eBattleEffectType.GOLD_SUBSCRIBE) Battle.Asset.AddCoin(Between(inBattleEffect.UpgradeValues), GAIN_EFFECT);
        return inBattleEffect.EffectId == eBattleEffectType.CARD_SUBSCRIBE ? Battle.Upgrade.OpenUpgradePopup(EPIC) : Task.CompletedTask;
    }

    /// <summary>One modifier brings one of nine things, drawn by the game's own generator.</summary>
    private Task PayAnything()
    {
        // Index pairs each entry of RandomRewardProbs with its position, and the position drawn
        // picks the case. The order of that list and of the cases must therefore change together;
        // a position above 8 would pay nothing.
        switch (Lottery.Draw([.. Battle.Settings.RandomRewardProbs.Index()], static reward => reward.Item, Battle.Well512.Below).Index)
        {
            case 0:
                Battle.Asset.AddCoin(200, GAIN_EFFECT);
                break;
            case 1:
                Battle.Asset.AddCoin(500, GAIN_EFFECT);
                break;
            case 2:
                return Battle.Equipment.OfferEquipment([LENDER, LENDER]);
            case 3:
                return Battle.Equipment.OfferEquipment(Battle.Equipment.AnyNormal(2));
            case 4:
                return Battle.Equipment.OfferEquipment(Battle.LocalSheet.Equipment.NormalEquipList);
            case 5:
                Battle.Unit.AddUnit(Battle.LocalSheet.UnitInfo.GetSpawnableUnitToGrade(4) ?? [], eArrival.Warp);
                break;
            case 6:
                return PickCards(LEGENDARY, 2);
            case 7:
                return PickCards(EPIC, 2);
            case 8:
                return PickCards(LEGENDARY, 1);
        }
        return Task.CompletedTask;
    }

    private async Task PickCards(int inGrade, int inCount)
    {
        // Awaiting inside the loop lets the second choice open only after the first has ended.
        for (int i = 0; i < inCount; i++) await Battle.Upgrade.OpenUpgradePopup(inGrade);
    }

    private async Task OfferAnyItem()
    {
        // The list must hold at least one item, because item[0] is what the player gets. It is
        // added only after the popup's task has ended.
        var item = Battle.Equipment.AnyNormal(1);
        await Battle.Popups.ShowEquipment(item);
        Battle.Equipment.AddEquipment(item[0]);
    }

    /// <summary>Both ends included.</summary>
    private int Between(int[] inEnds) => (int)Battle.Well512.Next(inEnds[0], inEnds[1] + 1);
}
