/*
 * Checks how projectiles fly, strike and vanish, by the health their targets lose and by what is
 * left in the effect container. A test places its targets through Begin, which starts the fight
 * and stuns everybody, then launches with damage made by Hit and steps time by hand with Run.
 * Since no unit acts on its own, lost health can be put down to the projectile. Sounds are
 * gathered from the constructor on, so that a missing one can be checked too.
 */
using System.Numerics;

namespace Fair.Game.Tests.Battle;

public sealed class ProjectileTests
{
    private const string ARROW = "projectile_102001", BULLET = "projectile_bullet_1", CHAIN = "projectile_103001", BOMB = "projectile_bomb_1";

    private readonly Skirmish skirmish = new();
    private readonly Bruiser ours;
    private readonly List<string> sounds = [];

    public ProjectileTests()
    {
        ours = skirmish.AddOurs();
        ours.Plain = true;
        skirmish.Arena.Scene.SoundPlayed += sounds.Add;
    }

    /// <summary>
    /// The shooter stands at (0, 0), so these are flights to the sides, straight up and down, and
    /// of no length at all, where there is no direction to reckon with.
    /// </summary>
    [Theory]
    [InlineData(ARROW, 3, 1)]
    [InlineData(ARROW, -3, -1)]
    [InlineData(ARROW, 0, 3)]
    [InlineData(ARROW, 0, -3)]
    [InlineData(ARROW, 0, 0)]
    [InlineData(BULLET, -2, 2)]
    [InlineData(BULLET, 0, 3)]
    [InlineData(BULLET, 0, 0)]
    [InlineData(CHAIN, 0, 3)]
    public void ItArrivesWhereverTheTargetStands(string inName, float inX, float inY)
    {
        var target = Begin((inX, inY))[0];
        skirmish.Battle.Launch(inName, ours.WorldPosition, Hit(), target);
        skirmish.Run(0.6);
        Assert.Equal(7, Lost(target));
        skirmish.Run(0.6);
        Assert.Empty(Flying);
    }

    [Fact]
    public void ItFollowsATargetThatRunsAndFliesHighOnTheWay()
    {
        var target = Begin((4, 0))[0];
        skirmish.Battle.Launch("projectile_201003", ours.WorldPosition, Hit(), target);
        float highest = 0;
        for (int i = 0; i < 40; i++)
        {
            target.WorldPosition += new Vector2(0, 0.05f);
            skirmish.Run(Skirmish.FRAME);
            // Halfway along, a straight line to the target would be at half the target's height,
            // so what is left after taking that off is roughly the height of the arc.
            if (Flying.FirstOrDefault() is { } flying) highest = Math.Max(highest, flying.WorldPosition.Y - target.WorldPosition.Y / 2);
        }
        Assert.Equal(7, Lost(target));
        Assert.InRange(highest, 0.7f, 1.8f);
    }

    [Fact]
    public void WhoeverIsLostOnTheWayIsNotHitAndNothingIsHeard()
    {
        var target = Begin((4, 0))[0];
        skirmish.Battle.Launch(BULLET, ours.WorldPosition, Hit(), target);
        // Six frames, short enough that the bullet is still on its way when the target vanishes.
        skirmish.Run(0.1);
        target.OnActiveBuff(eBuffType.CLOAKING, new UnitBuffData("veil"));
        skirmish.Run(1);
        Assert.Equal(0, Lost(target));
        Assert.Empty(Flying);
        Assert.DoesNotContain(sounds, sound => sound.StartsWith("ingame_units_gun_hit", StringComparison.Ordinal));
    }

    [Fact]
    public void APauseHoldsItInTheAir()
    {
        var target = Begin((4, 0))[0];
        skirmish.Battle.Launch(BULLET, ours.WorldPosition, Hit(), target);
        skirmish.Run(0.1);
        skirmish.Battle.BattlePause(true);
        var place = Flying.Single().WorldPosition;
        // Far longer than the whole flight takes, so a bullet that ignored the pause would have
        // landed.
        skirmish.Run(2);
        Assert.Equal(place, Flying.Single().WorldPosition);
        skirmish.Battle.BattlePause(false);
        skirmish.Run(1);
        Assert.Equal(7, Lost(target));
    }

