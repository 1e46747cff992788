/*
 * Moves data between JSON text, message bytes, value trees and records. On the way out, an encoder
 * obtained from JsonEncoder.Get is fed by a tree, a byte decoder or a record, and its text is
 * taken before the using block disposes it. On the way in, J2Q parses the text into a QevValue
 * tree, and Q2O fills the record from that tree.
 */
namespace Fair.Protocol;

public static partial class QevUtils
{
    /// <summary>A tree of values as JSON.</summary>
    public static string Q2J(QevValue value, bool format = false) => Q2J(value, new JsonEncoderConfig(format));

    public static string Q2J(QevValue value, JsonEncoderConfig cfg)
    {
        using var encoder = JsonEncoder.Get(cfg);
        encoder.Encode(value);
        return encoder.Result();
    }

    /// <summary>The bytes of a message as JSON.</summary>
    public static string D2J(byte[] bytes, JsonEncoderConfig cfg = default)
    {
        using var decoder = BytesDecoder.Get(bytes);
        using var encoder = JsonEncoder.Get(cfg);
        decoder.DecodeTo(encoder);
        return encoder.Result();
    }

    /// <summary>A record as JSON.</summary>
    public static string O2J(object? obj, O2JConfig? cfg = null)
    {
        // Without a cfg, O2JConfig.Default applies, so missing members are left out. The type info
        // flag is passed as false whatever the caller chose.
        var how = cfg ?? O2JConfig.Default;
        using var encoder = JsonEncoder.Get(new JsonEncoderConfig(how.format, how.simpleBinary));
        Write(encoder, obj, new O2QConfig(how.debug, how.omitempty, false));
        return encoder.Result();
    }

    public static string O2J(object? obj, bool format) => O2J(obj, O2JConfig.Default with { format = format });

    public static string O2J(object? obj, JsonEncoderConfig cfg) =>
        O2J(obj, O2JConfig.Default with { format = cfg.format, simpleBinary = cfg.simpleBinary });

    /// <summary>The tree of values in a JSON text.</summary>
    public static QevValue J2Q(string text) => default(JsonDecoder).Decode(text);

    /// <summary>
    /// The codec follows the run-time type of obj; a null obj is read as plain object and becomes a
    /// tree of values.
    /// </summary>
    public static void J2O(string text, ref object? obj, bool inOverride = false) => Q2O(J2Q(text), ref obj, inOverride);

    public static void J2O<T>(string text, ref T? obj, bool inOverride = false) => Q2O(J2Q(text), ref obj, inOverride);

    public static T? J2O<T>(string text, bool inOverride = false) => Q2O<T>(J2Q(text), inOverride);
}
