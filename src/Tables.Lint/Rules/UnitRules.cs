/*
 * Checks the unit, monster, recipe and skill sheets against the rules the game data must keep.
 * Check is the entry: it first confirms that the required units and grades exist, then goes
 * through unit and monster rows with the shared CheckStats and CheckGrowth, and last hands over to
 * the recipe and skill checks. Nothing is returned; each broken rule goes to the Lint object that
 * all the methods receive, which also supplies the tables and the lookup caches.
 */
using Fair.Rules;

namespace Fair.Tables.Lint;

/// <summary>Units, monsters, their skills and recipes.</summary>
internal static class UnitRules
{
    private const int TOP_LEVEL = 15;
    /// <summary>
    /// From this SkillIndex on, CheckUnitSkills expects ResId to repeat the index and SkillProb to
    /// be 0.
    /// </summary>
    public const int FIRST_STAT_PASSIVE = 100;

    /// <summary>What stands on the board when the first battle asks for the Magpie Baron.</summary>
    private static readonly int[] lessonBoard = [UnitIds.RACCOON, UnitIds.RACCOON, UnitIds.RACCOON, UnitIds.FOX, UnitIds.SQUIRREL];

    public static void Check(Lint lint)
    {
        var t = lint.Tables;
        var units = lint.Caches.UnitInfo.UnitDic;
        foreach (int id in UnitIds.All) lint.Expect("UnitInfo", units.ContainsKey(id), $"a unit {id}");
        // A null list for a grade makes the comparison false, so it is reported just like an empty
        // one.
        for (int grade = 1; grade <= 4; grade++)
            lint.Expect("UnitInfo", lint.Caches.UnitInfo.GetSpawnableUnitToGrade(grade)?.Count > 0, $"a spawnable unit of grade {grade}");

        foreach (var row in t.UnitInfo.Values)
        {
            CheckStats(lint, row, row.HpValue, row.AtkValue, row.AtkSpeed, row.MoveSpeed, row.CriProb, row.SpValue);
            CheckGrowth(lint, row, row.HpValue, row.HpUpgradePerValue, TOP_LEVEL);
            CheckGrowth(lint, row, row.AtkValue, row.AtkUpgradePerValue, TOP_LEVEL);
            lint.Expect(row, row.Race is >= 1 and <= 3);
            // Together with CheckRecipes this ties both ways: a grade 5 unit needs a recipe under
            // its own id, and a recipe must make a grade 5 unit.
            if (row.Grade == 5) lint.Expect(row, t.UnitCombinationInfo.GetData(row.Id) is not null);
        }
        foreach (var row in t.MonsterInfo.Values)
        {
            CheckStats(lint, row, row.HpValue, row.AtkValue, row.AtkSpeed, row.MoveSpeed, row.CriProb, row.SpValue);
            // Units are tested up to the fixed TOP_LEVEL, a monster only up to the highest level
            // at which a wave or challenge sends it.
            int level = HighestLevel(lint, row.Id);
            CheckGrowth(lint, row, row.HpValue, row.HpUpgradePerValue, level);
            CheckGrowth(lint, row, row.AtkValue, row.AtkUpgradePerValue, level);
            lint.Expect(row, lint.Caches.MonsterCollection.MonsterCollectionDic.ContainsKey(row.Grade));
        }
        CheckRecipes(lint);
        CheckUnitSkills(lint);
        CheckMonsterSkills(lint);
    }

    private static void CheckStats(Lint lint, ITableData row, int hp, int attack, float attackSpeed, float moveSpeed,
        int critical, int skillPoints)
    {
        lint.Expect(row, hp > 0 && attack > 0 && attackSpeed > 0 && moveSpeed > 0);
        lint.Expect(row, critical is >= 0 and <= 10000);
        lint.Expect(row, skillPoints is 0 or (>= 5 and <= 100));
    }

    private static void CheckGrowth(Lint lint, ITableData row, int inBase, float inRatio, int inLevel)
    {
        // Going through decimal drops the float's binary tail: 100 x 0.1f gives exactly 10 here,
        // while a direct cast to double gives slightly more than 10, which Ceiling would lift to
        // 11.
        double step = inBase * (double)(decimal)inRatio;
        // The sum is done in double, so it can't wrap before the comparison. Base 100 with ratio
        // 0.25 at level 15 gives 100 + 14 x 25 = 450.
        lint.Expect(row, inBase + (inLevel - 1) * Math.Ceiling(step) <= int.MaxValue, $"a stat that fits at level {inLevel}");
        // A float just above a whole number would be rounded up on one machine and not on another.
        bool isExact = inRatio * 4 == MathF.Floor(inRatio * 4);
        // Multiples of a quarter are exact in binary, so they may give whole steps. Otherwise 100
        // x 0.1 = 10 is reported, while 105 x 0.1 = 10.5 passes.
        lint.Expect(row, isExact || Math.Abs(step - Math.Round(step)) > 0.01, $"{inBase} x {inRatio} not to be a whole number");
    }

