/*
 * Ties the unit to one partner by spawn id and hangs handlers on both. StartBattleSimulation
 * chooses the partner through SetSupportTarget, and ChangeSupportTarget swaps the tie.
 * AddSupportEvent sets the look, the death callback, the sharing of wounds and that of points;
 * RemoveSupportTarget takes the same things off, so the two have to be changed together. The tie
 * is cut when either dies, on BattleReset and on Dispose.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>
/// The ribbon panda ties itself to whoever stands on its left on the board: they share strength, wounds and skill points,
/// and a full gauge heals the partner.
/// </summary>
public sealed class Unit_105207 : MythUnitBase
{
    /// <summary>
    /// The key of the wound sharing in the partner's OnDamageFuncDic. All ribbon pandas use the
    /// same one, so a partner has at most one of them taking over its wounds.
    /// </summary>
    private const string TAKE_OVER = "DamagedOnBeHalf";

    /// <summary>
    /// 0 stands for no partner.
    /// </summary>
    private int supportSpawnId;

    public Unit_105207()
    {
        Add(new SharedRibbon(this));
        SpSkill = new(1, 2, SupportTargetHeal);
    }

    /// <summary>Whom it is tied to, while that one is on the board.</summary>
    public PlayerUnitBase? SupportTarget => Battle.Unit.GetSpawnedPlayerUnit(supportSpawnId);

    public override void Init()
    {
        base.Init();
        supportSpawnId = 0;
    }

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        SetSupportTarget();
        if (Skill(4) == null) return;
        // Taken off before it is added, since this runs at each start of battle and a second copy
        // would pass the points on twice. Taking off a handler that is not there does nothing.
        GetSpAction -= SendSPToSupportTarget;
        GetSpAction += SendSPToSupportTarget;
    }

    public override void BattleReset()
    {
        base.BattleReset();
        RemoveSupportTarget(this);
    }

    public override void Dispose()
    {
        // Done before the base lets go of the unit, so that the partner keeps no handler that
        // leads to a disposed panda.
        RemoveSupportTarget(this);
        base.Dispose();
    }

    /// <summary>Ties it to another one; the strength that was shared stays where it is.</summary>
    public void ChangeSupportTarget(PlayerUnitBase? inPartner)
    {
        // A null partner leaves the present tie as it is.
        if (inPartner == null) return;
        // Has to come before the new id is stored, because the old partner is found through
        // supportSpawnId.
        RemoveSupportTarget(this);
        supportSpawnId = inPartner.spawnId;
        AddSupportEvent(inPartner);
    }

    protected override void OnEnterDead()
    {
        base.OnEnterDead();
        RemoveSupportTarget(this);
    }

    protected override void AttackDefault() => Hit("Effect_105207_Hit");

    private void SetSupportTarget()
    {
        RemoveSupportTarget(this);
        // The old tie is already cut here, so with an empty left slot, or another of its own kind
        // there, the panda fights alone.
        if (UnitsOn(Stone?.LeftSlot).FirstOrDefault() is not { } partner || partner.UnitId == UnitId) return;
        ChangeSupportTarget(partner);
        if (Skill(3) is not { } step) return;
        Announce(step);
        var (strength, health) = (BuffOf(step), BuffOf(step));
        // Strength goes from the partner to the panda and health the other way: a partner's attack
        // of 300 at a share of 0.1 gives the panda 30. Both amounts are fixed before either buff
        // is put on, so neither raises the other.
        strength.FixedValue = step.SkillValues.ShareOf(partner.statData.AttackValue, 0);
        health.FixedValue = step.SkillValues.ShareOf(statData.HpValue, 1);
        OnActiveBuff(eBuffType.ATK_UP, strength);
        partner.OnActiveBuff(eBuffType.HP_UP, health);
    }

    private void AddSupportEvent(PlayerUnitBase inPartner)
    {
        UpdateMaterial(true, MaterialType.ConnectCarter);
        inPartner.UpdateMaterial(true, MaterialType.ConnectCarter);
        inPartner.DeadCallback += RemoveSupportTarget;
        // TryAdd leaves the entry of a panda that was there first.
        if (Skill(2) != null) inPartner.OnDamageFuncDic.TryAdd(TAKE_OVER, DamagedOnBeHalf);
        if (Skill(4) != null && inPartner is SkillPointUnitBase partner) partner.GetSpAction += SendSPToCarter;
    }

    /// <summary>
    /// Always works on SupportTarget; inUnit is not read and only makes the method fit
    /// DeadCallback. Calling it without a tie is harmless, as then only the id is set to 0.
    /// </summary>
    private void RemoveSupportTarget(UnitBase inUnit)
    {
        if (SupportTarget is { } partner)
        {
            UpdateMaterial(false, MaterialType.ConnectCarter);
            partner.UpdateMaterial(false, MaterialType.ConnectCarter);
            partner.DeadCallback -= RemoveSupportTarget;
            // Under the shared key there may be another panda's handler, which has to stay; only
            // its own is removed.
            if (partner.OnDamageFuncDic.GetValueOrDefault(TAKE_OVER)?.Target == this) partner.OnDamageFuncDic.Remove(TAKE_OVER);
            if (partner is SkillPointUnitBase skilled) skilled.GetSpAction -= SendSPToCarter;
            DebugUtil.Log($"{partner.Name}과 카터 연결 해제");
        }
        supportSpawnId = 0;
    }

    private void SupportTargetHeal(int[] inValues)
    {
        if (SupportTarget is not { isInBattle: true } partner) return;
        partner.OnHealed(inValues.ShareOf(partner.statData.HpValue, 0));
        partner.PlayUnitBodyEffect(1, "Effect_105207_Heal");
    }

    /// <summary>Its part of a hit on the partner, whatever its own defence.</summary>
    private int DamagedOnBeHalf(int inDamage)
    {
        int share = Skill(2)?.SkillValues.ShareOf(inDamage, 0) ?? 0;
        // Sent as fixed damage, so at a share of 0.2 a hit of 50 costs the panda 10, and the same
        // 10 is returned to the caller. A share of 0 sends no hit.
        if (share > 0) new UnitDamageData(true) { Damage = share, isFixedDamage = true }.Go(this);
        return share;
    }

    // Points that came from the partner are not passed back: nobody is told of them.
    private void SendSPToSupportTarget(int inValue)
    {
        if (SupportTarget is not SkillPointUnitBase partner)
        {
            DebugUtil.Log("연결 대상이 없거나 sp를 보유하지 않는 유닛입니다.");
            return;
        }
        partner.AddSP(inValue, false);
        DebugUtil.Log($"카터가 SP를 {inValue}만큼 {partner.Name}에게 공유 해줌");
    }

    private void SendSPToCarter(int inValue)
    {
        // The partner's points are dropped while the panda itself is out of battle.
        if (!isInBattle) return;
        AddSP(inValue, false);
        DebugUtil.Log($"{SupportTarget?.Name}가 SP를 {inValue}만큼 카터에게 공유 해줌");
    }
}
