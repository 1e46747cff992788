/*
 * Keeps the running rotating events in one DbRotateEvent, keyed by kind, and swaps it whole when
 * ConvertFromServer brings a new state. The asynchronous getters go through RefreshAll, which
 * moves the race on and asks the server once an event has ended, and only then read the
 * dictionary; the setters change the object they get that way. The Current properties read the
 * same dictionary without asking. CreateNewEvent puts in an event made on this machine, and
 * SPlayerPrefs remembers which events have already invited the player.
 */
using System.Globalization;

namespace Fair.Game.Player;

public sealed class ContentsPartRotateEvent(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartRotateEvent
{
    /// <summary>
    /// CreateNewEvent indexes this by kind, so a kind that it can create needs an entry here, or
    /// the lookup throws after the event is stored.
    /// </summary>
    private static readonly Dictionary<eRotateOutGameType, PlayerPrefDefines> invitations = new()
    {
        [eRotateOutGameType.LUCKY_RUN] = PlayerPrefDefines.LUCKY_RUN_INVITE,
        [eRotateOutGameType.SPIN_WHEEL] = PlayerPrefDefines.SPIN_WHEEL_INVITE,
    };

    private const string NO_WHEEL = "가져온 IUserSpinWheelData를 SpinWheelData로 변경할 수 없었습니다";

    /// <summary>
    /// A refresh may put another object here, so read the field again after an await instead of
    /// keeping an entry from before it.
    /// </summary>
    private DbRotateEvent events = new();
    private LuckyRun? race;

    public override bool isContentsOpen => events.isContentsOpen;

    public override bool UpdateContentsOpen() => events.isContentsOpen = true;

    public int GetTavoraCount => events.tavoraCount;

    public IUserLuckyRunData? CurrentLuckyRun => Current(eRotateOutGameType.LUCKY_RUN) as UserLuckyRunData;

    public IUserSpinWheelData? CurrentSpinWheel => Current(eRotateOutGameType.SPIN_WHEEL) as SpinWheelData;

    /// <summary>
    /// Built at the first use, so the table need not be loaded yet when this part is constructed.
    /// </summary>
    private LuckyRun Race => race ??= new LuckyRun(TableLoader.Table);

    public void ConvertFromServer(DbRotateEvent inEvents)
    {
        events = inEvents;
        Advance();
        // A kind without an entry gets the default time, which lies in the past, so Invite
        // withdraws its invitation.
        foreach (var (kind, invitation) in invitations)
            Invite(invitation.ToString(), events.rotateEventData.GetValueOrDefault(kind)?.targetTime ?? default);
    }

    public async Task RefreshAll()
    {
        // Nothing is thrown here: callers such as GetRotateEventData go on and read the events as
        // they stand.
        if (!Hub.IsLoaded)
        {
            Log.Error("로테이션 이벤트 데이터가 비어있습니다 !");
            return;
        }
        Advance();
        // One ended event is enough to ask for the whole set. When the fetch brings nothing, the
        // ended entry stays, so the next call asks again.
        bool hasEnded = events.rotateEventData.Values.Any(static data => data.targetTime <= TimeStandard.Utc);
        if (hasEnded && await Fetch() is { } next) ConvertFromServer(next);
    }

    public async Task AwaitCheckNewEvent()
    {
        if (isContentsOpen && events.rotateEventData.Count == 0 && await Fetch() is { } next) ConvertFromServer(next);
    }

    public void CreateNewEvent(eRotateOutGameType inType)
    {
        if (events.rotateEventData.ContainsKey(inType))
        {
            Log.Error($"{inType}은 이미 등록된 이벤트입니다");
            return;
        }
        // With NONE, the rows of kinds already present drop out: while LUCKY_RUN is on, only rows
        // of other kinds remain to draw from.
        var system = TableLoader.Table.RotateOutGameSystem.Values
            .Where(row => inType == eRotateOutGameType.NONE ? !events.rotateEventData.ContainsKey(row.SystemType) : row.SystemType == inType).ToList();
        if (system.Count == 0)
        {
            Log.Error($"{inType}에 맞는 데이터가 테이블에 없습니다");
            return;
        }
        var luck = Luck.Well512;
        // The row serves only to name the kind. A given kind takes the first match, since all
        // matches carry the same SystemType.
        var kind = system[inType == eRotateOutGameType.NONE ? (int)luck.Next(0, system.Count) : 0].SystemType;
        CommonRotateEventData? created = kind switch
        {
            eRotateOutGameType.LUCKY_RUN => Race.Begin(TimeStandard.Utc, Hub.Account.Data.AccountData.UserLevel, luck),
            eRotateOutGameType.SPIN_WHEEL => SpinWheel.Begin(TableLoader.Table, TimeStandard.Utc),
            _ => null,
        };
        if (created == null) return;
        events.rotateEventData[kind] = created;
        if (kind == eRotateOutGameType.SPIN_WHEEL) events.tavoraCount++;
        Invite(invitations[kind].ToString(), created.targetTime);
        // Not awaited. The part before the first await still runs at once, so a new race is
        // advanced before this method returns.
        RefreshAll().Forget("the events");
    }

    public async Task<CommonRotateEventData?> GetRotateEventData(eRotateOutGameType inType)
    {
        await RefreshAll();
        // Read after the refresh, because that may have replaced the dictionary.
        return events.rotateEventData.GetValueOrDefault(inType);
    }

    public async Task<IUserLuckyRunData?> GetLuckyRunData() => await GetRace();

    public async Task SetLuckyRunMyWave(int inWave)
    {
        if (await GetRace() is { } run) Race.AddMyWaves(run, inWave);
        else Log.Warning("가져온 IUserLuckyRunData를 LuckyRunData로 변경할 수 없었습니다");
    }

    public async Task SetLuckyRunRewarded()
    {
        // Needs both a race and the player's own entry in it; without either, nothing happens and
        // nothing is logged.
        if (await GetRace() is { MyData: { } me }) me.IsRewarded = true;
    }

    public async Task<IUserSpinWheelData?> GetSpinWheelData() => await GetWheel();

    public async Task AddSpinWheelPoint(int inPoint)
    {
        if (await GetWheel() is { } wheel) wheel.spinPoint = Sum(wheel.spinPoint, inPoint);
        else Log.Warning(NO_WHEEL);
    }

    public async Task AddGaugePoint(int inPoint)
    {
        if (await GetWheel() is { } wheel) wheel.gaugePoint = Sum(wheel.gaugePoint, inPoint);
        else Log.Warning(NO_WHEEL);
    }

    public async Task<bool> SetSpinWheelRewarded(int inLevel)
    {
        var tiers = TableLoader.Table.SpinWheelReward.Values;
        // Max throws on an empty sequence, so the reward table must have at least one row.
        int highest = tiers.Max(static tier => tier.Id);
        var wheel = await GetWheel();
        if (wheel == null) Log.Error(NO_WHEEL);
        else if (inLevel > highest) Log.Error($"돌림판 최대 보상 Id값은 {highest}이기 때문에 {inLevel} 값으로븐 보상 받을 수 없습니다.");
        // With tier 3 taken last and 10 the highest, 3 is refused silently and 11 with an error,
        // while 5 passes and covers 4 as well.
        if (wheel == null || inLevel > highest || inLevel <= wheel.lastRewardedId) return false;
        // Must come before lastRewardedId moves, as the gauge is worked out from the old and the
        // new tier together.
        wheel.gaugePoint = SpinWheel.GaugeAfter(tiers, wheel.lastRewardedId, inLevel, wheel.gaugePoint);
        wheel.lastRewardedId = inLevel;
        return true;
    }

    /// <summary>
    /// Starts from the wheel's last rewarded tier, so ask before SetSpinWheelRewarded moves it. Zip
    /// pairs each reward type with the value at the same index and drops whatever has no partner.
    /// </summary>
    public IReadOnlyList<AssetRewardLocalData> PrizesOf(IUserSpinWheelData inWheel, int inWon) =>
        SpinWheel.Covered(TableLoader.Table.SpinWheelReward.Values, inWheel.LastRewardedId, inWheel.GaugePoint + inWon)
            .SelectMany(static tier => tier.RewardTypes.Zip(tier.RewardValues)).Together();

    /// <summary>An event that this machine has not seen invites the player, until it is over. Events are told apart by their ends.</summary>
    private static void Invite(string inInvitation, DateTime inEnd)
    {
        // Only the invitation goes; the remembered end stays, and an event with another end still
        // invites.
        if (inEnd <= TimeStandard.Utc)
        {
            SPlayerPrefs.DeleteKey(inInvitation);
            return;
        }
        string end = inEnd.Ticks.ToString(CultureInfo.InvariantCulture);
        // An invitation that was cleared elsewhere is not raised again for the same end. If ticks
        // 500 are remembered, an event ending at 500 stays quiet and one ending at 900 invites.
        if (SPlayerPrefs.GetString(inInvitation + "_SEEN") == end) return;
        SPlayerPrefs.SetString(inInvitation + "_SEEN", end);
        SPlayerPrefs.SetInt(inInvitation, 1);
    }

    /// <summary>
    /// Null stands for a refused request as well as for a reply without data; callers then keep the
    /// events they have.
    /// </summary>
    private static async Task<DbRotateEvent?> Fetch()
    {
        var reply = await RotateEventService.RefreshAll(new RotateEvent_RefreshAll());
        if (reply.code == 0 && reply.GetData()?.serverData is { } next) return ContentsPartSystem.ConvertToDbRotateEvent(next);
        Log.Error(reply.code == 0 ? "ServerData is null" : "获取信息错误");
        return null;
    }

    /// <summary>Lets the others of the race run up to now.</summary>
    private void Advance()
    {
        if (events.rotateEventData.GetValueOrDefault(eRotateOutGameType.LUCKY_RUN) is not UserLuckyRunData { allUserData: { } runners } run) return;
        var before = run.lastUpdatedTime;
        Race.UpdateLuckyRunAIData(run, TimeStandard.Utc);
        // If the race did not move, the check below is skipped, so a missing row is not logged
        // again at every refresh.
        if (run.lastUpdatedTime == before) return;
        // Only reports computer runners with a negative ConfirmRank and no table row; they stay in
        // the race.
        foreach (var lost in runners.Where(static one => one is { AIType: not eDummyAIType.PLAYER, ConfirmRank: < 0 } && TableLoader.Table.LuckyRunAiInfo.GetData(one.TableId) == null))
            Log.Error($"{lost.TableId}에 해당하는 테이블 Id가 LuckyRunAiInfo 테이블에 없습니다");
    }

    /// <summary>
    /// Adds as long and clamps, so int.MaxValue plus 1 stays at int.MaxValue instead of wrapping to
    /// a negative number.
    /// </summary>
    private static int Sum(int inHave, int inMore) => (int)Math.Clamp((long)inHave + inMore, int.MinValue, int.MaxValue);

    /// <summary>
    /// At the exact end an event is already over, which matches the comparison in RefreshAll.
    /// </summary>
    private CommonRotateEventData? Current(eRotateOutGameType inType) =>
        events.rotateEventData.GetValueOrDefault(inType) is { } data && data.targetTime > TimeStandard.Utc ? data : null;

    private async Task<UserLuckyRunData?> GetRace() => await GetRotateEventData(eRotateOutGameType.LUCKY_RUN) as UserLuckyRunData;

    private async Task<SpinWheelData?> GetWheel() => await GetRotateEventData(eRotateOutGameType.SPIN_WHEEL) as SpinWheelData;
}
