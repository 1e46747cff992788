namespace Fair.Engine;

/// <summary>
/// The sound of the game. Without a sound device everything goes on as if it were heard, by the game's clock.
/// </summary>
public sealed class Sounds(Clock inClock, SoundLibrary? inLibrary = null)
{
    private readonly Noise chance = new();
    private Mixer? mixer;
    private double pausedAt = -1, pausedFor;
    private int players;

    /// <summary>A clip has been started: for tests, and for whoever looks for a missing sound.</summary>
    public event Action<SoundClip>? Started;

    /// <summary>Everything stands still and goes on from there.</summary>
    public bool IsPaused
    {
        get => pausedAt >= 0;
        set
        {
            if (value == IsPaused) return;
            if (value) pausedAt = inClock.RealTime;
            else (pausedFor, pausedAt) = (pausedFor + inClock.RealTime - pausedAt, -1);
            mixer?.Tell(new SoundCommand(eSoundAct.SetPaused, 0) { Value = value ? 0 : 1 });
        }
    }

    /// <summary>Nobody is at the game: all goes on unheard, so that there is nothing to catch up with afterwards.</summary>
    internal bool IsUnheard
    {
        get;
        set
        {
            field = value;
            TellVolume();
        }
    }

    /// <summary>Seconds in which sounds could go on.</summary>
    internal double Time => (IsPaused ? pausedAt : inClock.RealTime) - pausedFor;

    private SoundLibrary Library => inLibrary ?? SoundLibrary.Shared;

    /// <summary>The clip of that name, if there is one.</summary>
    public SoundClip? Find(string inName) => Library.Find(inName);

    /// <summary>From now on the mixer plays what the game starts.</summary>
    public void PlayThrough(Mixer inMixer)
    {
        mixer = inMixer;
        TellVolume();
    }

    /// <summary>Makes the sounds the game will soon want, on the side. Nobody needs them where nothing is heard.</summary>
    public Task Prepare(Func<SoundClip, bool>? inWanted = null) => mixer == null ? Task.CompletedTask : Task.Run(() => Library.Prepare(inWanted));

    /// <summary>Makes one clip that will soon be wanted: for music, which is too long to be prepared with the rest.</summary>
    public void Expect(SoundClip inClip)
    {
        if (mixer != null) Library.Ask(inClip);
    }

    internal int NumberPlayer() => ++players;

    internal void Tell(in SoundCommand inCommand) => mixer?.Tell(inCommand);

    /// <summary>Starts a clip a little higher or lower, louder or softer than last time, as its kind allows: a crowd is not one sound copied.</summary>
    internal void Start(SoundClip inClip, SoundCommand inCommand)
    {
        Started?.Invoke(inClip);
        if (mixer == null) return;
        Library.Ask(inClip);
        mixer.Tell(inCommand with
        {
            Clip = inClip,
            Speed = (float)Math.Pow(2, chance.Next() * inClip.Kind.Cents / 1200),
            Gain = (float)Mastering.Gain(chance.Next() * inClip.Kind.Decibels),
        });
    }

    private void TellVolume() => mixer?.Tell(new SoundCommand(eSoundAct.SetVolume, 0) { Value = IsUnheard ? 0 : 1 });
}
