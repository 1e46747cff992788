/*
 * Strings together the calls that set up accounts and offers a static entry to them. The extension
 * method wraps an AccountManagerBuilder in a step object whose choices return the step itself,
 * until CompleteAuthProviderRegistration gives the same builder back. AuthAccountService keeps the
 * manager that Initialize takes from an AuthProviderBuilder; linking, transfer and logout need it
 * and fail before that. The three login methods answer Failed without asking it.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>What checks a platform's accounts.</summary>
public interface IAuthServerHandler
{
    AuthAgent Agent { get; }

    IBaseClient Client { get; }

    bool HasLoginHistory { get; }
}

public interface IAuthProvider;

public sealed class AuthAgent;

public sealed class AccountManagerBuilder
{
    public int GameId { get; init; }

    public IAuthServerHandler? AuthServerHandler { get; private set; }

    public AccountManagerBuilder SetAuthServerHandler(IAuthServerHandler handler)
    {
        AuthServerHandler = handler;
        return this;
    }

    public AccountManager Build() => new();
}

public static class AccountManagerBuilderExtension
{
    public static BuilderStepForAuthServerHandler UseNollvikAuthServerHandler(this AccountManagerBuilder builder) => new(builder);
}

/// <summary>Chooses the platforms that accounts may come from. None is there to be chosen yet.</summary>
public sealed class BuilderStepForAuthServerHandler(AccountManagerBuilder builder)
{
    public BuilderStepForAuthServerHandler SetTokenStorageKeySuffix(string suffix) => this;

    public BuilderStepForAuthServerHandler UseSignInWithApple() => this;

    public BuilderStepForAuthServerHandler UseSignInWithGoogle() => this;

    public void ValidateAddAuthProvider(IAuthProvider provider) { }

    public AccountManagerBuilder CompleteAuthProviderRegistration() => builder;
}

public sealed class AuthProviderBuilder
{
    private readonly AccountManager accountManager = new();

    /// <summary>
    /// Every call gives the same manager, unlike AccountManagerBuilder.Build, which makes a new one
    /// each time.
    /// </summary>
    public AccountManager Build() => accountManager;
}

/// <summary>Accounts for games without a server of their own.</summary>
public static class AuthAccountService
{
    private static AccountManager? accountManager;

    public static string? AccountId { get; private set; }

    /// <summary>
    /// Answers false before Initialize, where linking, transfer and logout end in an exception.
    /// </summary>
    public static bool HasLoginHistory => accountManager?.HasLoginHistory ?? false;

    private static AccountManager Manager => accountManager ?? throw new InvalidOperationException("The accounts have not been initialized.");

    /// <summary>
    /// A second call replaces the manager but leaves AccountId alone.
    /// </summary>
    public static void Initialize(AuthProviderBuilder builder) => accountManager = builder.Build();

    public static Task<EResultCode> LogInAsync(PlatformType platformType) => Task.FromResult(EResultCode.Failed);

    public static Task<EResultCode> LoginAsync(AuthenticatePlatformResult platformResult) => Task.FromResult(EResultCode.Failed);

    public static Task<EResultCode> LoginSilentlyAsync() => Task.FromResult(EResultCode.Failed);

    /// <summary>
    /// Being async, it puts the exception for a missing manager into the task, so it shows when
    /// awaited and not at the call.
    /// </summary>
    public static async Task<LinkPlatformResult> LinkPlatformAsync(PlatformType platformType, CancellationToken cancellationToken = default) =>
        await Manager.LinkPlatformAsync(platformType, cancellationToken);

    /// <summary>
    /// Keeps only the Success flag of the manager's answer: true becomes Success, false becomes
    /// Failed.
    /// </summary>
    public static async Task<EResultCode> TransferPlatformAsync(AuthenticatePlatformResult platformResult) =>
        (await Manager.TransferPlatformAsync(platformResult)).Success ? EResultCode.Success : EResultCode.Failed;

    public static async Task LogoutAsync()
    {
        // If this throws, AccountId stays as it was.
        await Manager.LogoutAsync();
        AccountId = null;
    }
}
