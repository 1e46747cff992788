/*
 * Builds the controls at the upper edge in the constructor and later mostly switches them on, off
 * or to another look. UpdateView comes with a change of scene task and, while the screen is
 * active, renews the touch and mission callbacks; what depends on the phase is decided by the
 * ShowWhile and Follow conditions. ShowMenu and ShowSpeed each bring a button in line with its
 * state, so handlers change the state and then go through them. Slow answers and the first lesson
 * run on their own, without holding up the view.
 */
using System.Numerics;
using Fair.Game.Battle.Hud;
using Fair.Game.Battle.Lesson;
using Fair.Game.Battle.Popups;

namespace Fair.Game.Battle.Screens;

/// <summary>What stays at the upper edge through a whole run: the menu, the waves, the speed, and what the player has won for all units.</summary>
[Screen(
    eSceneTaskType.BATTLE_INIT, eSceneTaskType.BATTLE_SET, eSceneTaskType.BATTLE_READY, eSceneTaskType.BATTLE_RUN_START,
    eSceneTaskType.BATTLE_SIMULATE, eSceneTaskType.BATTLE_RESULT, eSceneTaskType.BATTLE_RUN_END)]
public sealed class BattleUICommon : UIBase
{
    private const float BELOW_GAUGES = 232;

    private readonly FairButton menuButton, spdUpButton;
    private readonly BattleMenu menuView;
    private readonly BattleModeInfoView modeInfoView;
    private readonly MissionNotiView missionNotiView = new();
    private readonly StatUpgradeView bonuses = new();

    /// <summary>
    /// The battle mode is read once, while the screen is built; the lambdas given to ShowWhile and
    /// Follow are handed over to be asked later.
    /// </summary>
    public BattleUICommon() => Add(new ScreenBox(align: eAlign.Start)
    {
        new WaveView().At(304, 26),
        (menuButton = new FairButton(eButtonKind.Lilac, icon: Icons.Menu, iconSize: 64) { Name = "Menu", OnClick = OnTouchPause }).At(24, 26, 96, 96),
        (spdUpButton = new FairButton(eButtonKind.Sky, icon: Icons.Speed, iconSize: 64) { Name = "Speed", OnClick = OnTouchSpeedUp, IsActive = false }).At(960, 26, 96, 96),
        new Overlay(align: eAlign.Start) { bonuses.At(Space.L, 150) }.Sized(1080, 210).ShowWhile(static () => Battle.Scene.IsReadyPhase),
        (modeInfoView = new BattleModeInfoView { IsActive = Battle.CurBattleMode == eBattleMode.HARD }).At(28, 220),
        missionNotiView.At(176, 226, 660, 112),
        new BattleEventView().At(914, 234), // the list of all cards opens over it
        new BattleUpgradeSmallItemView(RoomForCards).Anchored(eAlign.End, eAlign.Start, -24).ShowWhile(static () => IsFight || Battle.Scene.IsReadyPhase)
            .Follow(static () => IsFight, static (cards, isFight) => cards.Y = isFight ? BELOW_GAUGES : 145),
        (menuView = new BattleMenu(HideMenu, OnTouchBattleLog, OnTouchMission, OnTouchSetting, OnTouchBattleEnd) { IsActive = false }).At(24, 148),
    });

    private static BattleManager Battle => BattleManager.Instance;

