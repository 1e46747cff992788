/*
 * Offers account calls as static methods, while the manager and the account id live in a State
 * fetched from the current stage. Initialize has to run on a stage before linking, transferring or
 * logging out there. The login calls answer Failed by themselves and need no manager.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>Accounts for games without a server of their own.</summary>
public static class AuthAccountService
{
    private static State Own => Stage.Current.Get<State>();

    public static string? AccountId { get => Own.AccountId; private set => Own.AccountId = value; }

    /// <summary>
    /// Asked before Initialize, this answers false instead of throwing.
    /// </summary>
    public static bool HasLoginHistory => Own.accountManager?.HasLoginHistory ?? false;

    private static AccountManager Manager =>
        Own.accountManager ?? throw new InvalidOperationException("The accounts have not been initialized.");

    public static void Initialize(AuthProviderBuilder builder) => Own.accountManager = builder.Build();

    public static Task<EResultCode> LogInAsync(PlatformType platformType) => Task.FromResult(EResultCode.Failed);

    public static Task<EResultCode> LoginAsync(AuthenticatePlatformResult platformResult) => Task.FromResult(EResultCode.Failed);

    public static Task<EResultCode> LoginSilentlyAsync() => Task.FromResult(EResultCode.Failed);

    /// <summary>
    /// Being async, it delivers a missing manager as a failed task when awaited, not at the call.
    /// </summary>
    public static async Task<LinkPlatformResult> LinkPlatformAsync(PlatformType platformType,
        CancellationToken cancellationToken = default) =>
        await Manager.LinkPlatformAsync(platformType, cancellationToken);

    public static async Task<EResultCode> TransferPlatformAsync(AuthenticatePlatformResult platformResult) =>
        (await Manager.TransferPlatformAsync(platformResult)).Success ? EResultCode.Success : EResultCode.Failed;

    /// <summary>
    /// The id is cleared only after the manager has finished; if that step throws, the id stays.
    /// </summary>
    public static async Task LogoutAsync()
    {
        await Manager.LogoutAsync();
        AccountId = null;
    }

    private sealed class State
    {
        public AccountManager? accountManager;
        public string? AccountId;
    }
}
