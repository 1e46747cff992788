using System.Numerics;

namespace Fair.Game.Battle.Kinds;

/// <summary>The dawn rooster: its call makes the neighbours on the board fight faster, and a full gauge strikes all around.</summary>
public sealed class Unit_104004 : SkillPointUnitBase
{
    private const float PUNCH_RANGE_DEGREE = 70;
    private const float SCALE_PER_RANGE = 0.4f;

    public Unit_104004() => SpSkill = new(99, 1, SkillForceRelease);

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        StartBuff();
    }

    protected override void AttackDefault()
    {
        if (Skill(11)?.SkillValues is not { } sabres)
        {
            Hit("Effect_Hit");
            return;
        }
        if (Target is not { } target) return;
        float range = sabres.Measure(1);
        attackDamageData.SetDamage(sabres.ShareOf(statData.AttackValue, 0), range);
        Battle.PlaceArc("Effect_104004_0", statData.AttackRange == statData.AttackRangeOrigin ? Front : RightBefore(target), range * SCALE_PER_RANGE, 1, attackDamageData, target, PUNCH_RANGE_DEGREE);
    }

    /// <summary>With longer arms it strikes where the target stands; from the very same place there would be no way to strike.</summary>
    private Vector2 RightBefore(UnitBase inTarget)
    {
        var place = inTarget.WorldPosition;
        return place + Direction.Between(place, WorldPosition) * inTarget.UnitAreaSize;
    }

    private void StartBuff()
    {
        if (Skill(1) is not { } call || Stone is not { } own) return;
        var haste = BuffOf(call);
        haste.Value = call.SkillValues.Share(0);
        PlayerUnitSlot?[] around =
        [
            own.LeftSlot, own.RightSlot, own.BottomSlot, own.UpperSlot, own.UpperLeftSlot, own.UpperRightSlot, own.BottomLeftSlot, own.BottomRightSlot,
        ];
        foreach (var unit in around.SelectMany(UnitsOn)) unit.OnActiveBuff(eBuffType.ATK_SPD_UP, haste);
    }

    private void SkillForceRelease(int[] inValues)
    {
        float range = inValues.Measure(2);
        attackDamageData.SetTotalDamage(inValues.ShareOf(statData.AttackValue, 0), inValues[1], range);
        Battle.PlaceArea("HitEffect_104004_01", WorldPosition, range, 1, attackDamageData);
    }
}
