using Fair.Tables;

namespace Fair.Server;

internal static class ArtifactSheets
{
    /// <summary>An artifact in use, and what the levels of its grade need.</summary>
    public static (ArtifactInfo Info, ArtifactLevelUpInfo Levels)? Of(Turn inTurn, int inArtifact) =>
        inTurn.Tables.ArtifactInfo.GetData(inArtifact) is { isUse: true } info
        && inTurn.Tables.ArtifactLevelUpInfo.Values.FirstOrDefault(row => row.Grade == info.Grade) is { } levels ? (info, levels) : null;
}
