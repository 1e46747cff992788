/*
 * Typed entry points for the artifact commands, all passing through the shared Isolate.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class ArtifactService
{
    /// <summary>
    /// The type of data picks the command and the reply type, so no name is given here.
    /// </summary>
    public static Task<ReceiveMsg<Artifact_AddArtifactR>> AddArtifact(Artifact_AddArtifact data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Artifact_LevelUpArtifactReqR>> LevelUpArtifactReq(Artifact_LevelUpArtifactReq data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Artifact_UpdateArtifactR>> UpdateArtifact(Artifact_UpdateArtifact data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
