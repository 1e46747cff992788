using Fair.Robots;

namespace Fair.Game.Tests.Week;

/// <summary>
/// The first week of a player, through the real screens. Each day he takes what they offer, and then no mark is lit, nothing waits in the dark,
/// and the game knows the same as the server.
/// </summary>
public sealed class WeekTests : IDisposable
{
    /// <summary>After this day, from 0, the game stays open.</summary>
    private const int OPEN_NIGHT = 3;

    /// <summary>In seconds.</summary>
    private const double SITTING = 40 * 60;

    /// <summary>The waves that the run of each day clears.</summary>
    private static readonly int[] waves = [8, 12, 15, 18, 20, 25, 30];

    private readonly Guest guest = new();

    public void Dispose() => guest.Dispose();

    /// <summary>Also for somebody who presses in haste: he never pays for what he has not seen.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryDayEndsWithNothingLeftToDo(bool isHasty)
    {
        guest.IsHasty = isHasty;
        for (int day = 0; day < waves.Length; day++)
        {
            Come(day);
            guest.Play(new Sprinter(waves[day], fights: day == 0 ? 1 : 0), isWatchingVideo: day % 2 == 1);
            guest.TakeAll();
            if (day == waves.Length - 1)
            {
                guest.Choose(Texts.ModeHardShort);
                guest.Play(new Sprinter(3, fights: 0));
                guest.TakeAll();
            }
            Leave(day);
        }
    }

    /// <summary>Each day is a sitting of forty minutes, and whatever stands anywhere is pressed. It takes some minutes: ./test --explicit only</summary>
    [Theory(Explicit = true)]
    [InlineData(true)]
    [InlineData(false)]
    public void NothingThatCanBePressedOrBoughtLeadsAstray(bool isFighting)
    {
        for (int day = 0; day < waves.Length; day++)
        {
            Come(day);
            for (double end = guest.Now + SITTING; guest.Now < end && guest.CanPlay; guest.TakeAll())
                guest.Play(isFighting ? new GoodPlayer() : new Sprinter(waves[day], fights: 0), isWatchingVideo: true);
            if (day is 2 or 6) guest.TakeAll(eInterest.Everything);
            guest.TakeAll(eInterest.Places);
            Leave(day);
        }
    }

    private void Come(int inDay)
    {
        if (inDay != OPEN_NIGHT + 1) guest.Come();
        if (inDay == 0) guest.Learn();
        guest.TakeAll();
    }

    private void Leave(int inDay)
    {
        Assert.Empty(guest.Left());
        Assert.Empty(guest.Faults);
        guest.Days.AssertInStep();
        Assert.Empty(guest.Days.Do(Remains.Find));
        guest.Sleep(isLeavingOpen: inDay == OPEN_NIGHT);
    }
}
