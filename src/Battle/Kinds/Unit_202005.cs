/*
 * The SP skill lays a field of repeated hits under the target. SpawnSkeleton, offered through
 * IRaisesSkeletons, calls bones to a given place, and summonUnitSpawnIdList keeps the spawn ids
 * already used until the next fight starts.
 */
using System.Numerics;

namespace Fair.Game.Battle.Kinds;

/// <summary>The bone shepherd: whoever falls on his cursed ground joins his flock, and each one he beats makes him stronger.</summary>
public sealed class Unit_202005 : MonsterSkillPointUnitBase, IRaisesSkeletons
{
    private const int SKELETON = 201010;

    private readonly HashSet<int> summonUnitSpawnIdList = [];

    public Unit_202005() => SpSkill = new SpSkill(1, 1, CallCurseField);

    public override void SetStartBattle()
    {
        base.SetStartBattle();
        summonUnitSpawnIdList.Clear();
    }

    /// <summary>Nobody rises twice in a fight.</summary>
    public void SpawnSkeleton(int inSpawnId, Vector2 inTargetPos)
    {
        if (summonUnitSpawnIdList.Contains(inSpawnId) || Call(SKELETON, inTargetPos, "Effect_20200501") is not { } skeleton) return;
        // Noted after the call has succeeded, so a failed one leaves the id free for another try.
        summonUnitSpawnIdList.Add(inSpawnId);
        if (skeleton is MonsterSummonUnitBase summoned) summoned.SummonUnitSpawnId = spawnId;
    }

    public override void OnKill(UnitBase inKilledUnit)
    {
        base.OnKill(inKilledUnit);
        if (Skill(3)?.SkillValues is { } values) statData.attackValue += values.ShareOf(statData.AttackOriginValue, 0);
    }

    protected override void AttackDefault() => Shoot("projectile_202005");

    private void CallCurseField(int[] inValues)
    {
        if (Target is not { } target) return;
        // Integer division: 350 gives 3. The count serves both as the number of hits and as the
        // time of the area.
        int count = inValues[1] / 100;
        float radius = inValues.Measure(2);
        attackDamageData.SetDamage(inValues.ShareOf(statData.AttackValue, 0), count, radius);
        Battle.PlaceArea("HitEffect_202005_02", target.WorldPosition, radius, count, attackDamageData);
    }
}
