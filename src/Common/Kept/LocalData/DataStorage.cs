using System.Text.Json;

namespace Fair.Game.Common;

/// <summary>One value of kept data and its file, plain JSON.</summary>
public sealed class DataStorage<T>(string inPath) : IDataStorage where T : class, ISaveData, new()
{
    public T? Value { get; set; }

    public void SetData(ISaveData data) => Value = (T)data;

    /// <summary>A full disk or a value that cannot be written does not stop the game; the log tells it.</summary>
    public void Save()
    {
        if (Value == null) return;
        try
        {
            UserFiles.Write(inPath, JsonSerializer.SerializeToUtf8Bytes(Value));
        }
        catch (Exception fault) when (fault is JsonException or NotSupportedException)
        {
            Log.Error("Failed to serialize data: " + fault.Message);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error("Failed to save data to file: " + fault.Message);
        }
    }

    /// <summary>Reads the file into <see cref="Value"/>, which stays as it is when that fails.</summary>
    public LocalDataErrorCode Load(bool suppressErrors = false)
    {
        try
        {
            if (!File.Exists(inPath) || File.ReadAllBytes(inPath) is not { Length: > 0 } content) return LocalDataErrorCode.EmptyValue;
            Value = JsonSerializer.Deserialize<T>(content);
            return LocalDataErrorCode.Success;
        }
        catch (Exception fault) when (fault is JsonException or NotSupportedException or IOException or UnauthorizedAccessException)
        {
            if (!suppressErrors) Log.Error("Failed to load data: " + fault.Message);
            return LocalDataErrorCode.Failed;
        }
    }

    public void Delete()
    {
        Value = null;
        File.Delete(inPath);
    }
}
