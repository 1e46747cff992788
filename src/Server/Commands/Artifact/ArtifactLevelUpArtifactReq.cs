/*
 * Raises an artifact by one level for copies and gold. The checks of table, level and copies come
 * before the payment, so a request that fails one of them costs no gold.
 */
using Fair.Protocol;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

public sealed class ArtifactLevelUpArtifactReq : Rule<Artifact_LevelUpArtifactReq, Artifact_LevelUpArtifactReqR>
{
    protected override void Answer(Artifact_LevelUpArtifactReq inAsked, Artifact_LevelUpArtifactReqR outAnswer, Turn inTurn)
    {
        var artifact = inTurn.Role.artifact.userArtifactList.Find(one => one.id == inAsked.targetArtifactId);
        if (artifact == null || ArtifactSheets.Of(inTurn, artifact.id) is not var (info, levels))
            throw new Refusal(ARTIFACT_LEVEL_UP_TABLE_FAIL);
        if (artifact.level == 0) throw new Refusal(ARTIFACT_LEVEL_UP_MIN_FAIL);
        if (artifact.level >= info.MaxLevel) throw new Refusal(ARTIFACT_LEVEL_UP_MAX_FAIL);
        // Costs are indexed by the present level: going from 3 to 4 takes LevelUpCount[3] copies
        // and LevelUpCost[3] gold.
        if (artifact.count < levels.LevelUpCount[artifact.level]) throw new Refusal(ARTIFACT_LEVEL_UP_COUNT_FAIL);
        Goods.Pay(inTurn.Role, eAssetType.GOLD, levels.LevelUpCost[artifact.level], ARTIFACT_LEVEL_UP_GOLD_COST_FAIL);

        StaminaTank.Fill(inTurn);
        // Must precede the rise in level, or the copies of the next step would be taken.
        artifact.count -= levels.LevelUpCount[artifact.level];
        artifact.level++;
        outAnswer.rewardArtifact = artifact;
        outAnswer.updateAchievement = inTurn.Tally.Achievements();
    }
}
