namespace Fair.Game.Common;

/// <summary>What the game remembers on this machine.</summary>
public static class SPlayerPrefs
{
    private static State Own => Stage.Current.Get<State>();

    /// <summary>In the player's folder, unless a test puts another in its place.</summary>
    public static Preferences Store
    {
        get => Own.store ??= Open();
        set => Own.store = value;
    }

    /// <summary>The file as it is now, for those who look before there is a stage.</summary>
    public static Preferences Open() => new(UserFiles.PathOf("preferences.json"));

    public static int GetInt(string key, int defaultValue = 0) => Store.GetNumber(key, defaultValue);

    public static void SetInt(string key, int value) => Store.SetNumber(key, value);

    public static string GetString(string key, string defaultValue = "") => Store.GetText(key, defaultValue);

    public static void SetString(string key, string value) => Store.SetText(key, value);

    public static bool HasKey(string key) => Store.Has(key);

    public static void DeleteKey(string key) => Store.Delete(key);

    public static void DeleteAll() => Store.DeleteAll();

    /// <inheritdoc cref="Preferences.TrySave"/>
    public static bool TrySave() => Store.TrySave();

    private sealed class State
    {
        public Preferences? store;
    }
}
