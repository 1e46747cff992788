/*
 * Picks among three kinds of attack by two counters. StackShotLeftCount falls with each plain
 * shot, and the last marble goes out as a lucky shot that reloads the beak. leftLuckyStack counts
 * the lucky shots still owed from a full gauge and goes first. OnEnterAttack chooses the clip, and
 * OnAttack tells by the attack id and the counter what to fire. OnMultiLuckyShotMode widens the
 * range for such a round, and the shot that brings the counter to 0 gives it back.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The clover pelican: the last marble of its beak is the lucky one. Each full gauge of a wave brings one lucky marble more, at whoever it likes.</summary>
public sealed class Unit_105204 : MythUnitBase
{
    private const int EVERYWHERE = 1000;

    private readonly Magazine bulletGOContainer = new();
    /// <summary>
    /// luckyStack counts the full gauges since the last Reset; leftLuckyStack counts the shots
    /// still to come in the present round.
    /// </summary>
    private int luckyStack, leftLuckyStack;
    private float preAttackRange;

    public Unit_105204()
    {
        Add(bulletGOContainer);
        SpSkill = new(99, 3, _ => OnMultiLuckyShotMode());
    }

    /// <summary>Marbles left in its beak.</summary>
    public int StackShotLeftCount
    {
        get => bulletGOContainer.Count;
        private set => bulletGOContainer.Count = value;
    }

    public override void SetUnit(int inSpawnId, int inUnitId, int inUnitLevel)
    {
        base.SetUnit(inSpawnId, inUnitId, inUnitLevel);
        Reset();
    }

    public override void BattleReset()
    {
        base.BattleReset();
        Reset();
    }

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        bulletGOContainer.IsActive = true;
    }

    /// <summary>It reaches as far as before again.</summary>
    public void OffMultiLuckyShowMode() => statData.attackRange = preAttackRange;

    protected override void OnEnterDead()
    {
        base.OnEnterDead();
        bulletGOContainer.IsActive = false;
    }

    protected override void OnEnterAttack()
    {
        if (leftLuckyStack >= 1 || IsSpReady)
        {
            unitAnimatorSpeed = 1;
            ForceEnterAttack(ANIMATION_NAME_SKILL_03);
            // Cleared after the attack is entered, so that the shots of a round follow each other
            // without the usual wait.
            attackCoolTime = 0;
        }
        else if (StackShotLeftCount > 1)
        {
            base.OnEnterAttack();
        }
        else
        {
            // Reached with one marble left or none. The base is not called here, so the animator
            // speed has to be set by hand.
            unitAnimatorSpeed = statData.AtkSpdValue;
            UpdateMaterial(true, MaterialType.LuckyShot);
            ForceEnterAttack(ANIMATION_NAME_SKILL_02);
        }
    }

    protected override void OnExitAttack()
    {
        base.OnExitAttack();
        if (leftLuckyStack <= 0) UpdateMaterial(false, MaterialType.LuckyShot);
    }

    protected override void OnAttack(int inAttackId)
    {
        // The first shot of a round finds leftLuckyStack at 0 and goes to the base like any other
        // attack; only the shots after it count as stacked.
        bool isLast = inAttackId == 2, isStacked = inAttackId == SpSkill!.Clip && leftLuckyStack > 0;
        if (!isLast && !isStacked)
        {
            base.OnAttack(inAttackId);
            return;
        }
        attackDamageData.Init();
        attackDamageData.Ready(this, inSkill: isStacked);
        if (isStacked)
        {
            StackedShot();
        }
        else
        {
            // The base is skipped for the last marble, so its skill points are gained here.
            // Stacked shots gain none this way.
            GainSp();
            LuckyShot();
            ReloadShot();
        }
        EnterAttackFromEffect(isSp: false, isSkill: isStacked);
    }

    protected override void AttackDefault()
    {
        StackShotLeftCount--;
        Shoot("projectile_bullet_1");
    }

    private void OnMultiLuckyShotMode()
    {
        // The third full gauge since Reset sets both to 3. The first of these shots is fired at
        // the end of this method, which leaves 2 for the attacks to come.
        leftLuckyStack = ++luckyStack;
        // Has to be kept before the next line overwrites it, since OffMultiLuckyShowMode puts this
        // value back.
        preAttackRange = statData.attackRange;
        statData.attackRange = EVERYWHERE;
        UpdateMaterial(true, MaterialType.LuckyShot);
        StackedShot();
    }

    private void StackedShot()
    {
        LuckyShot();
        if (--leftLuckyStack <= 0) OffMultiLuckyShowMode();
    }

    private void LuckyShot()
    {
        if (Skill(12)?.SkillValues is { } omen) AddSP(omen[0], true);
        // Without Skill(98) the lucky marble does the plain attack value.
        Shoot("projectile_105204_1", Skill(98)?.SkillValues.ShareOf(statData.AttackValue, 1) ?? statData.AttackValue);
    }

    /// <summary>
    /// Skill(11) takes the place of Skill(98) as the source of the number; with neither the beak is
    /// empty.
    /// </summary>
    private void ReloadShot() => StackShotLeftCount = (Skill(11) ?? Skill(98))?.SkillValues[0] ?? 0;

    private void Reset()
    {
        luckyStack = leftLuckyStack = 0;
        ReloadShot();
        bulletGOContainer.IsActive = false;
    }
}
