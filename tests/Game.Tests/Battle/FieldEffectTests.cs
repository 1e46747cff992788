/*
 * Checks when and whom areas, arcs, beams and meteors strike, and how long effects on a body last.
 * One unit of ours stands with a near and a far enemy, and all are stunned for longer than any
 * test runs, so only the placed effects cost health. Most hits deal one point, which makes the
 * health lost equal to the number of hits. Each test places an effect, lets time run and reads the
 * losses.
 */
using System.Numerics;

namespace Fair.Game.Tests.Battle;

public sealed class FieldEffectTests
{
    private const string AREA = "HitEffect_Explosion";

    private readonly Skirmish skirmish = new();
    private readonly Bruiser ours;
    private readonly Brute near, far;

    public FieldEffectTests()
    {
        ours = skirmish.AddOurs();
        ours.Plain = true;
        (near, far) = (skirmish.AddTheirs(1), skirmish.AddTheirs(5));
        skirmish.Begin();
        foreach (var unit in skirmish.Battle.Unit.SpawnedAllUnits) unit.ChangeState(StunState.Instance, 60);
    }

    private IEnumerable<FieldEffectBase> Burning => skirmish.Battle.EffectViewContainerTrans.Children.OfType<FieldEffectBase>();

    /// <summary>
    /// Four hits in one second fall at 0, 0.25, 0.5 and 0.75, so 0.27 seconds have seen two. The
    /// area itself stays until the full second is over.
    /// </summary>
    [Theory]
    [InlineData(0.1, 1)]
    [InlineData(0.27, 2)]
    [InlineData(0.9, 4)]
    [InlineData(3, 4)]
    public void AnAreaStrikesAtEvenDistances(double inAfter, int inHits)
    {
        skirmish.Battle.PlaceArea(AREA, Vector2.Zero, 1, 1, Hit(1, 4, 2));
        skirmish.Run(inAfter);
        // The radius of 2 reaches the near enemy but not the far one, and our own unit is spared
        // although it stands close.
        Assert.Equal([inHits, 0, 0], new UnitBase[] { near, far, ours }.Select(Lost));
        Assert.Equal(inAfter < 1, Burning.Any());
    }

    [Fact]
    public void WithoutEffectsOnScreenItStrikesAllTheSameAndAPauseStopsIt()
    {
        skirmish.Arena.Scene.SettingVFX = false;
        var area = skirmish.Battle.PlaceArea(AREA, Vector2.Zero, 1, 1, Hit(1, 2, 2))!;
        skirmish.Run(0.1);
        skirmish.Battle.BattlePause(true);
        skirmish.Run(2);
        // Unseen, the area still strikes at once. The second hit, due after half a second, waits
        // through the two paused seconds.
        Assert.Equal((false, 1), (area.IsSeen, Lost(near)));
        skirmish.Battle.BattlePause(false);
        skirmish.Run(1);
        Assert.Equal(2, Lost(near));
    }

    [Fact]
    public void AnAreaWithoutHitsHurtsNobodyAndEnds()
    {
        // With a count of zero there is no interval to strike at, yet the area must still end
        // after its half second.
        skirmish.Battle.PlaceArea(AREA, Vector2.Zero, 1, 0.5f, Hit(1, 0, 2));
        skirmish.Run(1);
        Assert.Equal(0, Lost(near));
        Assert.Empty(Burning);
    }

    [Fact]
    public void ATargetIsHitWhereverItStands()
    {
        // Given a target, the hit needs no range: the far enemy takes all three and the near one
        // none.
        skirmish.Battle.PlaceArea("HitEffect_105212_0", Vector2.Zero, 1, 1, Hit(1, 3), far);
        skirmish.Run(2);
        Assert.Equal((0, 3), (Lost(near), Lost(far)));
    }

    /// <summary>
    /// The arc points at the far enemy, and the near one stands 90 degrees aside. An arc of 90
    /// reaches 45 to each side and misses it, while one of 200 reaches 100 and strikes both for 3.
    /// </summary>
    [Theory]
    [InlineData(90, 3)]
    [InlineData(200, 6)]
    public void AnArcStrikesThoseBeforeIt(float inDegree, int inBoth)
    {
        near.WorldPosition = new Vector2(0, 1);
        far.WorldPosition = new Vector2(1, 0);
        skirmish.Battle.PlaceArc("Effect_104004_0", Vector2.Zero, 1, 1, Hit(3, 1, 2), far, inDegree);
        skirmish.Run(1.5);
        Assert.Equal((3, inBoth), (Lost(far), Lost(near) + Lost(far)));
    }

