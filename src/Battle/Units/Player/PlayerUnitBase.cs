/*
 * Carries a player's unit from SetUnit through its waves to its death, and passes each moment on
 * to the effects. SetUnit takes the sheet entry, the skills and the first stats; SetStartBattle
 * rebuilds the stats and fills health, and StartBattleSimulation then lets the effects begin. Most
 * hooks run the base class first and the effects after it, but damage taken reaches the effects
 * first. An override in a subclass has to call its base, or the effects miss that moment.
 */
namespace Fair.Game.Battle.Units;

/// <summary>
/// A unit of the player. Cards, items, artifacts and the run's modifiers act on it through <see cref="UnitEffects"/>,
/// which hear every moment of its life in one fixed order.
/// </summary>
public abstract partial class PlayerUnitBase : UnitBase
{
    private readonly UnitEffects[] effects;

    protected PlayerUnitBase()
    {
        Artifacts = new UnitArtifacts(this);
        Equipment = new UnitEquipment(this);
        Upgrades = new UnitUpgrades(this);
        BattleEffects = new UnitBattleEffects(this);
        // This order is the one in which the loops below tell them: artifacts hear first, battle
        // effects last.
        effects = [Artifacts, Equipment, Upgrades, BattleEffects];
    }

    public override int UnitId => InfoData.Id;

    public override int UnitGrade => InfoData.Grade;

    public override int UnitTargetType => InfoData.TargetType;

    public override eUnitSide UnitSide => eUnitSide.PLAYER;

    public UnitInfo InfoData { get; private set; } = new();

    public UnitAbilityData abilityData { get; private set; } = new();

    public UnitArtifacts Artifacts { get; }

    public UnitEquipment Equipment { get; }

    public UnitUpgrades Upgrades { get; }

    public UnitBattleEffects BattleEffects { get; }

    public override void Init()
    {
        base.Init();
        StartAnew();
        foreach (var effect in effects) effect.Init();
    }

    public override void Dispose()
    {
        base.Dispose();
        foreach (var effect in effects) effect.Dispose();
    }

    public override void SetUnit(int inSpawnId, int inUnitId, int inUnitLevel)
    {
        base.SetUnit(inSpawnId, inUnitId, inUnitLevel);
        // InfoData comes first, since UnitId reads it and TakeAbilities looks the skills up by
        // UnitId. The stats come after the skills, whose passive ones raise them.
        InfoData = Battle.LocalSheet.UnitInfo.UnitDic[inUnitId];
        IsLookingRight = true;
        TakeAbilities();
        SetOriginUnitStatInfo();
        HpBar.SetPlayerUnitBar();
        ShowHpBar(false);
        UpdateShadow(false);
    }

    public override void BattleReset()
    {
        base.BattleReset();
        StartAnew();
    }

    public override void RefreshStat()
    {
        // The sheet stats wipe out what was added to them, so upgrades and items go on again, and
        // KeepEffects last restores what running buffs and debuffs changed.
        SetOriginUnitStatInfo();
        Upgrades.UpdateUpgradeStat();
        Equipment.UpdateEquipmentApply();
        KeepEffects();
    }

    public override void SetStartBattle()
    {
        base.SetStartBattle();
        RefreshStat();
        Upgrades.UpdateActiveUpgrade();
        // Health is filled only after every raise above, so the unit starts with its full, raised
        // maximum.
        statData.currentHp = statData.HpValue;
        statData.shieldValue = 0;
    }

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        foreach (var effect in effects) effect.OnBattleStart();
        UpdateSpBar();
    }

    public override void OnDamaged(UnitDamageData inDamageData)
    {
        // Effects hear of the blow before the base class deals with it. Outside a battle they are
        // left out, but the base class still gets it.
        if (isInBattle)
            foreach (var effect in effects) effect.OnDamaged(inDamageData);
        base.OnDamaged(inDamageData);
    }

    public override void OnDealDamage(eDamageType inDamageType, int inDamage)
    {
        base.OnDealDamage(inDamageType, inDamage);
        foreach (var effect in effects) effect.OnDealDamage(inDamageType, inDamage);
    }

    public override void OnAttackFromEffect(UnitDamageData inApplyDamageData)
    {
        base.OnAttackFromEffect(inApplyDamageData);
        foreach (var effect in effects) effect.OnAttack(inApplyDamageData);
    }

    public override void OnKill(UnitBase inKilledUnit)
    {
        base.OnKill(inKilledUnit);
        // Only monsters are counted, by their unit id; the first of a kind goes from 0 to 1. The
        // effects below hear of every kill.
        if (inKilledUnit is MonsterUnitBase)
        {
            var kills = Battle.LastKilledMonsterCount;
            kills[inKilledUnit.UnitId] = kills.GetValueOrDefault(inKilledUnit.UnitId) + 1;
        }
        foreach (var effect in effects) effect.OnKill();
    }

    protected override void OnInvolvedKill(UnitBase inKilledUnit)
    {
        base.OnInvolvedKill(inKilledUnit);
        foreach (var effect in effects) effect.OnInvolvedKill();
    }

    protected override void UpdateIdleFromEffect()
    {
        base.UpdateIdleFromEffect();
        foreach (var effect in effects) effect.OnIdle();
    }

    protected override void EnterAttackFromEffect(bool isSp, bool isSkill)
    {
        base.EnterAttackFromEffect(isSp, isSkill);
        foreach (var effect in effects) effect.EnterAttack(isSp, isSkill);
    }

    protected override void OnUnitUpdater()
    {
        foreach (var effect in effects) effect.OnUpdate(Clock.Delta);
    }

    protected override void OnEnterDead()
    {
        // Effects have their say before the unit manager checks this death.
        foreach (var effect in effects) effect.OnEnterDead();
        Battle.Scene.PlaySFX("ingame_mob_death");
        Battle.Unit.CheckDeadPlayerUnit(this);
    }

    private void TakeAbilities()
    {
        // Starts from empty data, so SetUnit with another id or level leaves no old skills behind.
        abilityData = new UnitAbilityData();
        foreach (var skill in Battle.LocalSheet.UnitAbility.UnitAbilityDic.GetValueOrDefault(UnitId) ?? [])
        {
            // A skill with unlock level 5 is there from level 5 on.
            if (skill.UnlockLevel > unitLevel) continue;
            // Indexes from FIRST_INDEX on go to the stat list. Below it each index holds one
            // skill: the first stays, a second is only logged.
            if (skill.SkillIndex >= PassiveStats.FIRST_INDEX) abilityData.activeStatAbilityList.Add(skill);
            else if (!abilityData.activeAbilityDic.TryAdd(skill.SkillIndex, skill)) Log.Warning($"Unit {UnitId} has two skills {skill.SkillIndex}.");
        }
    }
}
