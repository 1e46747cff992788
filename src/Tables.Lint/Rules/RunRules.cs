/*
 * Checks the sheets that steer a single run, along with the settings they are balanced against.
 * Check calls one method each for the slot machine, cards, modifiers and equipment, and looks at
 * the missions itself. The methods share no results and could run in any order. Besides plain
 * references they test balance and the ids that the lesson script uses.
 */
using Fair.Game.Battle.Control;

namespace Fair.Tables.Lint;

/// <summary>The slot machine, cards, modifiers, equipment and missions of a run.</summary>
internal static class RunRules
{
    private const int SLOT_CARD = 4, ONE_MYTH = 21, ANY_MYTH = 20;

    /// <summary>Equipment whose effect the code counts up when a unit wears several.</summary>
    private static readonly int[] merging = [2002, 2007, 2011, 2014, 2017, 2018, 2019];

    public static void Check(Lint lint)
    {
        CheckMachine(lint);
        CheckCards(lint);
        CheckModifiers(lint);
        CheckEquipment(lint);
        foreach (var row in lint.Tables.BattleMissionInfo.Values)
        {
            // For this function the values are unit ids, and each must exist.
            if (row.MissionFunc == 2) lint.Expect(row, row.UpgradeValues.All(lint.Caches.UnitInfo.UnitDic.ContainsKey));
            // The first value must be above the coins a run starts with. An equal one fails.
            if (row.MissionFunc == 9) lint.Expect(row, row.UpgradeValues[0] > lint.Settings.StartingCoinValue);
        }
    }

    private static void CheckMachine(Lint lint)
    {
        var settings = lint.Settings;
        // The second value of this effect is the highest level the machine can reach, so there
        // must be at least that many grade rows. First throws if the effect has no row.
        int top = lint.Tables.BattleEffectInfo.Values.First(row => row.EffectId == eBattleEffectType.SPIN_LEVEL_INC).UpgradeValues[1];
        lint.Expect("SpinGradeSet", lint.Tables.SpinGradeSet.Count >= top, $"machine levels up to {top}");
        foreach (var row in lint.Tables.SpinGradeSet.Values)
            foreach (int correction in (int[])[0, 10])
            {
                // Each weight moves by its step times the correction: 50 with a step of -5 is 0 at
                // correction 10 and still passes, with -6 it is -10 and fails. As the change is
                // linear, weights that are not negative at 0 and 10 are not negative in between.
                int[] weights = [.. ((int[])[row.Normal, row.Rare, row.Epic, row.Unique])
                    .Zip(row.CorrectionPerValue, (weight, step) => weight + step * correction)];
                // Zip drops weights that have no step, so a short CorrectionPerValue shows up as
                // fewer than 4.
                lint.Expect(row, weights.Length == 4 && weights.All(weight => weight >= 0) && weights.Sum() > 0);

                // A machine that pays for its own spins never stops.
                double coins = settings.SlotTypeProb[2] * Average(weights, settings.SpinCoinRewardValue)
                    + settings.SlotTypeProb[0] * Average(weights, settings.UnitSellPrice);
                // Dividing by the sum of all type weights gives the coins of an average spin, and
                // by the price the share that returns. With type weights [50, 30, 20], a sell
                // price of 30 and a coin reward of 40 on average, that is (20 * 40 + 50 * 30) /
                // 100 = 23 coins; at a price of 50 the share is 0.46.
                double share = coins / settings.SlotTypeProb.Sum() / settings.DefaultSpinValue;
                lint.Expect(row, share < 0.75, $"less than 75 % of a spin's price to come back, not {share:P0}");
            }
    }

    /// <summary>
    /// Weights need not add up to 100: [1, 3] with values [10, 20] gives 70 / 4 = 17.5. If the
    /// weights add up to 0 the result is no finite number.
    /// </summary>
    private static double Average(int[] inWeights, int[] inValues)
        => inWeights.Zip(inValues, (weight, value) => (double)weight * value).Sum() / inWeights.Sum();

