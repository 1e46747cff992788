/*
 * Lets plain C# values stand wherever a QevValue is expected, and casts them back. The way in
 * picks the node by the static type of the value. The way out goes through the As properties, so a
 * cast converts instead of checking the type: (int) on a QevString of "12" gives 12.
 */
using System.Diagnostics.CodeAnalysis;

namespace Fair.Protocol;

public abstract partial class QevValue
{
    /// <summary>
    /// Null becomes the shared QevNull, so it stays distinct from an empty text.
    /// </summary>
    public static implicit operator QevValue(string? v) => v == null ? QevNull.Null : new QevString(v);
    public static implicit operator QevValue(byte v) => new QevInt(v);
    public static implicit operator QevValue(sbyte v) => new QevInt(v);
    public static implicit operator QevValue(short v) => new QevInt(v);
    public static implicit operator QevValue(ushort v) => new QevInt(v);
    public static implicit operator QevValue(int v) => new QevInt(v);
    /// <summary>
    /// Values above int.MaxValue turn negative without overflow checks: 4294967295 is stored as -1.
    /// </summary>
    public static implicit operator QevValue(uint v) => new QevInt((int)v);
    public static implicit operator QevValue(long v) => new QevLong(v);
    public static implicit operator QevValue(ulong v) => new QevLong((long)v);
    public static implicit operator QevValue(bool v) => new QevBoolean(v);
    public static implicit operator QevValue(float v) => new QevFloat(v);
    public static implicit operator QevValue(double v) => new QevDouble(v);
    public static implicit operator QevValue(byte[]? v) => v == null ? QevNull.Null : new QevBinary(v);
    public static implicit operator QevValue(DateTime v) => new QevDateTime(v);
    public static implicit operator QevValue(Enum v) => new QevInt(v);

    /// <summary>
    /// Only a null reference gives null here; a QevNull node gives the empty text of the base
    /// class.
    /// </summary>
    [return: NotNullIfNotNull(nameof(v))]
    public static explicit operator string?(QevValue? v) => v?.AsString;
    /// <summary>
    /// Narrowing keeps the low bits when unchecked: 300 becomes 44.
    /// </summary>
    public static explicit operator byte(QevValue v) => (byte)v.AsInt;
    public static explicit operator sbyte(QevValue v) => (sbyte)v.AsInt;
    public static explicit operator short(QevValue v) => (short)v.AsInt;
    public static explicit operator ushort(QevValue v) => (ushort)v.AsInt;
    public static explicit operator int(QevValue v) => v.AsInt;
    public static explicit operator uint(QevValue v) => (uint)v.AsInt;
    public static explicit operator long(QevValue v) => v.AsLong;
    /// <summary>
    /// Undoes the cast on the way in: ulong.MaxValue is held as -1 and comes back whole.
    /// </summary>
    public static explicit operator ulong(QevValue v) => (ulong)v.AsLong;
    public static explicit operator bool(QevValue v) => v.AsBoolean;
    public static explicit operator float(QevValue v) => v.AsFloat;
    public static explicit operator double(QevValue v) => v.AsDouble;
    public static explicit operator byte[]?(QevValue? v) => v?.AsBinary;
    public static explicit operator DateTime(QevValue v) => v.AsDateTime;
}
