namespace Fair.Game.Bridge;

public static class CommonUtils
{
    /// <summary>The object lacks a property of this name, or has nothing in it.</summary>
    public static bool KeyIsNull(object? obj, string? key) =>
        obj == null || string.IsNullOrEmpty(key) || obj.GetType().GetProperty(key)?.GetValue(obj) == null;
}
