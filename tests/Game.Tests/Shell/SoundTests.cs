/*
 * Checks when a sound really starts, by listening to the Started event of the stage and collecting
 * the clip names. The constructor puts a SoundControl on a fresh stage and turns music and effects
 * on, so that each test begins with both audible.
 */
namespace Fair.Game.Tests.Shell;

public sealed class SoundTests
{
    private const string HIT = "common_ui_popup", OTHER = "common_ui_toast", MUSIC = "bgm_velkarun_ingame";

    private readonly TestKit.Player player = TestScene.Start();
    private readonly List<string> heard = [];
    private readonly ISoundControl sounds;

    public SoundTests()
    {
        player.Stage.Sounds.Started += clip => heard.Add(clip.Name);
        sounds = new SoundControl(player.Stage.Sounds);
        (GameControl.LocalServer.SettingMusic, GameControl.LocalServer.SettingSFX) = (true, true);
    }

    /// <summary>
    /// The game clock stands still, so only real time can end the wait. After 0.2 seconds the
    /// repeat is dropped, after 0.4 it is heard, and force skips the wait. Another sound is not
    /// held up.
    /// </summary>
    [Theory]
    [InlineData(0.2, false, 1)]
    [InlineData(0.4, false, 2)]
    [InlineData(0.2, true, 2)]
    public void TheSameSoundWaitsAMomentOfRealTime(double inSeconds, bool isForced, int inTimes)
    {
        player.Stage.Clock.Scale = 0;
        sounds.PlaySFX(HIT, isForce: isForced);
        player.Watch(inSeconds);
        sounds.PlaySFX(HIT, isForce: isForced);
        sounds.PlaySFX(OTHER);
        Assert.Equal(inTimes, heard.Count(HIT.Equals));
        Assert.Contains(OTHER, heard);
    }

    [Fact]
    public void MusicGoesOnUnlessItIsForcedAndEndsWithTheSetting()
    {
        sounds.PlayBGM(MUSIC);
        sounds.PlayBGM(MUSIC);
        Assert.Equal([MUSIC], heard);
        sounds.PlayBGM(MUSIC, inForcePlay: true);
        Assert.Equal([MUSIC, MUSIC], heard);
        // While the setting is off even a forced start is silent, so the third start comes only
        // after it is on again.
        GameControl.LocalServer.SettingMusic = false;
        sounds.PlayBGM(MUSIC, inForcePlay: true);
        GameControl.LocalServer.SettingMusic = true;
        sounds.PlayBGM(MUSIC);
        Assert.Equal(3, heard.Count);
    }

    [Fact]
    public void ButtonsAreHeard()
    {
        // Open makes a stage of its own, so the listener of the constructor hears nothing of it
        // and a new one is needed.
        var (scene, play) = TestScene.Open();
        var clicks = new List<string>();
        play.Stage.Sounds.Started += clip => clicks.Add(clip.Name);
        scene.Show(new DialogContext("?")).Forget();
        play.Watch(0.5);
        play.Press("Yes");
        Assert.Equal(["common_ui_popup", "common_ui_button"], clicks);
    }
}
