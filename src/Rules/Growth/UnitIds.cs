using System.Reflection;

namespace Fair.Rules;

/// <summary>The units that the rules know by name. Everybody else is only a row of the sheets.</summary>
public static class UnitIds
{
    public const int RACCOON = 101005, NEWT = 101006, HEDGEHOG = 101007, FOX = 102001, SQUIRREL = 103005;

    public const int NINJA_CAT = 105007, HAMSTER = 105201, WALRUS = 105202, MAGPIE = 105203, SHEEP = 105208, BEAVER = 105210;

    /// <summary>They come with somebody else.</summary>
    public const int WINDUP_BOT = 101101, COPPER_BOT = 102101, TURTLE = 101102;

    /// <summary>Myths that everybody is given on the way. They never come by luck.</summary>
    public static IReadOnlyList<int> GivenToAll { get; } = [NINJA_CAT, MAGPIE];

    /// <summary>Each must have its row.</summary>
    public static IEnumerable<int> All => typeof(UnitIds).GetFields(BindingFlags.Public | BindingFlags.Static).Select(static id => (int)id.GetRawConstantValue()!);
}
