namespace Fair.Protocol;

/// <summary>How records are written as JSON: see <see cref="O2QConfig"/> and <see cref="JsonEncoderConfig"/>.</summary>
public readonly record struct O2JConfig(bool debug, bool omitempty, bool format, bool simpleBinary)
{
    public static readonly O2JConfig Default = new(false, true, false, false);
}
