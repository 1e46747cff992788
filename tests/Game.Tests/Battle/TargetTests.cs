/*
 * Checks how FindTargetModule picks units by distance, health, chance, reach and arc, and whom it
 * leaves out. The constructor sets up four monsters at distances 1 to 4 with known health, and
 * tests overwrite positions or health where they need others. Query builds a new search from the
 * origin at each use, and Pick maps a word from the test data to one of its selectors.
 */
using System.Numerics;

namespace Fair.Game.Tests.Battle;

public sealed class TargetTests
{
    private readonly Skirmish skirmish = new();
    private readonly Brute[] units;

    /// <summary>Four monsters in a row; the first two are hurt.</summary>
    public TargetTests()
    {
        (int Hp, int Most)[] health = [(10, 100), (90, 100), (100, 100), (50, 50)];
        units = [.. health.Select((_, i) => skirmish.AddTheirs(i + 1))];
        skirmish.Begin();
        // Health is written after Begin, so whatever the start of the fight does to it cannot
        // change these figures.
        for (int i = 0; i < units.Length; i++) (units[i].statData.currentHp, units[i].statData.hpValue) = health[i];
    }

    /// <summary>
    /// As a property it searches anew on each read, so a unit that was cloaked or moved since the
    /// last pick is seen as it is now.
    /// </summary>
    private FindTargetModule Query => skirmish.Battle.Unit.FindTargets(default, eUnitSide.ENEMY);

    /// <summary>
    /// The health ratios are 0.1, 0.9, 1 and 1. The last two tie for "whole", where the later unit
    /// wins, while "strong" goes by points and takes the 100 of the third.
    /// </summary>
    [Theory]
    [InlineData("near", 0)]
    [InlineData("far", 3)]
    [InlineData("weak", 0)]
    [InlineData("strong", 2)]
    [InlineData("hurt", 0)]
    [InlineData("whole", 3)]
    public void EachSelectorHasItsFavourite(string selector, int expected)
    {
        Assert.Same(units[expected], Pick(selector));
        // Cloaking the favourite must send the same selector to somebody else.
        units[expected].OnActiveBuff(eBuffType.CLOAKING, new UnitBuffData("fog"));
        Assert.NotSame(units[expected], Pick(selector));
    }

    [Theory]
    [InlineData("near", 0)]
    [InlineData("far", 3)]
    [InlineData("weak", 0)]
    [InlineData("strong", 3)]
    public void OfEqualsTheFirstIsNearAndWeakTheLastFarAndStrong(string selector, int expected)
    {
        // With the same place and health for everyone, nothing but the order in the list decides.
        foreach (var unit in units) (unit.Position, unit.statData.currentHp, unit.statData.hpValue) = (new(2, 0), 50, 50);
        Assert.Same(units[expected], Pick(selector));
    }

    [Fact]
    public void ASinglePointDecidesAmongGiants()
    {
        foreach (var unit in units) unit.statData.hpValue = unit.statData.currentHp = 1_000_000_000;
        // Near a billion a float cannot tell neighbouring whole numbers apart. Compared as floats,
        // all four would tie and "weak" would return the first unit instead of the third.
        units[2].statData.currentHp--;
        Assert.Equal((units[2], units[3]), (Pick("weak"), Pick("strong")));
    }

    [Fact]
    public void ChanceTakesOnlyTheLivingAndVisible()
    {
        units[0].statData.currentHp = 0;
        units[1].OnActiveBuff(eBuffType.CLOAKING, new UnitBuffData("fog"));
        // The dead and the cloaked unit drop out, which leaves the third and fourth; the forced 1
        // picks the second of these, counted from 0.
        skirmish.Battle.Well512.Force(1);
        Assert.Same(units[3], Query.RandomTarget(default)!.TargetUnit);
        Assert.Null(skirmish.Battle.Unit.FindTargets(default, eUnitSide.PLAYER).RandomTarget(default));
    }

    /// <summary>All stand 0.4 wide.</summary>
    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(0.6f, 1)]
    [InlineData(2.7f, 3)]
    public void ReachIncludesTheSizeOfTheTarget(float reach, int expected) =>
        Assert.Equal(expected, Query.GetTargetsInDistance(reach, default).Count);

    [Fact]
    public void TheFirstOutOfReachEndsTheList()
    {
        units[0].Position = new(1, 0);
        units[1].Position = new(1.1f, 0);
        // The second unit is large enough to be touched from 1.1 away, but the first, at 1 with
        // its 0.4, is beyond 0.5 and ends the search. Candidates are thus taken by the distance of
        // their centres.
        units[1].Find<CircleBody>()!.Radius = 2;
        Assert.Empty(Query.GetTargetsInDistance(0.5f, default));
    }

    [Theory]
    [InlineData(90, 1)]
    [InlineData(181, 3)]
    public void AnArcOpensToBothSidesOfItsMiddle(float degree, int expected)
    {
        // The four stand at 0, 90, -90 and 180 degrees from the middle of the arc. An arc of 90
        // reaches 45 to each side and holds one; 181 reaches 90.5 and holds three.
        units[0].Position = new(1, 0);
        units[1].Position = new(0, 1);
        units[2].Position = new(0, -1);
        units[3].Position = new(-1, 0);
        Assert.Equal(expected, Query.GetTargetsInArc(2, Vector2.UnitX, degree, default).Count);
    }

    [Fact]
    public void WhoeverIsToBeIgnoredIsNoCandidate()
    {
        var rest = skirmish.Battle.Unit.FindTargets(default, eUnitSide.NONE, [units[0], units[2]]);
        Assert.Equal([units[1], units[3]], rest.Targets.Select(target => target.TargetUnit));
    }

    /// <summary>
    /// A word without a case of its own, here "whole", falls through to the highest health ratio.
    /// Null means that the selector found nobody.
    /// </summary>
    private UnitBase? Pick(string inSelector) => (inSelector switch
    {
        "near" => Query.NearTarget(default),
        "far" => Query.FarTarget(default),
        "weak" => Query.LessHpTarget(default),
        "strong" => Query.MoreHpTarget(default),
        "hurt" => Query.LessHpRatioTarget(default),
        _ => Query.MoreHpRatioTarget(default),
    })?.TargetUnit;
}
