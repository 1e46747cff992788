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

    /// <summary>The waves that the run of each day clears.</summary>
    private static readonly int[] waves = [8, 12, 15, 18, 20, 25, 30];

    private readonly Guest guest = new(1);

    public void Dispose() => guest.Dispose();

    [Fact]
    public void EveryDayEndsWithNothingLeftToDo()
    {
        for (int day = 0; day < waves.Length; day++)
        {
            Come(day);
            guest.Play(new Sprinter(waves[day], fights: day == 0 ? 1 : 0), isWatchingVideo: day % 2 == 1);
            guest.TakeAll();
            Leave(day);
        }
    }

    /// <summary>All runs are played to their end, and whatever stands anywhere is pressed. It takes some minutes: ./test --explicit only</summary>
    [Fact(Explicit = true)]
    public void NothingThatCanBePressedOrBoughtLeadsAstray()
    {
        for (int day = 0; day < waves.Length; day++)
        {
            Come(day);
            for (int i = 0; i < 4; i++)
            {
                guest.Play(new GoodPlayer(), isWatchingVideo: true);
                guest.TakeAll();
            }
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
