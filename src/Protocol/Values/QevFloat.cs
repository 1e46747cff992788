/*
 * Wraps a float; its whole-number forms cut the fraction off toward zero.
 */
using System.Globalization;

namespace Fair.Protocol;

public sealed class QevFloat(float v) : QevValue
{
    public readonly float v = v;

    public override QevTypes Type => QevTypes.Float;
    public override bool IsFloat => true;
    public override int AsInt => (int)v;
    public override long AsLong => (long)v;
    public override float AsFloat => v;
    /// <summary>
    /// Widening keeps the float's exact value and does not round it back: 0.1f gives about
    /// 0.100000001.
    /// </summary>
    public override double AsDouble => v;
    public override string AsString => v.ToString(CultureInfo.InvariantCulture);
    public override bool AsBoolean => v != 0;
    /// <summary>
    /// Takes the number as Unix milliseconds.
    /// </summary>
    public override DateTime AsDateTime => UnixTime.FromMilliseconds((double)v);
}
