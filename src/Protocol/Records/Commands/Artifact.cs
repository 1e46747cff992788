namespace Fair.Protocol;

[Paid]
public sealed class Artifact_AddArtifact : ReqBase<Artifact_AddArtifactR>
{
    public bool isAds; // Paid with a video
}

public sealed class Artifact_AddArtifactR : RespBase
{
    public GDRole? role;
    public GDArtifactData? rewardArtifact;
    public long nextArtifactTicks; // Unix seconds
    public int addArtifactKey; // Above 0: so many artifact tokens came in place of an artifact
    public List<GDAchievementUserData>? updateAchievement;
    public Dictionary<int, long>? changeTriggers; // By eTriggerType, Unix seconds
}

[Paid]
public sealed class Artifact_LevelUpArtifactReq : ReqBase<Artifact_LevelUpArtifactReqR>
{
    public int targetArtifactId;
}

public sealed class Artifact_LevelUpArtifactReqR : RespBase
{
    public GDRole? role;
    public GDArtifactData? rewardArtifact;
    public List<GDAchievementUserData>? updateAchievement;
}

/// <summary>The player has seen these new artifacts.</summary>
public sealed class Artifact_UpdateArtifact : ReqBase<Artifact_UpdateArtifactR>
{
    public List<int>? targetIds;
}

public sealed class Artifact_UpdateArtifactR : RespBase
{
    public GDRole? role;
}
