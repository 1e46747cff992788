namespace Fair.Protocol;

/// <summary>
/// One value of a message. Every value answers every question: what it cannot convert is 0, empty, false or nothing.
/// </summary>
public abstract partial class QevValue
{
    public virtual QevTypes Type => QevTypes.Invalid;

    public virtual int AsInt => 0;
    public virtual long AsLong => 0;
    public virtual float AsFloat => 0;
    public virtual double AsDouble => 0;
    public virtual string AsString => "";
    public virtual bool AsBoolean => false;
    public virtual byte[]? AsBinary => null;
    public virtual DateTime AsDateTime => UnixTime.Epoch;
    public virtual QevDocument? AsDocument => null;
    public virtual QevArray? AsArray => null;

    public virtual bool IsNull => false;
    public virtual bool IsInt => false;
    public virtual bool IsLong => false;
    public virtual bool IsFloat => false;
    public virtual bool IsDouble => false;
    public virtual bool IsString => false;
    public virtual bool IsBoolean => false;
    public virtual bool IsBinary => false;
    public virtual bool IsDateTime => false;
    public virtual bool IsDocument => false;
    public virtual bool IsArray => false;

    /// <summary>The value as compact JSON.</summary>
    public sealed override string ToString() => QevUtils.Q2J(this, false);
}
