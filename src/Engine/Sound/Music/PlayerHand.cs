/*
 * Turns the marks written for one player into timed notes and adds them to the caller's list. Read
 * works out time, loudness and chord for each mark and asks PitchesOf for the pitches. The notes
 * struck last stay in a local list, so that a later "." can lengthen them, even across a bar line.
 */
namespace Fair.Engine;

/// <summary>Turns what is written for one player into notes.</summary>
/// <param name="inLow">The lowest note on which a chord is placed.</param>
/// <param name="inHold">How much of its time a note is held.</param>
internal sealed class PlayerHand(string inName, int inLow, double inHold, double inBarSeconds)
{
    private const string CHORD_TONES = "abcdefgh";
    private const int DRUM = 60;

    /// <param name="inStart">Where the section begins, in seconds.</param>
    public void Read(PieceSection inSection, double inStart, List<PieceNote> inNotes)
    {
        if (!inSection.Lines.TryGetValue(inName, out string[][]? line)) return;
        List<PieceNote> ringing = [];
        for (int bar = 0; bar < inSection.Bars.Count; bar++)
        {
            string[] marks = line[bar % line.Length];
            var chords = inSection.Bars[bar];
            double step = inBarSeconds / marks.Length;
            for (int i = 0; i < marks.Length; i++)
            {
                if (marks[i] == ".")
                {
                    // These are the same objects that already lie in inNotes, so the longer hold
                    // arrives there too. After "-" the list is empty and a dot changes nothing.
                    foreach (var note in ringing) note.Hold += step * inHold;
                    continue;
                }
                double at = inStart + bar * inBarSeconds + i * step, loud = marks[i][^1] switch { '!' => 1.3, '?' => 0.65, _ => 1 };
                // Chords share the bar evenly: with 8 marks and 2 chords, marks 0 to 3 take the
                // first and 4 to 7 the second.
                ringing = marks[i] == "-" ? [] : PitchesOf(marks[i].TrimEnd('!', '?'), chords[i * chords.Length / marks.Length])
                    .ConvertAll(pitch => new PieceNote(at, pitch, loud) { Hold = step * inHold });
                inNotes.AddRange(ringing);
            }
        }
    }

    private List<int> PitchesOf(string inMark, Chord inChord)
    {
        int octave = 12 * (inMark.Count(sign => sign == '\'') - inMark.Count(sign => sign == ','));
        string mark = inMark.TrimEnd('\'', ',');
        // Finds the lowest such tone from inLow up, then adds the octave signs. The second % is
        // there for negative remainders: inLow 48 and tone 43 give 55.
        int Place(int inTone) => inLow + ((inTone - inLow) % 12 + 12) % 12 + octave;
        if (mark == "x") return [DRUM + octave];
        if (mark == "*") return Voicing();
        if (mark.Length == 1 && CHORD_TONES.IndexOf(mark[0]) is >= 0 and var step)
        {
            var voicing = Voicing();
            // Steps beyond the voicing climb by octaves: with three tones, "e" is step 4 and gives
            // the second tone, 12 higher.
            return [voicing[step % voicing.Count] + 12 * (step / voicing.Count)];
        }
        if (mark is "1") return [Place(inChord.Bass)];
        // A chord of three tones answers "7" with its last tone.
        if (mark is "3" or "5" or "7") return [Place(inChord.Tones[Math.Min((mark[0] - '1') / 2, inChord.Tones.Length - 1)])];
        return [.. mark.Split('+').Select(name =>
            Pitches.TryRead(name, out int pitch) ? pitch + octave : throw new InvalidDataException($"\"{inMark}\" cannot be played."))];

        List<int> Voicing() => [.. inChord.Tones.Select(Place).Order()];
    }
}
