namespace Fair.Protocol;

/// <summary>The tag that opens every value on the wire.</summary>
public enum QevTypes : byte
{
    Null = 0,
    Int = 1,
    Long = 2,
    Float = 3,
    Double = 4,
    String = 5,
    Boolean = 6,
    Binary = 7,
    Document = 8,
    Array = 9,
    DateTime = 10,

    /// <summary>A text that the message held before; only on the wire, no node has it.</summary>
    StringRef = 99,
    Invalid = 255,
}
