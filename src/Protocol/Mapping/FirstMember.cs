namespace Fair.Protocol;

/// <summary>A record that is written once and then begins many messages, as their first member.</summary>
public sealed class FirstMember
{
    private const int HEAD = 2; // A document's tag and the count of its members, which are few

    private readonly int texts;

    public FirstMember(string name, object record)
    {
        using var encoder = BytesEncoder.Get();
        encoder.OpenDocument(1);
        encoder.Name(name);
        QevUtils.Write(encoder, record);
        (Bytes, texts) = (encoder.Result(), encoder.Texts);
    }

    /// <summary>A message with this member alone.</summary>
    public byte[] Bytes { get; }

    /// <summary>A message with this member and those of another record, which has fewer than a hundred.</summary>
    public byte[] With(object others)
    {
        using var encoder = BytesEncoder.GetAfter(texts);
        QevUtils.Write(encoder, others);
        byte[] rest = encoder.Result();
        byte[] message = [.. Bytes, .. rest.AsSpan(HEAD)];
        message[HEAD - 1] += rest[HEAD - 1];
        return message;
    }
}
