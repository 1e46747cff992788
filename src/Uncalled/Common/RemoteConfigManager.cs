namespace Fair.Game.Common;

/// <summary>Settings changed from afar. No service stands behind it yet, so every setting has its default.</summary>
public static class RemoteConfigManager
{
    private static State Own => Stage.Current.Get<State>();

    public static bool IsInitialized { get => Own.IsInitialized; private set => Own.IsInitialized = value; }

    public static Task InitializeAsync()
    {
        IsInitialized = true;
        return Task.CompletedTask;
    }

    public static Task FetchAndActivateAsync() => Task.CompletedTask;

    public static T GetRemoteConfigValue<T>(string key, Func<ConfigValue, T> converter, T defaultValue) => defaultValue;

    private sealed class State
    {
        public bool IsInitialized;
    }
}
