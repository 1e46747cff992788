namespace Fair.Tables;

/// <summary>Loads a data center once and keeps it for the process. A load that failed may be tried again.</summary>
public static class DataService<TDataCenter> where TDataCenter : class, IGameDataCenter, new()
{
    private static readonly Lock lockObj = new();
    private static TDataCenter? dataCenter;
    private static LoadResult? loadResult;

    public static TDataCenter? GetDataCenter() => dataCenter;

    /// <summary>Gives everything up; the next load reads it anew.</summary>
    public static void Unload()
    {
        lock (lockObj) (dataCenter, loadResult) = (null, null);
    }

    public static LoadResult LoadAll(InMemoryDataLoader loader)
    {
        lock (lockObj)
        {
            if (loadResult is not null) return loadResult;
            var loading = new TDataCenter();
            var result = new TableSetLoad(loading).Run(loader);
            if (result) (dataCenter, loadResult) = (loading, result);
            return result;
        }
    }
}
