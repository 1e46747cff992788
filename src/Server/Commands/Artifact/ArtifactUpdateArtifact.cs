/*
 * Takes the new mark off those of the player's artifacts that the request names; ids the player
 * does not own change nothing.
 */
using Fair.Protocol;

namespace Fair.Server;

/// <summary>The player has seen these artifacts.</summary>
public sealed class ArtifactUpdateArtifact : Rule<Artifact_UpdateArtifact, Artifact_UpdateArtifactR>
{
    protected override void Answer(Artifact_UpdateArtifact inAsked, Artifact_UpdateArtifactR outAnswer, Turn inTurn)
    {
        // Without targetIds the comparison with true fails and the marks stay.
        foreach (var artifact in inTurn.Role.artifact.userArtifactList)
            if (inAsked.targetIds?.Contains(artifact.id) == true) artifact.isNew = false;
    }
}
