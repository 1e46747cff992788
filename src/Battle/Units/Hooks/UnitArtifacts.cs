/*
 * Turns the player's artifacts into changes on one unit: stat bonuses, gains at the start of a
 * fight, stronger hits and healing from criticals. Init copies their strengths into
 * activeArtifactDic and the hooks read them from there, so it must run first, and a level gained
 * later counts only after the next Init. An artifact that is not held is worth 0, so a line that
 * merely adds its value needs no check.
 */
namespace Fair.Game.Battle.Units;

/// <summary>The player's artifacts at work on one unit, as they were when it came onto the board.</summary>
public sealed class UnitArtifacts(PlayerUnitBase inOwner) : UnitEffects(inOwner)
{
    private const int ATTACK = 101, HP = 102, MOVE_SPEED = 103, ATTACK_SPEED = 104, CRITICAL_PROB = 107, CRITICAL_VALUE = 108;
    private const int HIT_STUNNED = 105, SLOW = 106, PLAIN_HIT = 109, SHIELD = 110, START_SP = 111, SKILL_PROB = 112, HIT_GREAT = 201;
    private const int EQUIPPED_ATTACK = 202, EQUIPPED_HP = 203, EQUIPPED_SPEED = 204, SP_HIT = 207, DEFENCE = 208;
    private const int CRITICAL_HEAL = 303, RICH_ATTACK = 304, SP_BACK = 401;

    /// <summary>The strength of each, by its number.</summary>
    private readonly Dictionary<int, int> activeArtifactDic = [];

    /// <summary>What skills gain in the roll, in 1/100.</summary>
    public int SkillProbBonus => Ratio.Of(100, ValueOf(SKILL_PROB));

    public override void Init()
    {
        activeArtifactDic.Clear();
        foreach (int id in Battle.Player.ArtifactLevels.Keys)
            if (Battle.ValueOfArtifact(id) is { } value) activeArtifactDic[id] = value;
    }

    public override void Dispose() => activeArtifactDic.Clear();

    public void SetArtifactStatWeight(UnitStatBonus inBonus)
    {
        inBonus.Attack += ValueOf(ATTACK);
        inBonus.Hp += ValueOf(HP);
        inBonus.MoveSpeed += ValueOf(MOVE_SPEED);
        inBonus.AttackSpeed += ValueOf(ATTACK_SPEED);
        inBonus.CriticalProb += ValueOf(CRITICAL_PROB);
        inBonus.CriticalValue += ValueOf(CRITICAL_VALUE);
    }

    public override void OnBattleStart()
    {
        Stat.shieldValue += Ratio.Of(Stat.hpOriginValue, ValueOf(SHIELD));
        Stat.defWeight = Stat.DefWeight + ShareOf(ValueOf(DEFENCE));
        if (Owner is SkillPointUnitBase) GainSp(ValueOf(START_SP));
        // Judged once, at the start: coins won or spent during the fight change nothing. Exactly
        // the threshold is not enough.
        if (Has(RICH_ATTACK) && Battle.Asset.CurrentCoin > RowOf(RICH_ATTACK)!.SettingValues[0]) RaiseAttack(RICH_ATTACK);
        if (Owner.Equipment.GetMountEquipCount > 0)
        {
            RaiseAttack(EQUIPPED_ATTACK);
            if (Has(EQUIPPED_HP)) RaiseHpAndFill(Ratio.Of(Stat.hpOriginValue, ValueOf(EQUIPPED_HP)));
            if (Has(EQUIPPED_SPEED)) AddAttackSpeed($"artifact_{EQUIPPED_SPEED}", ShareOf(ValueOf(EQUIPPED_SPEED)) * Stat.atkSpdOrigin);
        }
        // Last, because shield and health may have changed above.
        Owner.HpBar.UpdateUnitHpBar(Stat);
    }

    /// <summary>The SP skill was used, and its hit is being prepared.</summary>
    public void OnSpAttackFromArtifact(UnitDamageData inApplyDamageData)
    {
        GainSp(Ratio.Of(Stat.spValue, ValueOf(SP_BACK)));
        inApplyDamageData.DamageWeight += ShareOf(ValueOf(SP_HIT));
    }

    public override void OnAttack(UnitDamageData inApplyDamageData)
    {
        var target = inApplyDamageData.TargetUnit;
        // A missing target makes both comparisons false. A stunned target of high grade earns both
        // bonuses, since the weights add up.
        if (target?.CurrentState == StunState.Instance) inApplyDamageData.DamageWeight += ShareOf(ValueOf(HIT_STUNNED));
        if (target?.UnitGrade >= UnitBase.MYTH_GRADE) inApplyDamageData.DamageWeight += ShareOf(ValueOf(HIT_GREAT));
        // From here on only plain hits gain.
        if (inApplyDamageData.isSkill) return;
        // Takes its share of the damage as it stands now, so whatever was added to it before is
        // raised too.
        inApplyDamageData.Damage += Ratio.Of(inApplyDamageData.Damage, ValueOf(PLAIN_HIT));
        // A slow already on the hit stays as it is; the artifact only fills an empty place.
        if (!Has(SLOW) || inApplyDamageData.DebuffEffectDic.ContainsKey(eDebuffType.MOV_SPD_DOWN)) return;
        var slow = new UnitDebuffData(SLOW) { Value = ShareOf(ValueOf(SLOW)) };
        slow.SetActiveSec(ShareOf(RowOf(SLOW)!.SettingValues[0]));
        inApplyDamageData.DebuffEffectDic[eDebuffType.MOV_SPD_DOWN] = slow;
    }

    public override void OnDealDamage(eDamageType inDamageType, int inDamage)
    {
        int heal = inDamageType == eDamageType.CRITICAL ? Ratio.Of(inDamage, ValueOf(CRITICAL_HEAL)) : 0;
        // A share that comes to 0 causes no healing call.
        if (heal > 0) Owner.OnHealed(heal);
    }

    private static ArtifactInfo? RowOf(int inId) => Battle.Table.ArtifactInfo.GetData(inId);

    private bool Has(int inId) => activeArtifactDic.ContainsKey(inId);

    private int ValueOf(int inId) => activeArtifactDic.GetValueOrDefault(inId);

    /// <summary>
    /// The share is of the original attack, so raises add up and don't compound: with 100, a tenth
    /// and a fifth give 130, not 132.
    /// </summary>
    private void RaiseAttack(int inId) => Stat.attackValue += Ratio.Of(Stat.attackOriginValue, ValueOf(inId));
}
