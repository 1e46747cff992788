/*
 * The record handed in determines the command: Ask looks up its name and usual route by it, so
 * these methods state neither and only fix the types.
 */
namespace Fair.Game.Online;

public sealed class IsolateArtifactService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Artifact_AddArtifactR>> AddArtifact(Artifact_AddArtifact data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Artifact_LevelUpArtifactReqR>> LevelUpArtifactReq(Artifact_LevelUpArtifactReq data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<Artifact_UpdateArtifactR>> UpdateArtifact(Artifact_UpdateArtifact data, CmdOption opt = default) =>
        Ask(data, opt);
}
