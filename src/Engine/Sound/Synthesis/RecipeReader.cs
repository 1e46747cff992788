/*
 * Turns recipe JSON into Recipe trees. Open first merges a recipe with those it names by "use"
 * into one flat set of fields; Read then builds either a tone or a group from that set and ends
 * with CheckAllRead, so a field that does not fit the chosen kind is refused. ReadLayers sends
 * each layer through Open and Read again. The reader keeps nothing between calls but the named
 * recipes and named lists it was given.
 */
using System.Text.Json;

namespace Fair.Engine;

/// <summary>Reads recipes. `use` lays the fields of a named recipe under those written beside it.</summary>
internal sealed class RecipeReader(IReadOnlyDictionary<string, JsonElement> inNamed, IReadOnlyDictionary<string, JsonElement> inLists)
{
    /// <summary>
    /// Bounds both a chain of "use" and the nesting of layers, since either can lead back to
    /// itself.
    /// </summary>
    private const int DEEPEST_USE = 20;

    /// <summary>What a clip says about itself as a whole; it means nothing where the clip is a layer of another.</summary>
    private static readonly string[] ofClips = ["where", "kind", "louder", "loop", "duck", "spread"];

    public RecipeFields Open(string inWhere, JsonElement inRecipe)
    {
        var fields = new Dictionary<string, JsonElement>();
        var layer = inRecipe;
        for (int depth = 0; ; depth++)
        {
            if (layer.ValueKind != JsonValueKind.Object) throw new InvalidDataException($"{inWhere}: a recipe is written in braces.");
            // The walk goes from the recipe outward to what it uses, and TryAdd keeps the value
            // already there, so the nearer recipe wins: gain 0.5 laid over a used recipe with gain
            // 1 and hp 200 gives gain 0.5 and hp 200.
            foreach (var field in layer.EnumerateObject()) fields.TryAdd(field.Name, field.Value);
            if (!layer.TryGetProperty("use", out var use)) break;
            if (use.ValueKind != JsonValueKind.String || !inNamed.TryGetValue(use.GetString()!, out layer))
                throw new InvalidDataException($"{inWhere}: there is no \"{use}\" to use.");
            // Twenty uses in a row pass; a twenty-first, which a circle is bound to reach, ends
            // here.
            if (depth == DEEPEST_USE) throw new InvalidDataException($"{inWhere}: \"{use}\" uses itself.");
        }
        // Already followed, and no getter asks for it: left in, CheckAllRead would refuse it.
        fields.Remove("use");
        return new RecipeFields(inWhere, fields);
    }

    public Recipe ReadNamed(string inWhere, string inName) =>
        inNamed.TryGetValue(inName, out var recipe) ? Read(Open(inWhere, recipe))
            : throw new InvalidDataException($"{inWhere}: there is no \"{inName}\".");

    public Recipe Read(RecipeFields inFields, double[]? inRoom = null, int inDepth = 0)
    {
        if (inDepth > DEEPEST_USE) throw new InvalidDataException($"{inFields.Where}: the layers never end.");
        // Asking for these notes them as read, so CheckAllRead lets them pass although their
        // values are not used here.
        foreach (string name in ofClips) inFields.Find(name);
        bool isGroup = inFields.Has("layers");
        // Equal answers mean both or neither. Has leaves no note, so ReadTone or ReadLayers must
        // still fetch the field.
        if (isGroup == inFields.Has("wave")) throw new InvalidDataException($"{inFields.Where}: it needs either a \"wave\" or \"layers\".");
        var recipe = new Recipe
        {
            At = inFields.Number("at", 0),
            Gain = inFields.Number("gain", 1),
            Up = inFields.Number("up", 0),
            Slow = inFields.Number("slow", 1),
            Size = inFields.Number("size", 1),
            Repeats = ReadRepeats(inFields),
            Tone = isGroup ? null : ReadTone(inFields),
            Layers = isGroup ? ReadLayers(inFields, inDepth) : [],
            Filter = new SoundFilter(inFields.Number("drive"), ReadBands(inFields), inFields.Curve("hp", true), inFields.Curve("lp", true)),
            Space = new SoundSpace(inFields.Curve("amp"), inFields.Numbers("trem", 2), inFields.Numbers("echo", 3), inFields.Numbers("room", 2) ?? inRoom),
        };
        // Must follow the last getter above. A group with a "note" fails here, as ReadTone did not
        // run for it.
        inFields.CheckAllRead();
        return recipe;
    }

    private Recipe[] ReadLayers(RecipeFields inFields, int inDepth)
    {
        var layers = inFields.Find("layers")!.Value;
        if (layers.ValueKind != JsonValueKind.Array) throw inFields.Wrong("layers", "must be a list");
        // Layers get null for inRoom, so that default room surrounds the outermost recipe alone.
        // The growing depth is what stops a layer that uses its own group.
        return [.. layers.EnumerateArray().Select((layer, i) => Read(Open($"{inFields.Where}, layer {i + 1}", layer), null, inDepth + 1))];
    }

