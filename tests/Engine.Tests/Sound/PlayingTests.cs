/*
 * Checks how SoundPlayer, Sounds and Mixer work together. A player asks Sounds to play,
 * PlayThrough joins Sounds to the mixer, and the mixer fills the buffers that Listen collects. Two
 * kinds of time run apart here: Listen and Loudness move the mixer on, while Pass moves the stage
 * and with it the clock that Sounds was given. A test therefore reads as a timeline, in which each
 * call goes on where the last one of its kind ended.
 */
namespace Fair.Engine.Tests;

/// <summary>Plays steady tones, so that what is heard is a loudness.</summary>
public class PlayingTests
{
    /// <summary>
    /// The tones peak at their cap of 0.2, the unit the tests count in. The cry is nearly silent at
    /// -80, so that its test hears just what "duck" does to the music: 0.2 * 0.5 = 0.1.
    /// </summary>
    private const string SOUNDS = """
        {
          "kinds": {
            "tone": {"level": -12, "cap": 0.2},
            "cry": {"level": -80, "cap": 0.2, "duck": 0.5}
          },
          "clips": {
            "hum": {"kind": "tone", "loop": 1, "wave": "sine", "note": 480, "env": [0, 0, 1, 0], "len": 1},
            "song": {"kind": "tone", "loop": 1, "wave": "sine", "note": 960, "env": [0, 0, 1, 0], "len": 1},
            "beep": {"kind": "tone", "wave": "sine", "note": 480, "env": [0, 0, 1, 0], "len": 0.5},
            "cry": {"kind": "cry", "wave": "sine", "note": 480, "env": [0, 0, 1, 0], "len": 0.5}
          }
        }
        """;

    private readonly SoundLibrary library = new(SOUNDS, "{}");
    private readonly Stage stage = new();
    private readonly Mixer mixer = new();
    private readonly Sounds sounds;
    private readonly SoundPlayer effects, music;

    public PlayingTests()
    {
        sounds = new Sounds(stage.Clock, library);
        sounds.PlayThrough(mixer);
        effects = new SoundPlayer(sounds);
        music = new SoundPlayer(sounds, eSoundKind.Music);
        // Makes the clips beforehand: music that is not made yet leaves the earlier piece playing,
        // which would spoil the measurements.
        foreach (var clip in library.Clips) clip.Hear();
    }

    [Fact]
    public void ShortSoundsOverlapAndEnd()
    {
        effects.Play(Clip("beep"));
        Assert.Equal(0.2, Loudness(0.25), 0.01);
        effects.Play(Clip("beep"));
        // The second beep starts at 0.25 and the first ends at 0.5, so from 0.25 to 0.45 both are
        // heard, 0.2 + 0.2. From 0.55 to 0.65 one is left, and after 0.75 none.
        Assert.Equal(0.4, Loudness(0.2), 0.02);
        Loudness(0.1);
        Assert.Equal(0.2, Loudness(0.1), 0.01);
        Loudness(0.2);
        Assert.Equal(0, Loudness(0.1));
    }

    [Fact]
    public void ALoopRunsWithoutASeamUntilItIsStopped()
    {
        effects.Loop(Clip("hum"));
        float[] round = Clip("hum").Hear();
        Assert.Equal([.. round, .. round, .. round], Listen(3));
        effects.Stop();
        Loudness(0.03);
        Assert.Equal(0, Loudness(0.1));
    }

    [Fact]
    public void MusicCrossesOverAndStepsBackForACry()
    {
        music.Loop(Clip("hum"));
        Assert.Equal(0.2, Loudness(0.1), 0.01);
        music.Loop(Clip("song"));
        float[] heard = Listen(0.4);
        // Looks at each hundredth of a second: a gap would fall below 0.09, and both tunes at full
        // strength could reach 0.4.
        Assert.All(heard.Chunk(Mixer.RATE / 100), part => Assert.InRange(part.Max(), 0.09, 0.21));
        effects.Play(Clip("cry"));
        Loudness(0.1);
        Assert.Equal(0.1, Loudness(0.3), 0.01);
        Loudness(0.55);
        Assert.Equal(0.2, Loudness(0.1), 0.01);
    }

    [Fact]
    public void MusicPlaysOnUntilTheNextPieceIsMade()
    {
        using var made = new ManualResetEventSlim();
        const string REST = """{"kinds": {"tone": {}}, "clips": {"rest": {"kind": "tone", "loop": 1, "wave": "sine", "gain": 0, "len": 1}}}""";
        // Gain 0 makes the recipe report a fault, and the report waits for made, so the making
        // hangs until the test lets it go. For that reason Hear comes after Set.
        var slow = new SoundLibrary(REST, "{}", _ => made.Wait()); // told while it is made
        music.Loop(Clip("hum"));
        Loudness(0.1);
        music.Loop(slow.Find("rest")!);
        Assert.All(Listen(2).Chunk(Mixer.RATE / 100), static part => Assert.Equal(0.2, part.Max(), 0.01));
        made.Set();
        slow.Find("rest")!.Hear();
        Loudness(0.35);
        Assert.Equal(0, Loudness(0.1));
    }

