/*
 * Translates a passive skill's number into the stats it raises. Players and monsters share one
 * table, and each method deals with its own exceptions first; a number found nowhere gives
 * PassiveStat.None.
 */
namespace Fair.Game.Battle.Units;

public static class PassiveStats
{
    /// <summary>Skills below this number are cast, the others are passive.</summary>
    public const int FIRST_INDEX = 100;

    private static readonly Dictionary<int, PassiveStat> common = new()
    {
        [100] = PassiveStat.Hp,
        [101] = PassiveStat.Attack,
        [102] = PassiveStat.AttackSpeed,
        [103] = PassiveStat.Critical,
        [200] = PassiveStat.Attack | PassiveStat.Hp,
        [201] = PassiveStat.Hp | PassiveStat.AttackSpeed,
        [202] = PassiveStat.Attack | PassiveStat.Critical,
        [203] = PassiveStat.Attack | PassiveStat.AttackSpeed,
        [204] = PassiveStat.AttackSpeed | PassiveStat.Critical,
        [205] = PassiveStat.Hp | PassiveStat.Critical,
    };

    public static PassiveStat OfPlayer(int inSkillIndex) => inSkillIndex switch
    {
        104 => PassiveStat.Defence,
        206 => PassiveStat.SkillPoints,
        207 => PassiveStat.Hp | PassiveStat.Defence,
        _ => common.GetValueOrDefault(inSkillIndex),
    };

    /// <summary>
    /// Number 207 means defence alone for monsters but health as well for players. 104 and 206 are
    /// not in the shared table, so here they give None.
    /// </summary>
    public static PassiveStat OfMonster(int inSkillIndex) => inSkillIndex == 207 ? PassiveStat.Defence : common.GetValueOrDefault(inSkillIndex);
}
