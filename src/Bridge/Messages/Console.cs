namespace Fair.Game.Bridge;

/// <summary>The bridge's own voice in the log.</summary>
public static class Console
{
    public static void Log(string inText) => Engine.Log.Info("[OSDK]: " + inText);

    public static void Log(IEnumerable<string> inTexts) => Log("\n" + string.Concat(inTexts.Select(static text => $"[OSDK]: {text}\n")));
}
