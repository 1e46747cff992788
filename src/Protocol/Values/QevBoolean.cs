/*
 * Wraps a truth value; its number forms go through AsInt, so true is 1 and false is 0 in them.
 */
namespace Fair.Protocol;

public sealed class QevBoolean(bool v) : QevValue
{
    public readonly bool v = v;

    public override QevTypes Type => QevTypes.Boolean;
    public override bool IsBoolean => true;
    public override int AsInt => v ? 1 : 0;
    public override long AsLong => AsInt;
    public override float AsFloat => AsInt;
    public override double AsDouble => AsInt;
    /// <summary>
    /// Written out in lower case, since bool.ToString would give "True" and "False".
    /// </summary>
    public override string AsString => v ? "true" : "false";
    public override bool AsBoolean => v;
}
