namespace Fair.Tables;

/// <summary>A draw from the first number up to, but never, the second.</summary>
public delegate uint Draw(int minValue, int maxValue);

/// <summary>The sheets arranged the way battle and lobby ask for them. Built once the sheets are loaded.</summary>
public sealed class LocalSheetData(NollvikTableData inTables, Draw inDraw)
{
    public UnitInfoLocalSheetData UnitInfo { get; } = new(inTables.UnitInfo, inDraw);
    public MonsterInfoLocalSheetData MonsterInfo { get; } = new(inTables.MonsterInfo);
    public UnitAbilityLocalSheetData UnitAbility { get; } = new(inTables.UnitAbilitySet);
    public UnitUpgradeLocalSheetData UnitUpgrade { get; } = new(inTables.UnitUpgradeSet);
    public UpgradeLocalSheetData Upgrade { get; } = new(inTables.BattleUpgradeInfo);
    public EquipmentLocalSheetData Equipment { get; } = new(inTables.BattleEquipInfo, inTables.EquipCombinationInfo);
    public ChallengeWaveLocalSheetData ChallengeWave { get; } = new(inTables.ChallengeWaveInfo, inTables.ChallengeWaveSet);
    public PickupLocalSheetData Pickup { get; } = new(inTables.PickupSet, inDraw);
    public ShopLocalSheetData Shop { get; } = new(inTables.ShopInfo, inTables.PackageProductInfo);

    public BattlePassLocalSheetData BattlePass { get; private set; }
        = new(inTables.LegacyBattlePassInfo.Values.Select(row => new CommonBattlePassInfo(row)));

    public AccountLocalSheetData Account { get; } = new(inTables.AccountLevelSet);
    public LuckyRankingRewardLocalSheetData LuckyRankingReward { get; } = new(inTables.LuckyRankingReward);
    public MonsterCollectionLocalSheetData MonsterCollection { get; } = new(inTables.MonsterCollectionInfo);

    /// <summary>Moves a player whose pass was updated to the new pass; there is no way back.</summary>
    public void SetBattlePass(bool isUpdateTable)
    {
        if (isUpdateTable) BattlePass = new(inTables.BattlePassInfo.Values.Select(row => new CommonBattlePassInfo(row)));
    }
}
