/*
 * Wraps a point in time whose number forms come from AsLong, the Unix time in milliseconds.
 */
using System.Globalization;

namespace Fair.Protocol;

public sealed class QevDateTime(DateTime v) : QevValue
{
    public readonly DateTime v = v;

    public override QevTypes Type => QevTypes.DateTime;
    public override bool IsDateTime => true;
    public override int AsInt => (int)AsLong;
    public override long AsLong => UnixTime.ToMilliseconds(v);
    public override float AsFloat => AsLong;
    public override double AsDouble => AsLong;
    /// <summary>
    /// The text is the number of milliseconds, not a written date.
    /// </summary>
    public override string AsString => AsLong.ToString(CultureInfo.InvariantCulture);
    /// <summary>
    /// False only when the millisecond count is 0.
    /// </summary>
    public override bool AsBoolean => AsLong != 0;
    public override DateTime AsDateTime => v;
}
