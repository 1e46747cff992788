using Fair.Tables;

namespace Fair.Game.Common;

/// <summary>Loads the sheets, once for the process; a load that failed may be begun again.</summary>
public static class TableLoader
{
    private static readonly Lock gate = new();
    private static NollvikTableData? table;

    /// <summary>All sheets. Tests may put their own in place.</summary>
    public static NollvikTableData Table
    {
        get => table ?? throw new InvalidOperationException("The sheets have not been loaded.");
        set => table = value;
    }

    /// <summary>
    /// Loads unless the sheets are there already; the result names everything that is wrong with them.
    /// May run on another thread; whoever comes meanwhile waits for it.
    /// </summary>
    public static LoadResult Load()
    {
        lock (gate)
        {
            if (table != null) return new LoadResult([], []);
            var result = TryLoad();
            if (result.HasWarning) Log.Warning(result.WarningMessage);
            if (result) table = DataService<NollvikTableData>.GetDataCenter();
            else Log.Error(result.ErrorMessage);
            return result;
        }
    }

    /// <summary>As at the very beginning.</summary>
    public static void Unload()
    {
        DataService<NollvikTableData>.Unload();
        table = null;
    }

    private static LoadResult TryLoad()
    {
        try
        {
            var sheets = DataServiceLoader.Create(ContentFiles.PathOf("sheets"), UserFiles.PathOf("DataTable"));
            return DataService<NollvikTableData>.LoadAll(sheets.GetLoaderPath());
        }
        catch (Exception fault)
        {
            return new LoadResult([new Finding("sheets", 0, fault.Message)], []);
        }
    }
}
