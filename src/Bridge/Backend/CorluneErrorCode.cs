/*
 * Numbers the outcomes that backend code reports: error codes, sign-in platforms, reasons for a
 * closed connection and a plain result. Zero is success in both result enumerations, so a value
 * nobody set reads as success. A shared name need not share its number: DuplicateLogin is 11 as an
 * error code but 5 as a close reason, so a cast between the two changes the meaning.
 */
namespace Fair.Game.Bridge.Backend;

public enum CorluneErrorCode
{
    Success = 0,
    NotConnected = 1,
    AlreadyConnected = 2,
    FailedConnect = 3,
    LoginFailed = 4,
    FailedAuthenticateUserLogin = 5,
    FailedLinkPlatform = 6,
    FailedUnLinkPlatform = 7,
    ServerSystemError = 8,
    MaintenanceError = 9,
    FailedGetOrFetchLinkedPlatformList = 10,
    DuplicateLogin = 11,
    FailedTransferPlatform = 12,
    RequestFailedByNetworkIssue = 13,
    OperationAborted = 14,
    ResponseTimeout = 15,
    FailedAuthenticatePlatform = 16,
    UnexpectedExceptionFromServerSideGameLayer = 17,
    NeedAuthentication = 18,
    FailedAuthTokenReissue = 19,
    EndOfCoreError = 20,
    DuplicatePlatform = 21,
    EndOfAuthServerError = 22,
    EndOfCorluneError = 23,
}

public enum PlatformType
{
    /// <summary>
    /// None and Guest are both 0, so no comparison tells them apart, and a switch can't have a case
    /// for each.
    /// </summary>
    None = 0,
    Guest = 0,
    Google = 1,
    Apple = 2,
    PartnerGames = 3,
    Facebook = 4,
}

public static class PlatformTypeConst
{
    public const string SignInWithGuest = "SignInWithGuest";
    public const string SignInWithGoogle = "SignInWithGoogle";
    public const string SignInWithApple = "SignInWithApple";
    public const string SignInWithPartnerGames = "SignInWithPartnerGames";
}

/// <summary>Why a connection to the backend closed.</summary>
public enum WebSocketCloseDescription
{
    NetworkError = 0,
    NoPingPong = 1,
    ClientDisconnect = 2,
    ServerMaintenance = 3,
    SocketDisposed = 4,
    DuplicateLogin = 5,
    Kickout = 6,
}

public enum EResultCode
{
    Success = 0,
    Failed = 1,
}
