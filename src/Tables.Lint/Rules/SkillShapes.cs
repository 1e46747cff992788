/*
 * Compares the skill rows of units and monsters with the short notation that each fighter class
 * declares in BattleTemplates. Read splits that notation into one shape per fighter and skill. The
 * public Check takes a shape out for each row it meets and passes both to the private Check for
 * chance and values. Shapes left at the end are skills that have no row.
 */
using Fair.Game.Battle.Control;

namespace Fair.Tables.Lint;

/// <summary>What each kind of unit reads from its skill rows, see <see cref="UnitKind"/>: a row that differs makes it strike wrongly, or not at all.</summary>
internal static class SkillShapes
{
    private const int WHOLE = 10000;

    public static void Check(Lint lint)
    {
        // A skill named twice for one fighter makes ToDictionary throw.
        var shapes = new BattleTemplates().Kinds.SelectMany(static kind => Read(kind.Key, kind.Value.Skills)).ToDictionary();
        var units = lint.Tables.UnitAbilitySet.Values.Select(static row => (Row: (ITableData)row, Key: (row.UnitId, row.SkillIndex), row.SkillProb, row.SkillValues));
        var monsters = lint.Tables.MonsterAbilitySet.Values.Select(static row => (Row: (ITableData)row, Key: (row.UnitId, row.SkillIndex), row.SkillProb, row.SkillValues));
        foreach (var (row, key, chance, values) in units.Concat(monsters))
        {
            // Passives are told by their index and need no shape, so this test must come before
            // the lookup.
            if (key.SkillIndex >= UnitRules.FIRST_STAT_PASSIVE) lint.Expect(row, values is [> 0 and < WHOLE], "one value above 0 and below 10000");
            else if (shapes.Remove(key, out string? shape)) Check(lint, row, shape, chance, values);
            else lint.Expect(row, false, $"skill {key.SkillIndex} of fighter {key.UnitId} to be named where its class is, in the list of src/Battle/Kinds");
        }
        // Fighters without any row are passed over, as FighterRules already reports them.
        foreach (var (fighter, skill) in shapes.Keys)
            if (FighterRules.RowOf(lint, fighter) is { } row) lint.Expect(row, false, $"a row for skill {skill} of fighter {fighter}, which its class reads");
    }

    private static void Check(Lint lint, ITableData row, string inShape, int inChance, int[] inValues)
    {
        // The comparison with 0 is done first, so both sides are truth values: a chance without
        // '%' fails, and so does '%' without a chance.
        lint.Expect(row, inChance > 0 == inShape.StartsWith('%'), "a chance exactly where the skill comes by chance");
        string signs = inShape.Trim('%');
        lint.Expect(row, inValues.Length == signs.Length, $"{signs.Length} values");
        // '+' wants a value above 0, '<' one from 0 to 9999, and another sign accepts any. For
        // "+<" the values [500, 0] pass, [0, 500] and [500, 10000] fail.
        foreach (var (sign, value) in signs.Zip(inValues))
            lint.Expect(row, sign switch { '+' => value > 0, '<' => value is >= 0 and < WHOLE, _ => true }, $"another value than {value}");
    }

    /// <summary>
    /// "1%+&lt; 2+" gives skill 1 with the shape "%+&lt;" and skill 2 with "+". Each part must
    /// begin with its number, or int.Parse throws.
    /// </summary>
    private static IEnumerable<KeyValuePair<(int Fighter, int Skill), string>> Read(int inFighter, string inSkills)
    {
        foreach (string skill in inSkills.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            string index = string.Concat(skill.TakeWhile(char.IsDigit));
            yield return new((inFighter, int.Parse(index)), skill[index.Length..]);
        }
    }
}
