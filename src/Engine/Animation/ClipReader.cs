/*
 * Turns the JSON text of a clip into a finished Clip, or throws an InvalidDataException that names
 * the clip and, where one is at fault, the part. It reads level by level: the clip, its parts, the
 * moves of each part, then the keys of one curve, listed or sampled from a swing. ClipBook catches
 * that exception and plays its placeholder, so a new check here should throw the same type.
 */
using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Reads a clip: its length, whether it loops, events as [seconds, text], and for each part what moves.
/// A movement is a list of keys, [seconds, value, easing], or a steady swing: {"swing": 8, "rest": 0, "late": 0.25, "rounds": 1}.
/// </summary>
public static class ClipReader
{
    private const int KEYS_PER_ROUND = 16;

    private static readonly JsonDocumentOptions lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    public static Clip Read(string inName, string inText)
    {
        try
        {
            // The document is disposed on return, so all values must be read out by then; a lazy
            // query kept in the clip would fail later.
            using var document = JsonDocument.Parse(inText, lenient);
            return Read(inName, document.RootElement);
        }
        catch (Exception fault) when (IsWrongJson(fault))
        {
            throw new InvalidDataException($"{inName}: {fault.Message}");
        }
    }

    private static Clip Read(string inName, JsonElement inClip)
    {
        float length = inClip.GetProperty("length").GetSingle();
        if (length <= 0 || !float.IsFinite(length)) throw new InvalidDataException($"{inName}: its length must be above 0.");
        bool isLoop = inClip.TryGetProperty("loop", out var loop) && loop.GetBoolean();
        // OrderBy is stable, so events at the same moment keep their order in the file.
        var events = inClip.TryGetProperty("events", out var list)
            ? list.EnumerateArray().Select(item => new ClipEvent(item[0].GetSingle(), item[1].GetString()!)).OrderBy(item => item.Time).ToArray()
            : [];
        if (events.Any(item => item.Time < 0 || item.Time > length)) throw new InvalidDataException($"{inName}: an event lies outside its length.");
        var parts = new Dictionary<string, PartMoves>();
        if (inClip.TryGetProperty("parts", out var described))
            foreach (var part in described.EnumerateObject()) parts[part.Name] = ReadPart($"{inName}, {part.Name}", part.Value, length);
        return new Clip(inName, length, isLoop, parts, events);
    }

    /// <summary>
    /// What JsonElement throws for a wrong kind of value, a missing property or a list that is too
    /// short. InvalidDataException is not among them, so a message made further down passes both
    /// catches unchanged.
    /// </summary>
    private static bool IsWrongJson(Exception inFault) =>
        inFault is JsonException or InvalidOperationException or KeyNotFoundException or FormatException or IndexOutOfRangeException;

    private static PartMoves ReadPart(string inWhere, JsonElement inPart, float inLength)
    {
        try
        {
            return ReadMoves(inWhere, inPart, inLength);
        }
        catch (Exception fault) when (IsWrongJson(fault))
        {
            throw new InvalidDataException($"{inWhere}: {fault.Message}");
        }
    }

    private static PartMoves ReadMoves(string inWhere, JsonElement inPart, float inLength)
    {
        Curve? place = null, turn = null, scale = null, alpha = null, tint = null, wash = null, shine = null;
        (float, string)[] pictures = [];
        foreach (var move in inPart.EnumerateObject())
        {
            switch (move.Name)
            {
                case "place": place = ReadCurve(inWhere, move.Value, inLength); break;
                case "turn": turn = ReadCurve(inWhere, move.Value, inLength); break;
                case "scale": scale = ReadCurve(inWhere, move.Value, inLength); break;
                case "alpha": alpha = ReadCurve(inWhere, move.Value, inLength); break;
                case "tint": tint = ReadCurve(inWhere, move.Value, inLength); break;
                case "wash": wash = ReadCurve(inWhere, move.Value, inLength); break;
                case "shine": shine = ReadCurve(inWhere, move.Value, inLength); break;
                // Unlike keys, pictures are not checked for order: PartMoves takes the last entry
                // in the list whose time has come. An empty name brings the part itself back.
                case "picture": pictures = [.. move.Value.EnumerateArray().Select(key => (key[0].GetSingle(), key[1].GetString()!))]; break;
                default: throw new InvalidDataException($"{inWhere}: nothing can \"{move.Name}\".");
            }
        }
        return new PartMoves { Place = place, Turn = turn, Scale = scale, Alpha = alpha, Tint = tint, Wash = wash, Shine = shine, Pictures = pictures };
    }

