/*
 * Starts the platform with a single request that carries the SDK version and turns the reply into
 * an InitResult.
 */
namespace Fair.Game.Bridge;

/// <summary>Wakes the platform.</summary>
public static class InitHandler
{
    /// <summary>
    /// The cast does not check env, so a number that Env does not name passes through. apmPostArea
    /// is not handed on.
    /// </summary>
    internal static readonly Request<ExtraDataInitResponse, InitResult> Request = new("game-init", static data =>
        new InitResult(data.gameID, data.distinctId, (Env)data.env, data.gameVersion, data.channel, data.packageName, data.statusbarheight,
            data.deviceInfo));

    public static Task<InitResult> Init() => Request.Send(new ExtraDataInitRequest(OSDKInfo.version, hideProtocolView: false));
}

public sealed record ExtraDataInitRequest(string osdkVersion, bool hideProtocolView);

public sealed record ExtraDataInitResponse(
    string? gameID, int env, string? gameVersion, string? channel, string? apmPostArea, string? distinctId, string? packageName,
    int statusbarheight, DeviceInfo? deviceInfo);