    [Fact]
    public void TheShockWaveStrikesOnceMoreWhenItBreaks()
    {
        skirmish.Battle.PlaceArea("HitEffect_103001_01", Vector2.Zero, 1, 1, Hit(1, 2, 2));
        skirmish.Run(2);
        // Two hits were asked for, and the third comes from the breaking.
        Assert.Equal(3, Lost(near));
    }

    [Fact]
    public void AMeteorTakesAShareOfEverybodysHealth()
    {
        // Here the damage is a share in ten-thousandths: 2000 takes a fifth of full health,
        // rounded up. With no attacker and no side it strikes friend and foe alike within 1.5 of
        // the landing point.
        var hit = Hit(2000, 1, 1.5f);
        hit.AttackerUnit = null;
        skirmish.Battle.Launch("projectile_be_20032", new Vector2(-3, 4), hit, new Vector2(0.5f, 0), eUnitSide.NONE);
        skirmish.Run(2);
        Assert.Equal((200, 0), (Lost(ours), Lost(far)));
        Assert.Equal((near.StatData.HpValue + 4) / 5, Lost(near));
    }

    [Fact]
    public void TheRepulseBeamStrikesWhoeverTouchesItAfterItHasOpened()
    {
        near.WorldPosition = new Vector2(1, 3);
        skirmish.Battle.PlaceArea("HitEffect_105104_02", Vector2.Zero, 1, 1, Hit(1, 4))!.LookAt(far.WorldPosition);
        skirmish.Run(0.45);
        Assert.Equal(0, Lost(far));
        skirmish.Run(0.6);
        // Stepping into the beam late, the near enemy gets only the hits still to come, while the
        // far one gets all four. Who is struck is thus decided at each hit.
        near.WorldPosition = new Vector2(3, 0.2f);
        skirmish.Run(2);
        Assert.Equal(4, Lost(far));
        Assert.InRange(Lost(near), 1, 2);
        Assert.Empty(Burning);
    }

    [Theory]
    [InlineData(eBodyEffectType.STUN, false)]
    [InlineData(eBodyEffectType.SMOKE, true)]
    public void AResetLeavesOnlyTheSmoke(eBodyEffectType inType, bool isLeft)
    {
        var effects = new BodyEffectController();
        Assert.True(effects.ActivateEffect(inType));
        effects.ResetAllEffect();
        Assert.Equal(isLeft, effects.IsShown(inType));
        // The first call succeeds only if the effect outlived the reset, and the second finds
        // nothing in either case.
        Assert.Equal(isLeft, effects.DeActivateEffect(inType));
        Assert.False(effects.DeActivateEffect(inType));
    }

    [Fact]
    public void ABodyEffectGoesWhenTheShorterTimeIsOver()
    {
        const eBodyEffectType AURA = eBodyEffectType.ATK_UP;
        var effects = ours.bodyEffectController;
        effects.ActivateEffect(AURA);
        // Of the four calls only the one-second limit counts: neither the longer time nor a call
        // without one extends it. The three paused seconds do not count either, so it shows at 0.9
        // and is gone at 1.1.
        effects.ActivateEffect(AURA, 1);
        effects.ActivateEffect(AURA, 5);
        effects.ActivateEffect(AURA);
        skirmish.Battle.BattlePause(true);
        skirmish.Run(3);
        Assert.True(effects.IsShown(AURA));
        skirmish.Battle.BattlePause(false);
        skirmish.Run(0.9);
        Assert.True(effects.IsShown(AURA));
        skirmish.Arena.Scene.SettingVFX = false;
        // With effects switched off a new one is refused, while the one already showing still runs
        // out on time.
        Assert.False(effects.ActivateEffect(eBodyEffectType.TAUNT, 1));
        skirmish.Run(0.2);
        Assert.False(effects.IsShown(AURA) || effects.IsShown(eBodyEffectType.TAUNT));
    }

    private static int Lost(UnitBase inUnit) => inUnit.StatData.HpValue - inUnit.StatData.CurrentHp;

    private UnitDamageData Hit(int inDamage, int inCount, float inRange = 0)
    {
        var hit = new UnitDamageData(true);
        hit.Ready(ours, true);
        hit.SetDamage(inDamage, inCount, inRange);
        return hit;
    }
}
