/*
 * Turns a JSON description into a Piece whose notes carry their times in seconds. Read first lays
 * out the sections in the order of the form, with lines split into bars and chords read. Then each
 * player goes through all of them with one PlayerHand, which fills his list of notes. The chords
 * decide how many bars a section has, and so how long the piece is and where the next section
 * starts.
 */
using System.Text.Json;

namespace Fair.Engine;

/// <summary>Reads a piece of music; what cannot be played is named with its section.</summary>
internal static class PieceReader
{
    public static Piece Read(string inName, JsonElement inPiece)
    {
        string where = $"piece {inName}";
        var fields = new RecipeFields(where, inPiece);
        var sections = Members(fields, "sections");
        // 4 beats at tempo 120 make a bar of 4 * 60 / 120 = 2 seconds.
        double barSeconds = Required(fields, "beats") * 60 / Required(fields, "tempo");
        string form = fields.Text("form") ?? throw fields.Wrong("form", "is missing");
        var played = form.Split(' ').Select(name => ReadSection(where, name, sections)).ToArray();
        var piece = new Piece(
            Tape.SamplesIn(played.Sum(section => section.Bars.Count) * barSeconds),
            Required(fields, "level"),
            fields.Numbers("room", 2),
            fields.Find("loop") is not { ValueKind: JsonValueKind.False },
            [.. Members(fields, "players").Select(player => ReadPlayer(where, player, played, barSeconds))]);
        // Comes last, so that each field has been asked for by then.
        fields.CheckAllRead();
        return piece;
    }

    private static PiecePlayer ReadPlayer(string inWhere, KeyValuePair<string, JsonElement> inPlayer, PieceSection[] inForm, double inBarSeconds)
    {
        var fields = new RecipeFields($"{inWhere}, {inPlayer.Key}", inPlayer.Value);
        var hand = new PlayerHand(inPlayer.Key, (int)RecipeReader.ReadPitch(fields, "low"), fields.Number("hold", 0.95), inBarSeconds);
        var notes = new List<PieceNote>();
        double start = 0;
        foreach (var section in inForm)
        {
            try
            {
                hand.Read(section, start, notes);
            }
            catch (InvalidDataException fault)
            {
                throw new InvalidDataException($"{inWhere}, section {section.Name}, {inPlayer.Key}: {fault.Message}");
            }
            start += section.Bars.Count * inBarSeconds;
        }
        var player = new PiecePlayer(inPlayer.Key, fields.Text("play") ?? throw fields.Wrong("play", "is missing"), fields.Number("level", 0), notes);
        fields.CheckAllRead();
        return player;
    }

    private static double Required(RecipeFields inFields, string inName) => inFields.Number(inName) ?? throw inFields.Wrong(inName, "is missing");

    private static PieceSection ReadSection(string inWhere, string inName, Dictionary<string, JsonElement> inSections)
    {
        string where = $"{inWhere}, section {inName}";
        JsonElement Section(string inSection) =>
            inSections.TryGetValue(inSection, out var found) ? found
                : throw new InvalidDataException($"{where}: there is no section \"{inSection}\".");
        var written = Section(inName).EnumerateObject().ToList();
        // When no line is called "like", Find returns an empty JsonProperty, whose value kind is
        // not String, so the pattern simply does not match.
        if (written.Find(line => line.Name == "like") is { Value.ValueKind: JsonValueKind.String } like)
            written.AddRange(Section(like.Value.GetString()!).EnumerateObject());
        var lines = new Dictionary<string, string[][]>();
        // The section's own lines stand first and TryAdd keeps the first, so they win over
        // borrowed ones. A "like" inside the borrowed section is not followed.
        foreach (var line in written) lines.TryAdd(line.Name, Bars(line.Value.ToString()));
        if (!lines.TryGetValue("chords", out string[][]? chords)) throw new InvalidDataException($"{where}: it has no chords.");
        return new PieceSection(inName, ReadChords(where, chords), lines);
    }

    private static Chord[][] ReadChords(string inWhere, string[][] inBars)
    {
        // Carried from bar to bar, so "C . | . G" reads as C C, then C G. Each section starts
        // without one, so a "." at its very beginning repeats nothing from the section before.
        Chord? last = null;
        return [.. inBars.Select(bar => bar.Select(text =>
            last = text == "." && last != null ? last : Chord.Read(text) ?? throw new InvalidDataException($"{inWhere}: \"{text}\" is no chord.")).ToArray())];
    }

    /// <summary>
    /// An empty bar stays as an empty array, so "C || G" has three bars and G keeps its place in
    /// time.
    /// </summary>
    private static string[][] Bars(string inLine) =>
        [.. inLine.Split('|').Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))];

    private static Dictionary<string, JsonElement> Members(RecipeFields inFields, string inName) =>
        inFields.Find(inName) is { ValueKind: JsonValueKind.Object } members ? RecipeFields.Members(members) : throw inFields.Wrong(inName, "is missing");
}
