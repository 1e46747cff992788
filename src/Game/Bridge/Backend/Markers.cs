namespace Fair.Game.Bridge.Backend;

/// <summary>No answer, where one must be given.</summary>
public sealed class Nil
{
    private Nil() { }

    public static Nil Instance { get; } = new();
}

public sealed class Test1;

public static class FixPackage
{
    public static void Start() => Log.Info("Start, Fixed!");
}

/// <summary>Which backend library this stands in for.</summary>
public static class OSDKInfo
{
    public const string version = "1.2.0";
    public const string tagTime = "2024-07-10 11:28";
}
