namespace Fair.Game.Host;

/// <summary>
/// What the log says, kept beside the saved game for a player to send when something went wrong.
/// No key or token is ever logged, and the user's own folder goes by another name.
/// </summary>
public static class LogFile
{
    private const long LONGEST = 1 << 18;

    private static readonly Lock writing = new();

    private static string HomeFolder => Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);

    /// <summary>From here on the log is written there, too.</summary>
    public static void Open()
    {
        var sink = Log.Sink;
        string path = UserFiles.PathOf("log.txt");
        Log.Sink = text =>
        {
            sink(text);
            Write(path, text);
        };
        AppDomain.CurrentDomain.UnhandledException += (_, end) => Write(path, $"error: the end of the game: {end.ExceptionObject}");
        Write(path, $"{RuntimeEnv.APP_NAME} {RuntimeEnv.APP_VERSION} on {Environment.OSVersion}");
    }

    /// <summary>Where nothing can be written, the game goes on without it.</summary>
    private static void Write(string inPath, string inText)
    {
        string text = HomeFolder.Length > 1 ? inText.Replace(HomeFolder, "~", StringComparison.Ordinal) : inText;
        try
        {
            lock (writing) UserFiles.Append(inPath, $"{TimeProvider.System.GetLocalNow():yyyy-MM-dd HH:mm:ss} {text}", LONGEST);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }
}
