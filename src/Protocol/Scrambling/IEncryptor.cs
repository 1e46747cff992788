namespace Fair.Protocol;

/// <summary>Hides messages from a casual look. It is no protection: the key travels along.</summary>
public interface IEncryptor
{
    byte[] Encrypt(byte[] bytes);

    byte[] Decrypt(byte[] bytes);
}
