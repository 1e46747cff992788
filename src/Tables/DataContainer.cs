using System.Diagnostics.CodeAnalysis;

namespace Fair.Tables;

/// <summary>The rows of one sheet, in the sheet's order, found by either key. It never changes.</summary>
public sealed class DataContainer<T> where T : class, ITableData
{
    private readonly T[] rows;
    private readonly Dictionary<int, T> dataMap;
    private readonly Dictionary<string, T> stringMap;

    /// <exception cref="ArgumentException">Two rows share an <c>Id</c> or a <c>StringId</c>.</exception>
    public DataContainer(IEnumerable<T> inRows)
    {
        rows = [.. inRows];
        dataMap = new(rows.Length);
        stringMap = new(rows.Length);
        foreach (var row in rows)
        {
            if (!dataMap.TryAdd(row.Id, row) || !stringMap.TryAdd(row.StringId, row))
                throw new ArgumentException($"{typeof(T).Name}: {row.Id} or \"{row.StringId}\" stands twice");
        }
    }

    public int Count => rows.Length;

    public IReadOnlyList<T> Values => rows;

    public IReadOnlyList<T> ToList() => [.. rows];

    public T? GetData(int id) => dataMap.GetValueOrDefault(id);

    public T? GetData(string? id) => id is null ? null : stringMap.GetValueOrDefault(id);

    public bool TryGetData(int id, [NotNullWhen(true)] out T? data) => dataMap.TryGetValue(id, out data);
}
