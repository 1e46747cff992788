/*
 * Holds one container per sheet in properties that the load fills; null! only quiets the compiler,
 * so nothing may read them before that. Validate then runs LookupKeys over the sheets and returns
 * the faults joined by line breaks. LocalSheetData builds its look-ups from these containers and
 * counts on those checks, so a new look-up that needs unique keys or named rows needs a check in
 * LookupKeys as well.
 */
namespace Fair.Tables;

/// <summary>All sheets of the game. They load in the order of these properties.</summary>
public sealed class NollvikTableData : IGameDataCenter
{
    /// <summary>
    /// Row order counts: LevelLadder.Climb subtracts each row's need in turn, and past the last row
    /// it reports the row count as the level.
    /// </summary>
    public DataContainer<AccountLevelSet> AccountLevelSet { get; set; } = null!;
    public DataContainer<AchievementInfo> AchievementInfo { get; set; } = null!;
    public DataContainer<AiFakeNickNames> AiFakeNickNames { get; set; } = null!;
    public DataContainer<ArtifactInfo> ArtifactInfo { get; set; } = null!;
    public DataContainer<ArtifactLevelUpInfo> ArtifactLevelUpInfo { get; set; } = null!;
    public DataContainer<BattleEffectInfo> BattleEffectInfo { get; set; } = null!;
    public DataContainer<BattleEquipInfo> BattleEquipInfo { get; set; } = null!;
    public DataContainer<BattleMissionInfo> BattleMissionInfo { get; set; } = null!;
    /// <summary>
    /// Levels must be unique. LocalSheetData turns to these rows only after SetBattlePass(true);
    /// until then it uses LegacyBattlePassInfo.
    /// </summary>
    public DataContainer<BattlePassInfo> BattlePassInfo { get; set; } = null!;
    /// <summary>
    /// No two rows in use may share a FunctionType, or UpgradeLocalSheetData cannot build its
    /// dictionary.
    /// </summary>
    public DataContainer<BattleUpgradeInfo> BattleUpgradeInfo { get; set; } = null!;
    public DataContainer<ChallengeWaveInfo> ChallengeWaveInfo { get; set; } = null!;
    /// <summary>
    /// Rows are fetched by name plus mode suffix, such as gold_type_prob_n.
    /// </summary>
    public DataContainer<ChallengeWaveSet> ChallengeWaveSet { get; set; } = null!;
    public DataContainer<ConquerorRankingHardReward> ConquerorRankingHardReward { get; set; } = null!;
    public DataContainer<ConquerorRankingReward> ConquerorRankingReward { get; set; } = null!;
    public DataContainer<DailyQuestInfo> DailyQuestInfo { get; set; } = null!;
    public DataContainer<DailyQuestRewardInfo> DailyQuestRewardInfo { get; set; } = null!;
    public DataContainer<EquipCombinationInfo> EquipCombinationInfo { get; set; } = null!;
    public DataContainer<GameConfig> GameConfig { get; set; } = null!;
    public DataContainer<HardWaveInfo> HardWaveInfo { get; set; } = null!;
    public DataContainer<Item> Item { get; set; } = null!;
    public DataContainer<LegacyBattlePassInfo> LegacyBattlePassInfo { get; set; } = null!;
    public DataContainer<LuckyRankingReward> LuckyRankingReward { get; set; } = null!;
    public DataContainer<LuckyRankingSlotPoint> LuckyRankingSlotPoint { get; set; } = null!;
    public DataContainer<LuckyRunAiInfo> LuckyRunAiInfo { get; set; } = null!;
    public DataContainer<LuckyRunReward> LuckyRunReward { get; set; } = null!;
    public DataContainer<MonsterAbilitySet> MonsterAbilitySet { get; set; } = null!;
    /// <summary>
    /// The look-up is keyed by Grade, not by Id, so a grade may have only one row.
    /// </summary>
    public DataContainer<MonsterCollectionInfo> MonsterCollectionInfo { get; set; } = null!;
    public DataContainer<MonsterInfo> MonsterInfo { get; set; } = null!;
    public DataContainer<OutGameOpenWave> OutGameOpenWave { get; set; } = null!;
    public DataContainer<PackageProductInfo> PackageProductInfo { get; set; } = null!;
    /// <summary>
    /// Needs the ids listed in LookupKeys, each with at least one value. PickupLocalSheetData sums
    /// the Probs of four of them into the weights of a recruit.
    /// </summary>
    public DataContainer<PickupSet> PickupSet { get; set; } = null!;
    public DataContainer<RotateOutGameSystem> RotateOutGameSystem { get; set; } = null!;
    public DataContainer<ShopInfo> ShopInfo { get; set; } = null!;
    public DataContainer<ShopProductList> ShopProductList { get; set; } = null!;
    public DataContainer<SpeedRankingHardReward> SpeedRankingHardReward { get; set; } = null!;
    public DataContainer<SpeedRankingReward> SpeedRankingReward { get; set; } = null!;
    public DataContainer<SpinGradeSet> SpinGradeSet { get; set; } = null!;
    public DataContainer<SpinWheelCost> SpinWheelCost { get; set; } = null!;
    public DataContainer<SpinWheelReward> SpinWheelReward { get; set; } = null!;
    public DataContainer<SpinWheelRoulette> SpinWheelRoulette { get; set; } = null!;
    public DataContainer<SubscribeProductInfo> SubscribeProductInfo { get; set; } = null!;
    public DataContainer<TutorialInfo> TutorialInfo { get; set; } = null!;
    public DataContainer<UnitAbilitySet> UnitAbilitySet { get; set; } = null!;
    public DataContainer<UnitCombinationInfo> UnitCombinationInfo { get; set; } = null!;
    public DataContainer<UnitInfo> UnitInfo { get; set; } = null!;
    public DataContainer<UnitSubIdInfo> UnitSubIdInfo { get; set; } = null!;
    /// <summary>
    /// The id encodes its use: 300 holds the materials of grade 3, and the first row in sheet order
    /// from 301 to 399 holds its gold costs.
    /// </summary>
    public DataContainer<UnitUpgradeSet> UnitUpgradeSet { get; set; } = null!;
    public DataContainer<WaveInfo> WaveInfo { get; set; } = null!;

    /// <summary>Called by the load when all sheets are read.</summary>
    public DataLoadResult Validate() => DataLoadResult.Fail(string.Join('\n', LookupKeys.FindFaults(this)));
}
