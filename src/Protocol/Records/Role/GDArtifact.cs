namespace Fair.Protocol;

public sealed class GDArtifact : DataBase
{
    public long adCompleteTicks; // From when a draw by video is free again, Unix seconds
    public bool isContentsOpen;
    public List<GDArtifactData> userArtifactList = [];
}

public sealed class GDArtifactData : DataBase
{
    public int id;
    public int level;
    public int count;
    public bool isNew;
}
