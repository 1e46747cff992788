/*
 * Holds the constants that Platform.AutoPrintSDKInfo logs; being const, they are copied into
 * callers at compile time.
 */
namespace Fair.Game.Bridge;

/// <summary>Which bridge this is.</summary>
public static class OSDKInfo
{
    public const string version = "1.9.1";
    public const string tagTime = "2025-03-05 16:02";
    public const string commitId = "6d6f6f6e6c697420666169722062726964676520";
}
