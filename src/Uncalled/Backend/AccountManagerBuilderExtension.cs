/*
 * Opens the step that chooses platforms; completing it returns this same builder.
 */
namespace Fair.Game.Bridge.Backend;

public static class AccountManagerBuilderExtension
{
    public static BuilderStepForAuthServerHandler UseNollvikAuthServerHandler(this AccountManagerBuilder builder) => new(builder);
}
