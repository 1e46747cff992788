/*
 * Fits the static Xor and Gzip methods to IEncryptor, so that Encryptor can hand them out by name.
 * AutoEncryptor is what Encryptor returns for an unknown name.
 */
namespace Fair.Protocol;

public sealed class NullEncryptor : IEncryptor
{
    /// <summary>
    /// Returns the same array and no copy, so a later write to the result changes the input too.
    /// </summary>
    public byte[] Encrypt(byte[] bytes) => bytes;

    public byte[] Decrypt(byte[] bytes) => bytes;
}

public sealed class XorEncryptor : IEncryptor
{
    public byte[] Encrypt(byte[] bytes) => Xor.Encode(bytes);

    public byte[] Decrypt(byte[] bytes) => Xor.Decode(bytes);
}

public sealed class GZipXorEncryptor : IEncryptor
{
    public byte[] Encrypt(byte[] bytes) => Gzip.XorEncode(bytes);

    public byte[] Decrypt(byte[] bytes) => Gzip.XorDecode(bytes);
}

/// <summary>Sends plain messages and understands every kind.</summary>
public sealed class AutoEncryptor : IEncryptor
{
    public byte[] Encrypt(byte[] bytes) => bytes;

    /// <summary>
    /// Three more bytes must follow the two-letter mark, so a shorter message comes back as it is.
    /// The scramblers are looked up by name at each call, so one set by RegisterEncryptor is used
    /// here too.
    /// </summary>
    public byte[] Decrypt(byte[] bytes) => bytes switch
    {
        [(byte)'p', (byte)'x', _, _, _, ..] => Encryptor.GetEncryptor(Encryptor.Encoding.X).Decrypt(bytes),
        [(byte)'p', (byte)'k', _, _, _, ..] => Encryptor.GetEncryptor(Encryptor.Encoding.GX).Decrypt(bytes),
        _ => bytes,
    };
}
