/*
 * Works out the price of a spin and the machine's level, and keeps the cards that change a spin.
 * UpdateUpgrade stores cards in ActiveUpgradeValue with notes on the spins left and whether they
 * are active, and TakeFreeSpin and CountOfCards use these up while a spin runs. WaveWin only notes
 * that the level shall rise, and the next WaveReady raises it. WaveStart ends what was given for
 * the board. Init has to come first, since it reads the highest level and empties the reels.
 */
namespace Fair.Game.Battle.Control;

// What a spin costs, how good the machine is, and the cards that change both.
public sealed partial class SpinControl
{
    private int currentSpinLevel = 1, spinMaxLevel;
    /// <summary>
    /// cardCost comes from OVER_COST_SPIN. drawnCost is the last roll, may be negative, and counts
    /// only while a RANDOM_SPIN_COST rule is active.
    /// </summary>
    private int cardCost, drawnCost; // for this board
    private bool isSpinLevelup;

    public int CurrentSpinLevel
    {
        get => currentSpinLevel;
        private set
        {
            int old = currentSpinLevel;
            // While this card is held, an assignment of any value sets level 1 and tells no
            // listener. Otherwise a value above the maximum is ignored, not cut down: at level 4
            // of 5, setting 6 leaves 4.
            if (ActiveUpgradeValue.ContainsKey(eUpgradeType.FIXED_SLOTMACHINE)) currentSpinLevel = 1;
            else if (value != old && value <= spinMaxLevel)
            {
                currentSpinLevel = value;
                UpdateSpinLevelAction?.Invoke(value - old);
            }
        }
    }

    /// <summary>
    /// Savings cannot push the price below zero: 10 by default, 5 from a card and a saving of 20
    /// give 0, not -5.
    /// </summary>
    public int CurrentSpinCost => Math.Max(0, Battle.Settings.DefaultSpinValue + cardCost + Battle.BattleEffect.ActiveTotalBattleEffect.Sum(CostOf));

    public Action<int>? UpdateSpinLevelAction { get; set; }

    public Action<int>? UpdateSpinCostAction { get; set; }

    public bool IsFreeSpin => IsActive(eUpgradeType.REMOVE_COIN_FREE_SPIN);

    public override void Init()
    {
        Dispose();
        spinMaxLevel = Battle.Table.GameConfig.GetData("SpinMaxLevel")!.Value;
        (currentSpinLevel, isSpinLevelup) = (1, false);
        (UpdateSpinLevelAction, UpdateSpinCostAction) = (null, null);
        Reset();
    }

    public override void Dispose()
    {
        ActiveUpgradeValue.Clear();
        totalMatchCountDic.Clear();
        (cardCost, drawnCost) = (0, 0);
    }

    /// <summary>A beaten boss has improved the machine.</summary>
    public override void WaveReady()
    {
        // The setter still applies its limits, so at the highest level nothing changes. The flag
        // is used up either way.
        if (isSpinLevelup) CurrentSpinLevel++;
        isSpinLevelup = false;
        (cardCost, drawnCost) = (0, 0);
        TellCost();
    }

    /// <summary>What cards give for this board ends with it.</summary>
    public override Task WaveStart(float inRunSec)
    {
        foreach (var type in (eUpgradeType[])[eUpgradeType.REMOVE_COIN_FREE_SPIN, eUpgradeType.OVER_COST_SPIN])
            if (IsActive(type)) ActiveUpgradeValue[type].DataDic[CardNotes.ACTIVE] = 0;
        return Task.CompletedTask;
    }

    public override void WaveWin()
    {
        // In the first wave or during a challenge wave the flag keeps its value.
        if (Battle.Wave.CurrentWave >= 2 && Battle.Challenge.CurrentChallengeWave == null) isSpinLevelup = Battle.CurrentWaveData is { BossLevel: > 0 };
    }

