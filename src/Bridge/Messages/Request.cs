using System.Text.Json;

namespace Fair.Game.Bridge;

/// <summary>
/// A kind of question to the platform, of which one is open at a time: a new one ends the one before.
/// It always ends, with the answer or with a fault.
/// </summary>
/// <param name="inRead">Makes the answer out of what came with it.</param>
/// <param name="isUpToPlayer">A person must act first, and may take as long as it takes.</param>
internal sealed class Request<TExtra, TAnswer>(string inAction, Func<TExtra, TAnswer> inRead, bool isUpToPlayer = false) : IReplyHandler
{
    private const double PATIENCE_MS = 10_000;

    /// <summary>Each stage asks for itself.</summary>
    private readonly Preset<Promise<TAnswer>?> open = new(null);

    public string Action => inAction;

    public async Task<TAnswer> Send(object? inExtra = null)
    {
        if (open.Value is { Task.IsCompleted: false } old) old.Reject(new PlatformException($"{inAction} was asked anew."));
        var mine = open.Value = new Promise<TAnswer>();
        SDK.Send(inAction, inExtra);
        if (!isUpToPlayer) LosePatience(mine).Forget();
        return await mine.Task;
    }

    public void Handle(JsonElement inMessage)
    {
        if (open.Value is not { } promise)
        {
            Console.Log($"{inAction} was answered, but never asked.");
            return;
        }
        bool isConfirmation = typeof(TExtra) == typeof(object); // nothing needs to come with it
        try
        {
            var reply = BridgeJson.Read<MsgResponse<TExtra>>(inMessage);
            if (reply is { meta.errCode: 0 } && (reply.extra != null || isConfirmation)) promise.Resolve(inRead(reply.extra!));
            else promise.Reject(new PlatformException(BridgeJson.Tell(inMessage)));
        }
        catch (Exception fault) when (fault is JsonException or PlatformException)
        {
            promise.Reject(fault as PlatformException ?? new PlatformException(fault.Message));
        }
    }

    private async Task LosePatience(Promise<TAnswer> inPromise)
    {
        await Stage.Current.Waits.Milliseconds(PATIENCE_MS);
        if (!inPromise.Task.IsCompleted) inPromise.Reject(new PlatformException($"{inAction} was not answered."));
    }
}
