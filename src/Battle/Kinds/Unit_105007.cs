namespace Fair.Game.Battle.Kinds;

/// <summary>
/// The whisper cat: it vanishes in smoke as the fight begins, comes out behind the enemy where nobody can choose it, and is gone again after each kill.
/// The weak never see the end coming.
/// </summary>
public sealed class Unit_105007 : MythUnitBase
{
    private bool trySinobi;

    public Unit_105007() => SpSkill = new(99, 3, SkillSlash);

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        trySinobi = false;
        if (Skill(98) is not { } air) return;
        trySinobi = true;
        ChangeState(AttackState.Instance);
        Announce(air);
    }

    public override void OnKill(UnitBase inKilledUnit)
    {
        base.OnKill(inKilledUnit);
        if (Skill(11) is { } again) Vanish(again, again.SkillValues.Measure(0));
    }

    protected override void OnEnterAttack()
    {
        if (trySinobi) ForceEnterAttack(ANIMATION_NAME_SKILL_02);
        else base.OnEnterAttack();
    }

    protected override void OnExitAttack()
    {
        base.OnExitAttack();
        Surface();
    }

    protected override void OnAnimatorListener(string inAnimationName)
    {
        switch (inAnimationName)
        {
            case "Sinobi_in":
                Disappear();
                break;
            case "Sinobi_out":
                Surface();
                trySinobi = false;
                CrossOver();
                UpdateLookAtMoveDir(Battle.Field.Camera.WorldPosition.X);
                if (Skill(98) is { } air) OnActiveBuff(eBuffType.CLOAKING, BuffOf(air, air.SkillValues.Measure(0)));
                break;
            default:
                base.OnAnimatorListener(inAnimationName);
                break;
        }
    }

    protected override void AttackDefault()
    {
        if (Target?.statData is { } victim && Skill(12)?.SkillValues is { } last && victim.CurrentHp <= victim.HpValue * last.Share(0))
            attackDamageData.MakeCritical();
        Hit("Effect_105007");
    }

    /// <summary>Its critical chance is added to the damage in place of a roll.</summary>
    private void SkillSlash(int[] inValues) => Hit("Effect_105007_Skill", Ratio.Of(statData.AttackValue, inValues[0] + statData.CriProbValue));
}
