namespace Fair.Robots;

/// <summary>
/// A whole run in the real battle scene, but without a window and a server, as fast as the processor allows. The same seed brings the same run.
/// </summary>
public sealed class RobotRun
{
    private const double FRAME = 1 / 60d;
    private const int MOST_FRAMES = 60 * 60 * 60 * 3;

    /// <param name="inPlayer">Who answers what the run asks, from its first moment on; without one, the game's own popups ask.</param>
    /// <param name="inServer">Hears what the game asks its server; without one, the game is offline.</param>
    public RobotRun(Growth inGrowth, eBattleMode inMode = eBattleMode.NORMAL, int inSeed = 1, IBattlePopups? inPlayer = null, ISender? inServer = null)
    {
        if (inServer != null) Sender.Current = inServer;
        UserFiles.Folder = UserFiles.PathOf(Guid.NewGuid().ToString("N")); // runs side by side must not write the same files
        Load();
        (Luck.Well512, Luck.Chance) = (new Well512(inSeed), new Chance(inSeed));
        var hub = ContentsPartSystem.Instance;
        hub.Init();
        hub.Load(inGrowth.ToRole(TableLoader.Table));
        hub.Battle.SetBattleMode(inMode);
        ScenebaseSystem.Initialize();
        Stage.ShowScene(() =>
        {
            Scene = new BattleScene();
            if (inPlayer != null) Battle.Popups = inPlayer;
            return Scene;
        });
    }

    public Stage Stage { get; } = new();

    public BattleScene Scene { get; private set; } = null!;

    public BattleManager Battle => Scene.Battle;

    /// <summary>Seconds, as a player without the fast setting would live them.</summary>
    public double Seconds => Stage.Clock.RealTime;

    /// <summary>The same by the phase in which they passed.</summary>
    public Dictionary<eSceneTaskType, double> SecondsOf { get; } = [];

    /// <summary>When each wave came, the first one at 0.</summary>
    public List<double> WaveStarts { get; } = [];

    /// <summary>Another run of the same player in the same game.</summary>
    public void Again()
    {
        ScenebaseSystem.MoveScene(eSceneType.BATTLE);
        Scene = (BattleScene)ScenebaseSystem.CurrentScene!;
    }

    public void Play(Robot inRobot)
    {
        var run = inRobot.Play(Scene);
        GoOn(() => run.IsCompleted);
        run.GetAwaiter().GetResult();
    }

    /// <summary>Lets time go by until something is true.</summary>
    public void GoOn(Func<bool> inUntil)
    {
        for (int i = 0; !inUntil(); i++)
        {
            if (i > MOST_FRAMES)
                throw new TimeoutException($"The run hangs in {Scene.TaskSystem.CurrentSceneTask}, wave {Battle.Wave.CurrentWave}, since {Seconds - WaveStarts[^1]:0} of {Seconds:0} seconds.");
            var phase = Scene.TaskSystem.CurrentSceneTask;
            SecondsOf[phase] = SecondsOf.GetValueOrDefault(phase) + FRAME;
            if (Battle.Wave.CurrentWave > WaveStarts.Count) WaveStarts.Add(Seconds);
            Stage.Advance(FRAME);
        }
    }

    private static void Load()
    {
        _ = LocalizationManager.Load() && TableLoader.Load() && GameControl.Init();
        GameControl.SetTable();
    }
}
