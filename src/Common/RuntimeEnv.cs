using System.Reflection;

namespace Fair.Game.Common;

/// <summary>What this copy of the game is.</summary>
public static class RuntimeEnv
{
    public const string APP_ENGINE = "Fair.Engine";
    public const string APP_HOST = "native";
    public const string APP_PLATFORM = "desktop";
    public const string APP_STAGE = "production";
    public const string APP_MODE = "release";
    public const bool APP_DEBUG = false;
    public const string APP_NAME = "Moonlit Fair";
    public const string APP_PROGRAM_NAME = "MoonlitFair";
    public const string APP_UNION_ID = "fair_mix";
    public const string GAME_ID = "fair_mix";
    public const string GAME_SERVER_PLATFORM = "ostrel-mix";
    public const bool GAME_SERVER_DEBUG = false;

    public static string APP_VERSION => Device.AppVersion;

    /// <summary>The first eight digits of the revision it was built from; empty outside a working copy.</summary>
    public static string APP_COMMIT_ID { get; } =
        typeof(RuntimeEnv).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion.Split('+') is [_, { Length: >= 8 } revision]
            ? revision[..8] : "";
}
