/*
 * Sends out a pulse from OnUnitUpdater about once a second, which puts two debuffs on the enemies
 * within the radius of skill 1; its attacks run apart from that.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The gloom bell: whoever stands near it strikes more slowly and heals less.</summary>
public sealed class Unit_201024 : MonsterUnitBase
{
    private const float PULSE_SECONDS = 1;

    private float curDebufCoolTime;

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        curDebufCoolTime = PULSE_SECONDS;
    }

    protected override void OnUnitUpdater()
    {
        // The skill is tested first, so without it the countdown stands still.
        if (Skill(1)?.SkillValues is not { } values || (curDebufCoolTime -= Clock.Delta) >= 0) return;
        curDebufCoolTime = PULSE_SECONDS;
        foreach (var unit in EnemiesWithin(values.Measure(0)))
        {
            unit.OnActiveDebuff(eDebuffType.ATK_SPD_DOWN, Gloom(values.Share(1)));
            unit.OnActiveDebuff(eDebuffType.HEAL_REDUCTION, Gloom(values.Share(2)));
        }
    }

    protected override void AttackDefault()
    {
        if (Target == null) return;
        Battle.Scene.PlaySFX("ingame_mob_scorpion2_attack");
        PlayUnitBodyEffect(1, "Effect_201024Attack");
        Hit("Effect_201024");
    }

    private UnitDebuffData Gloom(float inValue)
    {
        var gloom = new UnitDebuffData(UnitId) { Value = inValue };
        // Lasts as long as the pause between pulses: whoever stays near is renewed, and whoever
        // leaves is rid of it within a second.
        gloom.SetActiveSec(PULSE_SECONDS);
        return gloom;
    }
}
