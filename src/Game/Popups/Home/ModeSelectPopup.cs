/*
 * Offers two modes and one that is still to come. The present mode is not kept here but read from
 * Battle each time. A press on a mode goes to OnTouchSelectMode, which answers a locked or already
 * chosen one with a toast and passes others to SelectBattleMode; that stores the mode, moves the
 * tick and closes with the mode as the answer.
 */
namespace Fair.Game.Popups;

/// <summary>Lets the player choose how the next run will be. The answer is the new mode, or none if it stays.</summary>
public sealed record ChooseMode : PopupWish<eBattleMode>;

[Popup(ePopupType.LOBBY_SELECT_BATTLEMODE)]
public sealed class ModeSelectPopup : PopupBase<ChooseMode, eBattleMode>
{
    private readonly ModeButton normal = new(Texts.ModeNormalShort, Texts.LobbyModeNormalText, "mode-normal", new FigureStand("105106", scale: 1.72f, isOurs: false).At(672, 190), Colors.Of(0xFFF3B8)),
        hard = new(Texts.ModeHardShort, Texts.LobbyModeHardText, "mode-hard", new FigureStand("202005", scale: 1.42f, isOurs: false).At(688, 227), Colors.Of(0xFFB59E)),
        coming = new("???", Texts.LobbyModeSoon, "mode-coming", new Image(Icons.Settings, 130).At(679, 88), Colors.Of(0xE6E1EE), 300);

    public ModeSelectPopup()
    {
        Content = new Overlay(align: eAlign.Start)
        {
            new FigureStand("103001", scale: 1.6f).Anchored(eAlign.Center, eAlign.Start, 0, 50),
            Panel.Paper().At(40, 280, 1000, 1420),
            new Ribbon(Texts.LobbyModeTitle, eMood.Neutral, 626, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 224),
            new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = () => Close() }.At(956, 246, 96, 96),
            normal.At(70, 382), hard.At(70, 862), coming.At(70, 1328),
        }.Sized(Stage.Width, Stage.Height);
        // Set here, because the initializers of the fields above cannot refer to this instance.
        normal.OnClick = () => OnTouchSelectMode(eBattleMode.NORMAL);
        hard.OnClick = () => OnTouchSelectMode(eBattleMode.HARD);
        coming.OnClick = () => Scene.ToastSystem.Say(Texts.NotAvailableYet);
    }

    private static IContentsPartBattle Battle => ContentsPartSystem.Instance.Battle;

    private static bool IsHardOpen => Battle.Data.UserBattleData.HardData.IsContentsOpen;

    protected override Task OnOpenPopup()
    {
        ShowChosen();
        // Only the look of the lock is set here, once for each opening; a press asks IsHardOpen
        // again.
        hard.IsLocked = !IsHardOpen;
        return Task.CompletedTask;
    }

    private void ShowChosen()
    {
        // Both are set each time, so the mode that is left loses its tick.
        normal.IsChosen = Battle.CurBattleData.CurrentBattleMode == eBattleMode.NORMAL;
        hard.IsChosen = Battle.CurBattleData.CurrentBattleMode == eBattleMode.HARD;
    }

    private async Task OnTouchSelectMode(eBattleMode inMode)
    {
        // The lock is asked first, so hard mode while shut gets the text about its opening,
        // whatever mode is current.
        if (inMode == eBattleMode.HARD && !IsHardOpen) Scene.ToastSystem.Say(Texts.HardModeOpensAt);
        else if (inMode == Battle.CurBattleData.CurrentBattleMode) Scene.ToastSystem.Say(Texts.AlreadyChosen);
        else await SelectBattleMode(inMode);
    }

    private async Task SelectBattleMode(eBattleMode inSelectMode)
    {
        // Must come before ShowChosen, which reads the mode back from Battle.
        Battle.SetBattleMode(inSelectMode);
        ShowChosen();
        (inSelectMode == eBattleMode.HARD ? hard : normal).ScaleFrom(0.97f, Motion.Quick, Ease.Back);
        // Leaves the tick and the bounce in sight for a moment before closing. The factor turns
        // seconds into milliseconds: 0.3 would give 300.
        await Waits.Milliseconds(1000 * Motion.Normal, Ended);
        Close(inSelectMode);
    }
}
