/*
 * Builds JSON in a StringBuilder, either from a tree of values or piece by piece through the
 * IQevWriter calls. A stack holds the open containers with their item counts and closing brackets;
 * from it, Item decides on commas and Close on the bracket and the indentation. Every container
 * opened must be closed, innermost first. Take an encoder with Get, read the Result before
 * disposing it, and do not use it afterwards, since it goes back to a pool.
 */
using System.Buffers;
using System.Globalization;
using System.Text;

namespace Fair.Protocol;

/// <summary>Writes JSON, for the log and for addresses.</summary>
public sealed class JsonEncoder : IQevWriter, IDisposable
{
    // A short message can repeat a long text thousands of times, each time written out here.
    private const int LONGEST = 1 << 24;

    /// <summary>
    /// Control characters, quote, backslash and everything from 7F to FF. Characters above FF are
    /// written as they are.
    /// </summary>
    private static readonly SearchValues<char> escaped = SearchValues.Create(
        [.. Enumerable.Range(0, 0x100).Select(c => (char)c).Where(c => c is < ' ' or '"' or '\\' or (>= '\x7f' and <= '\xff'))]);

    private readonly StringBuilder sb = new();
    private readonly Stack<(int Items, char Bracket)> open = [];
    /// <summary>
    /// In spaces, two for each open container that has an item; it stays 0 without formatting.
    /// </summary>
    private int indent;
    private JsonEncoderConfig cfg;

    public static JsonEncoder Get(bool format) => Get(new JsonEncoderConfig(format));

    public static JsonEncoder Get(JsonEncoderConfig cfg)
    {
        var encoder = IdlePool<JsonEncoder>.Get();
        // A pooled encoder carries only the default settings, so they are set on each Get.
        encoder.cfg = cfg;
        return encoder;
    }

    public void Dispose()
    {
        sb.Clear();
        open.Clear();
        indent = 0;
        cfg = default;
        IdlePool<JsonEncoder>.Return(this);
    }

    public string Result() => sb.ToString();

    public void EncodeNull() => sb.Append("null");
    public void Encode(bool value) => sb.Append(value ? "true" : "false");
    public void Encode(int value) => sb.Append(CultureInfo.InvariantCulture, $"{value}");
    public void Encode(long value) => sb.Append(CultureInfo.InvariantCulture, $"{value}");
    /// <summary>
    /// JSON has no NaN or infinity, so those become null. The invariant culture keeps the decimal
    /// point from turning into a comma.
    /// </summary>
    public void Encode(float value) => sb.Append(float.IsFinite(value) ? value.ToString(CultureInfo.InvariantCulture) : "null");
    public void Encode(double value) => sb.Append(double.IsFinite(value) ? value.ToString(CultureInfo.InvariantCulture) : "null");
    public void Encode(DateTime value) => Encode(UnixTime.ToMilliseconds(value));

    public void Encode(byte[]? value)
    {
        // Either form goes through the text overload, which adds the quotes and checks the length.
        if (value == null) EncodeNull();
        else Encode(cfg.simpleBinary ? $"\"binary({value.Length})\"" : Convert.ToBase64String(value));
    }

    public void Encode(string? value)
    {
        if (value == null)
        {
            EncodeNull();
            return;
        }
        // Checked before anything is appended, against all output so far plus this text, without
        // the extra characters that escaping adds.
        if (sb.Length + value.Length > LONGEST) throw new FormatException("The message is too long to be written out");
        sb.Append('"');
        var rest = value.AsSpan();
        // Copies the stretches between escaped characters whole. For a"b it appends a, then the
        // escaped quote, and goes on with b, which is appended after the loop.
        for (int plain; (plain = rest.IndexOfAny(escaped)) >= 0; rest = rest[(plain + 1)..])
        {
            sb.Append(rest[..plain]);
            Escape(rest[plain]);
        }
        sb.Append(rest).Append('"');
    }

