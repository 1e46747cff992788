namespace Fair.Protocol;

/// <summary>Where a record can go: to bytes, to JSON or to a tree of values.</summary>
public interface IQevWriter
{
    void EncodeNull();
    void Encode(int value);
    void Encode(long value);
    void Encode(float value);
    void Encode(double value);
    void Encode(bool value);
    void Encode(string? value);
    void Encode(byte[]? value);
    void Encode(DateTime value);
    void Encode(QevValue? value);

    /// <summary>Opens a document; every value in it follows its name.</summary>
    void OpenDocument(int count);
    void Name(WireName name);
    void Name(string name);

    /// <summary>Opens an array; every value in it follows a call of <see cref="Item"/>.</summary>
    void OpenArray(int count);
    void Item();

    void Close();
}
