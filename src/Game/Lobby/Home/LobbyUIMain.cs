/*
 * Builds the home screen: the background, two side columns and a row filled through
 * HomePlaceAttribute, the mode and start buttons, the stamina control and the navigation. Entries
 * of the side columns are not held in fields; Entry looks them up by their order number, for
 * unlock hints, counters and the tutorial alike. Event handlers are joined in OnRegistEvent and
 * taken off in OnReleaseEvent. Starting a run asks the battle part first and changes the scene
 * only when that succeeded and the player is still here.
 */
namespace Fair.Game.Lobby;

/// <summary>The home of the lobby: the way into a run and to everything else.</summary>
[Screen(eSceneTaskType.LOBBY_INIT, eSceneTaskType.LOBBY_MAIN)]
public sealed class LobbyUIMain : UIBase
{
    /// <summary>Their order at the left side.</summary>
    private const int WAVE_GIFTS = 10, PASS = 20, QUESTS = 30;

    /// <summary>And at the right one.</summary>
    private const int WHEEL = 10, RACE = 20, LUCKY = 30;

    /// <summary>
    /// Tutorial steps 3 to 8 each point at a widget, and step 10 is confirmed without showing a
    /// page.
    /// </summary>
    private const int FIRST_PLACE = 3, LAST_PLACE = 8, OPENING = 10;

    private readonly FairButton startButton = new BattleStartButton();
    private readonly NavigationBar navigation = new();
    private readonly MultiplyStamina battleStartStaminaControlUI = new();
    private readonly FairButton mode;
    /// <summary>
    /// Filled by HomePlaceAttribute, so what stands in them is decided outside this class and a
    /// given order number may be absent.
    /// </summary>
    private readonly Column left = new(gap: 28, align: eAlign.Start) { HomePlaceAttribute.Make(eHomeSide.Left) },
        right = new(gap: 28, align: eAlign.Start) { HomePlaceAttribute.Make(eHomeSide.Right) };

    public LobbyUIMain()
    {
        Add(new LobbyModeSetter(), Bar());
        // The start button and the stamina control share one strip. With levels open the button
        // ends at 260 + 560 = 820 and the control begins at 840; without them it grows to 796 and
        // ends at 1056, just where the control would have ended.
        Add(new ScreenBox(align: eAlign.Start)
        {
            new BestWaveSign().At(352, 150),
            left.At(22, 178),
            right.At(934, 178),
            new Row(align: eAlign.Start, pack: eAlign.Start) { HomePlaceAttribute.Make(eHomeSide.Below) }.At(24, 1610, 1032, 58),
            (mode = new FairButton(eButtonKind.Lilac) { Name = "Mode", OnClick = OnTouchSelectBattleMode }.Holding(new Column
            {
                new Image(Icons.Star, 96).Follow(static () => Mode, static (icon, mode) => icon.Source = mode == eBattleMode.HARD ? Icons.Boss : Icons.Star),
                new Label(Lettering.Button).Follow(static () => Mode, static (label, mode) => label.Text = mode == eBattleMode.HARD ? Texts.ModeHardShort : Texts.ModeNormalShort),
            })).At(24, 1400, 216, 184),
            startButton.At(260, 1388, 560, 202).Follow(static () => Battle.Data.UserStaminaBoostData.IsContentsOpen, static (button, hasLevels) => button.Width = hasLevels ? 560 : 796),
            battleStartStaminaControlUI.At(840, 1284),
            navigation.Anchored(eAlign.Center, eAlign.End),
        });
        startButton.OnClick = OnTouchBattleStart;
    }

    private static IContentsPartBattle Battle => ContentsPartSystem.Instance.Battle;

    private static eBattleMode Mode => Battle.CurBattleData.CurrentBattleMode;

    /// <summary>Where something that has opened is found.</summary>
    public Widget? PlaceOf(eOutGameOpenWaveType inContents) => inContents switch
    {
        eOutGameOpenWaveType.ARTIFACT_TAB => navigation.Artifacts,
        eOutGameOpenWaveType.STAMINA_LEVEL => battleStartStaminaControlUI,
        eOutGameOpenWaveType.HARD_MODE => mode,
        eOutGameOpenWaveType.ROTATE_EVENT => Entry(right, WHEEL) is { IsLive: true } wheel ? wheel : Entry(right, RACE),
        eOutGameOpenWaveType.LUCKY_RANKING => Entry(right, LUCKY),
        _ => navigation.Rankings,
    };

