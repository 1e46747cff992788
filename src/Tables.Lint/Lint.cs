/*
 * Carries the loaded data to the rule sets and collects their findings. A failed expectation is
 * added to a list and the check goes on, so one run can tell of many faults. The text of a finding
 * comes from the caller's own expression, unless he passes a better one. ContentCheck reads both
 * lists after the rules have run.
 */
using System.Runtime.CompilerServices;

namespace Fair.Tables.Lint;

/// <summary>What the rules look at, and where they put what they find.</summary>
internal sealed class Lint(
    NollvikTableData inTables, LocalSheetData inCaches, LocalizationData inTexts, GameSettings inSettings,
    Func<ITableData, (string File, int Line)> inPlaceOf)
{
    public NollvikTableData Tables => inTables;
    public LocalSheetData Caches => inCaches;
    public LocalizationData Texts => inTexts;
    public GameSettings Settings => inSettings;

    /// <summary>
    /// Open to the rule sets, since some findings belong to no row: CodeRules adds its own
    /// directly.
    /// </summary>
    public List<Finding> Errors { get; } = [];
    public List<Finding> Warnings { get; } = [];

    /// <summary>A rule for one row. It explains itself: the finding quotes the condition.</summary>
    public void Expect(ITableData inRow, bool isTrue, [CallerArgumentExpression(nameof(isTrue))] string inRule = "")
    {
        if (!isTrue) Errors.Add(At(inRow, inRule));
    }

    /// <summary>
    /// Works like Expect, but a warning leaves the program's exit code at 0.
    /// </summary>
    public void Advise(ITableData inRow, bool isTrue, [CallerArgumentExpression(nameof(isTrue))] string inRule = "")
    {
        if (!isTrue) Warnings.Add(At(inRow, inRule));
    }

    /// <summary>A rule for a whole sheet.</summary>
    public void Expect(string inSheet, bool isTrue, [CallerArgumentExpression(nameof(isTrue))] string inRule = "")
    {
        if (!isTrue) Errors.Add(new Finding(inSheet + ".csv", 1, "expected " + inRule));
    }

    /// <summary>
    /// The first row with a key is taken as the right one and each later one is reported: three
    /// rows with one key give two findings.
    /// </summary>
    public void ExpectUnique<T, TKey>(IEnumerable<T> inRows, Func<T, TKey> inKey,
        [CallerArgumentExpression(nameof(inKey))] string inRule = "")
        where T : ITableData
    {
        foreach (var twin in inRows.GroupBy(inKey).SelectMany(rows => rows.Skip(1)))
            Errors.Add(At(twin, $"only one row with this {inRule}"));
    }

    /// <summary>Numbers that count 1, 2, 3 in the sheet's order.</summary>
    public void ExpectCount<T>(IEnumerable<T> inRows, Func<T, int> inNumber,
        [CallerArgumentExpression(nameof(inNumber))] string inRule = "")
        where T : ITableData
    {
        foreach (var (index, row) in inRows.Index()) Expect(row, inNumber(row) == index + 1, $"{index + 1} for {inRule}");
    }

    /// <summary>
    /// Each row is compared only with the one just before it, and equal numbers fail. In 1, 5, 3, 4
    /// only the 3 is reported. Fewer than two rows pass.
    /// </summary>
    public void ExpectRising<T>(IEnumerable<T> inRows, Func<T, int> inNumber,
        [CallerArgumentExpression(nameof(inNumber))] string inRule = "")
        where T : ITableData
    {
        T[] rows = [.. inRows];
        foreach (var (before, row) in rows.Zip(rows.Skip(1)))
            Expect(row, inNumber(row) > inNumber(before), $"more than in the row before for {inRule}");
    }

    /// <summary>
    /// The place is looked up by the row itself, so it must be a row that the loader knows.
    /// </summary>
    private Finding At(ITableData inRow, string inRule)
    {
        var (file, line) = inPlaceOf(inRow);
        return new Finding(file, line, $"{inRow.StringId}: expected {inRule}");
    }
}
