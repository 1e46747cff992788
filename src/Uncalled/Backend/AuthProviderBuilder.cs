/*
 * Makes its manager once, so repeated Build calls return the same one.
 */
namespace Fair.Game.Bridge.Backend;

public sealed class AuthProviderBuilder
{
    private readonly AccountManager accountManager = new();

    public AccountManager Build() => accountManager;
}
