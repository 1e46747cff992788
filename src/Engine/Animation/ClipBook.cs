using System.Text.Json;

namespace Fair.Engine;

/// <summary>
/// All clips by the names of their files in content/clips, and the table that says which figure plays which of them:
/// a body brings clips for every state, a figure names those it does differently.
/// </summary>
public static class ClipBook
{
    private const string FOLDER = "clips";
    private const string TABLE = "figures.json";

    /// <summary>Stands in for a broken clip: it shakes so that nobody overlooks it, and still strikes.</summary>
    private const string PLACEHOLDER = """
        { "length": 0.5, "events": [[0.25, "*"]], "parts": { "whole": { "turn": { "swing": 20, "rounds": 4 } } } }
        """;

    private static readonly Lock gate = new();
    private static readonly Dictionary<string, Clip> clips = [];
    private static readonly Dictionary<string, ClipSet> sets = [];
    private static Dictionary<string, Dictionary<string, string>>? table;

    /// <summary>The clips of a figure like "101005-bandit-raccoon"; the table may name it by its number alone.</summary>
    public static ClipSet For(string inFigure)
    {
        lock (gate)
        {
            if (!sets.TryGetValue(inFigure, out var set)) sets[inFigure] = set = MakeSet(inFigure);
            return set;
        }
    }

    public static Clip Get(string inName)
    {
        lock (gate)
        {
            if (!clips.TryGetValue(inName, out var clip)) clips[inName] = clip = Load(inName);
            return clip;
        }
    }

    /// <summary>Reads every file anew when it is next asked for.</summary>
    public static void Forget()
    {
        lock (gate)
        {
            clips.Clear();
            sets.Clear();
            table = null;
        }
    }

    private static ClipSet MakeSet(string inFigure)
    {
        table ??= ReadTable();
        var rows = table;
        if (!rows.TryGetValue(inFigure, out var row) && !rows.TryGetValue(inFigure.Split('-')[0], out row))
        {
            Log.Error($"{TABLE} does not say how \"{inFigure}\" moves.");
            return ClipSet.Empty;
        }
        var states = new Dictionary<string, Clip>();
        foreach (var (state, clip) in row) states[state] = Get(clip);
        return new ClipSet(states);
    }

    private static Clip Load(string inName)
    {
        try
        {
            return ClipReader.Read(inName, File.ReadAllText(ContentFiles.PathOf(Path.Combine(FOLDER, inName + ".json"))));
        }
        catch (Exception fault) when (fault is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"clip {fault.Message}");
            return ClipReader.Read(inName, PLACEHOLDER);
        }
    }

    private static Dictionary<string, Dictionary<string, string>> ReadTable()
    {
        try
        {
            using var file = File.OpenRead(ContentFiles.PathOf(Path.Combine(FOLDER, TABLE)));
            var sections = JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, Dictionary<string, string>>>>(file)!;
            var bodies = sections["bodies"];
            var rows = sections["figures"];
            foreach (var row in rows.Values)
            {
                row.Remove("body", out string? body);
                foreach (var (state, clip) in bodies[body!]) row.TryAdd(state, clip);
            }
            return rows;
        }
        catch (Exception fault) when (fault is IOException or JsonException or KeyNotFoundException or UnauthorizedAccessException)
        {
            Log.Error($"{TABLE}: {fault.Message}");
            return [];
        }
    }
}
