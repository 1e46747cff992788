/*
 * Fills the containers of a data center from its sheets and gathers the findings in one reporter.
 * Run first loads the concrete sheets, then builds the containers of abstract row types from the
 * rows already read, joins references and finally calls the hooks. Loading goes on after errors,
 * but references and hooks need a load without errors so far. The map of places links these steps:
 * it is both the set of loaded rows and the source of file and line for later findings.
 */
using System.Reflection;

namespace Fair.Tables;

/// <summary>One load of all sheets of a data center. It goes through all of them, whatever it finds.</summary>
public sealed class TableSetLoad(IGameDataCenter inDataCenter)
{
    private const BindingFlags ANY_MEMBER = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private readonly DiagnasticReporter reporter = new();
    /// <summary>
    /// Compared by reference, so two rows that are equal by value still have a place each.
    /// </summary>
    private readonly Dictionary<ITableData, (string File, int Line)> places = new(ReferenceEqualityComparer.Instance);

    /// <summary>Where a row was written.</summary>
    public (string File, int Line) PlaceOf(ITableData inRow) => places[inRow];

    public LoadResult Run(InMemoryDataLoader inLoader)
    {
        // Reflection promises no order of properties, so they are sorted by token to keep loading
        // and findings in a steady order.
        PropertyInfo[] slots = [.. inDataCenter.GetType().GetProperties()
            .Where(slot => slot.PropertyType.IsGenericType && slot.PropertyType.GetGenericTypeDefinition() == typeof(DataContainer<>))
            .Where(slot => !slot.IsDefined(typeof(IgnoreLoadDataContainerAttribute)))
            .OrderBy(slot => slot.MetadataToken)];

        // Concrete sheets must come first, because MakeContainer picks its rows from the places
        // that LoadSheet records.
        foreach (var slot in slots.Where(slot => !RowTypeOf(slot).IsAbstract)) Call(nameof(LoadSheet), slot, inLoader);
        foreach (var slot in slots.Where(slot => RowTypeOf(slot).IsAbstract)) Call(nameof(MakeContainer), slot);
        if (reporter.Count == 0) new ReferenceBinder(places.Keys, reporter).MakeReference(PlaceOf);
        // PostLoad runs for the center and all rows before any Validate. An error from the center
        // keeps the rows from their turn, but an error in one row does not stop the other rows in
        // that pass.
        foreach (string hook in (string[])["PostLoad", "Validate"])
        {
            reporter.At(inDataCenter.GetType().Name);
            if (reporter.Count == 0) InvokeMethodWith(inDataCenter, hook, []);
            if (reporter.Count == 0) InvokeMethodWith(hook);
        }
        return reporter.Result;
    }

    private static Type RowTypeOf(PropertyInfo inSlot) => inSlot.PropertyType.GenericTypeArguments[0];

    /// <summary>
    /// The method is found by name alone, so the methods called this way must not be overloaded.
    /// Exceptions come through unwrapped.
    /// </summary>
    private void Call(string inMethod, PropertyInfo inSlot, params object[] inArguments)
        => GetType().GetMethod(inMethod, ANY_MEMBER)!.MakeGenericMethod(RowTypeOf(inSlot))
            .Invoke(this, BindingFlags.DoNotWrapExceptions, null, [inSlot, .. inArguments], null);

    private void LoadSheet<T>(PropertyInfo inSlot, InMemoryDataLoader inLoader) where T : class, ITableData, new()
    {
        string name = typeof(T).Name, file = name + ".csv";
        reporter.At(file);
        if (inLoader.Load<T>(name, reporter) is not { } sheet)
        {
            reporter.Report(name + " load failed!.");
            return;
        }
        // The places must be known before Store, which looks them up to report twins.
        for (int i = 0; i < sheet.Rows.Length; i++) places.Add(sheet.Rows[i], (file, sheet.Lines[i]));
        Store(inSlot, sheet.Rows);
    }

    /// <summary>The container of an abstract row type holds the rows of all sheets that derive from it.</summary>
    private void MakeContainer<T>(PropertyInfo inSlot) where T : class, ITableData => Store(inSlot, [.. places.Keys.OfType<T>()]);

    private void Store<T>(PropertyInfo inSlot, T[] inRows) where T : class, ITableData
    {
        // Only twins found here count, not errors from other sheets. With twins the slot is left
        // unset, since the container's constructor would throw on them.
        int before = reporter.Count;
        ReportTwins(inRows, nameof(ITableData.Id), row => row.Id);
        ReportTwins(inRows, nameof(ITableData.StringId), row => row.StringId);
        if (reporter.Count == before) inSlot.SetValue(inDataCenter, new DataContainer<T>(inRows));
    }

    private void ReportTwins<T, TKey>(T[] inRows, string inColumn, Func<T, TKey> inKey) where T : ITableData
    {
        var seen = new HashSet<TKey>(inRows.Length);
        foreach (var row in inRows)
        {
            if (seen.Add(inKey(row))) continue;
            var (file, line) = PlaceOf(row);
            reporter.At(file, line);
            reporter.Report($"[{inColumn}] 중복된 값입니다. value:[{inKey(row)}]");
        }
    }

    private void InvokeMethodWith(string inName)
    {
        foreach (var rows in places.GroupBy(place => place.Key.GetType()).Where(rows => FindHook(rows.Key, inName, 1) is not null))
            foreach (var (row, (file, line)) in rows)
            {
                reporter.At(file, line);
                InvokeMethodWith(row, inName, [inDataCenter]);
            }
    }

    private void InvokeMethodWith(object inTarget, string inName, object[] inArguments)
    {
        // Hooks are optional. One that throws, or returns null, becomes a finding through the
        // catch below, so the remaining rows are still checked.
        if (FindHook(inTarget.GetType(), inName, inArguments.Length) is not { } hook) return;
        try
        {
            var result = (DataLoadResult)hook.Invoke(inTarget, BindingFlags.DoNotWrapExceptions, null, inArguments, null)!;
            if (!result.IsSuccess) reporter.Report(result.Message);
        }
        catch (Exception exception)
        {
            reporter.Report(exception.Message);
        }
    }

    /// <summary>
    /// A method of the right name with another return type or number of parameters is passed over
    /// silently. Parameter types are not compared; a mismatch fails in Invoke and is reported.
    /// </summary>
    private static MethodInfo? FindHook(Type inType, string inName, int inParameters)
        => inType.GetMethods(ANY_MEMBER).FirstOrDefault(method => method.Name == inName
            && method.ReturnType == typeof(DataLoadResult) && method.GetParameters().Length == inParameters);
}
