using Fair.Protocol;

namespace Fair.Server;

/// <summary>The server comes with the game, so whichever version asks is the newest.</summary>
public sealed class LoginManifest : Rule<Login_Manifest, Login_ManifestR>
{
    protected override void Answer(Login_Manifest inAsked, Login_ManifestR outAnswer, Turn inTurn) =>
        outAnswer.bundleVersion = inAsked.version ?? "";
}
