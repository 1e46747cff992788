/*
 * Answers account requests without reaching any platform. Logins, linking, transfer, unlinking and
 * leaving a platform end in one of the two Refused helpers, which write a log line and return a
 * finished task that carries a failure. Logging out, closing and listing linked platforms finish
 * at once without a log line. No exception signals a refusal, so callers have to look at the
 * result.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>Accounts of other platforms, tied to the saved game. There are none on a desktop, and every answer says so.</summary>
public sealed class AccountManager
{
    /// <summary>
    /// Drawn once for the type, so managers made in the same process all start with the same id.
    /// </summary>
    private static readonly string sAccountId = "hello_" + Luck.Chance.Range(0, 1000);

    /// <summary>
    /// Setting it changes this manager alone; the shared starting id stays as it was.
    /// </summary>
    public string AccountId { get; set; } = sAccountId;

    public bool HasLoginHistory => false;

    public bool IsDisconnectWebSocket => false;

    /// <summary>A connection that could be tried hard. There is none.</summary>
    public IOptionalSetting? OptionalSetting => null;

    public IRpcGetter RpcGetter { get; } = new OutGameClientRpc();

    /// <summary>
    /// The other two login forms end here, so a change to the answer reaches all three.
    /// </summary>
    public Task<LoginResult> LoginAsync(LoginOption loginOption, AuthenticatePlatformResult? platformAuthenticateResult = null,
        CancellationToken cancellationToken = default) =>
        Refused<LoginResult>(CorluneErrorCode.LoginFailed);

    /// <summary>
    /// The token has no default here, so a call with the option alone binds to the longer form
    /// above.
    /// </summary>
    public Task<LoginResult> LoginAsync(LoginOption loginOption, CancellationToken cancellationToken) => LoginAsync(loginOption, null, cancellationToken);

    public Task<LoginResult> LoginSilentlyAsync(LoginOption loginOption, CancellationToken cancellationToken = default) =>
        LoginAsync(loginOption);

    public Task<LinkPlatformResult> LinkPlatformAsync(PlatformType targetPlatform, CancellationToken cancellationToken = default) =>
        Refused<LinkPlatformResult>(CorluneErrorCode.FailedLinkPlatform);

    public Task<TransferPlatformResult> TransferPlatformAsync(AuthenticatePlatformResult authenticatePlatformResult,
        CancellationToken cancellationToken = default) =>
        Refused<TransferPlatformResult>(CorluneErrorCode.FailedTransferPlatform);

    public Task<bool> UnlinkPlatformAsync(PlatformType targetPlatform, CancellationToken cancellationToken = default) => Refused();

    public Task<bool> LogoutPlatformAsync(PlatformType targetPlatform, CancellationToken cancellationToken = default) => Refused();

    /// <summary>Nobody is logged in here, so nobody is afterwards.</summary>
    public Task<bool> LogoutAsync(CancellationToken cancellationToken = default) => Task.FromResult(true);

    public Task<GetOrFetchLinkedPlatformListResult> GetOrFetchLinkedPlatformListAsync(CancellationToken cancellationToken = default) =>
        Task.FromResult(new GetOrFetchLinkedPlatformListResult());

    public Task CloseAsync() => Task.CompletedTask;

    /// <summary>
    /// The type name becomes the log text: a refused login writes "LoginResult: not supported".
    /// </summary>
    private static Task<T> Refused<T>(CorluneErrorCode inCode) where T : BaseResultForAccount, new()
    {
        NotSupported.Tell(typeof(T).Name);
        return Task.FromResult(BaseResultForAccount.CreateFailedResult<T>(inCode));
    }

    /// <summary>
    /// Unlinking and leaving a platform share this answer, so the log does not tell them apart.
    /// </summary>
    private static Task<bool> Refused()
    {
        NotSupported.Tell("Leaving a linked platform");
        return Task.FromResult(false);
    }
}
