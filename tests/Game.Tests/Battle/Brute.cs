/*
 * Gives tests a foe that strikes on command for an exact damage, or with its own stats when the
 * battle makes it attack.
 */
namespace Fair.Game.Tests.Battle;

/// <summary>The plainest monster.</summary>
internal sealed class Brute : MonsterSkillPointUnitBase
{
    public UnitDamageData Packet => attackDamageData;

    public List<int> Attacks { get; } = [];

    public void Strike(UnitBase inTarget, int inDamage)
    {
        attackDamageData.Init();
        // Marked as a skill, unlike the blow in OnAttack, which is a plain hit.
        attackDamageData.Ready(this, true);
        attackDamageData.SetDamage(inDamage);
        attackDamageData.Go(inTarget);
    }

    protected override void OnAttack(int inAttackId)
    {
        Attacks.Add(inAttackId);
        if (MainTarget is not { } target) return;
        attackDamageData.Init();
        attackDamageData.Ready(this, false);
        attackDamageData.SetUnitDamage();
        attackDamageData.Go(target.TargetUnit);
    }
}
