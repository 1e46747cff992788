/*
 * Asks the platform to log the player in or out or to delete the account, and keeps the player id
 * it reports. The requests and the listener stand in SDK's handler list, which passes each
 * incoming message to the one whose Action matches. A request ends the task its caller awaits,
 * while the listener only updates UniqueId.
 */
namespace Fair.Game.Bridge;

/// <summary>Who plays.</summary>
public static class AccountHandler
{
    private static State Own => Stage.Current.Get<State>();

    /// <summary>
    /// Being up to the player switches off the ten-second limit. Missing texts become empty, and id
    /// and authed keep their defaults.
    /// </summary>
    internal static readonly Request<ExtraDataDialogLoginResponse, LoginResult> LoginRequest = new(
        "user_login_show_dialog",
        static data => new LoginResult(data.encryptCombUser ?? "", data.timestamp, data.sign ?? "", name: data.name ?? ""),
        isUpToPlayer: true);

    /// <summary>
    /// With object as TExtra an answer needs nothing attached, so true means only that errCode was
    /// 0.
    /// </summary>
    internal static readonly Request<object, bool> LogoutRequest = new("user-logout", static _ => true);
    internal static readonly Request<object, bool> DeleteAccountRequest = new("apple-user-delete", static _ => true);

    internal static readonly Listener<UserInfoResult> OnLoginEndResponse = new("sdk-get-userId", static message =>
    {
        // Listener lets an empty extra through only with a nonzero errCode, so extra is present
        // here. A failure keeps the former id.
        if (message.meta.errCode == 0) UniqueId = message.extra!.userId;
    });

    /// <summary>The player's id on the platform, as it told last.</summary>
    public static string UniqueId { get => Own.UniqueId; private set => Own.UniqueId = value; }

    public static Task<LoginResult> DialogLogin() =>
        LoginRequest.Send(new ExtraDataDialogLoginRequest(isHiddenClose: true, agreeProtocol: false));

    public static Task Logout() => LogoutRequest.Send();

    public static Task DeleteAccount() => DeleteAccountRequest.Send();

    private sealed class State
    {
        public string UniqueId = "";
    }
}

public sealed record ExtraDataDialogLoginRequest(bool isHiddenClose, bool agreeProtocol);

/// <param name="name">What a new player would like to be called.</param>
public sealed record ExtraDataDialogLoginResponse(string? encryptCombUser, string? sign, long timestamp, string? name = null);

/// <summary>
/// BridgeJson.Tell masks userId by its name, so the name must stay.
/// </summary>
public sealed record UserInfoResult(string userId = "");
