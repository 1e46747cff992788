/*
 * Splits when OnDamaged is called during the simulation phase. SpawnClone checks the rest time,
 * the clones this gnat has made and those alive on the field, then calls a unit of its own id and
 * marks it through SetClone. A clone runs the same code, with its own timer and count.
 */
using System.Numerics;

namespace Fair.Game.Battle.Kinds;

/// <summary>The gnat: strike at it, and there are two.</summary>
public sealed class Unit_201019 : MonsterUnitBase
{
    private const float BESIDE = 0.1f;

    private float passiveTimer;
    /// <summary>
    /// Clones this unit has made since Init; it doesn't go down when one of them falls.
    /// </summary>
    private int curCount;
    private bool isClone;

    public override void Init()
    {
        base.Init();
        (passiveTimer, curCount, isClone) = (0, 0, false);
    }

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        passiveTimer = 0;
    }

    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        bool isHit = base.OnDamaged(inAttacker, inDamageType, inDamageValue, inFixedDamage);
        // Comes after the base call, so the clone gets a share of the health the blow has left.
        // isHit isn't asked here.
        if (isInBattle && Battle.Scene.IsSimulatePhase && Skill(1)?.SkillValues is { } values) SpawnClone(values);
        return isHit;
    }

    protected override void OnUnitUpdater() => passiveTimer += Clock.Delta;

    protected override void AttackDefault()
    {
        Battle.Scene.PlaySFX("ingame_mob_fly1_attack");
        Hit("Effect_201019");
    }

    private void SpawnClone(int[] inValues)
    {
        if (passiveTimer < inValues.Measure(1) || curCount >= inValues[2] || LiveClones() >= inValues[3]) return;
        // Rest and count are spent before the call, even if no clone comes of it.
        passiveTimer = 0;
        curCount++;
        var place = WorldPosition + new Vector2(Battle.Chance.Range(-BESIDE, BESIDE), Battle.Chance.Range(-BESIDE, BESIDE));
        if (Call(UnitId, place, "Effect_201019_1") is not Unit_201019 clone) return;
        Battle.Scene.PlaySFX("ingame_mob_fly_appear");
        // A share of very little health can come to 0, so at least 1 is given.
        clone.SetClone(Math.Max(1, inValues.ShareOf(statData.CurrentHp, 0)));
    }

    private void SetClone(int inHp)
    {
        isClone = true;
        statData.currentHp = inHp;
        ShowHpBar(true);
        Battle.Unit.UpdateTotalHp(UnitSide);
    }

    private static int LiveClones() => Battle.Unit.SpawnedConsumableEnemyUnits.Count(static unit => unit is Unit_201019 { isClone: true, isInBattle: true });
}
