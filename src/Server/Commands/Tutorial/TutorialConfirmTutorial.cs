/*
 * Notes a tutorial as cleared in the role. Only ids 1 and 2 are accepted, and one that is already
 * in the list is refused, so this command adds no id twice.
 */
using Fair.Protocol;

namespace Fair.Server;

public sealed class TutorialConfirmTutorial : Rule<Tutorial_ConfirmTutorial, Tutorial_ConfirmTutorialR>
{
    /// <summary>The game teaches the first battle and the lobby.</summary>
    private const int LAST_TUTORIAL = 2;

    protected override void Answer(Tutorial_ConfirmTutorial inAsked, Tutorial_ConfirmTutorialR outAnswer, Turn inTurn)
    {
        if (inAsked.tutorialId is < 1 or > LAST_TUTORIAL) throw new Refusal(GameServerError.COMMON_TABLE_ERROR);
        var cleared = inTurn.Role.tutorial.clearTutorialIds;
        if (cleared.Contains(inAsked.tutorialId)) throw new Refusal(GameServerError.TUTORIAL_ALREADY_HAS);
        cleared.Add(inAsked.tutorialId);
    }
}
