using System.Globalization;

namespace Fair.Game.Player;

public sealed class ContentsPartRotateEvent(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartRotateEvent
{
    private static readonly Dictionary<eRotateOutGameType, PlayerPrefDefines> invitations = new()
    {
        [eRotateOutGameType.LUCKY_RUN] = PlayerPrefDefines.LUCKY_RUN_INVITE,
        [eRotateOutGameType.SPIN_WHEEL] = PlayerPrefDefines.SPIN_WHEEL_INVITE,
    };

    private DbRotateEvent events = new();
    private LuckyRun? race;

    public override bool isContentsOpen => events.isContentsOpen;

    public override bool UpdateContentsOpen() => events.isContentsOpen = true;

    public int GetTavoraCount => events.tavoraCount;

    public IUserLuckyRunData? CurrentLuckyRun => Current(eRotateOutGameType.LUCKY_RUN) as UserLuckyRunData;

    public IUserSpinWheelData? CurrentSpinWheel => Current(eRotateOutGameType.SPIN_WHEEL) as SpinWheelData;

    private LuckyRun Race => race ??= new LuckyRun(TableLoader.Table);

    public void ConvertFromServer(DbRotateEvent inEvents)
    {
        events = inEvents;
        if (events.rotateEventData.GetValueOrDefault(eRotateOutGameType.LUCKY_RUN) is UserLuckyRunData run) Race.Advance(run, TimeStandard.Utc);
        foreach (var (kind, invitation) in invitations)
            Invite(invitation.ToString(), events.rotateEventData.GetValueOrDefault(kind)?.targetTime ?? default);
    }

    public async Task RefreshAll()
    {
        if (events.rotateEventData.GetValueOrDefault(eRotateOutGameType.LUCKY_RUN) is UserLuckyRunData run) Race.Advance(run, TimeStandard.Utc);
        bool hasEnded = events.rotateEventData.Values.Any(static data => data.targetTime <= TimeStandard.Utc);
        if (hasEnded && await Fetch() is { } next) ConvertFromServer(next);
    }

    public async Task AwaitCheckNewEvent()
    {
        if (isContentsOpen && events.rotateEventData.Count == 0 && await Fetch() is { } next) ConvertFromServer(next);
    }

    public void CreateNewEvent(eRotateOutGameType inType)
    {
        var system = TableLoader.Table.RotateOutGameSystem.Values.Where(row => !events.rotateEventData.ContainsKey(row.SystemType)
            && (inType == eRotateOutGameType.NONE || inType == row.SystemType)).ToList();
        if (system.Count == 0) return;
        var luck = Luck.Well512;
        var kind = system[inType == eRotateOutGameType.NONE ? (int)luck.Next(0, system.Count) : 0].SystemType;
        CommonRotateEventData? created = kind == eRotateOutGameType.LUCKY_RUN
            ? Race.Begin(TimeStandard.Utc, Hub.Account.Data.AccountData.UserLevel, luck)
            : SpinWheel.Begin(TableLoader.Table, TimeStandard.Utc);
        if (created == null) return;
        events.rotateEventData[kind] = created;
        if (kind == eRotateOutGameType.SPIN_WHEEL) events.tavoraCount++;
        Invite(invitations[kind].ToString(), created.targetTime);
    }

    public async Task<CommonRotateEventData?> GetRotateEventData(eRotateOutGameType inType)
    {
        await RefreshAll();
        return events.rotateEventData.GetValueOrDefault(inType);
    }

    public async Task<IUserLuckyRunData?> GetLuckyRunData() => await GetRace();

    public async Task SetLuckyRunMyWave(int inWave)
    {
        if (await GetRace() is { } run) Race.AddMyWaves(run, inWave);
    }

    public async Task SetLuckyRunRewarded()
    {
        if (await GetRace() is { MyData: { } me }) me.IsRewarded = true;
    }

    public async Task<IUserSpinWheelData?> GetSpinWheelData() => await GetWheel();

    public async Task AddSpinWheelPoint(int inPoint)
    {
        if (await GetWheel() is { } wheel) wheel.spinPoint = Sum(wheel.spinPoint, inPoint);
    }

    public async Task AddGaugePoint(int inPoint)
    {
        if (await GetWheel() is { } wheel) wheel.gaugePoint = Sum(wheel.gaugePoint, inPoint);
    }

    public async Task<bool> SetSpinWheelRewarded(int inLevel)
    {
        var tiers = TableLoader.Table.SpinWheelReward.Values;
        if (await GetWheel() is not { } wheel || inLevel <= wheel.lastRewardedId || inLevel > tiers.Max(static tier => tier.Id)) return false;
        wheel.gaugePoint = SpinWheel.GaugeAfter(tiers, wheel.lastRewardedId, inLevel, wheel.gaugePoint);
        wheel.lastRewardedId = inLevel;
        return true;
    }

    public IReadOnlyList<AssetRewardLocalData> PrizesOf(IUserSpinWheelData inWheel, int inWon) =>
        SpinWheel.Covered(TableLoader.Table.SpinWheelReward.Values, inWheel.LastRewardedId, inWheel.GaugePoint + inWon)
            .SelectMany(static tier => tier.RewardTypes.Zip(tier.RewardValues)).Together();

    /// <summary>An event that this machine has not seen invites the player, until it is over. Events are told apart by their ends.</summary>
    private static void Invite(string inInvitation, DateTime inEnd)
    {
        if (inEnd <= TimeStandard.Utc)
        {
            SPlayerPrefs.DeleteKey(inInvitation);
            return;
        }
        string end = inEnd.Ticks.ToString(CultureInfo.InvariantCulture);
        if (SPlayerPrefs.GetString(inInvitation + "_SEEN") == end) return;
        SPlayerPrefs.SetString(inInvitation + "_SEEN", end);
        SPlayerPrefs.SetInt(inInvitation, 1);
    }

    private static async Task<DbRotateEvent?> Fetch()
    {
        var reply = await RotateEventService.RefreshAll(new RotateEvent_RefreshAll());
        if (reply.code == 0 && reply.GetData()?.serverData is { } next) return ContentsPartSystem.ConvertToDbRotateEvent(next);
        Log.Error(reply.code == 0 ? "ServerData is null" : "获取信息错误");
        return null;
    }

    private static int Sum(int inHave, int inMore) => (int)Math.Clamp((long)inHave + inMore, int.MinValue, int.MaxValue);

    private CommonRotateEventData? Current(eRotateOutGameType inType) =>
        events.rotateEventData.GetValueOrDefault(inType) is { } data && data.targetTime > TimeStandard.Utc ? data : null;

    private async Task<UserLuckyRunData?> GetRace() => await GetRotateEventData(eRotateOutGameType.LUCKY_RUN) as UserLuckyRunData;

    private async Task<SpinWheelData?> GetWheel() => await GetRotateEventData(eRotateOutGameType.SPIN_WHEEL) as SpinWheelData;
}
