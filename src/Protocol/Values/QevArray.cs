/*
 * Wraps a list of values that grows on demand. A C# null handed to Add or to the indexer is stored
 * as QevNull.Null, so those who enumerate it never meet null; only reading past the end returns
 * one.
 */
using System.Collections;

namespace Fair.Protocol;

/// <summary>Values in a row.</summary>
public sealed class QevArray(int capacity = 0) : QevValue, IEnumerable<QevValue>
{
    private readonly List<QevValue> values = new(capacity);

    public override QevTypes Type => QevTypes.Array;
    public override bool IsArray => true;
    public override QevArray AsArray => this;
    public override string AsString => ToString();

    public int Count => values.Count;

    /// <summary>Nothing behind the end when read; written there, the gap fills with Null.</summary>
    public QevValue? this[int position]
    {
        // Only positions past the end give null; a negative one reaches the list and throws.
        get => position < values.Count ? values[position] : null;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegative(position);
            while (values.Count <= position) values.Add(QevNull.Null);
            // By now the position exists. Writing at 2 in an empty array first adds three Nulls,
            // then replaces the last, so Count is 3.
            values[position] = value ?? QevNull.Null;
        }
    }

    public void Add(QevValue? v) => values.Add(v ?? QevNull.Null);

    /// <summary>
    /// Later values move down by one; an index outside the list throws.
    /// </summary>
    public void RemoveAt(int index) => values.RemoveAt(index);

    public IEnumerator<QevValue> GetEnumerator() => values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
