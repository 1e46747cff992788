using System.Globalization;

namespace Fair.Game.Startup;

/// <summary>Brings the player in.</summary>
[Task(eSceneTaskType.TITLE_A_LOGIN)]
public sealed class TitleTaskLoginAuto : TitleTask
{
    private const double NEWS_MS = 5000;

    /// <summary>After so many news of nothing new the player is asked.</summary>
    private const int PATIENCE = 3;

    private bool IsNobodyAsked => Scene.PopupSystem is { CurrentPopup: null, CurrentAddPopup: null };

    protected override async Task Run()
    {
        bool isIn = false;
        while (!isIn)
        {
            var login = Try(static () => LoginManager.TryAutoLogin(false));
            if (!await StandBy(login)) return;
            isIn = await login;
            if (!isIn && !await GoOn()) return;
        }
        GoTo(eSceneTaskType.TITLE_GAMEASYNC);
    }

    private async Task<bool> GoOn()
    {
        if (LoginManager.UnreadablePlayer is not { } player) return await AskToGoOn();
        if (!await GoBack(player, LoginManager.Trouble!)) await LoginManager.Platform!.Leave(); // it asks who plays next
        return true;
    }

    /// <summary>Whoever cannot be read may go on with an earlier state of his; if there is none, he reads what is wrong.</summary>
    private async Task<bool> GoBack(long inPlayer, string inTrouble)
    {
        EarlierState? earlier = null;
        await Try(async () => (earlier = await EarlierState.Find(inPlayer)) != null);
        string day = earlier?.Time.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture) ?? "";
        var question = earlier == null
            ? new DialogContext(inTrouble) { Title = Texts.Notice, YesText = Texts.CommonOk, IsUseNo = false }
            : new DialogContext(Texts.SavedCopy(day)) { Title = Texts.Notice, YesText = Texts.Yes, NoText = Texts.No };
        if (!await Scene.Show(question) || earlier == null) return false;
        await Try(async () =>
        {
            await earlier.Take();
            ContentsPartSystem.Instance.Reward.Forget();
            return true;
        });
        return true; // if that failed, the next log-in asks again
    }

    /// <summary>
    /// A server that went away is looked for over minutes. The player is told that it goes on, and may end the game: then this is false.
    /// </summary>
    private async Task<bool> StandBy(Task inLogin)
    {
        for (int news = 1; !await IsOver(inLogin); news++)
        {
            if (!IsNobodyAsked) news = 0;
            else if (news % PATIENCE > 0) Scene.ToastSystem.Say(Texts.OnlineConnecting);
            else if (!await AskMeanwhile(inLogin)) return false;
        }
        return true;
    }

    private async Task<bool> IsOver(Task inLogin)
    {
        await Task.WhenAny(inLogin, Stage!.Waits.Milliseconds(NEWS_MS, Ended));
        return inLogin.IsCompleted || IsDestroyed;
    }

    /// <summary>The question goes by itself when the log-in ends.</summary>
    private async Task<bool> AskMeanwhile(Task inLogin)
    {
        var answer = AskToGoOn();
        await Task.WhenAny(inLogin, answer);
        if (!answer.IsCompleted) Scene.PopupSystem.CloseCurrentPopup(true);
        return await answer;
    }

    private Task<bool> AskToGoOn() =>
        LoginManager.Trouble is { } trouble ? AskToGoOn(trouble) : AskToGoOn(Texts.NoConnectionTryAgain, Texts.Yes, Texts.No);
}