    /// <summary>The fair opens its stalls when the player comes in.</summary>
    protected override void OnStart()
    {
        base.OnStart();
        foreach (var side in (Column[])[left, right])
        {
            // Starts anew for each side, so both columns open together: the first entry after 0.15
            // seconds, the second after 0.2, and so on.
            float wait = 0.1f;
            foreach (var entry in side.Children) entry.ScaleFrom(0, Motion.Normal, Ease.Back).Delay(wait += 0.05f);
        }
    }

    protected override void OnRegistEvent()
    {
        navigation.Recruit.CountsIn(Scene, eAssetType.PICKUP_TOKEN);
        // The pass entry may be missing from the column, and then there is nothing to count into.
        Entry(left, PASS)?.CountsIn(Scene, eAssetType.PASS_EXP);
        Handler.TutorialAction += StartTutorial;
    }

    /// <summary>
    /// Must take off the same method that was added, or the handler would keep calling a screen
    /// that has been released.
    /// </summary>
    protected override void OnReleaseEvent() => Handler.TutorialAction -= StartTutorial;

    /// <summary>The ground of the navigation, over the whole breadth of the window.</summary>
    private static Veil Bar() => new(1712, 208, (0, Colors.Ink), (0.038f, Colors.Ink), (0.04f, Colors.Of(0x8A6BD0)), (0.058f, Colors.Of(0x8A6BD0)), (0.06f, Colors.Of(0x4A2C86)), (1, Colors.Dusk));

    /// <summary>The button is busy until the battle is there or was refused.</summary>
    private async Task OnTouchBattleStart()
    {
        // Null means that no battle came about; the player stays on this screen and can try again.
        if (await Battle.TryBattleStart() == null)
        {
            Log.Error("OnTouchBattleStart.StartBattle Error : "); // the player has read why
            return;
        }
        // The player may have left for another scene during the wait, and must not be pulled into
        // the battle from there.
        if (ScenebaseSystem.CurrentScene != Scene) return;
        Scene.SoundSystem.PlayRegardlessSFX("outgame_button_start");
        Scene.Vibrate(isHeavy: true);
        await ScenebaseSystem.MoveSceneAsync(eSceneType.BATTLE);
    }

    private void OnTouchSelectBattleMode() => Scene.Show(new ChooseMode()).Forget("the choice of a mode");

    /// <summary>Its steps of the first visit: what it talks about stands in the light.</summary>
    private void StartTutorial(int inTutorialId, int inTutorialStep)
    {
        // Other lessons use the same event, so their steps are ignored here.
        if (inTutorialId != HomeLesson.ID) return;
        var progress = ContentsPartSystem.Instance.Tutorial;
        // Step 10 also lies beyond LAST_PLACE, so the next check ends the method once it is
        // confirmed.
        if (inTutorialStep == OPENING) progress.ConfirmStep();
        if (inTutorialStep is < FIRST_PLACE or > LAST_PLACE) return;
        // The order is that of the steps: step 3 takes index 0, the start button, and step 8 takes
        // index 5, the shop. A change to FIRST_PLACE or LAST_PLACE needs a matching change here.
        // If an entry is missing, the light falls on the whole left column.
        Widget?[] places = [startButton, navigation.Recruit, navigation.Units, Entry(left, WAVE_GIFTS), Entry(left, QUESTS), navigation.Shop];
        Scene.TutorialSystem.ShowTutorialPage(new TutorialPageData(eTutorialType.DIALOGUE_MASKING, progress.ConfirmStep) { Target = places[inTutorialStep - FIRST_PLACE] ?? left });
    }

    /// <summary>
    /// Searches by order number and not by position, because absent entries would shift the
    /// positions. Null if nobody has that number.
    /// </summary>
    private static Widget? Entry(Column inSide, int inOrder) => inSide.Children.OfType<Widget>().FirstOrDefault(entry => HomePlaceAttribute.OrderOf(entry) == inOrder);
}
