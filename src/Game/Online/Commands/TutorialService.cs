/*
 * Sends the tutorial confirmation through the shared Isolate and returns the answer.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class TutorialService
{
    public static Task<ReceiveMsg<Tutorial_ConfirmTutorialR>> ConfirmTutorial(Tutorial_ConfirmTutorial data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
