/*
 * Sets a monster up from its table rows and carries it from spawn to death. SetUnit must run
 * first: it loads InfoData and the skills, which the other members read. SetStartBattle then calls
 * RefreshStat, which lays down the origin stats, adds the passive skills and finally calls
 * KeepEffects, before the hit points are filled. In the fight OnEnterAttack picks among the same
 * skills, and OnEnterDead rolls for coins and reports the loss.
 */
using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Battle.Units;

/// <summary>Something that eats light.</summary>
public abstract partial class MonsterUnitBase : UnitBase
{
    private const float MONSTER_RANGE_MAX = 50;
    private const int BOSS_FAMILY = 202;

    public override int UnitId => InfoData.Id;

    public override int UnitGrade => InfoData.Grade;

    public override int UnitTargetType => InfoData.TargetType;

    public override eUnitSide UnitSide => eUnitSide.ENEMY;

    public MonsterInfo InfoData { get; private set; } = new();

    /// <summary>All its skills by their index.</summary>
    public OrderedDictionary<int, MonsterAbilitySet> monsterAbilityDic { get; } = [];

    /// <summary>
    /// Integer division drops the last three digits, so ids from 202000 to 202999 are bosses.
    /// </summary>
    public bool isBoss => InfoData.Id / 1000 == BOSS_FAMILY;

    public override void SetUnit(int inSpawnId, int inUnitId, int inUnitLevel)
    {
        base.SetUnit(inSpawnId, inUnitId, inUnitLevel);
        InfoData = Battle.LocalSheet.MonsterInfo.MonsterDic[inUnitId];
        IsLookingRight = false;
        // The same object can be set up again for another monster, whose skills must not mix with
        // the old ones.
        monsterAbilityDic.Clear();
        // If two rows share a SkillIndex, the first one found stays.
        foreach (var skill in Battle.Table.MonsterAbilitySet.Values)
            if (skill.UnitId == inUnitId) monsterAbilityDic.TryAdd(skill.SkillIndex, skill);
        // Only the origin stats so far; the passives come with RefreshStat.
        SetOriginUnitStatInfo();
        HpBar.SetEnemyUnitBar();
        ShowHpBar(false);
        UpdateShadow(false);
    }

    public override void SetStartBattle()
    {
        base.SetStartBattle();
        RefreshStat();
        statData.shieldValue = 0;
        // Has to follow RefreshStat, or the hit points gained from passives would be missing at
        // the start.
        statData.currentHp = statData.HpValue;
        attackDamageData.Ready(this, inSkill: false); // some strike back before their first attack
    }

    public override void RefreshStat()
    {
        // Comes first because ApplyPassive works out its gains from the origin values set here.
        SetOriginUnitStatInfo();
        foreach (var (index, skill) in monsterAbilityDic) ApplyPassive(PassiveStats.OfMonster(index), skill.SkillValues, $"ability_{index}");
        KeepEffects();
    }

    /// <summary>A skill by its index. Without it the monster does without; that is logged.</summary>
    public bool GetSkillData(int inKey, [NotNullWhen(true)] out MonsterAbilitySet? outData)
    {
        // Skill(int) does the same lookup without a warning, for skills that may well be lacking.
        if (monsterAbilityDic.TryGetValue(inKey, out outData)) return true;
        Log.Warning(NoSkill(inKey));
        return false;
    }

    /// <summary>
    /// Runs at setup and again at each refresh, so an override must stand being repeated.
    /// </summary>
    protected virtual void SetOriginUnitStatInfo()
    {
        statData.SetOrigin(unitLevel, InfoData.AtkValue, InfoData.AtkUpgradePerValue, InfoData.HpValue, InfoData.HpUpgradePerValue);
        statData.attackRangeMax = MONSTER_RANGE_MAX;
        statData.attackRangeOrigin = statData.attackRange = InfoData.AtkRange + 1;
        // Speed and critical chance get only an origin here; their gains are kept by name in
        // separate tables.
        statData.atkSpdOrigin = InfoData.AtkSpeed;
        statData.criProbOriginValue = InfoData.CriProb;
        statData.criOriginValue = statData.criValue = InfoData.CriValue;
        statData.moveSpeedOrigin = statData.moveSpeed = InfoData.MoveSpeed;
        statData.spValue = InfoData.SpValue;
    }

    protected override void OnUnitUpdater() { }

    /// <summary>
    /// Offers all skills with their probabilities, in the order in which they were loaded.
    /// </summary>
    protected override void OnEnterAttack() => RollAttack(monsterAbilityDic.Values.Select(skill => (skill.SkillIndex, skill.SkillProb)));

    protected override void OnEnterDead()
    {
        Plunder();
        if (isBoss)
        {
            Battle.BattleCamera.ShakeCamera();
            Battle.Scene.Vibrate(isHeavy: true);
        }
        Battle.Scene.PlaySFX(isBoss ? "ingame_boss_death" : "ingame_mob_death");
        Battle.Unit.UpdateEnemyUnitCountAction?.Invoke();
    }

    private void ApplyPassive(PassiveStat inStats, int[] inValues, string inName)
    {
        if (inStats == PassiveStat.None || inValues.Length == 0) return;
        // One value serves every stat flagged for the skill. Gains are shares of the origin and do
        // not compound: two passives of a tenth on an attack of 100 add 10 each.
        int value = inValues[0];
        if (inStats.HasFlag(PassiveStat.Hp)) statData.hpValue = statData.HpValue + Ratio.Of(statData.hpOriginValue, value);
        if (inStats.HasFlag(PassiveStat.Attack)) statData.attackValue += Ratio.Of(statData.attackOriginValue, value);
        // TryAdd under the skill's own name keeps a repeated refresh from counting it twice.
        if (inStats.HasFlag(PassiveStat.AttackSpeed)) statData.atkSpdAddValues.TryAdd(inName, statData.atkSpdOrigin * value / Ratio.ONE);
        if (inStats.HasFlag(PassiveStat.Critical)) statData.criProbAddValues.TryAdd(inName, value);
        // Without the cast, integer division would turn any value below Ratio.ONE into 0.
        if (inStats.HasFlag(PassiveStat.Defence)) statData.defWeight = statData.DefWeight + value / (float)Ratio.ONE;
    }

    /// <summary>A modifier of the run: monsters leave coins.</summary>
    private void Plunder()
    {
        if (!Battle.BattleEffect.GetBattleEffect(eBattleEffectType.PLUNDERER, out var plunder)) return;
        int[] values = plunder.TableData.UpgradeValues;
        // The chance is values[0] parts of Ratio.ONE; at 0 no roll succeeds, as rolls start at 0.
        if (Battle.Well512.Next(0, Ratio.ONE) >= values[0]) return;
        Battle.Asset.AddCoin(values[1], 1);
        ShowCoinText(values[1]);
    }
}
