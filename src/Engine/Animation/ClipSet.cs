namespace Fair.Engine;

/// <summary>The clip for each state that a figure knows.</summary>
public sealed class ClipSet(IReadOnlyDictionary<string, Clip> inClips)
{
    public static readonly ClipSet Empty = new(new Dictionary<string, Clip>());

    public IEnumerable<string> States => inClips.Keys;

    public Clip? Find(string inState) => inClips.GetValueOrDefault(inState);
}
