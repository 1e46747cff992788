/*
 * Carries account data and the outcome of account actions, with almost no logic of its own. Each
 * outcome derives from BaseResultForAccount, which holds the error code and works out Success from
 * it, while the derived records add what that action yields. Apart from BaseResponse, the types
 * are records whose values are set on creation, so a change means making a copy.
 */
namespace Fair.Game.Bridge.Backend;

public class BaseResponse(CorluneErrorCode errorCode = CorluneErrorCode.Success)
{
    public CorluneErrorCode ErrorCode { get; set; } = errorCode;
}

public sealed record AccountContext(
    string? accountId = null, string? credentials = null, string? Uuid = null, string? SessionId = null, bool IsSessionActive = false,
    long SessionStartedAt = 0)
{
    /// <summary>
    /// One shared instance; it can be handed out freely because its properties cannot be set
    /// afterwards.
    /// </summary>
    public static AccountContext Empty { get; } = new();
}

/// <summary>
/// BaseResponse is a class without its own equality, so two results with equal codes but separate
/// response objects are not equal.
/// </summary>
public sealed record AccountResult(BaseResponse response, AccountContext context);

public sealed record AuthenticatePlatformResult(string? Credentials = null, string? ErrorMessage = null, string? PlatformType = null,
    string? PlatformUserId = null);

/// <summary>The platform's account already belongs to another saved game.</summary>
public sealed record DuplicatedAccountInfo(DateTime LinkedAt);

/// <summary>How something with an account ended.</summary>
public abstract record BaseResultForAccount
{
    public CorluneErrorCode ResultCode { get; init; }

    public bool Success => ResultCode == CorluneErrorCode.Success;

    /// <summary>
    /// The caller names the result type, as in CreateFailedResult&lt;LoginResult&gt;(code). Only
    /// the code is set, so the nullable details stay null and must be checked before use.
    /// </summary>
    public static T CreateFailedResult<T>(CorluneErrorCode errorCode) where T : BaseResultForAccount, new() =>
        new() { ResultCode = errorCode };
}

public sealed record LoginResult : BaseResultForAccount
{
    public string? AccountId { get; init; }
    public AuthenticatePlatformResult? AuthenticatePlatformResult { get; init; }
}

public sealed record LinkPlatformResult : BaseResultForAccount
{
    public AuthenticatePlatformResult? AuthenticatePlatformResult { get; init; }
    public DuplicatedAccountInfo? DuplicatedAccountInfo { get; init; }
}

public sealed record TransferPlatformResult : BaseResultForAccount;

public sealed record LogoutResult : BaseResultForAccount;

public sealed record AuthenticateForLoginResult : BaseResultForAccount
{
    public string? AccountId { get; init; }
    public AuthenticatePlatformResult? AuthenticatePlatformResult { get; init; }
    public string? Credentials { get; init; }
}

public sealed record AuthenticateForLoginSilentlyResult : BaseResultForAccount
{
    public string? AccountId { get; init; }
}

public sealed record GetOrFetchLinkedPlatformListResult : BaseResultForAccount
{
    /// <summary>
    /// Starts as an empty list, so a failed result can be walked without a null check. Record
    /// equality compares the list object, not its entries.
    /// </summary>
    public IReadOnlyList<PlatformType> linkedPlatformTypeList { get; init; } = [];
}

/// <summary>
/// Every handler may be null, so whoever calls one has to check it first.
/// </summary>
public sealed record CorluneCallback(
    Func<string, Task>? onNotify = null, Func<WebSocketCloseDescription, bool, Task<bool>>? onDisconnect = null,
    Func<CorluneErrorCode, Task>? onReconnect = null);

public sealed record LoginOption(
    CorluneCallback? callback = null, string? country = null, string? host = null, string? userData = null, int reconnectTryCount = 0,
    int timeoutSec = 0,
    PlatformType targetPlatform = PlatformType.None);

public sealed record AuthConfiguration(string AppId, string AppSecret, string Environment);
