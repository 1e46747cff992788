namespace Fair.Game.Startup;

/// <summary>
/// A step on the way to the tap that starts the game.
/// It goes on to the next one by itself, and never stops without a word.
/// </summary>
public abstract class TitleTask : TaskBase
{
    private KnownTrouble? trouble; // of the last step that failed

    public sealed override void OnActivateTask() => Run().Forget(Name);

    protected abstract Task Run();

    /// <summary>
    /// Does something until it succeeds. Whenever it fails the player may have it tried again, or end the game:
    /// then this is false.
    /// </summary>
    /// <param name="inFailure">The text to show, unless the step itself knows better.</param>
    protected async Task<bool> Manage(string inFailure, Func<Task<bool>> inStep, string? inYes = null, string? inNo = null)
    {
        while (!await Try(inStep))
            if (!await AskToGoOn(trouble?.Message ?? inFailure, trouble?.Yes ?? inYes, inNo)) return false;
        return true;
    }

    /// <summary>No ends the game.</summary>
    protected async Task<bool> AskToGoOn(string inQuestion, string? inYes = null, string? inNo = null, bool isAtOnce = false)
    {
        var question = new DialogContext(inQuestion)
        {
            Title = Texts.Notice, YesText = inYes ?? Texts.TitleAgain, NoText = inNo ?? Texts.Quit,
        };
        bool isYes = await (isAtOnce ? Scene.ShowOver(question) : Scene.Show(question));
        if (!isYes) Stage!.Window.Close();
        return isYes;
    }

    /// <summary>A fault counts as a failure, and is told.</summary>
    protected async Task<bool> Try(Func<Task<bool>> inStep)
    {
        trouble = null;
        try
        {
            return await inStep();
        }
        catch (Exception fault)
        {
            Log.Fault(fault, Name);
            trouble = fault as KnownTrouble;
            return false;
        }
    }
}
