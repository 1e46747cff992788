/*
 * Turns queued commands into samples, one buffer for each call of Mix. Mix first obeys all that
 * waits in the queue, then works through the buffer in steps of up to 240 samples, in which glides
 * move on and occupied voices add themselves, and at last bends the peaks. Voices, glides and the
 * duck goal belong to the thread that calls Mix, while Tell touches only the queue. A started
 * voice sounds once its recording exists, and frees its place when it leaves.
 */
namespace Fair.Engine;

/// <summary>
/// Adds up all that sounds. It runs on the thread of the sound device, where nothing may be allocated or waited for;
/// the game reaches it by commands alone.
/// </summary>
public sealed class Mixer
{
    public const int RATE = Tape.RATE;

    /// <summary>
    /// The cast prevents a whole-number division. Glides count time in these steps, so a shorter
    /// last stretch in Mix still moves them by a full one.
    /// </summary>
    internal const float STEP_SECONDS = (float)STEP / RATE;

    private const int STEP = 240;
    private const int MOST_VOICES = 128;
    private const float STOPPING = 0.02f, CHANGING_MUSIC = 0.3f;
    private const float DUCKING = 0.06f, COMING_BACK = 0.4f;
    private const float SOFT_FROM = 0.6f;

    private readonly CommandQueue commands = new();
    private readonly Voice[] voices = new Voice[MOST_VOICES];
    private Glide running = new(1), volume = new(1), duck = new(1);
    private float duckGoal = 1;

    internal void Tell(in SoundCommand inCommand) => commands.Add(inCommand);

    /// <summary>The next stretch of sound, mono, from -1 to 1.</summary>
    public void Mix(Span<float> inMix)
    {
        while (commands.TryTake(out var command)) Obey(command);
        inMix.Clear();
        for (int start = 0; start < inMix.Length; start += STEP) MixStep(inMix.Slice(start, Math.Min(STEP, inMix.Length - start)));
        foreach (ref float sample in inMix) sample = Limit(sample);
    }

    private void MixStep(Span<float> inMix)
    {
        float runningFrom = running.Step();
        // Fully paused: voices keep their position, fades and waiting time until running rises
        // again.
        if (runningFrom == 0 && running.Value == 0) return;
        float allFrom = runningFrom * volume.Step(), allTo = running.Value * volume.Value, duckFrom = Duck();
        bool isMusicAwaited = HasMusic(isSounding: false);
        foreach (ref var voice in voices.AsSpan())
        {
            if (voice.Clip == null || !voice.IsReady()) continue;
            bool isMusic = voice.Kind == eSoundKind.Music;
            bool isStaying = isMusic && voice.IsEnding && isMusicAwaited; // until the next piece is made
            // Step must run before Value is read below: it returns the loudness at the start of
            // the stretch and leaves the one at its end in Value.
            float from = (isStaying ? voice.Volume.Value : voice.Volume.Step()) * allFrom * voice.Gain;
            float to = voice.Volume.Value * allTo * voice.Gain;
            bool isSteppingBack = isMusic || voice.Clip.IsLoopedPiece; // the recruit plays its music as an effect
            voice.AddTo(inMix, isSteppingBack ? from * duckFrom : from, isSteppingBack ? to * duck.Value : to);
            if (voice.IsEnding && voice.Volume.IsSilent) voice.Leave();
        }
    }

    /// <summary>The music steps back for whoever has something to say, and tells how loud it was.</summary>
    private float Duck()
    {
        float goal = 1;
        foreach (ref var voice in voices.AsSpan())
        {
            bool isHeard = voice.IsSounding && !voice.Volume.IsSilent && !volume.IsSilent;
            if (isHeard && voice.Clip is { } clip) goal = Math.Min(goal, (float)clip.Kind.Duck);
        }
        // Only a changed goal starts a glide. Restarting it at each step would take the speed from
        // the distance left, and the music would creep towards its goal ever more slowly.
        if (goal != duckGoal) duck.MoveTo(goal, goal < duck.Value ? DUCKING : COMING_BACK);
        duckGoal = goal;
        return duck.Step();
    }

    private void Obey(in SoundCommand inCommand)
    {
        switch (inCommand.Act)
        {
            case eSoundAct.Start:
                Start(inCommand);
                return;
            case eSoundAct.SetVolume:
                volume.MoveTo(inCommand.Value, STOPPING);
                return;
            case eSoundAct.SetPaused:
                running.MoveTo(inCommand.Value, STOPPING);
                return;
        }
        foreach (ref var voice in voices.AsSpan())
        {
            // An ending voice takes no new volume, or its glide would turn away from 0 and it
            // would not leave.
            if (voice.Clip == null || voice.Player != inCommand.Player || voice.IsEnding) continue;
            switch (inCommand.Act)
            {
                case eSoundAct.Stop:
                    End(ref voice);
                    break;
                case eSoundAct.SetPlayerVolume:
                    voice.Volume.MoveTo(inCommand.Value, STOPPING);
                    break;
            }
        }
    }

    private static void End(ref Voice inVoice)
    {
        inVoice.IsEnding = true;
        inVoice.Volume.MoveTo(0, inVoice.Kind == eSoundKind.Music ? CHANGING_MUSIC : STOPPING);
        // Without samples there is nothing to fade, so a start and a stop obeyed in the same Mix
        // make no sound.
        if (!inVoice.IsSounding) inVoice.Leave();
    }

    private void Start(in SoundCommand inCommand)
    {
        int free = Array.FindIndex(voices, static voice => voice.Clip == null);
        // With all 128 places taken the new sound is dropped; none is cut off for it.
        if (free < 0) return;
        bool isCrossing = inCommand.Kind == eSoundKind.Music && HasMusic(isSounding: true);
        var volume = new Glide(isCrossing ? 0 : inCommand.Value);
        // A voice's volume is not stepped before its samples exist, so this fade begins with its
        // first sounding stretch.
        if (isCrossing) volume.MoveTo(inCommand.Value, CHANGING_MUSIC);
        voices[free] = new Voice
        {
            Clip = inCommand.Clip,
            Kind = inCommand.Kind,
            Player = inCommand.Player,
            IsLoop = inCommand.IsLoop,
            Speed = inCommand.Speed,
            Gain = inCommand.Gain,
            Volume = volume,
        };
    }

    private bool HasMusic(bool isSounding)
    {
        foreach (ref var voice in voices.AsSpan())
            if (voice.Clip != null && voice.IsSounding == isSounding && voice.Kind == eSoundKind.Music) return true;
        return false;
    }

    /// <summary>
    /// Up to 0.6 a sample passes unchanged. Above that, tanh squeezes the rest into the remaining
    /// 0.4: 1 becomes about 0.905, and 2 about 0.999.
    /// </summary>
    private static float Limit(float inSample)
    {
        float loud = Math.Abs(inSample);
        if (loud <= SOFT_FROM) return inSample;
        return MathF.CopySign(SOFT_FROM + (1 - SOFT_FROM) * MathF.Tanh((loud - SOFT_FROM) / (1 - SOFT_FROM)), inSample);
    }
}
