/*
 * Loads a content folder and runs the rule sets over it, all in the constructor; afterwards the
 * properties only hand out the result. Loading comes first, since the caches are built from the
 * tables and the rules read both. The rule sets share one Lint, whose findings are joined at the
 * end to those of the loading.
 */
using System.Collections;
using Fair.Engine;

namespace Fair.Tables.Lint;

/// <summary>Everything there is to say about a content folder.</summary>
public sealed class ContentCheck
{
    public ContentCheck(string inContent)
    {
        // This is static and so holds for the whole process, not for this check alone.
        ContentFiles.Folder = Path.GetFullPath(inContent);
        string sheets = Path.Combine(inContent, "sheets");
        var tables = new NollvikTableData();
        var load = new TableSetLoad(tables);
        var loaded = load.Run(DataLoaderFactory.CreateFromFolder(sheets, "*.csv", File.ReadAllText));
        var textReporter = new DiagnasticReporter();
        var texts = LocalizationData.Load(Path.Combine(inContent, "texts"), textReporter);
        // Set before the early return, so that the reasons for a failed load are still told.
        // Errors in the texts or in the form of the sheets do not by themselves stop the rules.
        Errors = [.. loaded.Errors, .. textReporter.Result.Errors, .. SheetForm.Check(sheets)];
        Warnings = [.. loaded.Warnings];
        if (!loaded) return;

        // The function answers with its first argument, whatever the second is, so it brings no
        // chance into the caches.
        var caches = new LocalSheetData(tables, (minValue, _) => (uint)minValue);
        Counts = [.. CountRows(tables), .. CountEntries(caches), $"{"texts",-28}{texts.Texts.Count,6}"];
        var lint = new Lint(tables, caches, texts, GameSettings.Read(Path.Combine(inContent, "settings")), load.PlaceOf);
        KeyRules.Check(lint);
        GoodsRules.Check(lint);
        UnitRules.Check(lint);
        SkillShapes.Check(lint);
        WaveRules.Check(lint);
        RunRules.Check(lint);
        EconomyRules.Check(lint);
        IncomeRules.Check(lint);
        GoalRules.Check(lint);
        TextRules.Check(lint);
        LetterRules.Check(lint);
        WordRules.Check(lint);
        PictureRules.Check(lint, inContent);
        FighterRules.Check(lint);
        CodeRules.Check(lint, Path.Combine(inContent, "..", "src"));
        // The findings are copied here, so a rule set must run before this line to be heard.
        Errors = [.. Errors, .. lint.Errors];
        Warnings = [.. Warnings, .. lint.Warnings];
    }

    public IReadOnlyList<Finding> Errors { get; }
    public IReadOnlyList<Finding> Warnings { get; }

    /// <summary>Rows of each sheet and entries of each cache, a line for each; none if the sheets did not load.</summary>
    public IReadOnlyList<string> Counts { get; } = [];

    /// <summary>
    /// Reflection picks up a new sheet by itself, but each public property must hold something with
    /// a Count, which is looked up only at run time.
    /// </summary>
    private static IEnumerable<string> CountRows(NollvikTableData inTables)
        => typeof(NollvikTableData).GetProperties().Select(sheet => $"{sheet.Name,-28}{((dynamic)sheet.GetValue(inTables)!).Count,6} rows");

    /// <summary>
    /// Parts that are not an ICollection are left out; lists and dictionaries are counted.
    /// </summary>
    private static IEnumerable<string> CountEntries(LocalSheetData inCaches)
        => typeof(LocalSheetData).GetProperties().Select(cache =>
        {
            object owner = cache.GetValue(inCaches)!;
            var counts = owner.GetType().GetProperties()
                .Select(part => (part.Name, Entries: part.GetValue(owner) as ICollection)).Where(part => part.Entries is not null)
                .Select(part => $"{part.Name} {part.Entries!.Count}");
            return $"{cache.Name,-28}{string.Join(", ", counts)}";
        });
}
