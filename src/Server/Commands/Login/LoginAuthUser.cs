using System.Security.Cryptography;
using System.Text;
using Fair.Protocol;

namespace Fair.Server;

/// <summary>Opens the role of the user whom the platform has let in.</summary>
public sealed class LoginAuthUser : Rule<Login_AuthUser, Login_AuthUserR>
{
    protected override void Answer(Login_AuthUser inAsked, Login_AuthUserR outAnswer, Turn inTurn)
    {
        // What tells the user apart is a secret: only its print is kept
        var user = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{inAsked.platform}/{UserOf(inAsked.info)}")));
        (outAnswer.roleId, outAnswer.roleToken) = inTurn.Players.Admit(user);
    }

    private static string UserOf(string? inInfo)
    {
        var info = string.IsNullOrEmpty(inInfo) ? null : QevUtils.J2Q(inInfo).AsDocument;
        return new[] { info?.GetString("id"), info?.GetString("encryptCombUser") }.FirstOrDefault(id => !string.IsNullOrEmpty(id))
            ?? throw new Refusal(GameServerError.UNDEFINED_ERROR);
    }
}
