/*
 * Hands analytics events to two delegates, Backend and Platform, which do nothing until someone
 * sets them. The send methods put their data together and end in Tell, which calls the delegate
 * under Log.Guard. The delegates and PublicParams live in the stage's State and so are shared
 * between instances, while the list of events already sent in a battle belongs to the instance and
 * is emptied only by ResetOnceEvent.
 */
using System.Globalization;
using System.Text.Json;

namespace Fair.Game.Common;

public sealed class AppLogManager : IAppLogManager
{
    /// <summary>
    /// The serializer writes only properties by default; with this, public fields of the battle
    /// records are written too.
    /// </summary>
    private static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    private static State Own => Stage.Current.Get<State>();

    private readonly List<string> sendBattleOnceAppEvent = [];

    /// <summary>The two that are told; whoever runs them puts himself here.</summary>
    public static Action<string, IReadOnlyDictionary<string, object>> Backend { get => Own.Backend; set => Own.Backend = value; }

    public static Action<string, IReadOnlyDictionary<string, object>> Platform { get => Own.Platform; set => Own.Platform = value; }

    /// <summary>How the player stands; empty before the log-in.</summary>
    public static Func<OrderedDictionary<string, object>> PublicParams { get => Own.PublicParams; set => Own.PublicParams = value; }

    public IReadOnlyList<string> SendBattleOnceAppEvent => sendBattleOnceAppEvent;

    public void ResetOnceEvent() => sendBattleOnceAppEvent.Clear();

    public void SendCustomAppEventOnceInBattle(string inEventKey, IReadOnlyDictionary<string, object> inParams)
    {
        if (sendBattleOnceAppEvent.Contains(inEventKey)) return;
        // Noted before the sending, so an event whose delivery fails is not tried again in the
        // same battle.
        sendBattleOnceAppEvent.Add(inEventKey);
        Tell(Backend, inEventKey, inParams);
    }

    public void SendAppEventBattleResult(int inUserLevel, object inBattleInfo, object inBattleResult) => Tell(Backend, "match_end", new OrderedDictionary<string, object>
    {
        ["battle_info"] = JsonSerializer.Serialize(inBattleInfo, withFields),
        ["battle_result"] = JsonSerializer.Serialize(inBattleResult, withFields),
        ["user_level"] = Text(inUserLevel),
    });

    public void SendAppEventShopImpression(string placement, IReadOnlyList<string> shopIds)
    {
        // Without a placement nothing is sent; an empty list of shop ids does go out, as "[]".
        if (string.IsNullOrEmpty(placement)) return;
        Tell(Backend, "shop_imp", new OrderedDictionary<string, object> { ["placement"] = placement, ["shop_list"] = JsonSerializer.Serialize(shopIds) });
    }

    public void SendAppEventTutorial(int inTypeId, int inTutorialId)
    {
        var funnel = new OrderedDictionary<string, object> { ["type"] = Text(inTypeId), ["id"] = Text(inTutorialId) };
        Tell(Backend, "funnel_insight", funnel);
        Tell(Platform, "funnel_insight", funnel);
        // Splits the id by hundreds: 1203 gives guide_step "12" and id "3".
        Tell(Platform, "c_guide_completed", new OrderedDictionary<string, object> { ["guide_step"] = Text(inTutorialId / 100), ["id"] = Text(inTutorialId % 100) });
    }

    /// <summary>
    /// The data is gathered inside the lambda, so a fault in PublicParams also falls under the
    /// guard. On equal keys the value from PublicParams stays, because TryAdd does not overwrite.
    /// The dictionary it returns is written to, so it must be a new one each time, or the values of
    /// one event would turn up in the next.
    /// </summary>
    public void SendCustomAppEvent(string inEventKey, IReadOnlyDictionary<string, object> inParams) => Tell(Platform, inEventKey, () =>
    {
        var data = PublicParams();
        foreach (var (key, value) in inParams) data.TryAdd(key, value);
        return data;
    });

    private static void Tell(Action<string, IReadOnlyDictionary<string, object>> inTo, string inEventKey, IReadOnlyDictionary<string, object> inData) =>
        Tell(inTo, inEventKey, () => inData);

    /// <summary>Whatever goes wrong with an event, from the gathering of its data on, the game does not notice.</summary>
    private static void Tell(Action<string, IReadOnlyDictionary<string, object>> inTo, string inEventKey, Func<IReadOnlyDictionary<string, object>> inGather) =>
        Log.Guard(() => inTo(inEventKey, inGather()), $"the event {inEventKey}");

    /// <summary>
    /// The invariant culture keeps the minus sign the same whatever language the player's system
    /// uses.
    /// </summary>
    private static string Text(long inNumber) => inNumber.ToString(CultureInfo.InvariantCulture);

    private sealed class State
    {
        public Action<string, IReadOnlyDictionary<string, object>> Backend = static (_, _) => { };
        public Action<string, IReadOnlyDictionary<string, object>> Platform = static (_, _) => { };
        public Func<OrderedDictionary<string, object>> PublicParams = static () => [];
    }
}
