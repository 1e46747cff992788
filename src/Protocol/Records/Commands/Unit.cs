namespace Fair.Protocol;

[Paid]
public sealed class Unit_AddUnit : ReqBase<Unit_AddUnitR>
{
    public int targetUnitId;
}

public sealed class Unit_AddUnitR : RespBase
{
    public GDRole? role;
    public List<GDAchievementUserData>? updateAchievement;
    public Dictionary<int, long>? updateTriggers; // By eTriggerType, Unix seconds
}

/// <summary>The player has seen this new unit.</summary>
public sealed class Unit_CheckUnit : ReqBase<Unit_CheckUnitR>
{
    public int targetUnitId;
}

public sealed class Unit_CheckUnitR : RespBase
{
    public GDRole? role;
    public List<GDAchievementUserData>? updateAchievement;
    public Dictionary<int, long>? updateTriggers; // By eTriggerType, Unix seconds
}

[Paid]
public sealed class Unit_LevelUpUnit : ReqBase<Unit_LevelUpUnitR>
{
    public int targetUnitId;
}

public sealed class Unit_LevelUpUnitR : RespBase
{
    public GDRole? role;
    public List<GDAchievementUserData>? updateAchievement;
    public Dictionary<int, long>? updateTriggers; // By eTriggerType, Unix seconds
}
