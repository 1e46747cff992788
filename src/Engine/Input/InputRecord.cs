using System.Numerics;

namespace Fair.Engine;

/// <summary>What the player's hands did, as the window tells it. Places are in units of the stage.</summary>
public abstract record InputRecord
{
    public sealed record PointerMoved(Vector2 Place) : InputRecord;

    public sealed record PointerPressed(Vector2 Place) : InputRecord;

    public sealed record PointerReleased(Vector2 Place) : InputRecord;

    /// <summary>The pointer left the window.</summary>
    public sealed record PointerLeft : InputRecord;

    /// <summary>Notches of the wheel; up and left are positive.</summary>
    public sealed record WheelTurned(Vector2 Notches) : InputRecord;

    public sealed record KeyPressed(Key Key, bool IsShift = false, bool IsControl = false) : InputRecord;

    /// <summary>Finished text.</summary>
    public sealed record TextTyped(string Text) : InputRecord;

    /// <summary>The unfinished syllable of an input method; empty when it is done or given up.</summary>
    public sealed record TextComposed(string Text) : InputRecord;
}
