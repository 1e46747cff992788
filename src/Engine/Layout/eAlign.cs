namespace Fair.Engine;

/// <summary>Where a widget stands in the room it is given, along one direction.</summary>
public enum eAlign
{
    Start,
    Center,
    End,

    /// <summary>It takes all of the room.</summary>
    Fill,
}
