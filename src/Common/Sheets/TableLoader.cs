namespace Fair.Game.Common;

/// <summary>Loads the sheets. They are read once, however many stages there are; a load that failed may be begun again.</summary>
public static class TableLoader
{
    private static readonly Lock gate = new();

    /// <summary>The folder that the sheets of the process came from.</summary>
    private static string? source;

    private static State Own => Stage.Current.Get<State>();

    /// <summary>All sheets. Tests may put their own in place.</summary>
    public static NollvikTableData Table
    {
        get => Own.table ?? throw new InvalidOperationException("The sheets have not been loaded.");
        set => Own.table = value;
    }

    /// <summary>
    /// Loads unless the sheets are there already; the result names everything that is wrong with them.
    /// May run on another thread; whoever comes meanwhile waits for it.
    /// </summary>
    public static LoadResult Load()
    {
        lock (gate)
        {
            string folder = ContentFiles.PathOf("sheets");
            if (source == folder) Own.table ??= DataService<NollvikTableData>.GetDataCenter();
            if (Own.table != null) return new LoadResult([], []);
            var result = TryLoad(folder);
            if (result.HasWarning) Log.Warning(result.WarningMessage);
            if (result) (source, Own.table) = (folder, DataService<NollvikTableData>.GetDataCenter());
            else Log.Error(result.ErrorMessage);
            return result;
        }
    }

    /// <summary>As at the very beginning.</summary>
    public static void Unload()
    {
        lock (gate) (Own.table, source) = (null, null);
    }

    private static LoadResult TryLoad(string inFolder)
    {
        DataService<NollvikTableData>.Unload();
        try
        {
            var sheets = DataServiceLoader.Create(inFolder, UserFiles.PathOf("DataTable"));
            return DataService<NollvikTableData>.LoadAll(sheets.GetLoaderPath());
        }
        catch (Exception fault)
        {
            return new LoadResult([new Finding("sheets", 0, fault.Message)], []);
        }
    }

    private sealed class State
    {
        public NollvikTableData? table;
    }
}
