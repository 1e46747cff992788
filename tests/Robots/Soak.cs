using Fair.Game.Battle.Tasks;

namespace Fair.Robots;

/// <summary>
/// Run after run in one game. The player pauses and gives up whenever he likes, and the server is fickle. Whatever goes wrong or stays behind
/// is written down.
/// </summary>
public sealed class Soak
{
    /// <summary>Frames between two pauses, on the average.</summary>
    private const int PAUSES = 60 * 40;

    /// <summary>So long a popup is looked at, at most.</summary>
    private const int READING = 60 * 3;

    private const double SETTLED = 3;

    private readonly Chance chance;
    private readonly RobotRun run;
    private readonly List<WeakReference> scenes = [];

    public Soak(Growth inGrowth, eBattleMode inMode, int inSeed)
    {
        Log.Sink = text =>
        {
            if (text.StartsWith("error", StringComparison.Ordinal) && ScenebaseSystem.CurrentScene is not (SplashScene or TitleScene)) Faults.Add(text); // nobody can log in here
        };
        chance = new Chance(inSeed);
        Server = new FickleServer(chance);
        run = new RobotRun(inGrowth, inMode, inSeed, inServer: Server);
    }

    /// <summary>So long he plays, on the average, before he gives up in the middle of a run. Every other run he plays to its end.</summary>
    public int MinutesOfPatience { get; init; } = 20;

    public FickleServer Server { get; }

    public List<string> Faults { get; } = [];

    public int Runs { get; private set; }

    public int Waves { get; private set; }

    public int Pauses { get; private set; }

    public int GivenUp { get; private set; }

    /// <summary>Battles that should be gone and are not.</summary>
    public int LeftBehind
    {
        get
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            GC.Collect();
            return scenes.SkipLast(1).Count(static scene => scene.IsAlive);
        }
    }

    /// <summary>Plays until so many waves were fought and the last run is over.</summary>
    public void Play(int inWaves)
    {
        while (Waves < inWaves)
        {
            if (Runs++ > 0) Begin();
            scenes.Add(new WeakReference(run.Scene));
            Robot robot = Runs % 2 == 0 ? new GoodPlayer() : new Beginner();
            var playing = robot.Play(run.Scene);
            GoOn(playing, isInRun: true);
            Waves += run.Battle.Wave.CurrentWave;
            Leave();
        }
    }

    private void Begin()
    {
        var battle = ContentsPartSystem.Instance.Battle;
        var start = battle.TryBattleStart();
        for (GoOn(start); start.Result == null; GoOn(start)) start = battle.TryBattleStart();
        run.Again();
    }

    /// <summary>A result that got lost is sent again, until it is taken or refused.</summary>
    private void Leave()
    {
        while (ScenebaseSystem.CurrentScene == run.Scene && run.Scene.TaskSystem.GetCurrentTask<BattleTaskExit>() is { } exit)
        {
            if (chance.Below(2) == 0) exit.DoubleGold();
            GoOn(exit.Finish());
        }
        GoOn(run.Stage.Waits.Milliseconds(1000 * SETTLED));
    }

    private void GoOn(Task inFlow, bool isInRun = false)
    {
        run.GoOn(() =>
        {
            Fidget(isInRun);
            return inFlow.IsCompleted;
        });
        inFlow.GetAwaiter().GetResult();
    }

    /// <summary>What the player does besides playing. His back key opens the pause and closes whatever has been read.</summary>
    private void Fidget(bool isInRun)
    {
        bool isReading = ScenebaseSystem.CurrentScene?.PopupSystem is { } popups && (popups.CurrentAddPopup ?? popups.CurrentPopup) != null;
        if ((isReading || isInRun) && chance.Below(isReading ? READING : PAUSES) == 0)
        {
            if (!isReading) Pauses++;
            run.Stage.Input.Post(new KeyPressed(eKey.Escape));
        }
        if (!isInRun || Runs % 2 == 1 || chance.Below(60 * 60 * MinutesOfPatience) > 0) return;
        GivenUp++;
        run.Scene.GiveUp();
    }
}
