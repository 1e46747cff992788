/*
 * Gives typed access to the JSON fields of one recipe and turns a wrong kind, count or order into
 * an InvalidDataException that carries the recipe's place. Getters that take just a name go
 * through Find, which notes the name as asked for even when it is missing. CheckAllRead compares
 * those notes with what was written, so it must come after the last getter; a field that was not
 * asked for is an error.
 */
using System.Globalization;
using System.Text.Json;

namespace Fair.Engine;

/// <summary>The fields of one recipe as they were written. A wrong one is named with its place.</summary>
internal sealed class RecipeFields(string inWhere, IReadOnlyDictionary<string, JsonElement> inFields)
{
    private readonly HashSet<string> read = [];

    /// <summary>
    /// Members gives an empty dictionary for anything but an object instead of throwing, so the
    /// check in the body is reached and can name the place.
    /// </summary>
    public RecipeFields(string inWhere, JsonElement inObject)
        : this(inWhere, Members(inObject))
    {
        if (inObject.ValueKind != JsonValueKind.Object) throw new InvalidDataException($"{inWhere}: it is written in braces.");
    }

    public string Where => inWhere;

    /// <summary>What stands in an object by name; written twice, the later counts.</summary>
    public static Dictionary<string, JsonElement> Members(JsonElement inObject)
    {
        var members = new Dictionary<string, JsonElement>();
        if (inObject.ValueKind == JsonValueKind.Object)
            foreach (var member in inObject.EnumerateObject()) members[member.Name] = member.Value;
        return members;
    }

    /// <summary>
    /// Leaves no note in read, so a field that was merely tested still fails CheckAllRead until a
    /// getter fetches it.
    /// </summary>
    public bool Has(string inName) => inFields.ContainsKey(inName);

    public JsonElement? Find(string inName)
    {
        read.Add(inName);
        return inFields.TryGetValue(inName, out var value) ? value : null;
    }

    public double? Number(string inName) => Find(inName) is { } value ? Number(inName, value) : null;

    public double Number(string inName, double inElse) => Number(inName) ?? inElse;

    /// <summary>
    /// Absent, false or of another kind all count as false; no error is raised here.
    /// </summary>
    public bool Flag(string inName) => Find(inName) is { ValueKind: JsonValueKind.True };

    public string? Text(string inName)
    {
        if (Find(inName) is not { } value) return null;
        return value.ValueKind == JsonValueKind.String ? value.GetString() : throw Wrong(inName, "must be a text");
    }

    public double[]? Numbers(string inName, int? inCount = null) => Find(inName) is { } value ? Numbers(inName, value, inCount) : null;

    public SoundCurve? Curve(string inName, bool isFrequency = false) => Find(inName) is { } value ? Curve(inName, value, isFrequency) : null;

    public SoundCurve Curve(string inName, JsonElement inValue, bool isFrequency)
    {
        // A lone number becomes a curve with one point at time 0, which SoundCurve treats as
        // steady.
        if (inValue.ValueKind != JsonValueKind.Array) return Curve(inName, [0], [Number(inName, inValue)], isFrequency);
        double[] numbers = Numbers(inName, inValue, null);
        if (numbers.Length == 0 || numbers.Length % 2 != 0) throw Wrong(inName, "needs a value for every time");
        // Times and values alternate: [0, 200, 1.5, 400] gives times 0 and 1.5 with values 200 and
        // 400.
        return Curve(inName, [.. numbers.Where((_, i) => i % 2 == 0)], [.. numbers.Where((_, i) => i % 2 == 1)], isFrequency);
    }

    public double[] Numbers(string inName, JsonElement inValue, int? inCount)
    {
        if (inValue.ValueKind != JsonValueKind.Array) throw Wrong(inName, "must be a list");
        if (inCount is { } count && inValue.GetArrayLength() != count) throw Wrong(inName, $"needs {count} numbers");
        return [.. inValue.EnumerateArray().Select(item => Number(inName, item))];
    }

    public void CheckAllRead()
    {
        if (inFields.Keys.FirstOrDefault(name => !read.Contains(name)) is { } unknown) throw Wrong(unknown, "is no field here");
    }

    public InvalidDataException Wrong(string inName, string inReason) =>
        new(string.Create(CultureInfo.InvariantCulture, $"{inWhere}: \"{inName}\" {inReason}."));

    public double Number(string inName, JsonElement inValue) =>
        inValue.ValueKind == JsonValueKind.Number ? inValue.GetDouble() : throw Wrong(inName, "must be a number");

    private SoundCurve Curve(string inName, double[] inTimes, double[] inValues, bool isFrequency)
    {
        // SoundCurve draws frequencies by the ratio of neighbouring values, which a zero or a
        // change of sign would break.
        if (isFrequency && inValues.Any(value => value <= 0)) throw Wrong(inName, "must stay above 0 Hz");
        // Times must rise strictly, because SoundCurve divides by the gap between two points.
        for (int i = 1; i < inTimes.Length; i++)
            if (inTimes[i] <= inTimes[i - 1]) throw Wrong(inName, $"has the time {inTimes[i]} too late in the list");
        return new SoundCurve(inTimes, inValues);
    }
}
