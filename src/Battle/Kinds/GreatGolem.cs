/*
 * Throws rocks at a random pick of enemies, as many as skill 91 gives, and with skill 90 calls
 * small golems around each place that is hit. Both ways to throw meet in the private
 * SkillThrowRock, which shuffles the enemies and serves them in turn. SetStartBattle arms a last
 * volley; OnDamaged fires it at most once per arming, in place of the blow that set it off.
 */
using System.Numerics;

namespace Fair.Game.Battle.Kinds;

/// <summary>
/// A golem whose blows push everybody away and whose rocks leave small ones behind.
/// The greatest throw several at once, and all they have left before they would fall.
/// </summary>
public sealed class GreatGolem() : Golem(isSweeping: true)
{
    /// <summary>
    /// Added to the golem's own id: 203003 calls 203103, which MonsterKinds must have registered.
    /// </summary>
    private const int SMALL_ONES = 100;

    private bool enableLastStanding;

    public override void SetStartBattle()
    {
        base.SetStartBattle();
        enableLastStanding = true;
    }

    public override bool OnDamaged(UnitBase? inAttacker, eDamageType inDamageType, int inDamageValue, bool inFixedDamage)
    {
        // One missing condition is enough for an ordinary blow: already used, skill 92 or 1
        // unknown, or HoldsOut says no.
        if (!enableLastStanding || Skill(92)?.SkillValues is not { } last || Skill(1) is not { } rocks || !HoldsOut(inDamageValue, last[0]))
            return base.OnDamaged(inAttacker, inDamageType, inDamageValue, inFixedDamage);
        enableLastStanding = false;
        // last[1] sets the number of rocks here, so skill 91 has no say in the last volley.
        SkillThrowRock(rocks.SkillValues, last[1]);
        Battle.Scene.EnemySkillLogInBattle(UnitId, rocks.Id);
        // The base is not called on this path, so its handling of the blow is left out altogether.
        return false;
    }

    protected override void OnEnterAttack() => ForceEnterAttack(IsSpReady ? ANIMATION_NAME_SKILL_02 : ANIMATION_NAME_SKILL_01);

    protected override void AttackDefault()
    {
        if (Target != null) HitAround(BLOW, isPushing: true);
    }

    protected override void SkillThrowRock(int[] inValues) => SkillThrowRock(inValues, Skill(91)?.SkillValues[0] ?? 1);

    private void SkillThrowRock(int[] inValues, int inCount)
    {
        var targets = FindEnemies().Targets.Select(static target => target.TargetUnit).ToList();
        targets.Shuffle(Battle.Well512);
        var hit = RockHit(inValues);
        int smallOnes = Skill(90)?.SkillValues[0] ?? 0;
        // No enemy is hit twice in a volley: five rocks against three enemies make three throws.
        foreach (var target in targets.Take(inCount))
        {
            ThrowRock(target, hit);
            for (int i = 0; i < smallOnes; i++) SummonMiniGolem(target.WorldPosition, hit.DamageRange);
        }
    }

    private void SummonMiniGolem(Vector2 inTargetPos, float inTargetRange)
    {
        // The offsets fill a square, not a circle: a range of 3 gives up to 1.5 either way on each
        // axis.
        float half = inTargetRange / 2;
        int id = UnitId + SMALL_ONES;
        Call(id, inTargetPos + new Vector2(Battle.Chance.Range(-half, half), Battle.Chance.Range(-half, half)), $"Effect_{id}_1");
    }
}
