using System.Security.Cryptography;
using System.Text.Json;

namespace Fair.Game.Online;

/// <summary>
/// Orders that the server has not answered yet. They are kept on this machine: asked for again, today or after a new start of the game,
/// they are still the same ones, and the server carries them out once.
/// </summary>
public static class OpenOrders
{
    private const string KEY = "open_orders";

    /// <summary>Those of whoever plays.</summary>
    public static IReadOnlyList<Order> Mine => [.. All.Where(static order => order.Player == Store.RoleId)];

    /// <summary>Those whose answer nobody waits for any more.</summary>
    public static IReadOnlyList<Order> Late => [.. Mine.Where(static order => !Own.Awaited.Contains(order.Id) && !Own.Finishing.Contains(order.Id))];

    private static State Own => Stage.Current.Get<State>();

    /// <summary>What cannot be read, as another version of the game may leave it, is dropped.</summary>
    private static IReadOnlyList<Order> All
    {
        get
        {
            string kept = SPlayerPrefs.GetString(KEY, "[]");
            var orders = new List<Order>();
            int entries = 0;
            bool isList = Log.Guard(() =>
            {
                foreach (var entry in JsonElement.Parse(kept).EnumerateArray())
                {
                    entries++;
                    Log.Guard(() => orders.Add(Order.Of(entry)), "an open order");
                }
            }, "the open orders");
            if (!isList || orders.Count < entries) All = orders;
            return orders;
        }
        set => SPlayerPrefs.SetString(KEY, JsonSerializer.Serialize(value));
    }

    /// <summary>Notes a request that must reach the server, whatever happens to the game before it is sent.</summary>
    /// <param name="isAlone">It takes the place of an earlier one of its kind.</param>
    public static Order Keep(ReqBase inRequest, bool isAlone = false)
    {
        if (Find(inRequest) is { } open) return open;
        var order = new Order(Store.RoleId, RandomNumberGenerator.GetHexString(32), CommandTable.Of(inRequest).Name, WishOf(inRequest));
        All = [.. All.Where(one => !isAlone || one.Player != order.Player || one.Command != order.Command), order];
        return order;
    }

    /// <summary>Has the server answer an order from before a break or an earlier start of the game.</summary>
    public static async Task<ReceiveMsg> Finish(Order inOrder)
    {
        var request = inOrder.Read();
        return await Send(inOrder, Own.Finishing, () => Isolate.Default.sender.SendAsync(new SendMsg(inOrder.Command, request)));
    }

    /// <summary>Sends what the player pays for, under an order that stays open until the server has said yes or no.</summary>
    internal static async Task<ReceiveMsg> Send(ReqBase inRequest, Func<Task<ReceiveMsg>> inSend)
    {
        var open = Find(inRequest);
        var order = open ?? Keep(inRequest);
        inRequest.order = order.Id;
        if (Own.Finishing.Contains(order.Id)) return Unheard(order, inRequest); // it is being made up for, and arrives that way
        var reply = await Send(order, Own.Awaited, inSend);
        if (open != null || reply.error != MsgConnClient.OFFLINE) return reply;
        Close(order); // it never left the game
        inRequest.order = null;
        return reply;
    }

    private static async Task<ReceiveMsg> Send(Order inOrder, HashSet<string> outWaiting, Func<Task<ReceiveMsg>> inSend)
    {
        outWaiting.Add(inOrder.Id);
        try
        {
            var reply = await inSend();
            if (ErrorCode.IsAnswer(reply.code)) Close(inOrder);
            else if (reply.code == ErrorCode.TIMEOUT) LoginManager.AskAnew();
            return reply;
        }
        finally
        {
            outWaiting.Remove(inOrder.Id);
        }
    }

    /// <summary>The same wish, which was not answered. One that is still awaited is another: whoever presses twice wants two.</summary>
    private static Order? Find(ReqBase inRequest)
    {
        var (command, wish) = (CommandTable.Of(inRequest).Name, WishOf(inRequest));
        return Mine.FirstOrDefault(order => order.Command == command && order.Wish == wish && !Own.Awaited.Contains(order.Id));
    }

    private static ReceiveMsg Unheard(Order inOrder, ReqBase inRequest) =>
        new() { cmd = inOrder.Command, code = ErrorCode.TIMEOUT, sendMsg = new SendMsg(inOrder.Command, inRequest) };

    private static void Close(Order inOrder) => All = [.. All.Where(order => order.Id != inOrder.Id)];

    private static string WishOf(ReqBase inRequest)
    {
        inRequest.order = null;
        return QevUtils.O2J(inRequest);
    }

    private sealed class State
    {
        /// <summary>On their way, for a flow of the game that hears the answer.</summary>
        public readonly HashSet<string> Awaited = [];

        /// <summary>On their way once more, after nobody has heard the first answer.</summary>
        public readonly HashSet<string> Finishing = [];
    }
}
