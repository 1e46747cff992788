using System.Text.Json;

namespace Fair.Game.Bridge;

/// <summary>For what the platform tells by itself, or several times. Only a failure may come without anything.</summary>
internal sealed class Listener<TExtra>(string inAction, Action<MsgResponse<TExtra>> inHear) : IReplyHandler
{
    public string Action => inAction;

    public void Handle(JsonElement inMessage)
    {
        if (BridgeJson.Read<MsgResponse<TExtra>>(inMessage) is { meta: not null } message && (message.extra != null || message.meta.errCode != 0)) inHear(message);
        else Console.Log($"{inAction} came without what belongs to it.");
    }
}
