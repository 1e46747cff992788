namespace Fair.Engine;

/// <summary>
/// Somebody who plays sounds: any number of short ones at once, or one loop. A player of music changes from one clip to the next.
/// </summary>
public sealed class SoundPlayer(Sounds inSounds, eSoundKind inKind = eSoundKind.Effect)
{
    private readonly int number = inSounds.NumberPlayer();
    private double started;
    private float speed = 1;
    private bool isLoop, isRunning;

    /// <summary>The clip started last; it stays after it has ended.</summary>
    public SoundClip? Clip { get; private set; }

    /// <summary>The clip started last still sounds, muted or not.</summary>
    public bool IsPlaying => isRunning && Clip != null && (isLoop || Played < Clip.Seconds);

    /// <summary>The second at which the clip is.</summary>
    public double Time
    {
        get => !IsPlaying ? 0 : isLoop ? Played % Clip!.Seconds : Played;
        set
        {
            started = inSounds.Time - value / speed;
            inSounds.Tell(new SoundCommand(eSoundAct.JumpTo, number) { Value = (float)value });
        }
    }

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

    public float Volume
    {
        get;
        set
        {
            field = value;
            TellVolume();
        }
    } = 1;

    private double Played => (inSounds.Time - started) * speed;

    private float Heard => IsMuted ? 0 : Volume;

    /// <summary>Plays a clip once over whatever this player has begun before; a loop, and any music, ends for it.</summary>
    /// <param name="inGain">Loudness of this one play.</param>
    /// <param name="inPitch">Semitones up or down, which makes it shorter or longer as well.</param>
    public void Play(SoundClip inClip, float inGain = 1, float inPitch = 0)
    {
        if (isLoop || inKind == eSoundKind.Music) Stop();
        Start(inClip, false, inGain, inPitch);
    }

    /// <summary>Plays a clip round and round in place of whatever this player has begun before.</summary>
    public void Loop(SoundClip inClip, float inGain = 1, float inPitch = 0)
    {
        Stop();
        Start(inClip, true, inGain, inPitch);
    }

    /// <summary>Ends everything this player has begun.</summary>
    public void Stop()
    {
        if (!isRunning) return;
        isRunning = false;
        inSounds.Tell(new SoundCommand(eSoundAct.Stop, number));
    }

    private void Start(SoundClip inClip, bool inLoop, float inGain, float inPitch)
    {
        (Clip, isLoop, isRunning, started) = (inClip, inLoop, true, inSounds.Time);
        speed = MathF.Pow(2, inPitch / 12);
        inSounds.Start(inClip, new SoundCommand(eSoundAct.Start, number) { Kind = inKind, IsLoop = inLoop, Value = Heard, Gain = inGain, Speed = speed });
    }

    private void TellVolume() => inSounds.Tell(new SoundCommand(eSoundAct.SetPlayerVolume, number) { Value = Heard });
}