    public override void UpdateUpgrade(SelectUpgradeData inUpgrade)
    {
        var type = inUpgrade.TableData.FunctionType;
        int value = inUpgrade.TableData.UpgradeValues.FirstOrDefault();
        switch (type)
        {
            case eUpgradeType.TWICE_EPIC_SPIN or eUpgradeType.TWICE_LEGENDARY_SPIN:
                Keep(inUpgrade);
                // Keep has brought over the old count, so 2 spins left and a value of 3 make 5.
                inUpgrade.DataDic[CardNotes.SPIN_COUNT] = inUpgrade.Noted(CardNotes.SPIN_COUNT) + value;
                break;
            case eUpgradeType.FIXED_SLOTMACHINE:
                // The level is set before the card is stored, because the setter gives only 1 once
                // the card is held.
                CurrentSpinLevel = value;
                ActiveUpgradeValue[type] = inUpgrade;
                break;
            case eUpgradeType.REMOVE_COIN_FREE_SPIN:
                // Asked before Keep replaces the card. A running card adds up, 2 left and 3 new
                // giving 5, while one that has ended starts again at 3. TakeFreeSpin lowers
                // SPIN_COUNT but not FREE_COUNT.
                bool isRunning = IsFreeSpin;
                Keep(inUpgrade);
                inUpgrade.DataDic[CardNotes.SPIN_COUNT] = value + (isRunning ? inUpgrade.DataDic[CardNotes.SPIN_COUNT] : 0);
                inUpgrade.DataDic[CardNotes.FREE_COUNT] = value + (isRunning ? inUpgrade.DataDic[CardNotes.FREE_COUNT] : 0);
                inUpgrade.DataDic[CardNotes.ACTIVE] = 1;
                // The card takes all the coins the player has.
                Battle.Asset.UseCoin(Battle.Asset.CurrentCoin);
                TellCost();
                break;
            case eUpgradeType.OVER_COST_SPIN:
                bool isDear = IsActive(type);
                Keep(inUpgrade);
                // A second card while one is active replaces it, but does not raise the cost
                // again.
                if (isDear) break;
                inUpgrade.DataDic[CardNotes.ACTIVE] = 1;
                cardCost += value;
                TellCost();
                break;
        }
    }

    public override Task UpdateBattleEffect(BattleEffectInfo inBattleEffect)
    {
        int[] values = inBattleEffect.UpgradeValues;
        switch (inBattleEffect.EffectId)
        {
            case eBattleEffectType.SPIN_LEVEL_INC:
                spinMaxLevel = values[1]; // first, so that the new level is allowed
                CurrentSpinLevel = values[0];
                break;
            case eBattleEffectType.SPIN_LEVEL_MAX:
                CurrentSpinLevel = spinMaxLevel;
                break;
        }
        TellCost(); // the rule before may have had a price of its own
        return Task.CompletedTask;
    }

    /// <summary>A card that is taken again goes on where the one held stands.</summary>
    private void Keep(SelectUpgradeData inUpgrade)
    {
        var type = inUpgrade.TableData.FunctionType;
        // Copied before the new card takes the place, since later changes go to the new card's
        // notes alone.
        if (ActiveUpgradeValue.TryGetValue(type, out var held)) inUpgrade.CopyDataDic(held.DataDic);
        ActiveUpgradeValue[type] = inUpgrade;
    }

    private bool IsActive(eUpgradeType inType) => ActiveUpgradeValue.TryGetValue(inType, out var card) && card.Noted(CardNotes.ACTIVE) == 1;

    private bool TakeFreeSpin()
    {
        if (!IsFreeSpin) return false;
        var spins = ActiveUpgradeValue[eUpgradeType.REMOVE_COIN_FREE_SPIN].DataDic;
        // Counts down first, so a card with 3 spins pays for three and is switched off during the
        // third.
        if (--spins[CardNotes.SPIN_COUNT] < 1)
        {
            spins[CardNotes.ACTIVE] = 0;
            TellCost();
        }
        return true;
    }

    /// <summary>How many reels match because a card says so.</summary>
    private int? CountOfCards()
    {
        // The epic card is used up first, and the legendary one loses a spin only when no epic
        // spin is left. OVER_COST_SPIN is asked last and has no spins to count. The grade's number
        // serves as the number of reels; null leaves the drawn count in force.
        if (TakeSpin(eUpgradeType.TWICE_EPIC_SPIN)) return (int)eSlotGrade.EPIC;
        if (TakeSpin(eUpgradeType.TWICE_LEGENDARY_SPIN) || IsActive(eUpgradeType.OVER_COST_SPIN)) return (int)eSlotGrade.LEGENDARY;
        return null;

        bool TakeSpin(eUpgradeType inType)
        {
            if (!ActiveUpgradeValue.TryGetValue(inType, out var card) || card.Noted(CardNotes.SPIN_COUNT) < 1) return false;
            card.DataDic[CardNotes.SPIN_COUNT]--;
            return true;
        }
    }

    /// <summary>Asked each time, so a rule costs or saves something exactly as long as it rules.</summary>
    private int CostOf(ActiveBattleEffectData inRule) => inRule.TableData.EffectId switch
    {
        eBattleEffectType.SELL_SPIN_INCREASE => inRule.TableData.UpgradeValues[1],
        eBattleEffectType.SELL_PENALTY => -inRule.TableData.UpgradeValues[0],
        eBattleEffectType.RANDOM_SPIN_COST => drawnCost,
        _ => 0,
    };

    /// <summary>One modifier makes each spin cost something else. The game's own generator draws.</summary>
    private void RollCost(int inMost)
    {
        // Moves the draw down by inMost, so the result can save as well as cost: with 5, a draw of
        // 2 gives -3. TrySpin calls this after payment, so it sets the price of the next spin.
        drawnCost = (int)Battle.Well512.Next(0, 2 * inMost) - inMost;
        TellCost();
    }

    private void TellCost() => UpdateSpinCostAction?.Invoke(CurrentSpinCost);
}
