using System.Text.Json;

namespace Fair.Game.Bridge;

/// <summary>
/// The bridge to the publisher's platform:
/// JSON texts go over, JSON texts come back, each to the one who waits for its action.
/// </summary>
public static class SDK
{
    private static State Own => Stage.Current.Get<State>();

    /// <summary>The functions that the other side may call by name. The game offers none.</summary>
    private static readonly Dictionary<string, Dictionary<string, Action<string>>> callable = [];

    private static readonly IReplyHandler[] actionHandlers =
    [
        InitHandler.Request,
        AccountHandler.LoginRequest,
        AccountHandler.LogoutRequest,
        AccountHandler.DeleteAccountRequest,
        AccountHandler.OnLoginEndResponse,
        AdHandler.PreloadRequest,
        AdHandler.ShowEvents,
        JoinGroupHandler.Request,
        SwitchesHandler.Replies,
        ShareHandler.CardRequest,
        ShareHandler.MsgRequest,
        DeviceHandler.ModalRequest,
        DeviceHandler.ClipboardRequest,
        NoticeHandler.Request,
    ];

    /// <summary>The other side. On a desktop the game itself sits there, from its first scene on.</summary>
    public static IHostActivity? Host { get => Own.Host; set => Own.Host = value; }

    public static void OSDKSendMsgToNative(string inMessage)
    {
        Console.Log("OSDK给android原生的消息: " + Shown(inMessage));
        (Host ?? throw new InvalidOperationException("Nobody sits on the platform's side.")).Receive(inMessage);
    }

    /// <summary>A message from the other side.</summary>
    public static void NativeSendMsgToOSDK(string inMessage)
    {
        Console.Log("原生给OSDK的消息: " + Shown(inMessage));
        if (Parse(inMessage) is { ValueKind: JsonValueKind.Object } message
            && message.TryGetProperty("action", out var action) && action.ValueKind == JsonValueKind.String
            && Array.Find(actionHandlers, handler => handler.Action == action.GetString()) is { } handler)
            Log.Guard(() => handler.Handle(message), handler.Action);
        else Console.Log("未匹配到任何处理逻辑");
    }

    /// <param name="formattedMessage">Class, function and message, with a | between them.</param>
    public static void CallStaticMethodViaReflection(string formattedMessage)
    {
        if (formattedMessage.Split('|') is [var className, var methodName, var message]) InvokeStaticMethod(className, methodName, message);
        else Log.Error("Invalid message format: " + formattedMessage);
    }

    internal static void Send(string inAction, object? inExtra) =>
        OSDKSendMsgToNative(BridgeJson.Write(new MsgRequest<object>(inAction, inExtra)));

    private static void InvokeStaticMethod(string className, string methodName, string message)
    {
        if (!callable.TryGetValue(className, out var methods)) Log.Error("Class not found: " + className);
        else if (!methods.TryGetValue(methodName, out var method)) Log.Error("Method not found: " + methodName);
        else Log.Guard(() => method(message), "Exception invoking method");
    }

    private static string Shown(string inMessage) =>
        Parse(inMessage) is { } message ? BridgeJson.Tell(message) : $"{inMessage.Length} characters that are no JSON";

    private static JsonElement? Parse(string inMessage)
    {
        try
        {
            return JsonElement.Parse(inMessage);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private sealed class State
    {
        public IHostActivity? Host;
    }
}
