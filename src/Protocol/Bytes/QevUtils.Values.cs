namespace Fair.Protocol;

public static partial class QevUtils
{
    /// <summary>A tree of values as the bytes of a message.</summary>
    public static byte[] Q2D(QevValue value)
    {
        using var encoder = BytesEncoder.Get();
        encoder.Encode(value);
        return encoder.Result();
    }

    /// <summary>The tree of values in a message.</summary>
    public static QevValue D2Q(byte[] bytes)
    {
        using var decoder = BytesDecoder.Get(bytes);
        return decoder.Decode();
    }
}
