namespace Fair.Gallery;

public static class Nesting
{
    /// <summary>Puts children into something that is already set up.</summary>
    public static T With<T>(this T inParent, params ReadOnlySpan<Node> inChildren) where T : Node
    {
        inParent.Add(inChildren);
        return inParent;
    }
}
