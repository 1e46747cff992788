using System.Text.Json;

namespace Fair.Engine;

/// <summary>All sounds of the game by name, made from the recipes in content/sounds. A broken recipe is named in the log and left out.</summary>
public sealed class SoundLibrary
{
    private const int PIECES_KEPT = 2;

    private static readonly Lazy<SoundLibrary> shared = new(() => new SoundLibrary(
        File.ReadAllText(ContentFiles.PathOf("sounds/sounds.json")), File.ReadAllText(ContentFiles.PathOf("sounds/music.json"))));

    private static readonly JsonDocumentOptions lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    private readonly Dictionary<string, SoundClip> clips = [];
    private readonly Dictionary<string, SoundKind> kinds = [];
    private readonly Dictionary<string, Piece> pieces = [];
    private readonly RecipeReader recipes, instruments;
    private readonly List<SoundClip> latestPieces = [];
    private readonly Action<string> tell;

    /// <param name="inTell">Hears of broken recipes; without it the log does.</param>
    public SoundLibrary(string inSounds, string inMusic, Action<string>? inTell = null)
    {
        tell = inTell ?? Log.Error;
        JsonElement sounds = Parse("sounds.json", inSounds), music = Parse("music.json", inMusic);
        var lists = Members(sounds, "lists");
        Dictionary<string, JsonElement> stones = Members(sounds, "stones"), written = Members(sounds, "clips");
        recipes = new RecipeReader(Joined(stones, written), lists);
        instruments = new RecipeReader(Joined(stones, Members(music, "instruments")), lists);
        foreach (var (name, kind) in Members(sounds, "kinds")) Try(() => kinds[name] = SoundKind.Read(name, kind));
        foreach (var (name, piece) in Members(music, "pieces")) Try(() => pieces[name] = PieceReader.Read(name, piece));
        foreach (var (name, clip) in written) Try(() => clips[name] = ReadClip(name, clip));
    }

    /// <summary>The game's own sounds. Every stage plays from the same, since making them takes its time.</summary>
    public static SoundLibrary Shared => shared.Value;

    public IReadOnlyCollection<SoundClip> Clips => clips.Values;

    public SoundClip? Find(string inName) => clips.GetValueOrDefault(inName);

    /// <summary>
    /// Makes the sounds the game will soon want, in the order of the recipes, on half of the processors.
    /// Long pieces of music wait until they are first played.
    /// </summary>
    public Task Prepare(Func<SoundClip, bool>? inWanted = null)
    {
        var wanted = clips.Values.Where(clip => !clip.IsLoopedPiece && (inWanted == null || inWanted(clip))).ToArray();
        int next = -1;
        var workers = Enumerable.Range(0, Math.Max(1, Environment.ProcessorCount / 2)).Select(_ => Task.Run(() =>
        {
            for (int i = Interlocked.Increment(ref next); i < wanted.Length; i = Interlocked.Increment(ref next)) wanted[i].Make();
        }));
        return Task.WhenAll(workers);
    }

    /// <summary>Asks for the samples of a clip that is about to play. Of the long pieces only the latest are kept: what plays, and what comes next.</summary>
    internal void Ask(SoundClip inClip)
    {
        inClip.Ask();
        if (!inClip.IsLoopedPiece) return;
        latestPieces.Remove(inClip);
        latestPieces.Add(inClip);
        if (latestPieces.Count > PIECES_KEPT) latestPieces.RemoveAt(0);
        foreach (var clip in clips.Values) // also those that were still being made when their turn was over
            if (clip.IsLoopedPiece && !latestPieces.Contains(clip)) clip.Forget();
    }

    private SoundClip ReadClip(string inName, JsonElement inClip)
    {
        var fields = recipes.Open(inName, inClip);
        if (fields.Text("piece") is { } piece) return ReadPiece(inName, piece, fields);
        string kindName = fields.Text("kind") ?? throw fields.Wrong("kind", "is missing");
        if (!kinds.TryGetValue(kindName, out var kind)) throw fields.Wrong("kind", $"cannot be \"{kindName}\"");
        double level = kind.Level + fields.Number("louder", 0);
        double? loop = fields.Number("loop");
        var recipe = recipes.Read(fields, kind.Room);
        return new SoundClip(inName, OwnKind(kind, fields), loop, false, tell, () =>
        {
            using var tape = new Synth().Play(recipe, Handling.Plain);
            Mastering.FinishClip(tape, level, kind.Cap, loop);
            return tape.ToFloats();
        });
    }

    private SoundClip ReadPiece(string inName, string inPiece, RecipeFields inFields)
    {
        if (!pieces.TryGetValue(inPiece, out var piece)) throw inFields.Wrong("piece", $"names no piece: \"{inPiece}\"");
        var swap = inFields.Find("swap") is { } swaps ? RecipeFields.Members(swaps) : [];
        var band = piece.Players.ToDictionary(player => player.Name, player =>
        {
            string instrument = swap.TryGetValue(player.Name, out var other) ? other.ToString() : player.Instrument;
            return instruments.ReadNamed($"{inName}, {player.Name}", instrument);
        });
        double? loop = piece.IsLoop ? (double)piece.Length / Tape.RATE : null;
        return new SoundClip(inName, OwnKind(SoundKind.Music, inFields), loop, piece.IsLoop, tell, () => new PieceMaker(piece, player => band[player.Name]).Make());
    }

    private static SoundKind OwnKind(SoundKind inKind, RecipeFields inFields) =>
        inKind with { Duck = inFields.Number("duck", inKind.Duck) };

    private void Try(Action inRead)
    {
        try
        {
            inRead();
        }
        catch (InvalidDataException fault)
        {
            tell($"A sound is left out. {fault.Message}");
        }
    }

    private JsonElement Parse(string inFile, string inText)
    {
        try
        {
            return JsonDocument.Parse(inText, lenient).RootElement;
        }
        catch (JsonException fault)
        {
            tell($"{inFile} cannot be read, so its sounds stay silent: {fault.Message}");
            return default;
        }
    }

    private static Dictionary<string, JsonElement> Members(JsonElement inFile, string inName) =>
        RecipeFields.Members(inFile).TryGetValue(inName, out var section) ? RecipeFields.Members(section) : [];

    private static Dictionary<string, JsonElement> Joined(Dictionary<string, JsonElement> inFirst, Dictionary<string, JsonElement> inSecond)
    {
        var joined = new Dictionary<string, JsonElement>(inFirst);
        foreach (var (name, recipe) in inSecond) joined[name] = recipe;
        return joined;
    }
}
