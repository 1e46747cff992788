namespace Fair.Game.Online;

internal static class ServerAddress
{
    /// <summary>The address, unless it would carry the player's token in the open beyond this machine.</summary>
    public static Uri Of(string inUrl)
    {
        var address = new Uri(inUrl);
        if (address.Scheme is "https" or "wss" || address.Scheme is "http" or "ws" && address.IsLoopback) return address;
        throw new NotSupportedException($"{address.Scheme} is only for a server on this machine, not for {address.Host}");
    }
}
