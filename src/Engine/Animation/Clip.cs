namespace Fair.Engine;

/// <summary>A movement as data: how named parts move over its length, and what is told at which moment.</summary>
public sealed class Clip(string inName, float inLength, bool isLoop, IReadOnlyDictionary<string, PartMoves> inParts, ClipEvent[] inEvents)
{
    public string Name { get; } = inName;

    /// <summary>Seconds.</summary>
    public float Length { get; } = inLength;

    public bool IsLoop { get; } = isLoop;

    public IReadOnlyDictionary<string, PartMoves> Parts { get; } = inParts;

    /// <summary>Parts that show a picture at some moment; a figure need not have them.</summary>
    public string[] PicturedParts { get; } = [.. inParts.Where(part => part.Value.Pictures.Length > 0).Select(part => part.Key)];

    /// <summary>In the order of their moments.</summary>
    public ClipEvent[] Events { get; } = inEvents;

    public PartPose PoseOf(string inPart, float inTime) => Parts.TryGetValue(inPart, out var moves) ? moves.At(inTime) : PartPose.Rest;

    public override string ToString() => Name;
}
