/*
 * Wraps bytes as a value, with Base64 as their text form.
 */
namespace Fair.Protocol;

public sealed class QevBinary(byte[]? v) : QevValue
{
    /// <summary>
    /// Null becomes an empty array; any other array is shared, not copied.
    /// </summary>
    public readonly byte[] v = v ?? [];

    public override QevTypes Type => QevTypes.Binary;
    public override bool IsBinary => true;
    public override string AsString => Convert.ToBase64String(v);
    public override byte[] AsBinary => v;
}
