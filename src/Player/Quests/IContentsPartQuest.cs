using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Player;

/// <summary>The quests of the day, with the chests that their points open, and the achievements.</summary>
public interface IContentsPartQuest
{
    IData Data { get; }

    /// <summary>The end of the quest day, in standard time.</summary>
    DateTime GetTargetTime { get; }

    int GetTotalPoint { get; }

    /// <summary>The chests opened today.</summary>
    IReadOnlyList<int> GetQuestRewardId { get; }

    /// <summary>Begins a new day if this one is over.</summary>
    Task Refresh();

    /// <summary>The server's day has turned; a negative end stands for the next midnight.</summary>
    void ResetData(long inTargetTick);

    void SetQuestRewardId(int inTableId);

    void AddQuestSlotCount(eDailyQuestType inType, int inCount);

    /// <summary>Counts what happened in a run.</summary>
    void AddQuestCountInBattleResult(IReadOnlyDictionary<eDailyQuestType, int> inValues);

    /// <summary>Takes the points of a quest after the server accepted the claim.</summary>
    void SetQuestSlotReward(int inTableId);

    (int Value, bool IsRewarded) GetQuestSlotValue(int inTableId);

    /// <summary>The quest is fulfilled and its points wait.</summary>
    bool CanClaim(DailyQuestInfo inQuest);

    /// <summary>The points of the day open the chest, and it is closed yet.</summary>
    bool CanClaim(DailyQuestRewardInfo inChest);

    /// <summary>The reward of the achievement waits.</summary>
    bool CanClaim(AchievementUserData inAchievement);

    /// <summary>A value that changes whenever the quest or chest with this StringId does.</summary>
    bool TryGetQuestReactiveRedDot(string inStringId, [NotNullWhen(true)] out Reactive<int>? outValue);

    bool TryGetAchievementReactiveRedDot(int inId, [NotNullWhen(true)] out Reactive<int>? outValue);

    /// <summary>Claims an achievement at the server. Its goods are the caller's to hand over.</summary>
    Task<GameServerError> TryGetRewardAchievement(int inAchievementId);

    void UpdateAchievement(IReadOnlyList<AchievementUserData>? inUpdateAchievements);

    interface IData
    {
        IReadOnlyList<AchievementUserData> UserAchievementData { get; }
    }
}
