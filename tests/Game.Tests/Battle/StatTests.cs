/*
 * Checks how UnitStat turns raw fields into the values that are read: limits and sums are applied
 * on the way out, so the raw fields may hold anything.
 */
namespace Fair.Game.Tests.Battle;

public sealed class StatTests
{
    [Fact]
    public void WhateverEffectsWriteTheStatsStayWithinBounds()
    {
        var low = new UnitStat { hpValue = -5, currentHp = -3, defWeight = -0.2f, moveSpeed = 0, spValue = -4, attackRange = 9, attackRangeMax = 0 };
        Assert.Equal((1, 0, 0f, 0.1f, 0, 0f, 0.1f), (low.HpValue, low.CurrentHp, low.DefWeight, low.MoveSpeed, low.SpValue, low.AttackRange, low.AtkSpdValue));
        // The cap on attackRange is the unit's own attackRangeMax, so 40 reads as 30 here and 9
        // reads as 0 above.
        var high = new UnitStat { hpValue = 50, currentHp = 80, defWeight = 1.5f, moveSpeed = 99, spValue = 150, attackRange = 40, attackRangeMax = 30, atkSpdOrigin = 40 };
        Assert.Equal((50, 50, 0.99f, 30f, 100, 30f, 30f), (high.HpValue, high.CurrentHp, high.DefWeight, high.MoveSpeed, high.SpValue, high.AttackRange, high.AtkSpdValue));
    }

    [Fact]
    public void NamedContributionsAddUp()
    {
        var stat = new UnitStat { criProbOriginValue = 500, criProbWeight = 0.5f, atkSpdOrigin = 1.2f };
        stat.criProbAddValues["card"] = 300;
        stat.criProbAddValues["item"] = 200;
        // 500 + 300 + 200 makes 1000, which the weight of 0.5 halves.
        Assert.Equal(500, stat.CriProbValue);
        stat.atkSpdAddValues["card"] = 0.3f;
        Assert.Equal(1.5f, stat.AtkSpdValue, 1e-5f);
        stat.atkSpdAddValues["slow"] = -2;
        // 1.2 + 0.3 - 2 is -0.5, so the lower bound of 0.1 holds after the sum.
        Assert.Equal(0.1f, stat.AtkSpdValue);
    }
}
