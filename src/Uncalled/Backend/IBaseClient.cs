/*
 * Adds opening, login and closing to the sender lookup; OutGameClientRpc implements it.
 */
namespace Fair.Game.Bridge.Backend;

public interface IBaseClient : IRpcGetter
{
    Task CloseAsync();

    Task<CorluneErrorCode> InitializeAsync(LoginOption loginOption);

    Task<AccountResult> LoginAsync(AccountContext accountContext);
}
