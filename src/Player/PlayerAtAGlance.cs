/*
 * Builds the set of values that describes the player's current standing, from the role in Store,
 * the level tables and the subscription part. Numbers from missing parts of a role become 0 and
 * the nickname becomes empty text, so the keys stay the same whenever there is a role.
 */
using System.Globalization;

namespace Fair.Game.Player;

/// <summary>What is told of the player together with each event of the game.</summary>
public static class PlayerAtAGlance
{
    private const int MONTHLY_PASS = 1004, MONTHLY_GEMS = 1003;

    /// <summary>How the player stands; empty before the log-in.</summary>
    public static OrderedDictionary<string, object> GetPublicParams()
    {
        // Without a role the result has no keys, so a caller must not expect player_id to be
        // there.
        if (Store.Role is not { } role) return [];
        // A role without an account is looked up with 0 experience.
        var (level, exp) = GameControl.LocalSheet.Account.GetAccountLevel(role.account?.userExp ?? 0);
        var cards = ContentsPartSystem.Instance.Subscribe;
        return new OrderedDictionary<string, object>
        {
            ["tmp_level"] = Text(level),
            ["tmp_exp"] = Text(exp),
            ["player_id"] = role.id,
            ["nick_name"] = role.account?.userNickname ?? "",
            ["tmp_monthpasskey"] = cards?.GetMonthlyCardRemainDays(MONTHLY_PASS) ?? 0,
            ["tmp_monthpassgem"] = cards?.GetMonthlyCardRemainDays(MONTHLY_GEMS) ?? 0,
            ["tmp_pass"] = new OrderedDictionary<string, object>
            {
                ["isUpgrade"] = role.battlePass?.isUpgrade ?? false,
                ["level"] = Text(GameControl.LocalSheet.BattlePass.GetBattlePassLevel(role.battlePass?.passExp ?? 0).Level),
            },
            ["max_battle_normal"] = role.battle?.normalData?.bestWave ?? 0,
            ["max_battle_hard"] = role.battle?.hardData?.bestWave ?? 0,
            ["tmp_diamond"] = role.asset?.cash ?? 0,
            ["tmp_gold"] = role.asset?.gold ?? 0,
            ["total_ad_num"] = role.userAd?.adCompletedCount ?? 0,
            ["tmp_stamina"] = role.asset?.stamina ?? 0,
        };
    }

    /// <summary>
    /// The invariant culture keeps the text the same whatever language the machine uses.
    /// </summary>
    private static string Text(long inNumber) => inNumber.ToString(CultureInfo.InvariantCulture);
}
