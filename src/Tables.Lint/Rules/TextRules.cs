/*
 * Checks the texts from two sides. First it walks the sheets, and Need asks for each key they
 * imply and for the number of placeholders that the row fills. Then it walks the texts themselves:
 * CheckText compares the languages of one text, CheckFirstWords and CheckNames compare texts with
 * each other. Need looks only at the first language, which is enough because CheckText holds the
 * others to it.
 */
using System.Text.RegularExpressions;

namespace Fair.Tables.Lint;

/// <summary>Every thing has its texts in all languages, with the placeholders that its numbers fill.</summary>
internal static partial class TextRules
{
    public static void Check(Lint lint)
    {
        var t = lint.Tables;
        foreach (var row in t.UnitInfo.Values) Need(lint, row, 0, $"unit_name_{row.Id}", $"unit_desc_{row.Id}");
        foreach (var row in t.MonsterInfo.Values) Need(lint, row, 0, $"monster_name_{row.Id}", $"monster_desc_{row.Id}");
        foreach (var row in t.UnitAbilitySet.Values) NeedNameAndValues(lint, row, "ability", row.ResId, row.LocalizingValues);
        foreach (var row in t.MonsterAbilitySet.Values) NeedNameAndValues(lint, row, "monster_ability", row.ResId, row.LocalizingValues);
        foreach (var row in t.BattleUpgradeInfo.Values) NeedNameAndValues(lint, row, "upgrade", row.Id, row.LocalizingValues);
        foreach (var row in t.BattleEffectInfo.Values) NeedNameAndValues(lint, row, "battle_effect", row.ResId, row.LocalizingValues);
        foreach (var row in t.BattleEquipInfo.Values) NeedNameAndValues(lint, row, "equip", row.Id, row.LocalizingValues);
        // Only the length of the list counts, so [""] asks for a description with the one
        // placeholder {0}.
        foreach (var row in t.ArtifactInfo.Values) NeedNameAndValues(lint, row, "artifact", row.Id, [""]);
        foreach (var row in t.BattleMissionInfo.Values) Need(lint, row, row.LocalizingValues.Length, $"mission_name_{row.ResId}");
        // The key comes from AchievementFuncId, so achievements with the same function share one
        // text.
        foreach (var row in t.AchievementInfo.Values) Need(lint, row, 1, $"achievement_desc_{row.AchievementFuncId}");
        foreach (var row in t.DailyQuestInfo.Values) Need(lint, row, 1, $"DailyQuest_{row.Id}");
        foreach (var row in t.ShopProductList.Values) Need(lint, row, 0, row.StringId);
        foreach (var row in t.WaveInfo.Values)
            foreach (int id in row.WaveMonsterInfo) Need(lint, row, 0, $"monster_ingame_desc_{id}");
        foreach (var row in t.HardWaveInfo.Values)
            foreach (int id in row.WaveMonsterInfo) Need(lint, row, 0, $"monster_ingame_desc_{id}");

        foreach (var (id, text) in lint.Texts.Texts) CheckText(lint, id, text);
        CheckFirstWords(lint);
        CheckNames(lint);
    }

    /// <summary>Code calls texts by name, each by its own.</summary>
    private static void CheckNames(Lint lint)
    {
        // TextName.Of gets the key and the name given in the file, and its result may be null.
        // Null is an error only where TextName.MustBeChosen says so for the key.
        var named = lint.Texts.Texts.Select(text => (Id: text.Key, Text: text.Value, Name: TextName.Of(text.Key, text.Value.Name))).ToArray();
        foreach (var (id, text, _) in named.Where(one => one.Name is null && TextName.MustBeChosen(one.Id)))
            lint.Errors.Add(new Finding(text.File, text.Line, $"{id}: needs a \"name\""));
        // The first text keeps a name and each later one is reported. Texts without a name are
        // left out first, or they would form a group of their own.
        foreach (var namesakes in named.Where(one => one.Name is not null).GroupBy(one => one.Name))
            foreach (var (id, text, name) in namesakes.Skip(1))
                lint.Errors.Add(new Finding(text.File, text.Line, $"{id}: {name} is already the name of {namesakes.First().Id}"));
    }

