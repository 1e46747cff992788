/*
 * Stands in for a connection: each call writes a log line and succeeds at once. No state is kept,
 * so login does not depend on InitializeAsync having run.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>A line to the backend that leads nowhere.</summary>
public sealed class OutGameClientRpc : IBaseClient
{
    public Task CloseAsync()
    {
        Log.Info("Closing client...");
        return Task.CompletedTask;
    }

    public Task<CorluneErrorCode> InitializeAsync(LoginOption loginOption)
    {
        Log.Info("Initializing client with login options...");
        return Task.FromResult(CorluneErrorCode.Success);
    }

    public Task<AccountResult> LoginAsync(AccountContext accountContext)
    {
        Log.Info("Logging in with account context...");
        // Hands the caller's own context back beside a new response.
        return Task.FromResult(new AccountResult(new BaseResponse(), accountContext));
    }

    /// <summary>
    /// Makes a new sender at each call, so two calls for one type do not share an instance.
    /// </summary>
    public TRpcSender Get<TRpcSender>() where TRpcSender : new()
    {
        Log.Info($"Getting RpcSender of type {typeof(TRpcSender).Name}... here");
        return new TRpcSender();
    }
}
