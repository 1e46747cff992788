namespace Fair.Engine;

internal static class WebAddress
{
    /// <summary>The system opens programs and files by address too; only web pages may be opened from the game.</summary>
    public static bool IsSafe(string inAddress) =>
        Uri.TryCreate(inAddress, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps);
}
