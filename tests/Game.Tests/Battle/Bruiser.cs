/*
 * Gives tests a unit of ours whose attacks they can trigger, alter and watch. Strike sends one
 * blow through the unit's own damage packet, and OnAttack uses it when the battle itself makes the
 * unit attack. The overrides call their base first and then raise events, so tests hear of damage,
 * kills and assists after the game has dealt with them.
 */
namespace Fair.Game.Tests.Battle;

/// <summary>The plainest unit of ours: it hits whom it is after.</summary>
internal sealed class Bruiser : MythUnitBase
{
    public List<int> Attacks { get; } = [];

    /// <summary>100 attack, 1000 health, speed 1 and nothing else, whatever the sheets say.</summary>
    public bool Plain { get; set; }

    public UnitDamageData Packet => attackDamageData;

    public event Action<int>? Dealt;

    public event Action? Killed, Helped;

    public override void OnDealDamage(eDamageType inDamageType, int inDamage)
    {
        base.OnDealDamage(inDamageType, inDamage);
        Dealt?.Invoke(inDamage);
    }

    public override void OnKill(UnitBase inKilledUnit)
    {
        base.OnKill(inKilledUnit);
        Killed?.Invoke();
    }

    public void Roll((int Index, int Prob)[] inSkills, int inBonus) => RollAttack(inSkills, inBonus);

    public void PlayAttack() => ForceEnterAttack(ANIMATION_NAME_ATTACK_01);

    /// <summary>As kinds with an SP gauge do when they strike.</summary>
    public void EnterAttack(bool isSp, bool isSkill) => EnterAttackFromEffect(isSp, isSkill);

    protected override void SetOriginUnitStatInfo()
    {
        base.SetOriginUnitStatInfo();
        // Runs after the base has filled in the sheet's values, or those would overwrite the fixed
        // ones.
        if (!Plain) return;
        statData.attackOriginValue = statData.attackValue = 100;
        statData.hpOriginValue = statData.hpValue = 1000;
        statData.atkSpdOrigin = 1;
        statData.criProbOriginValue = 0;
        statData.defWeight = 0;
    }

    protected override void OnInvolvedKill(UnitBase inKilledUnit)
    {
        base.OnInvolvedKill(inKilledUnit);
        Helped?.Invoke();
    }

    public void Strike(UnitBase inTarget, Action<UnitDamageData>? inChange = null, bool isSkill = false)
    {
        // The packet is used again for each blow, so it is cleared first. inChange comes after the
        // damage is worked out and before the blow leaves, and so can override anything in it.
        attackDamageData.Init();
        attackDamageData.Ready(this, isSkill);
        attackDamageData.SetUnitDamage();
        inChange?.Invoke(attackDamageData);
        attackDamageData.Go(inTarget);
    }

    protected override void OnAttack(int inAttackId)
    {
        // Noted even without a target, when no blow follows.
        Attacks.Add(inAttackId);
        if (MainTarget is { } target) Strike(target.TargetUnit);
    }
}
