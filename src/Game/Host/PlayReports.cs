namespace Fair.Game.Host;

/// <summary>
/// What the game tells about how it is played, for finding faults.
/// It stays on this machine, and does not grow without end.
/// </summary>
internal static class PlayReports
{
    private const long LONGEST = 1 << 20;

    public static string Path => UserFiles.PathOf("game-log.jsonl");

    public static void Write(string inLine) => UserFiles.Append(Path, inLine, LONGEST);
}