    private static void CheckCards(Lint lint)
    {
        var cards = lint.Caches.Upgrade.InfoDic;
        foreach (var function in Enum.GetValues<eUpgradeType>().Except([eUpgradeType.NONE]))
            lint.Expect("BattleUpgradeInfo", cards.ContainsKey(function), $"a card for {function}");
        // Pairs of a grade and how many of its cards must be free of conditions, so that an offer
        // can be filled whatever the wave and the cards already taken.
        foreach (var (grade, needed) in ((int, int)[])[(1, 1), (2, 1), (3, 3), (4, 3)])
            lint.Expect("BattleUpgradeInfo", cards.Values.Count(row => row.Grade == grade && IsAlwaysOfferable(row)) >= needed,
                $"{needed} cards of grade {grade} that can be offered at any moment");
        foreach (int id in LessonScript.Steps.SelectMany(static step => step.Cards))
            lint.Expect("BattleUpgradeInfo", lint.Tables.BattleUpgradeInfo.GetData(id) is { Grade: 4 },
                $"the lesson's card {id} to be legendary");
        // These two ids are tied to their functions. If a row is missing, the null also fails the
        // comparison.
        lint.Expect("BattleUpgradeInfo", lint.Tables.BattleUpgradeInfo.GetData(30044)?.FunctionType == eUpgradeType.NO_SKILL_STAT_UP);
        lint.Expect("BattleUpgradeInfo", lint.Tables.BattleUpgradeInfo.GetData(30046)?.FunctionType == eUpgradeType.UNIT_NUM_STAT_UP);

        foreach (var row in cards.Values)
        {
            lint.Expect(row, row.ExposureGroupId == 0);
            // A card may open and close in the same wave, but a weight of 0 is not allowed.
            lint.Expect(row, row.OpenWave <= row.CloseWave && row.SelectWeight > 0);
            if (row.TargetType == ANY_MYTH) lint.Expect(row, row.UpgradeType == 2);
            if (row.TargetType == ONE_MYTH) lint.Expect(row, row.ApplyCount == 1);
            // For this type the first value is the id of a unit.
            if (row.UpgradeType == 3) lint.Expect(row, lint.Caches.UnitInfo.UnitDic.ContainsKey(row.UpgradeValues[0]));
            lint.Expect(row, row.PrecendingUpgradeIds.Concat(row.IgnoreUpgradeIds).All(cards.ContainsKey));
            // Finds circles of any length: if A needs B and B needs A, the search from A reaches
            // B, meets A again and the card is reported.
            lint.Expect(row, !Needs(row.FunctionType, row.FunctionType, []), "no card to need itself");
            lint.Expect(row, row.UpgradeValues.All(value => value >= 0));
        }
        lint.Expect("BattleUpgradeInfo", cards.Values.Any(row => row.UpgradeType == SLOT_CARD));

        // inSeen ends the search in circles that leave out the card asked for: A needs B, while B
        // and C need each other. A needed function without a card throws at the index, so the ids
        // must be valid.
        bool Needs(eUpgradeType inCard, eUpgradeType inNeeded, HashSet<eUpgradeType> inSeen)
            => cards[inCard].PrecendingUpgradeIds.Any(need => need == inNeeded || (inSeen.Add(need) && Needs(need, inNeeded, inSeen)));
    }

    /// <summary>
    /// Any wave, no limit on how often, no cards needed before or shut out, and no myth as target.
    /// A card that misses one of these may be unavailable when the offer is made.
    /// </summary>
    private static bool IsAlwaysOfferable(BattleUpgradeInfo row)
        => row is { OpenWave: <= 1, CloseWave: >= 999, ApplyCount: <= 0, PrecendingUpgradeIds: [], IgnoreUpgradeIds: [] }
            && row.TargetType is not (ANY_MYTH or ONE_MYTH);

    private static void CheckModifiers(Lint lint)
    {
        var effects = lint.Tables.BattleEffectInfo.Values;
        lint.Expect("BattleEffectInfo", effects.Any(row => row is { isUse: true, EffectType: 1, SelectWeight: > 0 }),
            "a modifier to start with");
        foreach (var row in effects)
        {
            // The position of the one value that must be below 0. With -1 no position matches, so
            // none may be negative.
            int negative = row.EffectId switch
            {
                eBattleEffectType.HP_INCREASE_HEAL_DECREASE => 1,
                eBattleEffectType.SPEED_DECREASE_MANA_GAIN or eBattleEffectType.SKILL_SPEED => 0,
                _ => -1,
            };
            // It works both ways: for HP_INCREASE_HEAL_DECREASE [20, -10] passes, [20, 10] and
            // [-20, -10] fail. A 0 counts as not negative.
            lint.Expect(row, row.UpgradeValues.Index().All(value => value.Item < 0 == (value.Index == negative)),
                "values below 0 exactly where the code adds a loss");
        }
    }

    private static void CheckEquipment(Lint lint)
    {
        var equipment = lint.Caches.Equipment;
        // Sheet and list must agree both ways, so a change to isMergeValue also needs a change to
        // merging.
        foreach (var row in equipment.InfoDic.Values) lint.Expect(row, row.isMergeValue == merging.Contains(row.Id));
        // A step with an Item of 0 or less has no item to check.
        foreach (int id in LessonScript.Steps.Select(static step => step.Item).Where(static id => id > 0))
            lint.Expect("BattleEquipInfo", equipment.NormalEquipList.Contains(id), $"the lesson's item {id}");
        foreach (var row in equipment.CombDic.Values)
        {
            lint.Expect(row, equipment.AdvancedEquipList.Contains(row.ResultEquipId));
            lint.Expect(row, equipment.NormalEquipList.Contains(row.CombEquipId01));
            lint.Expect(row, equipment.NormalEquipList.Contains(row.CombEquipId02));
        }
        // Smaller id first makes the order of the parts irrelevant: 2001 with 2003 and 2003 with
        // 2001 are the same key, so one pair cannot lead to two results.
        lint.ExpectUnique(equipment.CombDic.Values,
            row => (Math.Min(row.CombEquipId01, row.CombEquipId02), Math.Max(row.CombEquipId01, row.CombEquipId02)));
        foreach (int id in equipment.AdvancedEquipList) lint.Expect(equipment.InfoDic[id], equipment.CombDic.ContainsKey(id), "a recipe");
    }
}
