using System.Security.Cryptography;

namespace Fair.Game.Common;

/// <summary>The two generators of the game: every roll belongs to one of them. Tests put seeded ones in their place.</summary>
public static class Luck
{
    private static State Own => Stage.Current.Get<State>();

    public static Well512 Well512 { get => Own.Well512; set => Own.Well512 = value; }

    public static Chance Chance { get => Own.Chance; set => Own.Chance = value; }

    private sealed class State
    {
        public Well512 Well512 = new(RandomNumberGenerator.GetInt32(int.MaxValue));
        public Chance Chance = new(RandomNumberGenerator.GetInt32(int.MaxValue));
    }
}
