/*
 * Copies an account context with an empty with-expression, changing no member.
 */
namespace Fair.Game.Bridge.Backend;

public static class AccountContextExtensions
{
    public static AccountContext Clone(this AccountContext context) => context with { };
}
