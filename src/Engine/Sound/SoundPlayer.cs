namespace Fair.Engine;

/// <summary>
/// Somebody who plays sounds: any number of short ones at once, or one loop. A player of music changes from one clip to the next.
/// </summary>
public sealed class SoundPlayer(Sounds inSounds, eSoundKind inKind = eSoundKind.Effect)
{
    private readonly int number = inSounds.NumberPlayer();
    private double started;
    private bool isLoop, isRunning;

    /// <summary>The clip started last; it stays after it has ended.</summary>
    public SoundClip? Clip { get; private set; }

    /// <summary>The clip started last still sounds, muted or not.</summary>
    public bool IsPlaying => isRunning && Clip != null && (isLoop || Played < Clip.Seconds);

    /// <summary>It plays on in silence.</summary>
    public bool IsMuted
    {
        get;
        set
        {
            field = value;
            TellVolume();
        }
    }

    private double Played => inSounds.Time - started;

    private float Heard => IsMuted ? 0 : 1;

    /// <summary>Plays a clip once over whatever this player has begun before; a loop, and any music, ends for it.</summary>
    public void Play(SoundClip inClip)
    {
        if (isLoop || inKind == eSoundKind.Music) Stop();
        Start(inClip, false);
    }

    /// <summary>Plays a clip round and round in place of whatever this player has begun before.</summary>
    public void Loop(SoundClip inClip)
    {
        Stop();
        Start(inClip, true);
    }

    /// <summary>Ends everything this player has begun.</summary>
    public void Stop()
    {
        if (!isRunning) return;
        isRunning = false;
        inSounds.Tell(new SoundCommand(eSoundAct.Stop, number));
    }

    private void Start(SoundClip inClip, bool inLoop)
    {
        (Clip, isLoop, isRunning, started) = (inClip, inLoop, true, inSounds.Time);
        inSounds.Start(inClip, new SoundCommand(eSoundAct.Start, number) { Kind = inKind, IsLoop = inLoop, Value = Heard });
    }

    private void TellVolume() => inSounds.Tell(new SoundCommand(eSoundAct.SetPlayerVolume, number) { Value = Heard });
}
