/*
 * Sends one confirmation through Ask and returns the server's answer to it.
 */
namespace Fair.Game.Online;

public sealed class IsolateTutorialService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Tutorial_ConfirmTutorialR>> ConfirmTutorial(Tutorial_ConfirmTutorial data, CmdOption opt = default) =>
        Ask(data, opt);
}