    /// <summary>Players call fighters by the first word of their name. The lesser bosses share that of their boss.</summary>
    private static void CheckFirstWords(Lint lint)
    {
        var names = lint.Texts.Texts.Where(text => NameOfFighter().IsMatch(text.Key)).Select(text => (text.Key, text.Value, Name: text.Value.GetData(Languages.English)));
        // Equal full names are merged before grouping, so fighters that share a whole name are not
        // reported. "Iron Guard" and "Iron Golem" still meet under "Iron", and the second gets the
        // warning.
        foreach (var namesakes in names.DistinctBy(fighter => fighter.Name).GroupBy(fighter => fighter.Name.Split(' ')[0]).Where(group => group.Count() > 1))
            foreach (var (id, text, name) in namesakes.Skip(1))
                lint.Warnings.Add(new Finding(text.File, text.Line, $"{id}: {name} begins like {namesakes.First().Name}"));
    }

    /// <summary>
    /// The name may hold no placeholder, the description exactly one for each value.
    /// </summary>
    private static void NeedNameAndValues(Lint lint, ITableData inRow, string inFamily, object inId, string[] inValues)
    {
        Need(lint, inRow, 0, $"{inFamily}_name_{inId}");
        Need(lint, inRow, inValues.Length, $"{inFamily}_desc_{inId}");
    }

    private static void Need(Lint lint, ITableData inRow, int inValues, params string[] inKeys)
    {
        foreach (string key in inKeys)
        {
            var text = lint.Texts.Texts.GetValueOrDefault(key);
            lint.Expect(inRow, text is not null, $"a text {key}");
            // Placeholders must run from 0 without a gap: for 2 values {0} and {1} pass in any
            // order, {0} and {2} fail. A missing text is reported once, above, and has nothing to
            // compare.
            if (text is not null)
                lint.Expect(inRow, PlaceholdersOf(text.Locales[0]).SequenceEqual(Enumerable.Range(0, inValues)),
                    $"{inValues} placeholders in {key}");
        }
    }

    private static void CheckText(Lint lint, string inId, LocalizationDto inText)
    {
        int[] placeholders = PlaceholdersOf(inText.Locales[0]).ToArray();
        foreach (var (isoCode, text) in inText.GetDictionary())
        {
            // Order and repetition may differ between languages, since PlaceholdersOf sorts the
            // numbers and drops doubles. Only the set of numbers must agree.
            if (!PlaceholdersOf(text).SequenceEqual(placeholders)) Complain($"{inId}: other placeholders in {isoCode} than in ko");
            // Whole placeholders are taken out first, so a brace that remains belongs to none:
            // "{0} of {x" leaves " of {x" and is reported.
            if (Placeholder().Replace(text, "").AsSpan().ContainsAny('{', '}')) Complain($"{inId}: stray braces in {isoCode}");
            // A text that is empty in all languages passes. Once one language has words, each
            // empty one is an error.
            if (text == "" && inText.Locales.Any(other => other != "")) Complain($"{inId}: empty in {isoCode}");
        }
        // What fits on a card or a label. A mission's "name" is its whole task.
        int limit = inId.StartsWith("mission_") ? int.MaxValue
            : NameOfFighter().IsMatch(inId) ? 18
            : inId.Contains("_name_") ? 22
            : inId.StartsWith("upgrade_desc_") ? 90 : int.MaxValue;
        // Only the English text is measured. One exactly as long as the limit fits, and a longer
        // one gives a warning, not an error.
        string english = inText.GetData(Languages.English);
        if (english.Length > limit)
            lint.Warnings.Add(new Finding(inText.File, inText.Line, $"{inId}: {english.Length} letters, {limit} fit"));

        void Complain(string inReason) => lint.Errors.Add(new Finding(inText.File, inText.Line, inReason));
    }

    /// <summary>
    /// "{1} {0} {1}" gives 0, 1.
    /// </summary>
    private static IEnumerable<int> PlaceholdersOf(string inText)
        => Placeholder().Matches(inText).Select(match => int.Parse(match.Groups[1].Value)).Distinct().Order();

    /// <summary>
    /// Only digits between the braces count, so {0:N0} is no placeholder and CheckText reports its
    /// braces as stray.
    /// </summary>
    [GeneratedRegex(@"\{(\d+)\}")]
    private static partial Regex Placeholder();

    /// <summary>
    /// The start is anchored and the family must be followed by _name_ at once, so
    /// monster_ability_name_ does not match and gets the wider limit for other names.
    /// </summary>
    [GeneratedRegex(@"^(unit|monster)_name_")]
    private static partial Regex NameOfFighter();
}