    private static Curve ReadCurve(string inWhere, JsonElement inMove, float inLength)
    {
        var keys = inMove.ValueKind == JsonValueKind.Object ? ReadSwing(inMove, inLength) : [.. inMove.EnumerateArray().Select(key => ReadKey(inWhere, key))];
        if (keys.Length == 0) throw new InvalidDataException($"{inWhere}: a movement needs keys.");
        // One sum tests all five numbers, as a NaN or infinity in any of them survives it. This
        // also stops a swing of 0 rounds, whose single key gets the time 0 / 0.
        if (!keys.All(static key => float.IsFinite(key.Time + Vector4.Dot(key.Value, Vector4.One)))) throw new InvalidDataException($"{inWhere}: a movement leads nowhere.");
        // Curve.At stops at the first later key. With keys at 0, 0.4 and 0.2 it would never blend
        // towards the last one, but jump to its value at 0.4.
        for (int i = 1; i < keys.Length; i++)
            if (keys[i].Time <= keys[i - 1].Time) throw new InvalidDataException($"{inWhere}: the key at {keys[i].Time} s comes too late in the list.");
        return new Curve(keys);
    }

    private static Curve.Key ReadKey(string inWhere, JsonElement inKey)
    {
        var ease = Ease.InOutSine;
        var last = inKey[inKey.GetArrayLength() - 1];
        // A string at the end is an easing unless it starts with #, as in [0.2, "#ff0000"], where
        // it is the colour itself.
        bool isEased = last.ValueKind == JsonValueKind.String && !last.GetString()!.StartsWith('#');
        if (isEased && !Ease.TryFind(last.GetString()!, out ease)) throw new InvalidDataException($"{inWhere}: there is no easing \"{last.GetString()}\".");
        var values = inKey.EnumerateArray().Skip(1).SkipLast(isEased ? 1 : 0).ToArray();
        return new Curve.Key(inKey[0].GetSingle(), values[0].ValueKind == JsonValueKind.String ? ReadColor(inWhere, values) : ReadNumbers(values), ease);
    }

    private static Vector4 ReadColor(string inWhere, JsonElement[] inValues)
    {
        if (!SKColor.TryParse(inValues[0].GetString(), out var color)) throw new InvalidDataException($"{inWhere}: {inValues[0]} is not a colour.");
        // The cover is the number after the colour, or 1 without one; an alpha within the colour
        // text is dropped.
        return new Vector4(color.Red / 255f, color.Green / 255f, color.Blue / 255f, inValues.Length > 1 ? inValues[1].GetSingle() : 1);
    }

    /// <summary>One number stands for both directions.</summary>
    private static Vector4 ReadNumbers(JsonElement[] inValues)
    {
        float x = inValues[0].GetSingle();
        // Colours take their cover from W, so plain numbers under tint, wash or shine mean a cover
        // of 0.
        return new Vector4(x, inValues.Length > 1 ? inValues[1].GetSingle() : x, 0, 0);
    }

    private static Curve.Key[] ReadSwing(JsonElement inSwing, float inLength)
    {
        Vector4 Numbers(string inName, float inElse) => !inSwing.TryGetProperty(inName, out var value) ? new Vector4(inElse)
            : ReadNumbers(value.ValueKind == JsonValueKind.Array ? [.. value.EnumerateArray()] : [value]);
        Vector4 swing = Numbers("swing", 0), rest = Numbers("rest", 0), late = Numbers("late", 0);
        float rounds = Numbers("rounds", 1).X;
        // Rounded up, so that part of a round gets no coarser pieces: 0.3 rounds make 4.8, so 5
        // pieces and 6 keys.
        int pieces = (int)MathF.Ceiling(KEYS_PER_ROUND * rounds);
        var keys = new Curve.Key[pieces + 1];
        for (int i = 0; i <= pieces; i++)
        {
            float share = i / (float)pieces;
            // late counts in rounds: with swing 8, rest 0, late 0.25 and 1 round the value starts
            // at -8, crosses 0 after a quarter of the length and reaches 8 at half. A loop needs
            // whole rounds to end where it began. Linear, since the samples already follow the
            // sine.
            keys[i] = new Curve.Key(share * inLength, rest + swing * Wave(share * rounds - late.X, share * rounds - late.Y), Ease.Linear);
        }
        return keys;

        static Vector4 Wave(float inX, float inY) => new(MathF.Sin(2 * MathF.PI * inX), MathF.Sin(2 * MathF.PI * inY), 0, 0);
    }
}
