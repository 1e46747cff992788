using Fair.Protocol;
using Fair.Rules;
using Fair.Rules.Records;

namespace Fair.Server;

/// <summary>
/// A machine's clock that was ahead once and is set right leaves times behind that lie far away. Things would stay shut until then,
/// so they begin anew from now.
/// </summary>
internal static class ClockSetRight
{
    private const long WEEK_SECONDS = 7 * FairClock.DAY_SECONDS;

    public static void Mend(Turn inTurn)
    {
        var (role, clock) = (inTurn.Role, inTurn.Clock);
        NotAfter(ref role.asset.staminaChargeTimeTicks, clock.Seconds);
        if (role.lastResetTime <= clock.Today) return;

        role.lastResetTime = 0; // The day begins again
        NotAfter(ref role.account.createTime, clock.Milliseconds);
        NotAfter(ref role.artifact.adCompleteTicks, clock.Seconds);
        NotAfter(ref role.ranking.conquerorRanking.lastConquerorRankDate, (clock.ThisWeek + WEEK_SECONDS) * 1000);
        foreach (var offer in role.triggerProduct.triggerProducts) NotAfter(ref offer.targetTimeTick, clock.Seconds + Offers.OPEN_SECONDS);
        foreach (var record in role.subscribe.userSubscribeRecords) Mend(record, clock);
        if (FairEvents.Find<UserLuckyRunData>(role) is { } race)
        {
            if (race.lastUpdatedTime > clock.Utc) race.lastUpdatedTime = clock.Utc;
            Mend(race, inTurn);
        }
        if (FairEvents.Find<SpinWheelData>(role) is { } wheel) Mend(wheel, inTurn);
    }

    private static void Mend(CommonRotateEventData inEvent, Turn inTurn)
    {
        var end = inTurn.Clock.Utc.AddHours(inTurn.Tables.RotateOutGameSystem.Values.First(row => row.SystemType == inEvent.outGameType).CoolTime);
        if (inEvent.targetTime > end) inEvent.targetTime = end;
        FairEvents.Keep(inTurn.Role, inEvent);
    }

    /// <summary>
    /// The end stays as it is, since the clock may be wrong only now. Another claim is possible today, but none is forgotten:
    /// there are as many as days were bought.
    /// </summary>
    private static void Mend(GDUserSubscribeRecordData inRecord, FairClock inClock) =>
        inRecord.getRewardTickList = [.. inRecord.getRewardTickList.Select(claim => claim > inClock.Seconds ? inClock.Today - 1 : claim).Order()];

    private static void NotAfter(ref long ioTime, long inLatest) => ioTime = Math.Min(ioTime, inLatest);
}
