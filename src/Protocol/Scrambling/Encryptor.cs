namespace Fair.Protocol;

/// <summary>The scramblers by the name that client and server agree on.</summary>
public static class Encryptor
{
    private static readonly Dictionary<string, IEncryptor> encryptors = new()
    {
        [Encoding.GX] = new GZipXorEncryptor(),
        [Encoding.X] = new XorEncryptor(),
        [Encoding.NULL] = new NullEncryptor(),
    };

    private static readonly AutoEncryptor autoEncryptor = new();

    /// <summary>Sets the scrambler of a name; do it before the first message.</summary>
    public static void RegisterEncryptor(string name, IEncryptor encryptor) => encryptors[name] = encryptor;

    /// <summary>The scrambler of this name, or for an unknown name one that tells by the message.</summary>
    public static IEncryptor GetEncryptor(string name) => encryptors.GetValueOrDefault(name, autoEncryptor);

    public static class Encoding
    {
        public const string GX = "gx";
        public const string X = "x";
        public const string NULL = "";
    }
}
