using System.Numerics;
using Fair.Robots;

namespace Fair.Game.Tests.Battle;

/// <summary>An arena with plain fighters in place of all units, stepped by hand.</summary>
internal sealed class Skirmish
{
    public const int OURS = 105202, THEIRS = 201001, BOSS = 202001;

    public const double FRAME = 1 / 60d;

    /// <param name="inReal">This unit is itself, and no plain fighter.</param>
    public Skirmish(int inSeed = 1, int inReal = 0)
    {
        Arena = new Arena(inSeed);
        foreach (int id in (int[])[OURS, 101005, 105201])
            if (id != inReal) Battle.Templates.AddUnit<Bruiser>(id, "105202-walrus");
        foreach (int id in (int[])[THEIRS, BOSS])
            if (id != inReal) Battle.Templates.AddUnit<Brute>(id, "201001-soot");
        Stage.Root.Add(Battle);
    }

    public Stage Stage { get; } = new();

    public Arena Arena { get; }

    public BattleManager Battle => Arena.Battle;

    public Bruiser AddOurs(float inX = 0, float inY = 0, int inLevel = 1, int inId = OURS) => (Bruiser)Arena.AddUnit(inId, inLevel, new Vector2(inX, inY))!;

    public Brute AddTheirs(float inX = 1, float inY = 0, int inLevel = 1, int inId = THEIRS) => (Brute)Arena.AddMonster(inId, inLevel, new Vector2(inX, inY))!;

    /// <summary>A card that acts on all units, with the values of its sheet or others.</summary>
    public SelectUpgradeData AddCard(eUpgradeType inType, params int[] inValues)
    {
        var row = Battle.LocalSheet.Upgrade.InfoDic[inType];
        if (inValues.Length > 0) row = new BattleUpgradeInfo { Id = row.Id, FunctionType = inType, TargetType = 10, UpgradeValues = inValues };
        return Battle.Unit.ActiveUpgradeValue[inType] = new SelectUpgradeData(row, 1);
    }

    /// <summary>A modifier that rules the run.</summary>
    public void AddModifier(eBattleEffectType inType, params int[] inValues) =>
        Arena.Run.Modifiers.Add(new ActiveBattleEffectData(new BattleEffectInfo { Id = 20000 + (int)inType, EffectId = inType, UpgradeValues = inValues }));

    /// <summary>The fight is on, and nobody had to march.</summary>
    public void Begin()
    {
        Arena.Scene.IsReadyPhase = false;
        Arena.Scene.IsSimulatePhase = true;
        foreach (var unit in Battle.Unit.SpawnedAllUnits.ToArray()) unit.SetStartBattle();
        foreach (var unit in Battle.Unit.SpawnedAllUnits.ToArray()) unit.StartBattleSimulation();
    }

    public void Run(double inSeconds)
    {
        for (int i = 0; i < inSeconds / FRAME - 0.001; i++) Stage.Advance(FRAME);
    }
}
