/*
 * Keeps a 64-bit whole number as a message value and derives the other readings from it on each
 * request.
 */
using System.Globalization;

namespace Fair.Protocol;

public sealed class QevLong(long v) : QevValue
{
    public readonly long v = v;

    public QevLong(ulong v) : this((long)v) { }

    public override QevTypes Type => QevTypes.Long;
    public override bool IsLong => true;
    /// <summary>
    /// Unless overflow checks are on, only the low 32 bits stay: 4294967297 gives 1.
    /// </summary>
    public override int AsInt => (int)v;
    public override long AsLong => v;
    public override float AsFloat => v;
    public override double AsDouble => v;
    public override string AsString => v.ToString(CultureInfo.InvariantCulture);
    public override bool AsBoolean => v != 0;
    /// <summary>
    /// Throws for a number outside the years 1 to 9999.
    /// </summary>
    public override DateTime AsDateTime => UnixTime.FromMilliseconds(v);
}
