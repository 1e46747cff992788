/*
 * Wraps a double and converts it by plain casts.
 */
using System.Globalization;

namespace Fair.Protocol;

public sealed class QevDouble(double v) : QevValue
{
    public readonly double v = v;

    public override QevTypes Type => QevTypes.Double;
    public override bool IsDouble => true;
    /// <summary>
    /// Cuts the fraction off toward zero: 2.9 gives 2 and -2.9 gives -2.
    /// </summary>
    public override int AsInt => (int)v;
    public override long AsLong => (long)v;
    public override float AsFloat => (float)v;
    public override double AsDouble => v;
    /// <summary>
    /// The invariant culture keeps the decimal point the same on any machine.
    /// </summary>
    public override string AsString => v.ToString(CultureInfo.InvariantCulture);
    public override bool AsBoolean => v != 0;
    /// <summary>
    /// Takes the number as Unix milliseconds.
    /// </summary>
    public override DateTime AsDateTime => UnixTime.FromMilliseconds(v);
}
