/*
 * Wraps a 32-bit integer, and also takes unsigned numbers and enumerations, which its extra
 * constructors turn into an int first.
 */
using System.Globalization;

namespace Fair.Protocol;

public sealed class QevInt(int v) : QevValue
{
    public readonly int v = v;

    /// <summary>
    /// Keeps the 32 bits under C#'s default unchecked conversion, so values above int.MaxValue turn
    /// negative: 4294967295 becomes -1.
    /// </summary>
    public QevInt(uint v) : this((int)v) { }

    public QevInt(Enum v) : this(Number(v)) { }

    public override QevTypes Type => QevTypes.Int;
    public override bool IsInt => true;
    public override int AsInt => v;
    public override long AsLong => v;
    public override float AsFloat => v;
    public override double AsDouble => v;
    public override string AsString => v.ToString(CultureInfo.InvariantCulture);
    public override bool AsBoolean => v != 0;
    public override DateTime AsDateTime => UnixTime.FromMilliseconds(v);

    /// <summary>
    /// Looks at the underlying type and not the value, so an enumeration of byte is refused even if
    /// its number would fit. EMSex.female gives 2.
    /// </summary>
    private static int Number(Enum v) => Enum.GetUnderlyingType(v.GetType()) == typeof(int)
        ? Convert.ToInt32(v, CultureInfo.InvariantCulture)
        : throw new InvalidCastException($"{v.GetType()} does not travel: only enumerations of int do");
}
