/*
 * Moves a unit by push, jump, dive or teleport and checks where it lands, what may interrupt it
 * and who is told of its end. The constructor puts one of theirs at 0 and begins the fight; xunit
 * builds the class anew for each case, so no movement carries over. A test starts the movement
 * with EnforceAction or ForceAction and then lets time pass by hand.
 */
using System.Numerics;

namespace Fair.Game.Tests.Battle;

public sealed class ForcedTests
{
    private readonly Skirmish skirmish = new();
    private readonly Brute unit;

    public ForcedTests()
    {
        unit = skirmish.AddTheirs(0);
        skirmish.Begin();
    }

    [Theory]
    [InlineData(10)]
    [InlineData(37)]
    [InlineData(240)]
    public void APushCoversItsWayAtAnyFrameRate(int framesPerSecond)
    {
        Assert.True(unit.EnforceAction(eForceActionType.ForcedMove, "", new(3, 1), 0.5f));
        for (int i = 0; i < framesPerSecond; i++)
        {
            skirmish.Stage.Advance(1d / framesPerSecond);
            // The push takes half of the second that passes here. A fifth of the way through the
            // unit must be between both ends: at 10 frames, i = 2 means three frames or 0.3
            // seconds.
            if (i == framesPerSecond / 5) Assert.InRange(unit.X, 0.5, 2.9);
        }
        Assert.Equal(0, Vector2.Distance(new(3, 1), unit.WorldPosition), 1e-4f);
    }

    [Theory]
    [InlineData(eForceActionType.ForceJump, eForceActionType.ForcedMove, false)]
    [InlineData(eForceActionType.ForcedMove, eForceActionType.ForceTeleport, true)]
    [InlineData(eForceActionType.ForceJump, eForceActionType.ForceJump, true)]
    public void AHigherKindInterruptsALowerOne(eForceActionType first, eForceActionType second, bool isAccepted)
    {
        // complete counts the first movement reaching its goal, final its end of either kind. An
        // accepted second movement raises final at once and leaves complete at 0; a refused one
        // lets the first run out, which raises both.
        int complete = 0, final = 0;
        unit.ForceAction(first, "Walk", new(2, 0), 1);
        unit.AddEnforceActionEvent(first, true, () => complete++);
        unit.AddEnforceActionEvent(first, false, () => final++);
        Assert.Equal(isAccepted, unit.ForceAction(second, "Walk", new(4, 0), 0.5f));
        Assert.Equal((0, isAccepted ? 1 : 0), (complete, final));
        skirmish.Run(1.1);
        Assert.Equal((isAccepted ? 0 : 1, 1), (complete, final));
        Assert.Equal(isAccepted ? 4 : 2, unit.X, 0.001f);
    }

    [Theory]
    [InlineData(eForceActionType.ForcedMove, true, true)]
    [InlineData(eForceActionType.ForceJump, false, true)]
    [InlineData(eForceActionType.ForceDive, false, false)]
    [InlineData(eForceActionType.ForceTeleport, false, true)]
    public void AStunComesAtOnceAfterwardsOrNever(eForceActionType type, bool isAtOnce, bool isAfterwards)
    {
        var ours = skirmish.AddOurs(-8);
        // Health enough to outlive the blow, so that the state seen afterwards is not death.
        unit.statData.hpValue = unit.statData.currentHp = 1_000_000;
        unit.ForceAction(type, "Walk", new(2, 0), 0.5f);
        Assert.Equal(isAtOnce, unit.IsTargetAble());
        ours.Strike(unit, hit => (hit.ApplyStatusType, hit.ApplyStatusSec) = (eUnitStatusType.STUN, 2));
        Assert.Equal(isAtOnce, unit.CurrentState == StunState.Instance);
        // This is 0.1 seconds after the movement ends, while a stun of 2 seconds still lasts,
        // whether taken at once or held back.
        skirmish.Run(0.6);
        Assert.Equal(isAfterwards, unit.CurrentState == StunState.Instance);
    }

    [Fact]
    public void AnImmuneUnitStandsFirmButMayJump()
    {
        unit.OnActiveBuff(eBuffType.IMMUNED, new UnitBuffData("bell"));
        Assert.False(unit.EnforceAction(eForceActionType.ForcedMove, "", new(3, 0), 1));
        Assert.True(unit.ForceAction(eForceActionType.ForceJump, "Walk", new(3, 0), 1));
    }

    [Theory]
    [InlineData("end")]
    [InlineData("reset")]
    [InlineData("death")]
    public void AFlightEndsWithTheFight(string how)
    {
        int final = 0;
        unit.ForceAction(eForceActionType.ForceJump, "Walk", new(5, 0), 2);
        unit.AddEnforceActionEvent(eForceActionType.ForceJump, false, () => final++);
        // Switched off by hand, so that the last line can show the ending switch it on again, or
        // the reset after a death.
        unit.shadowTrans.IsActive = false;
        skirmish.Run(0.5);
        if (how == "end") unit.BattleEnd();
        if (how == "reset") unit.BattleReset();
        if (how == "death") unit.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        // The flight had 1.5 seconds left; if it went on, the unit would move during the next two.
        var place = unit.WorldPosition;
        skirmish.Run(2);
        Assert.Equal((1, false, place), (final, unit.ForceActionController.IsEnforceActionApply, unit.WorldPosition));
        if (how == "death") unit.BattleReset();
        Assert.True(unit.shadowTrans.IsActive);
    }

    [Theory]
    [InlineData(eForceActionType.ForceJump)]
    [InlineData(eForceActionType.ForcedMove)]
    public void NobodyIsCarriedOffTheMeadow(eForceActionType type)
    {
        unit.ForceAction(type, "Walk", new(4.9f, 90), 0.5f, 3);
        skirmish.Run(1);
        Assert.InRange(unit.WorldPosition.X, 4, 5.4f);
        Assert.InRange(unit.WorldPosition.Y, 3, 4.5f);
    }

    [Fact]
    public void APauseHoldsAJumpInTheAir()
    {
        unit.ForceAction(eForceActionType.ForceJump, "Walk", new(5, 0), 1);
        skirmish.Run(0.5);
        var place = unit.WorldPosition;
        // Start and goal both lie at y 0, so another y comes from the arc.
        Assert.NotEqual(0, place.Y);
        skirmish.Battle.BattlePause(true);
        skirmish.Run(2);
        Assert.Equal(place, unit.WorldPosition);
        skirmish.Battle.BattlePause(false);
        skirmish.Run(0.6);
        Assert.Equal(new Vector2(5, 0), unit.WorldPosition);
    }
}
