using Fair.Protocol;

namespace Fair.Rules;

/// <summary>What a player may be called.</summary>
public static class Nicknames
{
    private const int SHORTEST = 2;

    public const int LONGEST = 8;

    /// <summary>Whether anyone may be called so; somebody may have the name already.</summary>
    public static GameServerError Judge(string inName) =>
        !inName.All(letter => char.IsLetterOrDigit(letter) || letter == '_') ? GameServerError.ACCOUNT_NICKNAME_REGEX_ERROR
        : inName.Length is < SHORTEST or > LONGEST ? GameServerError.ACCOUNT_NICKNAME_LENGTH_ERROR
        : GameServerError.SUCCESS;
}
