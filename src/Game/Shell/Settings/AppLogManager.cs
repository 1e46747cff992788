/*
 * Shapes game events into keys and values and hands them to two static receivers, Backend and
 * Platform, which do nothing until someone sets them. Battle results, shop views and
 * once-per-battle events go to Backend, custom events to Platform together with the player's
 * standing, and tutorial steps to both. Every event leaves through Tell. The list of events
 * already sent belongs to the instance and lasts until ResetOnceEvent.
 */
using System.Globalization;
using System.Text.Json;
using Fair.Game.Online;
using Fair.Game.Player;

namespace Fair.Game.Shell;

public sealed class AppLogManager : IAppLogManager
{
    private const int MONTHLY_PASS = 1004, MONTHLY_GEMS = 1003;
    /// <summary>
    /// The serializer leaves out public fields unless told otherwise, and data held in fields would
    /// be missing from the battle result.
    /// </summary>
    private static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    private readonly List<string> sendBattleOnceAppEvent = [];

    /// <summary>The two that are told; whoever runs them puts himself here.</summary>
    public static Action<string, IReadOnlyDictionary<string, object>> Backend { get; set; } = static (_, _) => { };

    public static Action<string, IReadOnlyDictionary<string, object>> Platform { get; set; } = static (_, _) => { };

    public IReadOnlyList<string> SendBattleOnceAppEvent => sendBattleOnceAppEvent;

    public void ResetOnceEvent() => sendBattleOnceAppEvent.Clear();

    public void SendCustomAppEventOnceInBattle(string inEventKey, IReadOnlyDictionary<string, object> inParams)
    {
        if (sendBattleOnceAppEvent.Contains(inEventKey)) return;
        // Noted before it is told, so an event that fails on its way is not tried again before the
        // next reset.
        sendBattleOnceAppEvent.Add(inEventKey);
        Tell(Backend, inEventKey, inParams);
    }

    /// <summary>
    /// Both objects travel as JSON text inside the event, not as nested values.
    /// </summary>
    public void SendAppEventBattleResult(int inUserLevel, object inBattleInfo, object inBattleResult) => Tell(Backend, "match_end", new OrderedDictionary<string, object>
    {
        ["battle_info"] = JsonSerializer.Serialize(inBattleInfo, withFields),
        ["battle_result"] = JsonSerializer.Serialize(inBattleResult, withFields),
        ["user_level"] = Text(inUserLevel),
    });

    public void SendAppEventShopImpression(string placement, IReadOnlyList<string> shopIds)
    {
        // Without a placement nothing is sent, but an empty shop list still goes out as "[]".
        if (string.IsNullOrEmpty(placement)) return;
        Tell(Backend, "shop_imp", new OrderedDictionary<string, object> { ["placement"] = placement, ["shop_list"] = JsonSerializer.Serialize(shopIds) });
    }

    public void SendAppEventTutorial(int inTypeId, int inTutorialId)
    {
        var funnel = new OrderedDictionary<string, object> { ["type"] = Text(inTypeId), ["id"] = Text(inTutorialId) };
        Tell(Backend, "funnel_insight", funnel);
        Tell(Platform, "funnel_insight", funnel);
        // Splits the id by hundreds: 1203 becomes guide_step "12" and id "3", without a leading
        // zero.
        Tell(Platform, "c_guide_completed", new OrderedDictionary<string, object> { ["guide_step"] = Text(inTutorialId / 100), ["id"] = Text(inTutorialId % 100) });
    }

    public void SendCustomAppEvent(string inEventKey, IReadOnlyDictionary<string, object> inParams)
    {
        var data = GetPublicParams();
        // TryAdd keeps what is there, so a parameter named like a public one, such as player_id,
        // is dropped. Before the log-in the event's own parameters go alone.
        foreach (var (key, value) in inParams) data.TryAdd(key, value);
        Tell(Platform, inEventKey, data);
    }

    /// <summary>How the player stands; empty before the log-in.</summary>
    public static OrderedDictionary<string, object> GetPublicParams()
    {
        if (Store.Role is not { } role) return [];
        var (level, exp) = GameControl.LocalSheet.Account.GetAccountLevel(role.account?.userExp ?? 0);
        var cards = ContentsPartSystem.Instance.Subscribe;
        // Parts of the role that are missing count as 0, false or empty, so every key is present
        // after the log-in. Level and experience go as text, the other counts as numbers; keep the
        // type of each key when changing this.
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

    private static void Tell(Action<string, IReadOnlyDictionary<string, object>> inTo, string inEventKey, IReadOnlyDictionary<string, object> inData) =>
        Log.Guard(() => inTo(inEventKey, inData), $"the event {inEventKey}");

    /// <summary>
    /// The invariant culture keeps the written number independent of the player's language.
    /// </summary>
    private static string Text(long inNumber) => inNumber.ToString(CultureInfo.InvariantCulture);
}
