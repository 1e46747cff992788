namespace Fair.Game.Lobby;

/// <summary>The home of the lobby: the way into a run and to everything else.</summary>
[Screen(eSceneTaskType.LOBBY_INIT, eSceneTaskType.LOBBY_MAIN)]
public sealed class LobbyUIMain : UIBase
{
    public LobbyUIMain()
    {
        Add(new HomeScenery());
        Add(new ScreenBox(align: eAlign.Start)
        {
            new BestWaveSign().At(352, 150),
            new Column(gap: 28, align: eAlign.Start) { HomePlaceAttribute.Make(eHomeSide.Left) }.At(22, 178),
            new Column(gap: 28, align: eAlign.Start) { HomePlaceAttribute.Make(eHomeSide.Right) }.At(934, 178),
            new Row(align: eAlign.Start, pack: eAlign.Start) { HomePlaceAttribute.Make(eHomeSide.Below) }.At(24, 1610, 1032, 58),
            new FairButton(eButtonKind.Lilac) { Name = "Mode", OnClick = OnTouchSelectBattleMode }.Holding(new Column
            {
                new Image(Icons.Star, 96),
                new Label(Lettering.Button).Follow(static () => Mode, static (label, mode) => label.Text = mode == eBattleMode.HARD ? Texts.ModeHardShort : Texts.ModeNormalShort),
            }).At(24, 1400, 216, 184),
            new BattleStartButton { OnClick = OnTouchBattleStart }.At(260, 1388, 560, 202),
            new MultiplyStamina().At(840, 1284),
            new NavigationBar().Anchored(eAlign.Fill, eAlign.End),
        });
    }

    private static IContentsPartBattle Battle => ContentsPartSystem.Instance.Battle;

    private static eBattleMode Mode => Battle.CurBattleData.CurrentBattleMode;

    /// <summary>The button is busy until the battle is there or was refused.</summary>
    private async Task OnTouchBattleStart()
    {
        if (await Battle.TryBattleStart() == null || ScenebaseSystem.CurrentScene != Scene) return;
        Scene.SoundSystem.PlayRegardlessSFX("outgame_button_start");
        Scene.Vibrate(isHeavy: true);
        await ScenebaseSystem.MoveSceneAsync(eSceneType.BATTLE);
    }

    private void OnTouchSelectBattleMode() => Scene.PopupSystem.RegistPopup(new PopupRegistData(ePopupType.LOBBY_SELECT_BATTLEMODE));
}
