using System.Globalization;
using System.Text.Json;

namespace Fair.Engine;

/// <summary>Small things to remember between starts, by name. Every change is on the disk when the call returns.</summary>
public sealed class Preferences(string inPath)
{
    private static readonly JsonSerializerOptions readable = new()
    {
        WriteIndented = true,
        Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    private SortedDictionary<string, string>? values;
    private bool isReadOnly, isBehind;

    private SortedDictionary<string, string> Values => values ??= Read();

    public bool Has(string inKey) => Values.ContainsKey(inKey);

    /// <summary>A missing or empty text reads as the default.</summary>
    public string GetText(string inKey, string inDefault = "") => Values.TryGetValue(inKey, out string? text) && text != "" ? text : inDefault;

    /// <summary>What is not a whole number reads as the default.</summary>
    public int GetNumber(string inKey, int inDefault = 0) =>
        int.TryParse(GetText(inKey), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number) ? number : inDefault;

    public void SetText(string inKey, string inValue)
    {
        if (Values.TryGetValue(inKey, out string? old) && old == inValue) return;
        Values[inKey] = inValue;
        Save();
    }

    public void SetNumber(string inKey, int inValue) => SetText(inKey, inValue.ToString(CultureInfo.InvariantCulture));

    public void Delete(string inKey)
    {
        if (Values.Remove(inKey)) Save();
    }

    public void DeleteAll()
    {
        Values.Clear();
        Save();
    }

    /// <summary>Another start of the game may have changed the file. What could not be written here holds on.</summary>
    public void ReadAnew()
    {
        if (!isBehind && !isReadOnly) values = null;
    }

    /// <summary>What could not be written is tried again. False if it still ends with the game.</summary>
    public bool TrySave()
    {
        if (isBehind) Save();
        return !isBehind;
    }

    private SortedDictionary<string, string> Read()
    {
        var read = new SortedDictionary<string, string>(StringComparer.Ordinal);
        try
        {
            if (!File.Exists(inPath)) return read;
            foreach (var (key, text) in JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(inPath)) ?? throw new JsonException("It holds nothing."))
                read[key] = text ?? "";
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            PutAside(fault.Message);
        }
        return read;
    }

    /// <summary>The next change would overwrite the file, and someone may still mend it.</summary>
    private void PutAside(string inReason)
    {
        int number = 1;
        while (File.Exists($"{inPath}.damaged{number}")) number++;
        string aside = $"{inPath}.damaged{number}";
        try
        {
            File.Move(inPath, aside);
            Log.Error($"{inPath} cannot be read and was kept as {aside}: {inReason}");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            isReadOnly = true;
            Log.Error($"{inPath} cannot be read, and nothing will be kept: {inReason} {fault.Message}");
        }
    }

    /// <summary>A full disk does not stop the game; the change holds until it ends.</summary>
    private void Save()
    {
        isBehind = true;
        if (isReadOnly) return;
        try
        {
            UserFiles.Write(inPath, JsonSerializer.SerializeToUtf8Bytes(values, readable));
            isBehind = false;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{inPath} cannot be written: {fault.Message}");
        }
    }
}
