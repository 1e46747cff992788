namespace Fair.Game.Battle.Units;

// Which clip an attack plays, and what a kind does when a clip tells something.
public abstract partial class UnitBase
{
    private const int SKILL_ROLL = 100;
    private const int LAST_ROLLED_SKILL = 9;

    /// <summary>Told by kinds with an SP gauge after their SP skill has struck; each fight starts without listeners.</summary>
    public Action<UnitBase>? SkillAction { get; set; }

    /// <summary>Called by <see cref="OnEnterAttack"/>: plays an attack, whose events strike, at <see cref="unitAnimatorSpeed"/>.</summary>
    protected void ForceEnterAttack(string inAnimationName) => Mind.Attack(inAnimationName, unitAnimatorSpeed);

    /// <summary>One draw decides among the skills, each with its chance in 1/100, and the plain attack.</summary>
    protected void RollAttack(IEnumerable<(int Index, int Prob)> inSkills, int inBonus = 0)
    {
        int draw = Battle.Chance.Range(0, SKILL_ROLL);
        foreach (var (index, prob) in inSkills)
        {
            if (index > LAST_ROLLED_SKILL || prob <= 0) continue;
            if (draw < prob + inBonus)
            {
                if (!PlaySkill(index)) break;
                return;
            }
            draw -= prob;
        }
        unitAnimatorSpeed = statData.AtkSpdValue;
        ForceEnterAttack(ANIMATION_NAME_ATTACK_01);
    }

    /// <summary>A clip tells something: a blow, or an event of the kind's own, which its override hears first.</summary>
    protected virtual void OnAnimatorListener(string inAnimationName)
    {
        int attackId = inAnimationName switch
        {
            ANIMATION_NAME_ATTACK_01 => 0,
            ANIMATION_NAME_SKILL_01 => 1,
            ANIMATION_NAME_SKILL_02 => 2,
            ANIMATION_NAME_SKILL_03 => 3,
            _ => -1,
        };
        if (attackId >= 0 && Target != null) OnAttack(attackId);
        else Mind.GiveUpAttack();
    }

    /// <summary>What the clip of its death tells. There are no blows any more.</summary>
    protected virtual void OnDeadAnimatorListener(string inAnimationName) { }

    private bool PlaySkill(int inIndex)
    {
        string? skill = inIndex switch
        {
            1 => ANIMATION_NAME_SKILL_01,
            2 => ANIMATION_NAME_SKILL_02,
            3 => ANIMATION_NAME_SKILL_03,
            _ => null,
        };
        if (skill == null) return false;
        unitAnimatorSpeed = 1;
        ForceEnterAttack(skill);
        return true;
    }

    /// <summary>Those who fell, were stunned or froze in the middle of a blow do not strike.</summary>
    private void HearAnimation(string inAnimationName)
    {
        if (!isInBattle)
        {
            if (Battle.Scene.IsSimulatePhase) OnDeadAnimatorListener(inAnimationName); // nothing strikes into the result
        }
        else if (CurrentState != StunState.Instance && CurrentState != FrozenState.Instance) OnAnimatorListener(inAnimationName);
    }
}
