/*
 * Holds the runners of the race, the player among them, and the times that belong to it. The
 * player's own entry is not stored apart but looked up in the list by its AIType, and the
 * read-only interface works on the same list.
 */
using System.Text.Json.Serialization;
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Rules.Records;

/// <summary>The race of the player against runners that the game plays.</summary>
public sealed class UserLuckyRunData : CommonRotateEventData, IUserLuckyRunData
{
    public List<LuckyRunInfoData>? allUserData { get; set; }
    public DateTime lastUpdatedTime { get; set; } // UTC
    public override DateTime targetTime { get; set; }
    public override bool isNew { get; set; }
    public override eRotateOutGameType outGameType { get; set; } = eRotateOutGameType.LUCKY_RUN;

    /// <summary>
    /// Searched anew at each call, and null without a list or a player in it. Kept out of JSON
    /// because the list already holds this runner.
    /// </summary>
    [JsonIgnore, QevProp(ignore = true)]
    public LuckyRunInfoData? MyData => allUserData?.Find(runner => runner.AIType == eDummyAIType.PLAYER);

    /// <summary>
    /// Readers get an empty list in place of null.
    /// </summary>
    IReadOnlyList<LuckyRunInfoData> IUserLuckyRunData.AllUserData => allUserData ?? [];
    DateTime IUserLuckyRunData.TargetTime => targetTime;
}

/// <summary>The race, to read.</summary>
public interface IUserLuckyRunData
{
    IReadOnlyList<LuckyRunInfoData> AllUserData { get; }
    LuckyRunInfoData? MyData { get; }
    DateTime TargetTime { get; }
}

public sealed class LuckyRunInfoData
{
    public int TableId { get; set; }
    public string? NickName { get; set; }
    public int Wave { get; set; }
    public int ConfirmRank { get; set; } = -1; // -1 while it can change
    public bool IsRewarded { get; set; }
    public int LimitWave { get; set; }
    public eDummyAIType AIType { get; set; }
    public int Level { get; set; }
}
