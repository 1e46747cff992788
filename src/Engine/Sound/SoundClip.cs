namespace Fair.Engine;

/// <summary>A sound the game can play. Its samples are made when they are first needed, once, on whatever thread asks first.</summary>
public sealed class SoundClip
{
    private readonly Func<float[]> make;
    private readonly Action<string> tell;
    private readonly double? loopSeconds;
    private readonly Lock making = new();
    private volatile float[]? samples;
    private int isAsked;

    internal SoundClip(string inName, SoundKind inKind, double? inLoopSeconds, bool isLoopedPiece, Action<string> inTell, Func<float[]> inMake)
    {
        Name = inName;
        Kind = inKind;
        loopSeconds = inLoopSeconds;
        IsLoopedPiece = isLoopedPiece;
        tell = inTell;
        make = inMake;
    }

    public string Name { get; }

    /// <summary>How long one round takes. Asked for the first time, a clip that is no loop has to be made for it.</summary>
    public double Seconds => loopSeconds ?? (double)Make().Length / Tape.RATE;

    /// <summary>The same for whoever cannot wait: 0 until it is made.</summary>
    public double KnownSeconds => loopSeconds ?? (double)(samples?.Length ?? 0) / Tape.RATE;

    internal SoundKind Kind { get; }

    /// <summary>Minutes of music: too big to be kept for ever.</summary>
    internal bool IsLoopedPiece { get; }

    /// <summary>The samples, or nothing while they are being made.</summary>
    internal float[]? Samples => samples;

    /// <summary>Mono samples from -1 to 1, made now unless they are there.</summary>
    public ReadOnlyMemory<float> Hear() => Make();

    internal float[] Make()
    {
        if (samples is { } ready) return ready;
        lock (making)
        {
            if (samples is { } madeMeanwhile) return madeMeanwhile;
            try
            {
                return samples = make();
            }
            catch (Exception fault) // on a worker thread it would end the game
            {
                tell($"The sound {Name} stays silent: {fault.Message}");
                return samples = [];
            }
        }
    }

    /// <summary>Has the samples made on the side.</summary>
    internal void Ask()
    {
        if (samples == null && Interlocked.Exchange(ref isAsked, 1) == 0) ThreadPool.QueueUserWorkItem(static clip => clip.Make(), this, false);
    }

    internal void Forget()
    {
        samples = null;
        isAsked = 0;
    }
}
