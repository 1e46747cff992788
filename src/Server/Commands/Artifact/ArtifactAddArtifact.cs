/*
 * Settles the price first, then draws a grade and an artifact of that grade, gives it and reports
 * the player's new state. Both ways of paying share the draw.
 */
using Fair.Protocol;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Draws an artifact, for keys or for a video. A copy that no level needs any more becomes a key.</summary>
public sealed class ArtifactAddArtifact : Rule<Artifact_AddArtifact, Artifact_AddArtifactR>
{
    /// <summary>Four hours from one video to the next.</summary>
    private const int VIDEO_SECONDS = 4 * 60 * 60;

    protected override void Answer(Artifact_AddArtifact inAsked, Artifact_AddArtifactR outAnswer, Turn inTurn)
    {
        // The clock counts seconds, and so does adCompleteTicks despite its name.
        var (role, now) = (inTurn.Role, inTurn.Clock.Seconds);
        int keys = inTurn.Sheets.Pickup.ArtifactTokenCost;
        if (!inAsked.isAds) Goods.Pay(role, eAssetType.ARTIFACT_TOKEN, keys, ARTIFACT_NOT_ENOUGH_ARTIFACT_KEY);
        else if (role.artifact.adCompleteTicks > now) throw new Refusal(ARTIFACT_ADD_FAIL);
        else role.artifact.adCompleteTicks = now + VIDEO_SECONDS;

        var grade = (eGradeType)(inTurn.Sheets.Pickup.GetArtifactProb() + 1);
        // Rows not in use are left out before the draw, so each artifact left has its place in the
        // range from 0 to Count.
        var artifacts = inTurn.Tables.ArtifactInfo.Values.Where(row => row.isUse && row.Grade == grade).ToList();
        int drawn = artifacts[(int)inTurn.Luck.Next(0, artifacts.Count)].Id;
        outAnswer.addArtifactKey = Goods.GiveArtifact(inTurn, drawn, 1);
        // Looked up after the gift, so that an artifact drawn for the first time is found too.
        outAnswer.rewardArtifact = role.artifact.userArtifactList.Find(artifact => artifact.id == drawn);
        outAnswer.nextArtifactTicks = role.artifact.adCompleteTicks;
        outAnswer.changeTriggers = Offers.Open(inTurn);
        inTurn.Tally.Quest(eDailyQuestType.PICKUP_ARTIFACT, 1);
        outAnswer.updateAchievement = inTurn.Tally.Achievements();
    }
}