    public void Encode(QevDocument? value)
    {
        if (value == null)
        {
            EncodeNull();
            return;
        }
        // Disposing the scope at the end of the method writes the closing bracket.
        using var scope = StartScope("{}");
        foreach (var element in value)
        {
            scope.StartItem();
            // StartItem has already written the comma; the public Name would count the member a
            // second time.
            WriteName(element.name);
            Encode(element.value);
        }
    }

    public void Encode(QevArray? value)
    {
        if (value == null)
        {
            EncodeNull();
            return;
        }
        using var scope = StartScope("[]");
        foreach (var item in value)
        {
            scope.StartItem();
            Encode(item);
        }
    }

    public void Encode(QevValue? value)
    {
        switch (value?.Type)
        {
            case QevTypes.Int: Encode(value.AsInt); break;
            case QevTypes.Long or QevTypes.DateTime: Encode(value.AsLong); break;
            case QevTypes.Float: Encode(value.AsFloat); break;
            case QevTypes.Double: Encode(value.AsDouble); break;
            case QevTypes.String: Encode(value.AsString); break;
            case QevTypes.Boolean: Encode(value.AsBoolean); break;
            case QevTypes.Binary: Encode(value.AsBinary); break;
            case QevTypes.Document: Encode(value.AsDocument); break;
            case QevTypes.Array: Encode(value.AsArray); break;
            default: EncodeNull(); break;
        }
    }

    /// <summary>Opens a container that is written piece by piece, and closed when the scope is disposed.</summary>
    /// <param name="wrap">Its two brackets.</param>
    public Scope StartScope(string wrap)
    {
        // The first character is written now, the second waits on the stack for Close.
        sb.Append(wrap[0]);
        open.Push((0, wrap[1]));
        return new(this, wrap);
    }

    /// <summary>
    /// The scope is dropped on purpose: callers of this interface end the container with Close. The
    /// count is not needed, as brackets mark the end.
    /// </summary>
    public void OpenDocument(int count) => StartScope("{}");

    public void OpenArray(int count) => StartScope("[]");

    public void Name(WireName name) => Name(name.Text);

    public void Name(string name)
    {
        // Includes the step for the item, so callers must not call Item before a name as well.
        Item();
        WriteName(name);
    }

    public void Item()
    {
        // The stack hands out copies, so the raised count has to be pushed back.
        var (items, bracket) = open.Pop();
        open.Push((items + 1, bracket));
        // The first item raises the indentation instead of writing a comma. Doing so here and not
        // on opening keeps an empty container together as [] or {}.
        if (items > 0) sb.Append(',');
        else if (cfg.format) indent += 2;
        NewLine();
    }

    public void Close()
    {
        var (items, bracket) = open.Pop();
        // Mirrors Item: only a container that had items raised the indentation, so only then is it
        // lowered. The bracket then stands on its own line, level with the container's start.
        if (cfg.format && items > 0)
        {
            indent -= 2;
            NewLine();
        }
        sb.Append(bracket);
    }

    public void WriteIndent() => sb.Append(' ', indent);

    private void WriteName(string name)
    {
        Encode(name);
        sb.Append(':');
    }

    private void NewLine()
    {
        if (!cfg.format) return;
        sb.Append('\n');
        WriteIndent();
    }

    private void Escape(char c)
    {
        int letter = "\b\t\n\f\r\"\\".IndexOf(c);
        if (letter >= 0) sb.Append('\\').Append("btnfr\"\\"[letter]);
        else sb.Append("\\u").Append(((int)c).ToString("x4", CultureInfo.InvariantCulture));
    }

    /// <summary>A container that is being written.</summary>
    public readonly record struct Scope(JsonEncoder enc, string wrap) : IDisposable
    {
        /// <summary>Items written so far.</summary>
        public int count => enc.open.Peek().Items;

        /// <summary>Writes what stands before the next item.</summary>
        public void StartItem() => enc.Item();

        /// <summary>
        /// Closes whichever container is innermost at that moment, so scopes must be disposed in
        /// the reverse order of opening, as nested using statements do.
        /// </summary>
        public void Dispose() => enc.Close();
    }
}
