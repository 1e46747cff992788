namespace Fair.Game.Bridge.Backend;

/// <summary>No answer, where one must be given.</summary>
public sealed class Nil
{
    private Nil() { }

    public static Nil Instance { get; } = new();
}
