using System.Security.Cryptography;
using Fair.Rules;

namespace Fair.Game.Common;

/// <summary>The two generators of the game: every roll belongs to one of them. Tests put seeded ones in their place.</summary>
public static class Luck
{
    public static Well512 Well512 { get; set; } = new(RandomNumberGenerator.GetInt32(int.MaxValue));

    public static Chance Chance { get; set; } = new(RandomNumberGenerator.GetInt32(int.MaxValue));
}
