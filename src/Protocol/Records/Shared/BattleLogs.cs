/*
 * Two flat records for battle logs, one describing the battle and one its result; level and mode
 * are strings here, while resultType is a bare number.
 */
namespace Fair.Protocol;

public sealed class GDBattleInfoLogData : DataBase
{
    public int staminaBoostLevel;
    public string battleLevel = "";
    public string battleMode = "";
}

public sealed class GDBattleResultLogData : DataBase
{
    public int clearWave;
    public int resultType;
    public int playTime;
    public int watchRewardAd;
    public int spinLegendCount;
    public int spinEpicCount;
    public int upgradeLegendCount;
    public int upgradeEpicCount;
    public int mythUnitCount;
    public int getEquipCount;
    public int inventoryEquipCount;
}
