namespace Fair.Engine;

/// <summary>A sound the game can play. Its samples are made when they are first needed, once, on whatever thread asks first.</summary>
public sealed class SoundClip
{
    private readonly Func<LongRow<float>> make;
    private readonly Action<string> tell;
    private readonly double? loopSeconds;
    private readonly Lock making = new();
    private volatile Recording? recording;
    private int isAsked;

    internal SoundClip(string inName, SoundKind inKind, double? inLoopSeconds, bool isLoopedPiece, Action<string> inTell, Func<LongRow<float>> inMake)
    {
        Name = inName;
        Kind = inKind;
        loopSeconds = inLoopSeconds;
        IsLoopedPiece = isLoopedPiece;
        tell = inTell;
        make = () => Workbench.Use(inMake);
    }

    public string Name { get; }

    /// <summary>How long one round takes. Asked for the first time, a clip that is no loop has to be made for it.</summary>
    public double Seconds => loopSeconds ?? (double)Make().Samples.Length / Tape.RATE;

    /// <summary>The same for whoever cannot wait: 0 until it is made.</summary>
    public double KnownSeconds => loopSeconds ?? (double)(recording?.Samples.Length ?? 0) / Tape.RATE;

    internal SoundKind Kind { get; }

    /// <summary>Minutes of music: too big to be kept for ever.</summary>
    internal bool IsLoopedPiece { get; }

    /// <summary>What is played, or nothing while it is being made.</summary>
    internal Recording? Recording => recording;

    /// <summary>Mono samples from -1 to 1 as they are played, made now unless they are there.</summary>
    public float[] Hear()
    {
        var kept = Make();
        float[] heard = new float[kept.Samples.Length];
        for (int i = 0; i < heard.Length; i++) heard[i] = kept.Samples[i] * kept.Step;
        return heard;
    }

    /// <summary>The same as the recipe has them, before they are made small enough to be kept.</summary>
    public float[] HearOriginal()
    {
        using var sound = make();
        return sound.Span.ToArray();
    }

    internal Recording Make()
    {
        if (recording is { } ready) return ready;
        lock (making)
        {
            if (recording is { } madeMeanwhile) return madeMeanwhile;
            try
            {
                using var sound = make();
                return recording = new Recording(sound.Span);
            }
            catch (Exception fault) // on a worker thread it would end the game
            {
                tell($"The sound {Name} stays silent: {fault.Message}");
                return recording = new Recording([]);
            }
        }
    }

    /// <summary>Has the samples made on the side.</summary>
    internal void Ask()
    {
        if (recording == null && Interlocked.Exchange(ref isAsked, 1) == 0) ThreadPool.QueueUserWorkItem(static clip => clip.Make(), this, false);
    }

    internal void Forget()
    {
        Interlocked.Exchange(ref recording, null)?.LetGo();
        isAsked = 0;
    }
}
