namespace Fair.Engine;

/// <summary>Pictures by name, like "icons/coin" for content/icons/coin.svg. Each file is read once.</summary>
public static class Pictures
{
    private const string PLACEHOLDER = """
        <svg viewBox="0 0 64 64"><g stroke="#2A1638" stroke-width="4" stroke-linecap="round">
        <rect x="4" y="4" width="56" height="56" rx="10" fill="#FF4FA3"/><path d="M18 18L46 46M46 18L18 46" fill="none"/></g></svg>
        """;

    private const string NOTHING = """<svg viewBox="0 0 64 64"></svg>""";

    private static readonly Lock gate = new();
    private static readonly Dictionary<string, Picture> known = [];

    /// <summary>Without a name there is nothing to see yet. A missing or broken file is named in the log, and a placeholder nobody can overlook stands in for it.</summary>
    public static Picture Get(string inName)
    {
        lock (gate)
        {
            if (!known.TryGetValue(inName, out var picture)) known[inName] = picture = Load(inName);
            return picture;
        }
    }

    public static bool Exists(string inName) => File.Exists(PathOf(inName));

    private static string PathOf(string inName) => ContentFiles.PathOf(inName + ".svg");

    private static Picture Load(string inName)
    {
        if (inName.Length == 0) return new Picture(inName, SvgDrawing.Parse(NOTHING, "nothing"));
        try
        {
            return new Picture(inName, SvgDrawing.Load(PathOf(inName)));
        }
        catch (Exception fault) when (fault is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"picture \"{inName}\": {fault.Message}");
            return new Picture(inName, SvgDrawing.Parse(PLACEHOLDER, "placeholder"), isPlaceholder: true);
        }
    }
}
