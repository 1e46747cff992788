namespace Fair.Protocol;

/// <summary>How records are written.</summary>
/// <param name="debug">Write a record that is met a second time as Null, and say so.</param>
/// <param name="omitempty">Leave out members that hold nothing.</param>
/// <param name="encodeTypeInfo">Name the type of a record where another was declared.</param>
public readonly record struct O2QConfig(bool debug, bool omitempty, bool encodeTypeInfo)
{
    public static readonly O2QConfig Default = new(false, true, false);
}
