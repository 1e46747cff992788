/*
 * Holds the coins of a run and is the way they are gained and paid. Gains go through AddCoin,
 * where Scaled applies the card that UpdateUpgrade has stored, and then reach the log, the
 * listener and the mission. UseCoin pays in full or not at all, while RemoveCoin takes what it
 * can. Init sets the starting coins and drops the listener, so listeners attach after it.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IAssetControl"/>
public sealed class AssetControl(BattleManager inBattle) : IngameControlBase(inBattle), IAssetControl
{
    private const int GAIN_EFFECT = 1, MORE_COINS = 301, COIN_MISSION = 9;
    private const double SPIN_RESULT_WAIT = 0.1;

    /// <summary>In 1/10000 of a coin.</summary>
    private long change;

    public int CurrentCoin { get; internal set; }

    public Action<int, int>? UpdateCoinAction { get; set; }

    public override void Init()
    {
        CurrentCoin = Battle.Settings.StartingCoinValue + (Battle.ValueOfArtifact(MORE_COINS) ?? 0);
        ActiveUpgradeValue.Clear();
        change = 0;
        UpdateCoinAction = null;
    }

    public override void Dispose() => ActiveUpgradeValue.Clear();

    /// <summary>A modifier pays interest before each fight.</summary>
    public override Task WaveStart(float inRunSec)
    {
        // The second value caps the interest: with 200 coins, a rate of 1000 and a cap of 15, the
        // 20 coins of interest become 15. The cap comes before AddCoin, so the card can still
        // raise the gain.
        if (Battle.BattleEffect.GetBattleEffect(eBattleEffectType.INTEREST, out var interest))
            AddCoin(Math.Min(Ratio.Of(CurrentCoin, interest.TableData.UpgradeValues[0]), interest.TableData.UpgradeValues[1]), GAIN_EFFECT);
        return Task.CompletedTask;
    }

    public override void UpdateUpgrade(SelectUpgradeData inUpgrade)
    {
        // The first kind pays once and is not kept; the second is stored, because Scaled looks it
        // up at every gain.
        switch (inUpgrade.TableData.FunctionType)
        {
            case eUpgradeType.GET_HAVE_COIN:
                AddCoin(Ratio.Of(CurrentCoin, inUpgrade.TableData.UpgradeValues[0]), GAIN_EFFECT);
                break;
            case eUpgradeType.FIXED_SLOTMACHINE:
                ActiveUpgradeValue[eUpgradeType.FIXED_SLOTMACHINE] = inUpgrade;
                break;
        }
    }

    public bool UseCoin(int inUseValue)
    {
        if (CurrentCoin < inUseValue) return false;
        CurrentCoin -= inUseValue;
        UpdateCoinAction?.Invoke(-inUseValue, 0);
        Battle.Mission.UpdateMission(COIN_MISSION);
        Battle.BattleLog.AddUseGoldCount(inUseValue);
        return true;
    }

    public int AddCoin(int inAddValue, int inEffectId = 1)
    {
        int amount = Scaled(inAddValue);
        // Added as long, because an int sum could overflow into a negative number of coins.
        CurrentCoin = (int)Math.Min(int.MaxValue, (long)CurrentCoin + amount);
        Battle.BattleLog.AddTotalGoldCount(amount);
        UpdateCoinAction?.Invoke(amount, inEffectId);
        Battle.Mission.UpdateMission(COIN_MISSION);
        return amount;
    }

    public void RemoveCoin(int inRemoveValue)
    {
        // Stops at zero: taking 30 from 20 leaves 0. Neither the log nor UpdateCoinAction is told.
        CurrentCoin = Math.Max(0, CurrentCoin - inRemoveValue);
        Battle.Mission.UpdateMission(COIN_MISSION);
    }

    public async Task SpinConfirm(int inMatchCount)
    {
        // The rewards begin at three matches, so 3 reads index 0 and 6 reads index 3. Other counts
        // pay nothing and are not logged as a coin spin.
        if (inMatchCount is < 3 or > 6) return;
        Battle.BattleLog.AddTotalGoldSpinCount(1);
        AddCoin(Battle.Settings.SpinCoinRewardValue[inMatchCount - 3], GAIN_EFFECT);
        await Battle.Wait(SPIN_RESULT_WAIT);
    }

    /// <summary>One card changes every gain. What is less than a coin is kept for the next one, so that many small gains come to something.</summary>
    private int Scaled(int inValue)
    {
        // Without the card the value passes unchanged. With a card value of 15000, a gain of 3 is
        // 45000 parts: 4 coins, and 5000 parts stay in change. The next gain of 3 then makes 50000
        // parts, which is 5 coins.
        if (!ActiveUpgradeValue.TryGetValue(eUpgradeType.FIXED_SLOTMACHINE, out var card)) return inValue;
        (long coins, change) = Math.DivRem((long)inValue * card.TableData.UpgradeValues[1] + change, Ratio.ONE);
        return (int)Math.Min(int.MaxValue, coins);
    }
}
