using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Battle.Units;

// A kind says what its plain attack is, and what each of its skills does.
public abstract partial class PlayerUnitBase
{
    private const int COUNTED_CLIP = 1;

    /// <summary>Plain attacks since the last counted skill.</summary>
    protected int attackCount { get; set; }

    /// <summary>What each clip but the plain one does, from 1 for "Skill_1" on, with the values of the skill of that number.</summary>
    protected Dictionary<int, Action<int[]>> Skills { get; } = [];

    /// <summary>A skill that comes with every so many attacks, as its first value says, in the clip "Skill_1".</summary>
    protected virtual UnitAbilitySet? CountedSkill => null;

    /// <summary>The stone it stands on.</summary>
    public PlayerUnitSlot? Stone => Battle.PlayerSpawnSlotList.Find(stone => stone.SlotId == Battle.Slot.GetUnitSlotId(spawnId));

    /// <summary>A skill that it may still lack.</summary>
    protected UnitAbilitySet? Skill(int inIndex) => abilityData.activeAbilityDic.GetValueOrDefault(inIndex);

    /// <summary>A skill that it should have. Without it the unit does without; that is logged.</summary>
    public bool GetSkillData(int inKey, [NotNullWhen(true)] out UnitAbilitySet? outData)
    {
        if (abilityData.activeAbilityDic.TryGetValue(inKey, out outData)) return true;
        Log.Warning(NoSkill(inKey));
        return false;
    }

    /// <summary>Everybody on a neighbour's stone.</summary>
    public static IEnumerable<PlayerUnitBase> UnitsOn(PlayerUnitSlot? inStone)
    {
        if (inStone == null) yield break;
        foreach (int id in Battle.Slot.GetPlayerSlotData(inStone.SlotId)?.InUnitSpawnIdList ?? [])
            if (Battle.Unit.GetSpawnedPlayerUnit(id) is { } unit) yield return unit;
    }

    /// <summary>Rolls which skill the attack uses, if any; a counted one comes when it is due.</summary>
    protected override void OnEnterAttack()
    {
        if (CountedSkill is { } counted && attackCount >= counted.SkillValues[0] - 1) ForceEnterAttack(ANIMATION_NAME_SKILL_01);
        else RollAttack(abilityData.activeAbilityDic.Values.Select(skill => (skill.SkillIndex, skill.SkillProb)), Artifacts.SkillProbBonus);
    }

    /// <summary>Forgets what it counted: at the start of its life, and of each wave.</summary>
    protected virtual void StartAnew() => attackCount = 0;

    protected override void OnAttack(int inAttackId)
    {
        attackDamageData.Init();
        bool isSkill = Skills.TryGetValue(inAttackId, out var strike);
        attackDamageData.Ready(this, isSkill);
        if (!isSkill)
        {
            attackCount++;
            AttackDefault();
            return;
        }
        bool isCounted = inAttackId == COUNTED_CLIP && CountedSkill != null;
        if (isCounted) attackCount = 0;
        var skill = isCounted ? CountedSkill : GetSkillData(inAttackId, out var known) ? known : null;
        if (skill != null) strike!(skill.SkillValues);
    }

    protected virtual void AttackDefault() { }

    /// <summary>Something good that this skill of its gives; several units with the same skill add up.</summary>
    protected UnitBuffData BuffOf(UnitAbilitySet inSkill, float inSeconds = 0)
    {
        var buff = new UnitBuffData($"{spawnId}{inSkill.Id}");
        buff.SetActiveSec(inSeconds);
        return buff;
    }

    /// <summary>Tells that it uses a skill, if that has no gauge to tell it.</summary>
    protected void Announce(UnitAbilitySet inSkill) => Battle.Scene.PlayerSkillLogInBattle(UnitId, inSkill.SkillIndex);

    /// <summary>Nobody can choose it for a while.</summary>
    protected void Vanish(UnitAbilitySet inSkill, float inSeconds)
    {
        OnActiveBuff(eBuffType.CLOAKING, BuffOf(inSkill, inSeconds));
        Announce(inSkill);
    }
}
