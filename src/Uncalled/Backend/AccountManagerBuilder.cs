/*
 * Gathers a game id and a server handler in chained calls; each Build makes a separate manager.
 */
namespace Fair.Game.Bridge.Backend;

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
