namespace Fair.Game.Popups;

/// <summary>
/// What developers may turn. The public properties of a container become values to edit, its operations without parameters buttons.
/// </summary>
public sealed class ConsoleOptions
{
    private readonly List<object> containers = [];

    public static ConsoleOptions Current => Stage.Current.Get<ConsoleOptions>();

    public IReadOnlyList<object> Containers => containers;

    /// <summary>Grows with each change of the list.</summary>
    public Reactive<int> Changes { get; } = new(0);

    public void Add(object inContainer)
    {
        if (containers.Contains(inContainer)) return;
        containers.Add(inContainer);
        Changes.Value++;
    }

    public void Remove(object inContainer)
    {
        if (containers.Remove(inContainer)) Changes.Value++;
    }
}