    private static RepeatPlan ReadRepeats(RecipeFields inFields)
    {
        double times = inFields.Number("times", 1);
        // Fractions are cut, so 2.9 gives 2 repeats. A "tune" sets the count by its own length,
        // and "times" is then checked but not used.
        if (times is not (>= 1 and < 1000)) throw inFields.Wrong("times", "must lie between 1 and 1000");
        double[] then = inFields.Numbers("then", 3) ?? [0, 1, 1];
        return new RepeatPlan(inFields.Numbers("tune") ?? new double[(int)times], inFields.Number("every", 0), then[0], then[1], then[2], inFields.Numbers("loose", 3));
    }

    private SoundTone ReadTone(RecipeFields inFields)
    {
        string wave = inFields.Text("wave")!;
        if (!Enum.TryParse(wave, true, out eWave kind)) throw inFields.Wrong("wave", $"cannot be \"{wave}\"");
        // Partials fade by themselves, so their default envelope has no decay; other waves fall by
        // 60 dB in 0.3 s.
        bool isRinging = kind is eWave.Struck or eWave.Pluck;
        return new SoundTone
        {
            Wave = kind,
            Pitch = ReadPitch(inFields, "note"),
            Bend = inFields.Curve("bend"),
            Vibrato = inFields.Numbers("vib", 3),
            Twin = inFields.Number("twin"),
            Breath = inFields.Number("breath", 0),
            Envelope = inFields.Numbers("env", 4) ?? (isRinging ? [0.001, 0, 1, 0.03] : [0.002, 0.3, 0, 0.02]),
            Length = inFields.Number("len"),
            Modulation = inFields.Numbers("fm", 3),
            Width = inFields.Number("width", 0.5),
            Partials = ReadPartials(inFields, kind, inFields.Number("ring", 1)),
            IsDamped = inFields.Flag("damp"),
        };
    }

    public static double ReadPitch(RecipeFields inFields, string inName, string inElse = "C4")
    {
        // A number is in hertz: 880 gives 69 + 12 * 1 = 81, and values between notes give
        // fractions.
        if (inFields.Find(inName) is { ValueKind: JsonValueKind.Number } hz) return 69 + 12 * Math.Log2(hz.GetDouble() / 440);
        string name = inFields.Text(inName) ?? inElse;
        return Pitches.TryRead(name, out int pitch) ? pitch : throw inFields.Wrong(inName, $"names no note: \"{name}\"");
    }

    private Partial[] ReadPartials(RecipeFields inFields, eWave inWave, double inRing)
    {
        if (inWave == eWave.Struck)
        {
            var rows = ReadList(inFields, "partials").Select(row => inFields.Numbers("partials", row, 3));
            return [.. rows.Select(row => new Partial(row[0], row[1], row[2] * inRing))];
        }
        if (inWave != eWave.Pluck) return [];
        if (inFields.Numbers("pluck", 3) is not [var where, var seconds, var bright]) throw inFields.Wrong("pluck", "is missing");
        // Gains follow from where the string is plucked: at 0.5, sin(pi * k * 0.5) is 0 for even
        // k, so those stay silent. Higher partials run slightly sharp (k = 2 has the ratio 2.0016)
        // and fade sooner (k = 2 in 1 / 1.3 of the time).
        return [.. Enumerable.Range(1, 12).Select(k => new Partial(
            k * (1 + 0.0002 * k * k),
            Math.Sin(Math.PI * k * where) * Math.Pow(bright, k - 1),
            seconds * inRing / (1 + 0.3 * (k - 1))))];
    }

    private Band[] ReadBands(RecipeFields inFields)
    {
        // Bands may be missing, while ReadList throws for a missing list.
        if (!inFields.Has("bands")) return [];
        return [.. ReadList(inFields, "bands").Select(row =>
        {
            if (row.ValueKind != JsonValueKind.Array || row.GetArrayLength() != 3) throw inFields.Wrong("bands", "needs rows of three");
            return new Band(inFields.Curve("bands", row[0], true), inFields.Number("bands", row[1]), inFields.Number("bands", row[2]));
        })];
    }

    /// <summary>A list stands in the recipe itself or has a name.</summary>
    private JsonElement.ArrayEnumerator ReadList(RecipeFields inFields, string inName)
    {
        var list = inFields.Find(inName) ?? throw inFields.Wrong(inName, "is missing");
        if (list.ValueKind == JsonValueKind.String && !inLists.TryGetValue(list.GetString()!, out list)) throw inFields.Wrong(inName, "names no list");
        return list.ValueKind == JsonValueKind.Array ? list.EnumerateArray() : throw inFields.Wrong(inName, "must be a list");
    }
}
