namespace Fair.Engine;

/// <summary>What copies are made from: a name to speak of it and the way to build one.</summary>
public abstract class NodeTemplate(string inName)
{
    public string Name { get; } = inName;

    public abstract Node Make();

    public override string ToString() => Name;
}

/// <inheritdoc/>
public sealed class NodeTemplate<T>(string inName, Func<T> inMake) : NodeTemplate(inName) where T : Node
{
    public override Node Make() => inMake();
}
