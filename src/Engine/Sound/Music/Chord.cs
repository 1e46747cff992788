namespace Fair.Engine;

/// <summary>The tones of a chord from its root up, and the one the bass plays. Each is a place within the octave, from 0 for C.</summary>
internal sealed record Chord(int[] Tones, int Bass)
{
    private static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["sus"] = [0, 5, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["dim"] = [0, 3, 6],
        ["5"] = [0, 7],
    };

    /// <summary>Reads "Em7" or "D/F#"; null when it is no chord.</summary>
    public static Chord? Read(string inText)
    {
        string[] parts = inText.Split('/');
        int rootLength = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        if (parts[0].Length < rootLength || !Pitches.TryRead(parts[0][..rootLength] + "0", out int root)) return null;
        if (!kinds.TryGetValue(parts[0][rootLength..], out int[]? steps)) return null;
        int bass = root;
        if (parts.Length > 1 && !Pitches.TryRead(parts[1] + "0", out bass)) return null;
        return new Chord([.. steps.Select(step => (root + step) % 12)], bass % 12);
    }
}
