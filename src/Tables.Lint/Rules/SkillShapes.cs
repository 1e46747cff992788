namespace Fair.Tables.Lint;

/// <summary>What the class of each fighter reads from its skill rows: a row that differs makes it strike wrongly, or not at all.</summary>
internal static class SkillShapes
{
    private const int WHOLE = 10000;

    /// <summary>
    /// A fighter, then its skills by index: % for one that comes by chance, and a sign for each value.
    /// + is above 0, since the code counts or divides by it; &lt; takes a share away and stays below 10000.
    /// </summary>
    private const string TABLE = """
        101005 1%.
        101006 1..
        101007 1%..
        102001 1+..
        102002 1%..
        102006 1.
        103001 1+.. 2%...
        103003 1%.. 2%+
        103005 1+.. 11.
        104003 2.+. 1%... 11%...
        104004 99.+. 1. 11..
        104007 99+ 1%.. 2.
        105007 99. 98. 12. 11.
        105104 99.+ 1%.+ 98+.
        105106 99.. 10.. 98+.. 97..
        105201 99..+ 98+.. 2. 11..+
        105202 99.. 98. 12. 11%.
        105203 99... 2.. 98. 11.
        105204 98+. 99. 11. 12.
        105205 98.. 11.. 99. 12..
        105206 99. 98. 97. 2..
        105207 1. 2< 3.. 4.
        105208 1.. 2+.. 3. 4<
        105209 1.+. 91. 92. 93.
        105210 1.+. 2.. 3. 4...
        105211 1. 2. 3.
        105212 1.+ 2.+ 3%.. 4+.
        200005 1... 3.
        201011 2..
        201012 1.
        201013 2.
        201014 1.. 2. 3.
        201016 1+.
        201017 1.
        201018 1..
        201019 1.+..
        201020 1+..
        201021 1..
        201022 1.<.
        201023 1..
        201024 1.<.
        201025 1. 2..
        202001 2..
        202002 1.
        202003 2.
        202004 1.. 2. 3.
        202005 1... 3.
        202006 1.. 2. 3. 4..
        202007 1. 2.. 3.. 4..
        202008 1... 3... 4..
        202009 1.. 2. 3. 4..
        202010 1... 2. 3... 4.. 5..
        203001 1...
        203002 1...
        203003 1... 90.
        203004 1... 90. 91.
        203005 1... 90. 91. 92..
        """;

    private static readonly Dictionary<(int Fighter, int Skill), string> shapes = Read();

    public static void Check(Lint lint)
    {
        foreach (var row in lint.Tables.UnitAbilitySet.Values) Check(lint, row, row.UnitId, row.SkillIndex, row.SkillProb, row.SkillValues);
        foreach (var row in lint.Tables.MonsterAbilitySet.Values) Check(lint, row, row.UnitId, row.SkillIndex, row.SkillProb, row.SkillValues);

        var written = lint.Tables.UnitAbilitySet.Values.Select(static row => (row.UnitId, row.SkillIndex))
            .Concat(lint.Tables.MonsterAbilitySet.Values.Select(static row => (row.UnitId, row.SkillIndex))).ToHashSet();
        foreach (var (fighter, skill) in shapes.Keys.Where(key => !written.Contains(key)))
            lint.Expect(RowOf(fighter), false, $"a row for skill {skill} of fighter {fighter}, which its class reads");

        ITableData RowOf(int inFighter) => (ITableData?)lint.Tables.UnitInfo.GetData(inFighter) ?? lint.Tables.MonsterInfo.GetData(inFighter)!;
    }

    private static void Check(Lint lint, ITableData row, int inFighter, int inSkill, int inChance, int[] inValues)
    {
        if (inSkill >= UnitRules.FirstStatPassive)
        {
            lint.Expect(row, inValues is [> 0 and < WHOLE], "one value above 0 and below 10000");
            return;
        }
        bool isKnown = shapes.TryGetValue((inFighter, inSkill), out string? shape);
        lint.Expect(row, isKnown, $"a skill that fighter {inFighter} has, not {inSkill}");
        if (!isKnown) return;
        lint.Expect(row, inChance > 0 == shape!.StartsWith('%'), "a chance exactly where the skill comes by chance");
        string signs = shape.Trim('%');
        lint.Expect(row, inValues.Length == signs.Length, $"{signs.Length} values");
        foreach (var (sign, value) in signs.Zip(inValues))
            lint.Expect(row, sign switch { '+' => value > 0, '<' => value is >= 0 and < WHOLE, _ => true }, $"another value than {value}");
    }

    private static Dictionary<(int, int), string> Read()
    {
        var read = new Dictionary<(int, int), string>();
        foreach (string[] words in TABLE.Split('\n').Select(line => line.Split(' ')))
            foreach (string skill in words.Skip(1))
            {
                string index = string.Concat(skill.TakeWhile(char.IsDigit));
                read.Add((int.Parse(words[0]), int.Parse(index)), skill[index.Length..]);
            }
        return read;
    }
}
