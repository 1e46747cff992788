namespace Fair.Protocol;

/// <summary>How a member of a record travels: not at all, or under another name.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class QevPropAttribute : Attribute
{
    public bool ignore;
    public string? alias;
}
