namespace Fair.Game.Bridge;

/// <summary>What the platform said about itself, for whoever wants to know.</summary>
public sealed class SdkConfig
{
    private SdkConfig() { }

    public static SdkConfig Ins { get; } = new();

    public static string GameTp { get; set; } = "app";
    public static Env Env { get; set; } = Env.Production;
    public static string CombGameId { get; set; } = "";
    public static string SubGameId { get; set; } = "";
    public static string GameVersion { get; set; } = "";
    public static string DeviceId { get; set; } = "";
    public static string EnvString => Env == Env.Test ? "Test" : "Prod";
    public static string OSDKVersion => OSDKInfo.version;

    public InitResult initResult { get; set; } = new();
}

/// <summary>A pause in game time: <c>await new OSDKSleep(1500);</c></summary>
public readonly struct OSDKSleep(float millionSeconds)
{
    private readonly Task wait = Stage.Current.Waits.Seconds(millionSeconds / 1000);

    public bool keepWaiting => !wait.IsCompleted;

    public System.Runtime.CompilerServices.TaskAwaiter GetAwaiter() => wait.GetAwaiter();
}

/// <summary>What a new kind of request is copied from.</summary>
public static class TemplateHandler
{
    private static readonly Request<MsgResult, object> request = new("", static data => data);

    public static Task SendMsgToNative() => request.Send(new Dictionary<string, object>());

    public sealed record MsgResult(int sequence);
}

public static class CommonUtils
{
    /// <summary>The object lacks a property of this name, or has nothing in it.</summary>
    public static bool KeyIsNull(object? obj, string? key) => obj == null || string.IsNullOrEmpty(key) || obj.GetType().GetProperty(key)?.GetValue(obj) == null;
}
