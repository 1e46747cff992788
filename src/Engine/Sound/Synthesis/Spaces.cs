/*
 * Finishes a tape in place, in the fixed order amp, tremolo, echo, room; a step whose setting is
 * null is skipped. Echo and room lengthen the tape first so that their tails have somewhere to
 * sound, and the room therefore covers the echoes too.
 */
namespace Fair.Engine;

/// <summary>Loudness over time, tremble, echo and room.</summary>
internal static class Spaces
{
    private const double FADED = 0.02;

    public static void Apply(SoundSpace inSpace, Tape inTape, double inSlow)
    {
        if (inSpace.Amp is { } amp)
        {
            using var course = amp.Draw(inTape.Length, inSlow);
            var samples = inTape.Samples;
            var factors = course.Span;
            for (int i = 0; i < samples.Length; i++) samples[i] *= factors[i];
        }
        if (inSpace.Tremolo is [var hz, var depth])
        {
            var samples = inTape.Samples;
            // The factor swings between 1 and 1 - depth and starts at 1.
            for (int i = 0; i < samples.Length; i++) samples[i] *= 1 - depth * (0.5 - 0.5 * Math.Cos(2 * Math.PI * hz * i / Tape.RATE));
        }
        if (inSpace.Echo is [var seconds, var again, var share]) AddEcho(inTape, seconds, again, share);
        if (inSpace.Room is [var mix, var length]) AddRoom(inTape, mix, length);
    }

    private static void AddRoom(Tape inTape, double inShare, double inSeconds)
    {
        inTape.Extend(inTape.Length + Tape.SamplesIn(inSeconds));
        var room = new Room(inShare, inSeconds);
        foreach (ref double sample in inTape.Samples) sample = room.Next(sample);
    }

    private static void AddEcho(Tape inTape, double inSeconds, double inAgain, double inShare)
    {
        int delay = Tape.SamplesIn(inSeconds);
        // Counts the turns until the echo sinks below FADED: 0.5 gives ln 0.02 / ln 0.5 = 5.6, so
        // 1 + 6 = 7. The floor of 0.001 keeps the logarithm finite at 0.
        int turns = 1 + (int)Math.Ceiling(Math.Log(FADED) / Math.Log(Math.Max(inAgain, 0.001)));
        inTape.Extend(inTape.Length + delay * turns);
        var line = new Comb(delay, inAgain);
        foreach (ref double sample in inTape.Samples) sample += inShare * line.Past(sample);
    }
}
