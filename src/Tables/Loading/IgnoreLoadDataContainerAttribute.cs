namespace Fair.Tables;

/// <summary>Marks a container that the loader leaves alone.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class IgnoreLoadDataContainerAttribute : Attribute;
