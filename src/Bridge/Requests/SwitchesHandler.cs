/*
 * Asks the platform for the states of switches and matches each reply to its question by a
 * sequence number. CheckSwitches files a promise under that number, sends the question and waits.
 * Either HandleResponse or LosePatience ends it: whichever removes the entry first settles the
 * promise, and the other then finds nothing.
 */
namespace Fair.Game.Bridge;

/// <summary>Asks which remote switches are on. Several questions may be open; the answers name the one they belong to.</summary>
public static class SwitchesHandler
{
    private const string ACTION = "get-check-switchs";
    private const double PATIENCE_MS = 10_000;

    private static State Own => Stage.Current.Get<State>();

    internal static readonly Listener<MsgSwitchesResult> Replies = new(ACTION, HandleResponse);

    public static async Task<Dictionary<string, SwitchStatus>> CheckSwitches(CheckSwitchesOption opt)
    {
        int mine = Own.sequence++;
        var promise = new Promise<Dictionary<string, SwitchStatus>>();
        // Filed before sending, so that a reply finds its question however early it comes.
        Own.open[mine] = (opt.switchIdList, promise);
        var extra = new OrderedDictionary<string, object>
        {
            ["defCustomParams"] = opt.customOptions, ["sequence"] = mine, ["switchIdList"] = opt.switchIdList,
        };
        if (opt.customOptions.TryGetValue("nickName", out object? name)) extra["nickName"] = name;
        SDK.Send(ACTION, extra);
        LosePatience(mine).Forget();
        return await promise.Task;
    }

    /// <summary>The states come in the order of the question. One that was not told counts as not on. A failure that names no question ends the oldest.</summary>
    private static void HandleResponse(MsgResponse<MsgSwitchesResult> inReply)
    {
        var (number, data) = (inReply.extra?.sequence ?? 0, inReply.extra?.data ?? []);
        bool isFailure = inReply.meta.errCode != 0;
        // With 3 and 5 open, a failure numbered 0 ends 3. With none open the number becomes 0 and
        // the removal below finds nothing.
        if (isFailure && !Own.open.ContainsKey(number)) number = Own.open.Keys.DefaultIfEmpty().Min();
        if (!Own.open.Remove(number, out var question)) return;
        if (isFailure)
            question.Promise.Reject(new PlatformException($"The switches cannot be told: {inReply.meta.errCode}."));
        else if (data.Length > question.Ids.Length)
            question.Promise.Reject(new PlatformException("More switches were told than asked for."));
        else question.Promise.Resolve(StatesOf(question.Ids, data));
    }

    private static Dictionary<string, SwitchStatus> StatesOf(string[] inIds, int[] inData)
    {
        var states = new Dictionary<string, SwitchStatus>();
        // Ids a, b, c with data 1, 0 give entries for a and b only; c has none. If an id is asked
        // for twice, its first state stays.
        for (int i = 0; i < inData.Length; i++) states.TryAdd(inIds[i], (SwitchStatus)inData[i]);
        return states;
    }

    private static async Task LosePatience(int inNumber)
    {
        await Stage.Current.Waits.Milliseconds(PATIENCE_MS);
        // After an answer the entry is gone, so this does nothing.
        if (Own.open.Remove(inNumber, out var question)) question.Promise.Reject(new PlatformException($"{ACTION} was not answered."));
    }

    private sealed class State
    {
        /// <summary>
        /// Starts at 1 because 0 stands for a reply that carries no number.
        /// </summary>
        public int sequence = 1;
        public Dictionary<int, (string[] Ids, Promise<Dictionary<string, SwitchStatus>> Promise)> open = [];
    }
}

public sealed record MsgSwitchesResult(int sequence, int[]? data);
