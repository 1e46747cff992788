/*
 * Keeps named values in a list for their order and in a map from name to list position for fast
 * lookup. The writing methods go through the string indexer or Remove, which keep the two in step.
 * Merge builds on both to apply partial updates to a tree of documents, and the Get methods read a
 * name with a fallback.
 */
using System.Collections;

namespace Fair.Protocol;

/// <summary>Named values in the order in which they were added. Values are shared, never copied.</summary>
public sealed class QevDocument(int capacity = 0) : QevValue, IEnumerable<QevElement>
{
    private readonly List<QevElement> elements = new(capacity);
    /// <summary>
    /// Must hold the exact list position of each name; any change to the list has to be matched
    /// here.
    /// </summary>
    private readonly Dictionary<string, int> elementsMap = new(capacity);

    public override QevTypes Type => QevTypes.Document;
    public override bool IsDocument => true;
    public override QevDocument AsDocument => this;
    public override string AsString => ToString();

    public int Count => elements.Count;

    /// <summary>
    /// By position, unlike the name indexer: one outside the list throws.
    /// </summary>
    public QevElement this[int position] => elements[position];

    public QevValue? this[string name]
    {
        // C# null means the name is missing; a stored null comes back as QevNull.Null.
        get => elementsMap.TryGetValue(name, out int position) ? elements[position].value : null;
        set
        {
            // A new name gets the current count as its position, which is where the element is
            // then appended. A known name keeps its place and only its value changes.
            if (elementsMap.TryAdd(name, elements.Count)) elements.Add(new(name, value));
            else elements[elementsMap[name]] = new(name, value);
        }
    }

    /// <summary>
    /// Adding a name that is already there replaces its value and does not throw.
    /// </summary>
    public void Add(QevElement element) => this[element.name] = element.value;

    public void Add(string name, QevValue? value) => this[name] = value;

    public bool Contains(string key) => elementsMap.ContainsKey(key);

    public void Remove(string name)
    {
        if (!elementsMap.Remove(name, out int position)) return;
        elements.RemoveAt(position);
        // Elements behind the gap have moved down by one, so their positions are rewritten:
        // removing a from a, b, c makes b 0 and c 1. The cost grows with the number of elements
        // behind it.
        for (int i = position; i < elements.Count; i++) elementsMap[elements[i].name] = i;
    }

    /// <summary>Folds a value in: documents name by name, everything else as a whole. Null removes the name.</summary>
    public QevDocument Merge(string name, QevValue? v)
    {
        // Merging {y: Null, z: 3} into a stored {x: 1, y: 2} leaves {x: 1, z: 3}. Without a
        // document to fold into, the given one is stored whole and shared, with any Nulls inside
        // it. The test from != into keeps a document from being changed while it is enumerated.
        if (v is null or QevNull) Remove(name);
        else if (v is QevDocument from && this[name] is QevDocument into && from != into)
            foreach (var element in from) into.Merge(element.name, element.value);
        else this[name] = v;
        return this;
    }

    /// <summary>
    /// The default stands in only for a missing name; a stored Null is converted like any other
    /// value.
    /// </summary>
    public int GetInt(string name, int defaultValue = 0) => this[name]?.AsInt ?? defaultValue;
    public long GetLong(string name, long defaultValue = 0) => this[name]?.AsLong ?? defaultValue;
    public float GetFloat(string name, float defaultValue = 0) => this[name]?.AsFloat ?? defaultValue;
    public double GetDouble(string name, double defaultValue = 0) => this[name]?.AsDouble ?? defaultValue;
    public bool GetBoolean(string name, bool defaultValue = false) => this[name]?.AsBoolean ?? defaultValue;
    public string GetString(string name, string defaultValue = "") => this[name]?.AsString ?? defaultValue;
    /// <summary>
    /// Here and in the next two a plain test replaces ??, so the default is not used when the name
    /// exists but its conversion gives null.
    /// </summary>
    public byte[]? GetBinary(string name, byte[]? defaultValue = null) => this[name] is { } v ? v.AsBinary : defaultValue;
    public QevArray? GetArray(string name, QevArray? defaultValue = null) => this[name] is { } v ? v.AsArray : defaultValue;
    public QevDocument? GetDocument(string name, QevDocument? defaultValue = null) => this[name] is { } v ? v.AsDocument : defaultValue;

    /// <summary>
    /// Adding or removing names during the loop makes the enumerator throw.
    /// </summary>
    public IEnumerator<QevElement> GetEnumerator() => elements.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
