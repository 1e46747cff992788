/*
 * Works out which of the two rewards of a wave are still due, refuses if neither is, and otherwise
 * gives what is due in one request. Each mode keeps one list of waves for either reward, and these
 * lists decide what was taken.
 */
using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>What a wave gives once, and once more to owners of the wave pass.</summary>
public sealed class BattleConfirmWaveItemFirstReward : Rule<Battle_ConfirmWaveItemFirstReward, Battle_ConfirmWaveItemFirstRewardR>
{
    protected override void Answer(Battle_ConfirmWaveItemFirstReward inAsked, Battle_ConfirmWaveItemFirstRewardR outAnswer, Turn inTurn)
    {
        var role = inTurn.Role;
        var mode = Runs.ModeOf(role, inAsked.battleMode);
        var waves = inTurn.Game.Waves.GetWaveData((eBattleMode)inAsked.battleMode)!;
        if (inAsked.wave > mode.bestWave || !waves.TryGetValue(inAsked.wave, out var wave)) throw new Refusal(BATTLE_WRONG_WAVE);

        bool isDue = !mode.getFirstRewardWave.Contains(inAsked.wave);
        string pass = inAsked.battleMode == (int)eBattleMode.HARD ? "shop_wave_pass_hard" : "shop_wave_pass_normal";
        bool isPremiumDue = Purchases.Has(inTurn, pass) && !mode.getFirstPremiumRewardWave.Contains(inAsked.wave);
        if (!isDue && !isPremiumDue) throw new Refusal(BATTLE_GET_FIRST_REWARD_ALREADY_HAS);
        // The list [1, 2, 3] gives 4; an empty one counts as 0 and gives 1.
        int next = mode.getFirstRewardWave.DefaultIfEmpty().Max() + 1;
        // Holds the ordinary rewards to their order: with 4 next, wave 5 is refused. A wave whose
        // ordinary reward is taken can still give its premium one.
        if (isDue && inAsked.wave > next) throw new Refusal(BATTLE_WRONG_WAVE);

        if (isDue) Claim(inTurn, wave.FirstReward, mode.getFirstRewardWave, inAsked.wave);
        if (isPremiumDue) Claim(inTurn, wave.FirstPremiumReward, mode.getFirstPremiumRewardWave, inAsked.wave);
        outAnswer.changedTriggers = Offers.Open(inTurn);
        outAnswer.updateAchievement = inTurn.Tally.Achievements();
    }

    /// <summary>
    /// Enters the wave even where Read finds nothing to give, so that a wave without a reward does
    /// not hold up the next one.
    /// </summary>
    private static void Claim(Turn inTurn, (int, int) inReward, List<int> outTaken, int inWave)
    {
        outTaken.Add(inWave);
        if (FirstClearReward.Read(inReward) is var (goods, id, amount)) Goods.Give(inTurn, (int)goods, id, amount);
    }
}
