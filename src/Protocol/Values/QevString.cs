/*
 * Keeps a text, with null turned into an empty one, and parses it afresh for each other reading
 * through the extensions in StringExt.
 */
namespace Fair.Protocol;

public sealed class QevString(string? v) : QevValue
{
    public readonly string v = v ?? "";

    public override QevTypes Type => QevTypes.String;
    public override bool IsString => true;
    public override int AsInt => v.AsInt();
    public override long AsLong => v.AsLong();
    public override float AsFloat => v.AsFloat();
    public override double AsDouble => v.AsDouble();
    public override string AsString => v;
    public override bool AsBoolean => v.AsBoolean();
    public override byte[]? AsBinary => v.AsBinary();
    /// <summary>
    /// Expects a count of milliseconds, not a written date: "1000" is one second after the epoch,
    /// and "abc" the epoch itself.
    /// </summary>
    public override DateTime AsDateTime => UnixTime.FromMilliseconds(AsLong);
}
