/*
 * Keeps the quest day and the achievements of the player, and mirrors their progress into reactive
 * values that others can watch. ConvertFromServer brings in the state; after that, battle counts,
 * claims and achievement updates change it here. Since the stored data and the reactive maps are
 * separate, a change to one must be carried to the other, by a single write or by a
 * Refresh...RedDot method. Refresh starts a new day through ResetData once the end has passed.
 */
using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Player;

public sealed class ContentsPartQuest(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartQuest, IContentsPartQuest.IData
{
    private readonly ReactiveMap<string> questValues = new();
    private readonly ReactiveMap<int> achievementValues = new();
    private DbDailyQuest day = new();
    private List<AchievementUserData> achievements = [];

    public IContentsPartQuest.IData Data => this;

    public IReadOnlyList<AchievementUserData> UserAchievementData => achievements;

    public DateTime GetTargetTime => new(day.targetTimeTick);

    public int GetTotalPoint => day.totalPoint;

    public IReadOnlyList<int> GetQuestRewardId => day.rewardedIds;

    /// <summary>
    /// The objects handed in are kept, not copied, so later progress is written into them. Both
    /// maps are then filled from the new data.
    /// </summary>
    public void ConvertFromServer(DbDailyQuest inQuests, DbUserAchievement inAchievements)
    {
        (day, achievements) = (inQuests, inAchievements.userAchievements);
        RefreshQuestRedDot();
        RefreshAchievementRedDot();
    }

    public Task Refresh()
    {
        // An end equal to the current time already counts as over. The -1 lets ResetData choose
        // the next midnight.
        if (GetTargetTime <= TimeStandard.Utc) ResetData(-1);
        return Task.CompletedTask;
    }

    public void ResetData(long inTargetTick)
    {
        // The cap keeps the ticks within what DateTime accepts; a larger number would make
        // GetTargetTime throw.
        day.Reset(inTargetTick < 0 ? TimeStandard.TomorrowStandardUtcTime.Ticks : Math.Min(inTargetTick, DateTime.MaxValue.Ticks));
        // Reset leaves no slots, so each quest of the table gets a new one at 0 here, before the
        // reactive values are read from them.
        day.dailyQuests = [.. TableLoader.Table.DailyQuestInfo.Values.Select(static row => new DailyQuestSlotData { TableId = row.Id })];
        RefreshQuestRedDot();
    }

    public void SetQuestRewardId(int inTableId)
    {
        // An id already in the list is left alone, so a repeated call adds no duplicate.
        if (day.rewardedIds.Contains(inTableId)) return;
        day.rewardedIds.Add(inTableId);
        if (TableLoader.Table.DailyQuestRewardInfo.GetData(inTableId) is { } row && questValues.TryGet(row.StringId, out var value)) value.Value = 1;
    }

    public void AddQuestSlotCount(eDailyQuestType inType, int inCount)
    {
        foreach (var row in TableLoader.Table.DailyQuestInfo.Values)
        {
            // Several quests may share a type and all of them advance; a quest without a slot
            // today is passed over.
            if (row.QuestType != inType || SlotOf(row.Id) is not { } slot) continue;
            // The sum is made as a long so that it cannot overflow, then held between 0 and the
            // goal: 8 plus 5 with a goal of 10 gives 10.
            slot.CurrentValue = (int)Math.Clamp((long)slot.CurrentValue + inCount, 0, row.QuestValue);
            if (questValues.TryGet(row.StringId, out var value)) value.Value = slot.CurrentValue;
        }
    }

    public void AddQuestCountInBattleResult(IReadOnlyDictionary<eDailyQuestType, int> inValues)
    {
        foreach (var (type, count) in inValues) AddQuestSlotCount(type, count);
    }

    public void SetQuestSlotReward(int inTableId)
    {
        // An unknown id, a missing slot or one already rewarded ends here, so the points of a
        // quest are added only once.
        if (TableLoader.Table.DailyQuestInfo.GetData(inTableId) is not { } row || SlotOf(inTableId) is not { IsRewarded: false } slot) return;
        if (GetTargetTime <= TimeStandard.Utc.ToStandardTime()) return;
        slot.IsRewarded = true;
        day.totalPoint += row.GetPoint;
    }

    /// <summary>
    /// Without a slot the answer is 0 and not rewarded, the same as for an untouched quest.
    /// </summary>
    public (int Value, bool IsRewarded) GetQuestSlotValue(int inTableId) =>
        SlotOf(inTableId) is { } slot ? (slot.CurrentValue, slot.IsRewarded) : default;

    public bool CanClaim(DailyQuestInfo inQuest) => SlotOf(inQuest.Id) is { IsRewarded: false } slot && slot.CurrentValue >= inQuest.QuestValue;

    public bool CanClaim(DailyQuestRewardInfo inChest) => day.totalPoint >= inChest.TargetPoint && !day.rewardedIds.Contains(inChest.Id);

    /// <summary>
    /// An achievement whose id is missing from the table can never be claimed, whatever its
    /// progress.
    /// </summary>
    public bool CanClaim(AchievementUserData inAchievement) =>
        inAchievement is { isActive: true, isRewarded: false }
        && TableLoader.Table.AchievementInfo.GetData(inAchievement.achievementId) is { } row && inAchievement.progressValue >= row.RequiredPoint;

    public bool TryGetQuestReactiveRedDot(string inStringId, [NotNullWhen(true)] out Reactive<int>? outValue) =>
        questValues.TryGet(inStringId, out outValue);

    public bool TryGetAchievementReactiveRedDot(int inId, [NotNullWhen(true)] out Reactive<int>? outValue) =>
        achievementValues.TryGet(inId, out outValue);

    /// <summary>
    /// Only the server's code comes back; the local entry stays as it is until UpdateAchievement
    /// receives the changed one.
    /// </summary>
    public async Task<GameServerError> TryGetRewardAchievement(int inAchievementId)
    {
        var reply = await QuestService.GetAchievementReward(new Quest_GetAchievementReward { achievementId = inAchievementId });
        return (GameServerError)reply.code;
    }

    /// <summary>
    /// Null means that nothing changed.
    /// </summary>
    public void UpdateAchievement(IReadOnlyList<AchievementUserData>? inUpdateAchievements)
    {
        if (inUpdateAchievements == null) return;
        foreach (var changed in inUpdateAchievements) Take(changed);
        RefreshAchievementRedDot();
    }

    /// <summary>One that the player does not have is not added.</summary>
    private void Take(AchievementUserData inChanged)
    {
        // A missing table row is only logged; an entry that the player holds is still replaced.
        if (TableLoader.Table.AchievementInfo.GetData(inChanged.achievementId) == null)
            Log.Warning($"Achievement ID {inChanged.achievementId} doesn't exist!");
        int place = achievements.FindIndex(one => one.achievementId == inChanged.achievementId);
        if (place >= 0) achievements[place] = inChanged;
    }

    private DailyQuestSlotData? SlotOf(int inTableId) => day.dailyQuests.Find(slot => slot.TableId == inTableId);

    /// <summary>Quests and chests share the map: their StringIds never meet.</summary>
    private void RefreshQuestRedDot()
    {
        foreach (var row in TableLoader.Table.DailyQuestInfo.Values) questValues[row.StringId] = SlotOf(row.Id)?.CurrentValue ?? 0;
        foreach (var row in TableLoader.Table.DailyQuestRewardInfo.Values)
            questValues[row.StringId] = day.rewardedIds.Contains(row.Id) ? row.TargetPoint : 0;
    }

    private void RefreshAchievementRedDot()
    {
        // Writes the entries in the list and leaves other keys of the map untouched.
        foreach (var one in achievements) achievementValues[one.achievementId] = one.progressValue;
    }
}
