namespace Fair.Engine;

/// <summary>A piece of music, ready to be played.</summary>
/// <param name="Length">Samples until it starts again.</param>
internal sealed record Piece(int Length, double Level, double[]? Room, bool IsLoop, IReadOnlyList<PiecePlayer> Players);

/// <summary>Somebody in the band, the instrument in his hands, and all he has to play.</summary>
internal sealed record PiecePlayer(string Name, string Instrument, double Level, IReadOnlyList<PieceNote> Notes);

/// <summary>The chords of each bar, and the marks of each bar for everybody who plays.</summary>
internal sealed record PieceSection(string Name, IReadOnlyList<Chord[]> Bars, IReadOnlyDictionary<string, string[][]> Lines);

/// <summary>One note: when, which and how strong, and how long it is held.</summary>
internal sealed record PieceNote(double At, int Pitch, double Loud)
{
    public double Hold { get; set; }
}