    private static bool IsFight => Battle.Scene.IsSimulatePhase;

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        // Stands before the check of IsActive, as does the line below. The lesson begins only at
        // step 1 of the first battle's tutorial, and this method returns while it still plays.
        if (inCurrentViewType == eSceneTaskType.BATTLE_READY && Hub.Tutorial.CheckActiveStep(FirstBattle.ID) == 1) new FirstBattle((BattleScene)Scene).Play().Forget("the first battle");
        if (inCurrentViewType == eSceneTaskType.BATTLE_RUN_START) modeInfoView.HideInfoView();
        if (!IsActive) return;
        // Together the two lines leave one subscription: removing an absent handler does nothing,
        // and without the removal each further task would make a touch count once more.
        Battle.BattleTouch.GameViewTouchAction -= TouchGameView; // a run that begins forgets who listened
        Battle.BattleTouch.GameViewTouchAction += TouchGameView;
        Battle.Mission.MissionCompleteCallback = mission => ShowMissionCompleteNotification(mission).Forget("the notice of a mission");
    }

    /// <summary>A chosen rule flies from where it was shown to the sign of all rules.</summary>
    public void PlayAbsorbEvent(string inIcon, Vector2 inStartPos)
    {
        // The picture is 110 wide, so half of it, 55, is taken off to put its middle on the point:
        // a start of (540, 900) gives a Position of (485, 845).
        var picture = new Image(inIcon, 110) { AlignX = eAlign.Start, AlignY = eAlign.Start, Position = inStartPos - new Vector2(55) };
        Add(picture);
        var goal = modeInfoView.Goal - new Vector2(55);
        PlaySFX("ingame_ui_king_absorb");
        // The path bends through the halfway point, moved 160 left and 60 up. From (485, 845) to a
        // goal of (45, 245) halfway is (265, 545), so it passes (105, 485).
        picture.Over(0.5f).MoveAlong([(picture.Position + goal) / 2 + new Vector2(-160, -60), goal], Ease.In).ScaleTo(0.5f, Ease.In).Then(() =>
        {
            picture.Destroy();
            modeInfoView.Ring();
        });
    }

    /// <summary>False when it was not open.</summary>
    public bool CloseMenu()
    {
        // Must be read before HideMenu, which sets IsActive to false.
        bool wasOpen = menuView.IsActive;
        HideMenu();
        return wasOpen;
    }

    public Task OnTouchBattleEnd() => ((BattleScene)Scene).AskToGiveUp();

    /// <summary>
    /// The button is built inactive and stays so until the answer about the subscription has come.
    /// </summary>
    protected override void OnRegistEvent() => ShowSpeedButton().Forget("the speed button");

    /// <summary>
    /// Ends the subscription made in UpdateView; if there was none, nothing happens.
    /// </summary>
    protected override void OnReleaseEvent() => Battle.BattleTouch.GameViewTouchAction -= TouchGameView;

    /// <summary>
    /// Set anew with each update, so a value given to menuButton.IsActive elsewhere does not last.
    /// </summary>
    protected override void OnUpdate() => menuButton.IsActive = Hub.Tutorial.CurrentTutorialId != FirstBattle.ID;

    /// <summary>Between the waves the bonuses stand in the same line.</summary>
    private float RoomForCards() => Stage.Width - 2 * Space.L - (IsFight ? 0 : bonuses.Size.X + Space.M);

    private async Task ShowMissionCompleteNotification(IBattleMissionData inMission)
    {
        // Asked before Show, so that a mission completed while a notice still stands makes no
        // second sound.
        if (!missionNotiView.IsActive) PlaySFX("ingame_ui_mission_popup");
        await missionNotiView.Show(inMission);
    }

    /// <summary>Only for players without advertising; without it no fight is fast.</summary>
    private async Task ShowSpeedButton()
    {
        bool isMayHurry = await Hub.Subscribe.HasAdsFreeProduct();
        // A fast level kept in the setting is put back before ShowSpeed reads it. The first battle
        // only hides the button; it does not change the level.
        if (!isMayHurry) GameControl.LocalServer.SettingBattleSpdLevel = 1;
        spdUpButton.IsActive = isMayHurry && Hub.Tutorial.CurrentTutorialId != FirstBattle.ID;
        ShowSpeed();
    }

    private void OnTouchSpeedUp()
    {
        Hub.Battle.ToggleBattleSpdLevel();
        Battle.BattleTime.RefreshTimeScale();
        ShowSpeed();
    }

    /// <summary>
    /// Draws the button from the stored level: 1 gives the plain icon, 2 gives "x2". It has to
    /// follow a change of the level, and Clear keeps old signs from piling up.
    /// </summary>
    private void ShowSpeed()
    {
        bool isFast = GameControl.LocalServer.SettingBattleSpdLevel > 1;
        spdUpButton.Kind = isFast ? eButtonKind.Sun : eButtonKind.Sky;
        spdUpButton.Clear();
        spdUpButton.Add(isFast ? new Label("x2", Lettering.Name) : new Image(Icons.Speed, 64));
    }

    private void OnTouchPause()
    {
        if (menuView.IsActive) HideMenu();
        else ShowMenu(true);
    }

    private void HideMenu() => ShowMenu(false);

    /// <summary>
    /// The one place where the menu opens or shuts, so that the cross or the menu sign on the
    /// button agrees with it.
    /// </summary>
    private void ShowMenu(bool isShown)
    {
        menuView.IsActive = isShown;
        menuButton.Kind = isShown ? eButtonKind.Coral : eButtonKind.Lilac;
        menuButton.Clear();
        menuButton.Add(new Image(isShown ? Icons.Close : Icons.Menu, 64));
    }

    private void OnTouchBattleLog()
    {
        Scene.Open(new ReadStatistics());
        BattleEvents.TellOnce("battle_once_pause_statistics");
    }

    private void OnTouchMission() => Scene.Open(new ReadMissions());

    private void OnTouchSetting() => Scene.Open(new PauseBattle());

    /// <summary>Whoever touches the field or anything else has seen enough of what is open.</summary>
    private void TouchGameView(int inTouchId)
    {
        // Ids below zero leave the mode panel open; 0 and above close it.
        if (inTouchId >= 0) modeInfoView.HideInfoView();
    }
}
