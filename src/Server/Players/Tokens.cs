using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Fair.Server;

/// <summary>Role tokens: the role's id, signed with a secret that belongs to this installation alone.</summary>
internal sealed class Tokens(byte[] inSecret)
{
    public static Tokens Load(Database inDatabase)
    {
        using var find = inDatabase.Prepare("SELECT value FROM settings WHERE name = 'secret'");
        if (find.One<byte[]>() is { } kept) return new Tokens(kept);
        using var save = inDatabase.Prepare("INSERT INTO settings (name, value) VALUES ('secret', $1)");
        byte[] secret = RandomNumberGenerator.GetBytes(32);
        save.Run(secret);
        return new Tokens(secret);
    }

    public string Make(long inRole)
    {
        string id = inRole.ToString(CultureInfo.InvariantCulture);
        return $"{id}.{Convert.ToHexStringLower(HMACSHA256.HashData(inSecret, Encoding.ASCII.GetBytes(id)))}";
    }

    /// <summary>The role that a token opens; none if the token was not made here.</summary>
    public long? Read(string? inToken)
    {
        if (!long.TryParse(inToken?.Split('.')[0], NumberStyles.None, CultureInfo.InvariantCulture, out long role)) return null;
        return CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(inToken!), Encoding.ASCII.GetBytes(Make(role))) ? role : null;
    }
}
