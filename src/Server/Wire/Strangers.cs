using System.Net;
using Microsoft.AspNetCore.Http;

namespace Fair.Server;

/// <summary>Keeps web pages out. A browser on the player's machine can reach the game's server, too, and any page could send it there.</summary>
internal static class Strangers
{
    public static RequestDelegate KeepOut(RequestDelegate inNext) => context =>
    {
        if (!IsOne(context)) return inNext(context);
        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Task.CompletedTask;
    };

    /// <summary>Pages name where they come from, and a name that is made to lead to this machine is still not this machine's.</summary>
    private static bool IsOne(HttpContext inContext)
    {
        if (inContext.Request.Headers.Origin.Count > 0) return true;
        bool isLocal = inContext.Connection.LocalIpAddress is { } address && IPAddress.IsLoopback(address);
        string name = inContext.Request.Host.Host;
        return isLocal && name != "localhost" && !(IPAddress.TryParse(name, out var named) && IPAddress.IsLoopback(named));
    }
}
