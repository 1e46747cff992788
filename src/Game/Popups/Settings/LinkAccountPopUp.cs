namespace Fair.Game.Popups;

/// <summary>The player's account: who he is, how to leave, and how to take everything back.</summary>
public sealed class LinkAccountPopUp : LobbySubPopUp
{
    public LinkAccountPopUp() => Add(new PaperPage(Texts.SettingsAccount, eMood.Neutral, new Area(140, 520, 800, 760), Exit)
    {
        new Image(Icons.Lock, 120).At(230, 640),
        new Label(Texts.LobbyProfileId, Lettering.Counter.In(Colors.Brown), eTextAlign.Left).At(380, 654, 500, 44),
        new Label(CorluneManager.AccountId, Lettering.Number.In(Colors.Ink), eTextAlign.Left) { IsPlain = true }.At(380, 698, 500, 62),
        new FairButton(eButtonKind.Cream, Texts.SettingsLogOut, Icons.Back, Lettering.Name, 64) { OnClick = LogOut }.At(200, 806, 680, 140),
        new Panel(static size => new BoxPaint(size, 2, Colors.PaperTab)).At(200, 988, 680, 5),
        new Label($"{Texts.EverythingWillBeLost} {Texts.CannotBeUndone}", Lettering.Sentence.In(Colors.Rust)).At(180, 1012, 720, 50),
        new FairButton(eButtonKind.Coral, Texts.DeleteAccount, Icons.Delete, Lettering.Name, 64) { OnClick = DeleteAccount }.At(200, 1086, 680, 140),
    });

    /// <summary>This machine knows its players by itself: there is nothing to leave.</summary>
    private static async Task LogOut()
    {
        await LoginManager.LogOut();
        ScenebaseSystem.CurrentScene?.ToastSystem.Say(Texts.DesktopNotSupported);
    }

    /// <summary>Only the button that says so deletes: whatever else closes the question keeps the account.</summary>
    public static async Task DeleteAccount()
    {
        if (ScenebaseSystem.CurrentScene is not { } scene) return;
        bool isDeleting = await scene.ShowOver(new DialogContext($"{Texts.EverythingWillBeLost}\n{Texts.CannotBeUndone}")
        {
            Title = Texts.DeleteAccount, YesText = Texts.Delete, NoText = Texts.KeepIt, IsDangerous = true,
        });
        if (isDeleting) await LoginManager.DeleteAccount();
    }
}
