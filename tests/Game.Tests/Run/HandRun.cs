using System.Numerics;
using Fair.Game.Battle.Tasks;
using Fair.Robots;

namespace Fair.Game.Tests.Run;

/// <summary>A run in the real scene in which the test is the player. What it is shown is written down; of everything offered it takes the first.</summary>
internal sealed class HandRun : IBattlePopups
{
    private readonly RobotRun run;

    /// <summary>It waits for the first fight, with three units on the board.</summary>
    public HandRun(eBattleMode inMode = eBattleMode.NORMAL, int inSeed = 1, Growth? inGrowth = null)
    {
        run = new RobotRun(inGrowth ?? Growth.FirstRun, inMode, inSeed, this);
        Finger = new TestKit.Player(run.Stage);
        WaitFor(eSceneTaskType.BATTLE_READY);
    }

    public BattleManager Battle => run.Battle;

    public BattleScene Scene => run.Scene;

    /// <summary>For what is dragged and tapped.</summary>
    public TestKit.Player Finger { get; }

    /// <summary>Sets of cards, items and rules, as they were shown.</summary>
    public List<string> Shown { get; } = [];

    /// <summary>What is shown is seen until this has ended.</summary>
    public Task Seen { get; set; } = Task.CompletedTask;

    /// <summary>Answers in place of the test, for as long as it is set.</summary>
    public Func<IReadOnlyList<SelectUpgradeData>, SelectUpgradeData?> Choose { get; set; } = static offer => offer[0];

    public void WaitFor(eSceneTaskType inTask) => run.GoOn(() => Scene.TaskSystem.CurrentSceneTask == inTask);

    public void Wait(double inSeconds)
    {
        double end = run.Seconds + inSeconds;
        run.GoOn(() => run.Seconds >= end);
    }

    public void Do(Task inFlow)
    {
        run.GoOn(() => inFlow.IsCompleted);
        inFlow.GetAwaiter().GetResult();
    }

    public BattleUpgradeInfo RowOf(eUpgradeType inType) => Battle.LocalSheet.Upgrade.InfoDic[inType];

    public void Take(eUpgradeType inType)
    {
        var card = new SelectUpgradeData(RowOf(inType), 0);
        card.DataDic[CardNotes.TARGET_SPAWN_ID] = Battle.Unit.MythUnitSlot[0];
        Battle.Upgrade.AddUpgrade(card);
        Wait(0.1);
    }

    /// <summary>Lets a modifier rule the run, with the values of its sheet or others.</summary>
    public void Rule(eBattleEffectType inType, params int[]? inValues)
    {
        var row = Battle.Table.BattleEffectInfo.Values.First(row => row.EffectId == inType);
        Do(Battle.BattleEffect.AddBattleEffect(
            new BattleEffectInfo { Id = row.Id, EffectId = inType, EffectType = row.EffectType, UpgradeValues = inValues is { Length: > 0 } ? inValues : row.UpgradeValues }));
    }

    /// <summary>Puts a myth where it belongs, by its recipe.</summary>
    public void MakeMyth()
    {
        var recipe = Battle.Table.UnitCombinationInfo.GetData(105203)!;
        Battle.Unit.AddUnit(recipe.CombinationUnitIds, eArrival.Warp);
        Assert.Equal(recipe.ResultUnitId, Battle.Unit.CombineUnit(recipe.ResultUnitId));
    }

    /// <summary>Where a slot of the board is on the screen.</summary>
    public Vector2 PlaceOf(int inSlot) => Battle.Field.WorldToScreen(Battle.PlayerSpawnSlotList[inSlot].WorldPosition);

    public void StartWave() => Scene.TaskSystem.GetCurrentTask<BattleTaskReady>()!.StartWave();

    /// <summary>Everybody on the other side falls, and the run goes on to its next ready phase.</summary>
    public void WinWave()
    {
        foreach (var monster in Battle.Unit.SpawnedEnemyUnits) monster.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        WaitFor(eSceneTaskType.BATTLE_READY);
        Wait(0.1);
    }

    /// <summary>Prepares the run anew, with something that happens before its first units come.</summary>
    public void Restart(Action inFirst)
    {
        Battle.Init();
        inFirst();
        Do(Battle.BattleStart());
    }

    public Task<SelectUpgradeData?> PickUpgrade(IReadOnlyList<SelectUpgradeData> inOffer, int inGrade)
    {
        Shown.Add($"pick {inGrade} of {inOffer.Count}");
        return Task.FromResult(Choose(inOffer));
    }

    public Task ShowUpgrade(BattleUpgradeInfo inCard) => Note($"card {inCard.FunctionType}");

    public Task ShowEquipment(IReadOnlyList<int> inEquipmentIds) => Note($"items {string.Join(' ', inEquipmentIds)}");

    public Task ShowFirstBattleEffect(BattleEffectInfo inBattleEffect) => Note($"rule {inBattleEffect.EffectId}");

    public Task<BattleEffectInfo?> PickBattleEffect(IReadOnlyList<BattleEffectInfo> inOffer)
    {
        Shown.Add($"rules {string.Join(' ', inOffer.Select(row => row.EffectId))}");
        return Task.FromResult(inOffer.FirstOrDefault());
    }

    public Task ShowBossClear(int inCount, int inBossLevel) => Note($"boss {inBossLevel}");

    public Task ShowChallengeResult(bool isWin, ChallengeWaveInfo inChallenge) => Note($"golem {(isWin ? "won" : "lost")}");

    private Task Note(string inWhat)
    {
        Shown.Add(inWhat);
        return Seen;
    }
}
