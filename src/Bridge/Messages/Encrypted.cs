using System.Text;

namespace Fair.Game.Bridge;

/// <summary>The platform's ways to write a text differently. None of them keeps a secret.</summary>
public static class Encrypted
{
    /// <param name="c">True writes Base64, false reads it; what is none becomes the reason why.</param>
    public static string Base64(string? s, bool c)
    {
        if (c) return Convert.ToBase64String(Encoding.UTF8.GetBytes(s ?? ""));
        try
        {
            return Encoding.UTF8.GetString(Convert.FromBase64String(s ?? throw new FormatException("There is no text.")));
        }
        catch (FormatException fault)
        {
            return fault.Message;
        }
    }
}
