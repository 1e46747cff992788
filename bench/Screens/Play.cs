/*
 * Drives a battle through a fixed script and records which part of it each frame belongs to.
 * OnAwake starts Go without waiting for it; Go sets phase and then waits while the frames go by.
 * OnUpdate adds the current phase to Phases once per update, so the index in that list is the
 * number of the frame. Steps build on each other: the merges need the units placed before them,
 * and each fight must start from the ready task.
 */
using Fair.Engine;
using Fair.Game.Battle.Control;
using Fair.Game.Battle.Popups;
using Fair.Game.Battle.Screens;
using Fair.Game.Battle.Tasks;
using Fair.Game.Battle.Units;
using Fair.Game.Shell;
using Fair.Robots;

namespace Fair.Screens;

/// <summary>Plays the loudest moments of a run one after the other, as soon as its scene is there, and notes in each frame which one it is.</summary>
public sealed class Play(RobotRun inRun) : Node
{
    private const int LATE_WAVE = 49, OF_EACH = 3, MERGES = 3;

    private static readonly int[] troupe =
        [101005, 101006, 101007, 102001, 102002, 102006, 103001, 103003, 103005, 104003, 104004, 104007];

    private string phase = "beginning";

    public List<string> Phases { get; } = [];

    private BattleManager Battle => inRun.Battle;

    protected override void OnAwake() => Go().Forget("the play");

    protected override void OnUpdate() => Phases.Add(phase);

    private async Task Go()
    {
        await Enter();
        await Reach(eSceneTaskType.BATTLE_READY);
        while (Battle.Wave.CurrentWave < LATE_WAVE) Battle.Wave.ConfirmWave();
        await Waits.Seconds(1);
        phase = "a fight of the first wave";
        await Fight(2);
        phase = "the board";
        // Twelve ids three times each make 36 units in groups of three alike. The merges below
        // draw on them, since First throws when no slot is mergeable.
        Battle.Unit.AddUnit([.. troupe.SelectMany(static id => Enumerable.Repeat(id, OF_EACH))], eArrival.Warp);
        await Waits.Seconds(3);
        phase = "three merge";
        for (int i = 0; i < MERGES; i++)
        {
            Battle.Unit.MergeUnit(Battle.Slot.PlayerSlotDic.First(static slot => slot.Value.IsMergeable).Key);
            await Waits.Seconds(1);
        }
        phase = "a myth";
        // Only a recipe that is in use and whose unit the player has can be made. Its ingredients
        // are put on the board first, so that the making finds them.
        var recipe = Battle.Table.UnitCombinationInfo.Values.First(recipe => recipe.isUse && Battle.Player.GetUnitLevel(recipe.Id) > 0);
        Battle.Unit.AddUnit(recipe.CombinationUnitIds, eArrival.None);
        MythMaking.Make(recipe.ResultUnitId, "bench");
        await Waits.Seconds(2);
        phase = "six alike";
        Battle.Asset.AddCoin(1000);
        Battle.Well512.Force(9999);
        await inRun.Scene.UISystem.GetSceneControl<BattleUIReady>()!.OnTouchSpin();
        await Waits.Seconds(1);
        phase = "a late fight";
        await Fight(15);
        phase = "the end";
    }

    /// <summary>Behind the loading page, where the scene rehearses.</summary>
    private async Task Enter()
    {
        ScenebaseSystem.Initialize();
        await ScenebaseSystem.MoveSceneAsync(eSceneType.BATTLE);
        inRun.Again();
        Battle.Popups = new FirstOffers();
    }

    /// <summary>
    /// Needs the ready task to be current, because StartWave is called on it, and returns once that
    /// task is back.
    /// </summary>
    private async Task Fight(double inSeconds)
    {
        inRun.Scene.TaskSystem.GetCurrentTask<BattleTaskReady>()!.StartWave();
        await Reach(eSceneTaskType.BATTLE_SIMULATE);
        await Waits.Seconds(inSeconds);
        // Winning is recorded under a name of its own, and the caller's phase is put back
        // afterwards.
        string fight = phase;
        phase = "a won wave";
        // Walks a copy, as a death may change the list during the loop.
        foreach (var monster in Battle.Unit.SpawnedEnemyUnits.ToArray()) monster.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        await Reach(eSceneTaskType.BATTLE_READY);
        phase = fight;
    }

    private Task Reach(eSceneTaskType inTask) => Waits.Until(() => inRun.Scene.TaskSystem.CurrentSceneTask == inTask);
}