    [Fact]
    public void AChainSkipsThoseWhoCannotBeHitAndLeavesItsListAlone()
    {
        var targets = Begin((2, 0), (3, 0), (4, 0));
        targets[1].OnActiveBuff(eBuffType.CLOAKING, new UnitBuffData("veil"));
        List<UnitBase> chain = [.. targets];
        skirmish.Battle.LaunchBeam(CHAIN, ours.WorldPosition, Hit(), chain);
        // A beam strikes within the launch itself: no time has been run yet.
        Assert.Equal([7, 0, 7], targets.Select(Lost));
        skirmish.Run(1);
        // Another launch of the same kind, with a target of its own, must not reach into the list
        // handed over before.
        skirmish.Battle.Launch(CHAIN, ours.WorldPosition, Hit(), targets[0]);
        Assert.Equal(3, chain.Count);
    }

    /// <summary>The wave's end takes a fading beam back; what is launched with it next stays as long as any other.</summary>
    [Fact]
    public void ABeamLaunchedAnewIsNotTakenBackByItsFormerLife()
    {
        var target = Begin((2, 0))[0];
        skirmish.Battle.Launch(CHAIN, ours.WorldPosition, Hit(100_000), target);
        skirmish.Run(0.2);
        skirmish.Battle.ClearEffect();
        // Begin has already run, so the newcomer must be started by hand; nothing stuns it either.
        var next = skirmish.AddTheirs(3);
        next.SetStartBattle();
        next.StartBattleSimulation();
        skirmish.Battle.Launch(CHAIN, ours.WorldPosition, Hit(), next);
        skirmish.Run(0.2);
        Assert.Single(Flying);
    }

    [Fact]
    public void ABombAtAPlaceStrikesThatSideWithinItsRange()
    {
        var targets = Begin((3, 0), (3.5f, 0), (6, 0));
        skirmish.Battle.Launch(BOMB, ours.WorldPosition, Hit(inRange: 1), new Vector2(3, 0), eUnitSide.ENEMY);
        skirmish.Run(1);
        // The distances from the place are 0, 0.5 and 3, against a range of 1.
        Assert.Equal([7, 7, 0], targets.Select(Lost));
        Assert.Equal(0, Lost(ours));
    }

    [Fact]
    public void TheDragonsBreathLeavesEmbersEvenWhenItsTargetIsGone()
    {
        var targets = Begin((3, 0), (1.5f, 0));
        var breath = skirmish.Battle.Load<Projectile10510601>("projectile_10510601", ours.WorldPosition, Hit())!;
        // Three strikes of 2 make the 6 expected below for the one standing halfway; the breath's
        // own 7 must not show up on either target.
        var embers = Hit(2, 3, 1);
        breath.SetEmberDamage(embers);
        embers.Init();
        breath.SetTarget(targets[0]);
        skirmish.Run(0.1);
        targets[0].OnActiveBuff(eBuffType.CLOAKING, new UnitBuffData("veil"));
        skirmish.Run(4);
        Assert.Equal([0, 6], targets.Select(Lost));
    }

    /// <summary>
    /// Looks into the container anew at every read, so it shows the present moment and not the one
    /// of an earlier read.
    /// </summary>
    private IEnumerable<ProjectileBase> Flying => skirmish.Battle.EffectViewContainerTrans.Children.OfType<ProjectileBase>();

    private static int Lost(UnitBase inUnit) => inUnit.StatData.HpValue - inUnit.StatData.CurrentHp;

    private Brute[] Begin(params (float X, float Y)[] inPlaces)
    {
        Brute[] targets = [.. inPlaces.Select(place => skirmish.AddTheirs(place.X, place.Y))];
        skirmish.Begin();
        // Our own unit is stunned as well, or its blows would mix with the projectile's damage.
        // The 60 seconds must outlast whatever a test runs.
        foreach (var unit in skirmish.Battle.Unit.SpawnedAllUnits) unit.ChangeState(StunState.Instance, 60);
        return targets;
    }

    private UnitDamageData Hit(int inDamage = 7, int inCount = 1, float inRange = 0)
    {
        var hit = new UnitDamageData(true);
        hit.Ready(ours, true);
        hit.SetDamage(inDamage, inCount, inRange);
        return hit;
    }
}
