namespace Fair.Protocol;

/// <summary>The record types that a message may ask for by name. Nothing else is ever made because a message says so.</summary>
public static class RecordTypes
{
    private static readonly Dictionary<string, Type> byName = [];

    public static void Register<T>() where T : class, new() => byName[typeof(T).FullName!] = typeof(T);

    internal static Type Find(string name) =>
        byName.GetValueOrDefault(name) ?? throw new FormatException($"未找到类型: {name}");
}
