/*
 * Has one synth play the notes of each player into a shared roll, adds the room to the sum if the
 * piece has one, and masters it either as a loop or as a clip that ends.
 */
namespace Fair.Engine;

/// <summary>Lets a whole band play a piece onto one tape.</summary>
internal sealed class PieceMaker(Piece inPiece, Func<PiecePlayer, Recipe> inInstruments)
{
    private const double LONGEST_RING = 6;
    private const double LOUDEST = 0.8;

    /// <summary>Nobody plays like a clock: seconds too late, and stronger or softer.</summary>
    private const double LATE = 0.004, LOUDER = 0.08;

    private readonly Synth synth = new();

    public LongRow<float> Make()
    {
        var mix = new Roll(inPiece.Length, Tape.SamplesIn(LONGEST_RING + (inPiece.Room?[1] ?? 0)));
        foreach (var player in inPiece.Players) AddPlayer(mix, player);
        if (inPiece.Room is [var share, var seconds]) mix.Pass(new Room(share, seconds).Next);
        if (inPiece.IsLoop)
        {
            Mastering.FinishLoopedPiece(mix, inPiece.Level);
            // The roll's own row goes to the caller, so only the other way out disposes it.
            return mix.Row;
        }
        using var whole = mix.Row;
        using var tape = mix.ToTape();
        Mastering.FinishClip(tape, inPiece.Level, LOUDEST, null);
        return tape.ToFloats();
    }

    private void AddPlayer(Roll inMix, PiecePlayer inPlayer)
    {
        var instrument = inInstruments(inPlayer);
        using var sample = synth.Play(instrument, Handling.Plain with { Hold = 0.5 });
        // One sample note sets the gain for all notes of the player: level 0 and a sample loudness
        // of -14 give Gain(-6).
        double even = Mastering.Gain(inPlayer.Level - 20 - Mastering.Loudness(sample));
        var played = new Dictionary<(int, double), Tape>();
        foreach (var note in inPlayer.Notes)
        {
            // Notes of equal pitch, and of equal hold to the millisecond, share one tape: 0.4751
            // and 0.4753 both round to 0.475.
            var key = (note.Pitch, Math.Round(note.Hold, 3));
            if (!played.TryGetValue(key, out var tape))
                played[key] = tape = synth.Play(instrument, Handling.Plain with { Up = note.Pitch - 60, Hold = note.Hold });
            double late = LATE * synth.Noise.Next(), louder = LOUDER * synth.Noise.Next();
            inMix.Add(tape, Tape.SamplesIn(Math.Max(0, note.At + late)), note.Loud * (1 + louder) * even);
        }
        foreach (var tape in played.Values) tape.Dispose();
    }
}
