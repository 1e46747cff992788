using System.Numerics;

namespace Fair.Game.Shell;

/// <summary>A page of a tutorial. All places are on the screen.</summary>
/// <param name="TouchAction">Told once, when the player has touched what the page waits for.</param>
/// <param name="IsNumbering">Shows the next text of the tutorial; otherwise the last one stays.</param>
public sealed record TutorialPageData(
    eTutorialType TutorialType, Action? TouchAction = null, eMSGPosType MsgPosType = eMSGPosType.CENTER, bool IsNumbering = true)
{
    private readonly Vector2 position, size;

    /// <summary>The middle of what stands in the light.</summary>
    public Vector2 Position
    {
        get => Seen?.Center ?? position;
        init => position = value;
    }

    public Vector2 Size
    {
        get => Seen?.Size ?? size;
        init => size = value;
    }

    /// <summary>Puts this widget in the light, which goes with it.</summary>
    public Widget? Target { get; init; }

    /// <summary>With the name below it and the mark on its corner, which may stand over its edge.</summary>
    private Area? Seen => Target is { IsDestroyed: false } ? Ends(Target).Aggregate(Around(Target), static (whole, part) => whole.With(Around(part))) : null;

    /// <summary>The same for a place that is no widget.</summary>
    public Area Place
    {
        init => (Position, Size) = (value.Center, value.Size);
    }

    /// <summary>What else the words speak of. It stands in the light, too, but takes no touch.</summary>
    public IReadOnlyList<Area> Also { get; init; } = [];

    /// <summary>So many texts are said at once, each in a line of its own.</summary>
    public int Sentences { get; init; } = 1;

    public Vector2 DragStart { get; init; }

    public Vector2 DragTarget { get; init; }

    /// <summary>If the end of a drag is larger or smaller than its start.</summary>
    public Vector2? TargetSize { get; init; }

    /// <summary>What goes with the paw from the start of a drag to its end.</summary>
    public Widget? Carried { get; init; }

    /// <summary>The hare stands there in person, for a beginning or an end.</summary>
    public bool IsGreeting { get; init; }

    private static Area Around(Widget inWidget) => new(inWidget.StageCenter - inWidget.Size / 2, inWidget.Size);

    private static IEnumerable<Widget> Ends(Node inNode)
    {
        var shown = inNode.Children.Where(static child => child.IsActive);
        return inNode.Children.Count == 0 ? inNode is Widget end ? [end] : [] : shown.SelectMany(Ends);
    }
}
