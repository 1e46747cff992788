namespace Fair.Protocol;

/// <summary>Where a record can come from: from bytes or from a tree of values. Each call takes the next value, whatever its type.</summary>
public interface IQevReader
{
    bool NextIsNull { get; }

    /// <summary>The record type that the next value asks for by itself; mostly none.</summary>
    string? NextRecordType { get; }

    int DecodeAsInt32();
    long DecodeAsInt64();
    float DecodeAsFloat32();
    double DecodeAsFloat64();
    bool DecodeAsBoolean();
    string DecodeAsString();
    byte[]? DecodeAsBinary();
    DateTime DecodeAsDateTime();
    QevValue Decode();
    void DecodeSkip();

    /// <summary>Enters a document; any other value is passed over with false.</summary>
    bool OpenDocument(out int count);

    /// <summary>The name of the document's next value; the very same text as expected where they are equal.</summary>
    string ReadName(string expected);

    /// <summary>Enters an array; any other value is passed over with false.</summary>
    bool OpenArray(out int count);

    void Close();
}
