namespace Fair.Protocol;

/// <param name="format">Indented, a value a line.</param>
/// <param name="simpleBinary">The number of bytes in place of the bytes.</param>
public readonly record struct JsonEncoderConfig(bool format, bool simpleBinary = false);
