namespace Fair.Game.Bridge.Backend;

/// <summary>Chooses the platforms that accounts may come from. None is there to be chosen yet.</summary>
public sealed class BuilderStepForAuthServerHandler(AccountManagerBuilder builder)
{
    public BuilderStepForAuthServerHandler SetTokenStorageKeySuffix(string suffix) => this;

    public BuilderStepForAuthServerHandler UseSignInWithApple() => this;

    public BuilderStepForAuthServerHandler UseSignInWithGoogle() => this;

    public void ValidateAddAuthProvider(IAuthProvider provider) { }

    public AccountManagerBuilder CompleteAuthProviderRegistration() => builder;
}
