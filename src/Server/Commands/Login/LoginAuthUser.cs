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
        var info = string.IsNullOrEmpty(inAsked.info) ? null : QevUtils.J2Q(inAsked.info).AsDocument;
        string user = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{inAsked.platform}/{UserOf(info)}")));
        (outAnswer.roleId, outAnswer.roleToken) = inTurn.Players.Admit(user, info?.GetString("name") ?? "");
    }

    private static string UserOf(QevDocument? inInfo) =>
        new[] { inInfo?.GetString("id"), inInfo?.GetString("encryptCombUser") }.FirstOrDefault(id => !string.IsNullOrEmpty(id))
        ?? throw new Refusal(GameServerError.UNDEFINED_ERROR);
}