    [Fact]
    public void APieceThatNobodyWantsAnyMoreStillSoundsUntilItEnds()
    {
        const string CLIPS = """{"kinds": {}, "clips": {"one": {"piece": "song"}, "two": {"piece": "song"}, "three": {"piece": "song"}}}""";
        const string PIECE = """{"tempo": 60, "beats": 2, "level": -30, "form": "A", "players": {"lead": {"play": "hum"}}, "sections": {"A": {"chords": "D", "lead": "D4"}}}""";
        var songs = new SoundLibrary(CLIPS, $$$"""{"instruments": {"hum": {"wave": "sine"}}, "pieces": {"song": {{{PIECE}}} } }""");
        float[] round = songs.Find("one")!.Hear();
        var band = new Sounds(stage.Clock, songs);
        band.PlayThrough(mixer);
        var player = new SoundPlayer(band, eSoundKind.Music);
        player.Loop(songs.Find("one")!);
        float[] heard = Listen(0.5);
        foreach (string next in (string[])["two", "three"]) band.Expect(songs.Find(next)!);
        // A round is 2 beats at tempo 60, so 2 seconds, and 0.5 + 3.5 make two rounds. They are
        // compared sample by sample, to show that expecting other clips takes nothing from the one
        // playing.
        Assert.Equal([.. round, .. round], [.. heard, .. Listen(3.5)]);
    }

    [Fact]
    public void MinimisedTheGameIsSilentAndHasNothingToCatchUpWithAfterwards()
    {
        stage.Sounds.PlayThrough(mixer);
        new SoundPlayer(stage.Sounds, eSoundKind.Music).Loop(Clip("hum"));
        var crowd = new SoundPlayer(stage.Sounds);
        Assert.Equal(0.2, Loudness(0.1), 0.01);
        stage.TellMinimised(true);
        Loudness(0.05);
        for (int i = 0; i < 20; i++) crowd.Play(Clip("beep"));
        Assert.Equal(0, Loudness(0.6));
        stage.TellMinimised(false);
        Loudness(0.05);
        // The hum alone: the 20 beeps asked for meanwhile are dropped, not put off.
        Assert.Equal(0.2, Loudness(0.2), 0.01);
    }

    [Fact]
    public void APlayerCanBeSilencedAndGoesOnMeanwhile()
    {
        music.Loop(Clip("hum"));
        effects.Loop(Clip("hum"));
        music.IsMuted = true;
        Loudness(0.05);
        Assert.Equal(0.2, Loudness(0.1), 0.01);
        effects.IsMuted = true;
        Loudness(0.05);
        Assert.Equal(0, Loudness(0.1));
        effects.IsMuted = false;
        Loudness(0.05);
        Assert.Equal(0.2, Loudness(0.1), 0.01);
        Assert.True(music.IsPlaying);
    }

    [Fact]
    public void APauseHoldsEverything()
    {
        effects.Play(Clip("beep"));
        Pass(0.3);
        sounds.IsPaused = true;
        Loudness(0.05);
        Pass(5);
        Assert.Equal(0, Loudness(1));
        Assert.True(effects.IsPlaying);
        sounds.IsPaused = false;
        Loudness(0.05);
        Assert.Equal(0.2, Loudness(0.1), 0.01);
        Pass(0.3);
        // The beep has spent 0.3 + 0.3 of its 0.5 seconds on the clock; the 5 seconds of the pause
        // do not count. IsPlaying goes by this clock, not by what was mixed.
        Assert.False(effects.IsPlaying);
    }

    [Fact]
    public void ACrowdNeverPassesFullVolume()
    {
        for (int i = 0; i < 60; i++) effects.Play(Clip("beep"));
        // 60 * 0.2 would be 12, which the mixer has to hold at 1.
        Assert.InRange(Loudness(0.2), 0.95, 1);
    }

    [Fact]
    public void WithoutADeviceTheGameStillKnowsWhatPlays()
    {
        var silent = new Sounds(stage.Clock, library);
        var started = new List<string>();
        silent.Started += clip => started.Add(clip.Name);
        var player = new SoundPlayer(silent, eSoundKind.Music);
        player.Loop(Clip("hum"));
        Pass(2.25);
        Assert.True(player.IsPlaying);
        player.Play(Clip("beep"));
        Assert.True(player.IsPlaying);
        Pass(0.6);
        // The beep replaces the loop at once: 0.6 is enough for its 0.5 seconds, though the hum's
        // third round would have lasted until 3.
        Assert.False(player.IsPlaying);
        Assert.Equal(["hum", "beep"], started);
    }

    private SoundClip Clip(string inName) => library.Find(inName)!;

    private void Pass(double inSeconds)
    {
        // Cuts the time into frames of 0.1 at most: 2.25 makes 22 of them and one of about 0.05.
        for (double rest = inSeconds; rest > 0; rest -= 0.1) stage.Advance(Math.Min(rest, 0.1));
    }

    private float[] Listen(double inSeconds)
    {
        float[] heard = new float[(int)(inSeconds * Mixer.RATE)];
        for (int start = 0; start < heard.Length; start += 1024) mixer.Mix(heard.AsSpan(start, Math.Min(1024, heard.Length - start)));
        return heard;
    }

    /// <summary>
    /// Moves the mixer on as well, so a call whose result is dropped just skips time, such as that
    /// of a fade.
    /// </summary>
    private double Loudness(double inSeconds) => Listen(inSeconds).Max(Math.Abs);
}
