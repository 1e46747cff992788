namespace Fair.Protocol;

/// <summary>One named value of a document.</summary>
public readonly struct QevElement(string name, QevValue? value)
{
    public readonly string name = name;
    public readonly QevValue value = value ?? QevNull.Null;

    public override string ToString() => $"\"{name}\": {value}";
}