    private static int HighestLevel(Lint lint, int inMonster)
    {
        var t = lint.Tables;
        // Zip pairs each id with the level at the same place and stops at the shorter array. A
        // monster that appears nowhere counts as level 1, where growth adds nothing.
        return Wave.AllOf(t.WaveInfo).Concat(Wave.AllOf(t.HardWaveInfo))
            .SelectMany(wave => wave.Lanes).SelectMany(lane => lane.Ids.Zip(lane.Levels))
            .Concat(t.ChallengeWaveInfo.Values.Select(row => (row.ChallengeUnitId, row.ChallengeUnitLevel)))
            .Where(entry => entry.Item1 == inMonster).Select(entry => entry.Item2).DefaultIfEmpty(1).Max();
    }

    private static void CheckRecipes(Lint lint)
    {
        var units = lint.Caches.UnitInfo.UnitDic;
        var recipes = lint.Tables.UnitCombinationInfo.Values;
        foreach (var row in recipes)
        {
            lint.Expect(row, row.isUse && row.Id == row.ResultUnitId && units.GetValueOrDefault(row.ResultUnitId) is { Grade: 5 });
            // Two alike are allowed; only three of the same unit are refused.
            lint.Expect(row, row.CombinationUnitIds is [var a, var b, var c] && !(a == b && b == c), "three units, not all alike");
            lint.Expect(row, row.CombinationUnitIds.All(id => units.GetValueOrDefault(id) is { Grade: >= 1 and <= 4 }));
            // Comparing the two booleans checks both directions: the last recipe must be on the
            // board, and an earlier one must not be.
            lint.Expect(row, IsOnLessonBoard(row) == (row == recipes[^1]),
                "the last recipe, and no other, to be complete in the first battle");
        }
        // Sorting the ids first makes the order of ingredients irrelevant: 3 1 2 and 2 3 1 both
        // become "1 2 3" and clash.
        lint.ExpectUnique(recipes, row => string.Join(' ', row.CombinationUnitIds.Order()));
        lint.Expect(recipes[^1], recipes[^1].ResultUnitId == UnitIds.MAGPIE);
    }

    /// <summary>
    /// Counts matter, not just presence: a recipe with two foxes fails, because the board holds
    /// one.
    /// </summary>
    private static bool IsOnLessonBoard(UnitCombinationInfo inRecipe)
        => inRecipe.CombinationUnitIds.CountBy(id => id).All(need => lessonBoard.Count(id => id == need.Key) >= need.Value);

    private static void CheckUnitSkills(Lint lint)
    {
        var t = lint.Tables;
        foreach (var skills in t.UnitAbilitySet.Values.GroupBy(row => row.UnitId))
        {
            // GroupBy keeps the table's order, so this is the unit's first row in the sheet;
            // findings about the unit as a whole are attached to it.
            var main = skills.First();
            lint.Expect(main, lint.Caches.UnitInfo.UnitDic.ContainsKey(skills.Key));
            // The probabilities of indexes below 10 share one budget of 100: 60 and 40 pass, 60
            // and 50 are reported.
            lint.Expect(main, skills.Where(row => row.SkillIndex < 10).Sum(row => row.SkillProb) <= 100);
            lint.Expect(main, main.ResId > 9999);
            // A row with index 120 must have ResId 120 and SkillProb 0; a row with index 11 needs
            // a ResId of at least 10000.
            foreach (var row in skills)
                lint.Expect(row, row.SkillIndex < FIRST_STAT_PASSIVE ? row.ResId > 9999 : row.ResId == row.SkillIndex && row.SkillProb == 0);
        }
        // These name single rows by unit and index. They are reported against the sheet, since a
        // missing row leaves nothing to point at.
        lint.Expect("UnitAbilitySet", Find(105204, 98) is { UnlockLevel: 1 });
        lint.Expect("UnitAbilitySet", Find(105104, 11) is null);

        UnitAbilitySet? Find(int inUnit, int inIndex)
            => t.UnitAbilitySet.Values.FirstOrDefault(row => row.UnitId == inUnit && row.SkillIndex == inIndex);
    }

    private static void CheckMonsterSkills(Lint lint)
    {
        var t = lint.Tables;
        var monsters = lint.Caches.MonsterInfo.MonsterDic;
        foreach (var row in t.MonsterAbilitySet.Values)
        {
            lint.Expect(row, monsters.ContainsKey(row.UnitId));
            lint.Expect(row, row.SkillProb == 0);
            bool isGloom = row is { UnitId: 201024, SkillIndex: 1 };
            // For this one skill only the third value is checked, and it must be negative;
            // elsewhere zero and negative values are refused.
            lint.Expect(row, isGloom ? row.SkillValues[2] < 0 : row.SkillValues.All(value => value > 0));
        }
        lint.Expect("MonsterAbilitySet", Find(201016, 1) is not null);
        lint.Expect("MonsterAbilitySet", Find(201022, 1) is not null);
        lint.Expect("MonsterAbilitySet", Find(202008, 2) is null);
        // The first value is skipped, and each later one must be a monster id. A missing row
        // yields null, which is not true and so is reported.
        lint.Expect("MonsterAbilitySet", Find(202008, 1)?.SkillValues.Skip(1).All(monsters.ContainsKey) == true);

        MonsterAbilitySet? Find(int inMonster, int inIndex)
            => t.MonsterAbilitySet.Values.FirstOrDefault(row => row.UnitId == inMonster && row.SkillIndex == inIndex);
    }
}
