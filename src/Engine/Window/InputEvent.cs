using System.Numerics;

namespace Fair.Engine;

/// <summary>What the player did, as plain facts. Places are in measures of the 1080 x 1920 screen and may lie beside it.</summary>
public abstract record InputEvent;

public abstract record PointerEvent(Vector2 At) : InputEvent
{
    public eHand Hand { get; init; }
}

public sealed record PointerMoved(Vector2 At) : PointerEvent(At);

public sealed record PointerPressed(Vector2 At) : PointerEvent(At);

public sealed record PointerReleased(Vector2 At) : PointerEvent(At);

/// <summary>The mouse left the window: nothing is hovered any more.</summary>
public sealed record PointerLeft : InputEvent;

/// <summary>Notches of the wheel; positive turns away from the player, which scrolls up.</summary>
public sealed record WheelTurned(Vector2 At, Vector2 Turn) : InputEvent;

public sealed record KeyPressed(eKey Key, bool IsShift = false, bool IsControl = false, bool IsRepeat = false) : InputEvent;

/// <summary>Finished text, from the keyboard or an input method. Only while text input is on.</summary>
public sealed record TextTyped(string Text) : InputEvent;

/// <summary>The unfinished syllable an input method shows; empty when it is done or given up.</summary>
public sealed record TextComposed(string Text) : InputEvent;
