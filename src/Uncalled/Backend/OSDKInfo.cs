namespace Fair.Game.Bridge.Backend;

/// <summary>Which backend library this stands in for.</summary>
public static class OSDKInfo
{
    public const string version = "1.2.0";
    public const string tagTime = "2024-07-10 11:28";
}
