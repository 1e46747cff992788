/*
 * Runs the recruit screen from the choice of one or ten, through the purchase and its boards, back
 * to that choice. OnTouchPickup buys a Recruitment and EnterSummon lays out its board; Play then
 * runs a BoardShow, and EndAnimation offers either a free board, which leads into Play again, or
 * the button that ends in Reset. The fields recruitment and show hold the current run, and both
 * are null at the choice. Offer decides which buttons are visible, and the back key stays off from
 * a purchase until Reset.
 */
namespace Fair.Game.Lobby;

/// <summary>The show of the fair: the hare judge weighs who comes along.</summary>
[Screen(eSceneTaskType.LOBBY_PICKUP)]
public sealed class LobbyUIPickup : UIBase
{
    public const string EnvironmentSound = "amb_velkarun_outgame", BGMSound = "bgm_velkarun_recruit_1";

    private const int TEN = 10;

    private readonly RecruitStage stage = new();
    private readonly TitleBar title = new(Texts.LobbyRecruit, 500);
    private readonly Flag bonusSpawn = new();
    private readonly Label tipText = new(Lettering.Heading), verdict = new(Lettering.Name.In(Colors.Lantern)), nextText = new(Lettering.Button.In(Colors.Of(0xFFF6D8)));
    private readonly Widget pickupButtonContainer;
    /// <summary>
    /// These three lie at the same place, 130, 1520 with 820 by 220, so no two of them may be
    /// active together.
    /// </summary>
    private readonly FairButton summonButton, freePickupButton, resultButton;
    /// <summary>
    /// Null means that nothing bought is being played. Play also compares it by reference to notice
    /// that its run has ended.
    /// </summary>
    private Recruitment? recruitment;
    private BoardShow? show;
    /// <summary>
    /// The last line spoken for a free board, kept across resets; -1 stands for none yet, as the
    /// lines count from 0 to 2.
    /// </summary>
    private int lastNumber = -1;

    public LobbyUIPickup()
    {
        // The field is read at each press, so the press reaches the show of the moment and does
        // nothing before the first one.
        stage.OnPress = () => show?.Hurry();
        Add(stage, new ScreenBox(align: eAlign.Start)
        {
            bonusSpawn.At(662, 1180),
            (pickupButtonContainer = new Overlay(align: eAlign.Start)
            {
                new Panel(static size => new BoxPaint(size, 42, Colors.Night.At(0.6f)), align: eAlign.Start) { new Image(Icons.Gift, 64).At(26, 8), tipText.At(110, 8, 760, 64) }.At(90, 1320, 900, 84),
                new RecruitChoiceButton(1, eButtonKind.Lilac) { OnClick = OnTouchSinglePickup }.At(28, 1500, 500, 256),
                new RecruitChoiceButton(TEN, eButtonKind.Sun) { OnClick = OnTouchMultiPickup }.At(552, 1500, 500, 256),
            }).Filling(),
            (summonButton = new FairButton(eButtonKind.Sun, Texts.LobbyRecruitBegin, style: Lettering.Loud) { OnClick = OnTouchSummon }).At(130, 1520, 820, 220),
            (freePickupButton = new FairButton(eButtonKind.Sun) { Name = Texts.FreeBoard, OnClick = OnTouchFree }.Holding(
                new Row(gap: 36) { new Image(Icons.Gift, 140), new Column { new Label(Texts.FreeBoard, Lettering.Title) { Width = 560 }, nextText } })).At(130, 1520, 820, 220),
            (resultButton = new FairButton(eButtonKind.Mint, Texts.CommonOk, style: Lettering.Loud) { OnClick = OnTouchResult }).At(130, 1520, 820, 220),
            verdict.At(90, 1774, 900, 70),
            title,
            new AssetItemView(Icons.RecruitScroll, Hub.Assets.Live(eAssetType.PICKUP_TOKEN), height: 64).At(700, 44, 244, 64),
            new FairButton(eButtonKind.Sky, icon: Icons.Info, iconSize: 60) { Name = Texts.CommonDetails, OnClick = OnTouchProbabilityInfo }.At(960, 26, 96, 96),
        });
    }

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    /// <summary>Whoever comes finds the balance at rest. Whoever leaves ends what is shown; it waits at home.</summary>
    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        // Read before the base call, which may change IsActive. Without it, leaving the screen
        // would not reset it, and a running show would go on.
        bool wasActive = IsActive;
        base.UpdateView(inCurrentViewType, inData);
        if (IsActive || wasActive) Reset();
        if (!IsActive) return;
        Scene.SoundSystem.SetMuteBGM(GameControl.LocalServer.SettingSFX); // its own music is an effect
        Scene.SoundSystem.PlaySFX(EnvironmentSound, isControllable: true, isLoop: true);
        if (GameControl.LocalServer.SettingMusic) Scene.SoundSystem.PlaySFX(BGMSound, isControllable: true, isLoop: true);
    }

    private Task OnTouchSinglePickup() => OnTouchPickup(1);

    private Task OnTouchMultiPickup() => OnTouchPickup(TEN);

    private async Task OnTouchPickup(int inTimes)
    {
        // Too few tokens end it here, before the back key is touched or anything is asked of Buy.
        if (Hub.Assets.Data.AssetData.PickupToken < Recruitment.CostOf(inTimes))
        {
            Scene.ToastSystem.Say(Texts.NotEnoughTokens);
            return;
        }
        SetBackKey(false);
        try
        {
            using var busy = Scene.Busy();
            // The screen may have been left during the wait; then recruitment stays null and no
            // board is laid out.
            if (await Recruitment.Buy(inTimes) is { } bought && IsActive) recruitment = bought;
        }
        finally
        {
            // Still null after a refused purchase, an exception or a closed screen, so the player
            // gets the back key again. After a success it stays off until Reset.
            if (recruitment == null) SetBackKey(true);
        }
        if (recruitment != null) EnterSummon(recruitment);
    }

    private void OnTouchSummon() => Play().Forget("a board of the recruit");

    private void OnTouchFree()
    {
        // The next board has to be taken first, because EnterSummon lays the stage out from the
        // recruitment. The summon button it offers disappears at once, since Play begins with
        // Offer(null).
        recruitment!.TakeNextBoard();
        EnterSummon(recruitment);
        OnTouchSummon();
    }

    private void OnTouchResult() => Reset();

    private void OnTouchProbabilityInfo() => Scene.Open(new ShowRecruitOdds());

    /// <summary>The next board is ready to be filled.</summary>
    private void EnterSummon(Recruitment inRecruitment)
    {
        stage.LayOut(inRecruitment);
        bonusSpawn.Text = inRecruitment.Times == TEN ? Texts.TenInARow : Texts.FreeBoard;
        bonusSpawn.IsActive = inRecruitment.Times == TEN;
        verdict.Text = "";
        Offer(summonButton);
    }

    private async Task Play()
    {
        Offer(null);
        // Both are held locally, since Reset can clear the fields while the show is awaited.
        var (played, board) = (recruitment!, new BoardShow(recruitment!, stage, Scene));
        Add(show = board);
        try
        {
            await board.Play();
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            Log.Fault(fault, "a board of the recruit"); // what it would have shown waits at home all the same
        }
        // A Reset during the show has already destroyed the board and cleared or replaced the
        // recruitment, so a late return must not touch the new state. After a logged fault the
        // recruitment is still the same, and the player gets a button to go on.
        if (recruitment != played) return;
        board.Destroy();
        EndAnimation(played);
    }

    /// <summary>Another board, or the end.</summary>
    private void EndAnimation(Recruitment inRecruitment)
    {
        // One answer steers the voice, the stage and the button, so the three agree.
        bool isFree = inRecruitment.TryEarnBoard();
        Speak(inRecruitment.Board.HasMyth, isFree);
        stage.End(isFree, inRecruitment.FreePickupCount);
        verdict.Text = inRecruitment.Board.IsLeftWinning ? Texts.LobbyRecruitLeft : Texts.LobbyRecruitRight;
        verdict.FadeIn(Motion.Slow, Ease.In);
        // This label sits inside the free board button. From LAST_THRESHOLD on there is no further
        // goal to name, so it stays empty.
        nextText.Text = inRecruitment.FreePickupCount < Recruitment.LAST_THRESHOLD ? Texts.LobbyRecruitNext(inRecruitment.FreePickupCount) : "";
        Offer(isFree ? freePickupButton : resultButton);
    }

    private void Speak(bool hasMyth, bool isFree)
    {
        bool isInTaiwan = GameControl.LocalServer.LocalLanguage == LanguageCode.Zh_Tw;
        // A myth goes before a free board, so only one voice is heard; with neither the hare says
        // nothing here.
        if (hasMyth)
        {
            string bow = Luck.Well512.Next(1, 10001) > 5000 ? SoundLocalization.outgame_recruit_king_vox_big2 : SoundLocalization.outgame_recruit_king_vox_big1;
            PlaySFX(isInTaiwan ? bow : SoundLocalization.outgame_recruit_king_vox_pstv);
        }
        else if (isFree)
        {
            lastNumber = MathUtil.GetRandomExcludingLast(3, lastNumber);
            PlaySFX((isInTaiwan, lastNumber) switch
            {
                (true, 0) => SoundLocalization.outgame_recruit_king_vox_normal2,
                (true, 1) => SoundLocalization.outgame_recruit_king_vox_normal3,
                (true, _) => SoundLocalization.outgame_recruit_king_vox_normal4,
                (false, 0) => SoundLocalization.outgame_recruit_king_vox_again_1,
                (false, 1) => SoundLocalization.outgame_recruit_king_vox_again_2,
                (false, _) => SoundLocalization.outgame_recruit_king_vox_again_3,
            });
        }
    }

    /// <summary>The balance at rest, and the choice between one and ten.</summary>
    private void Reset()
    {
        // The show goes before the stage is put to rest, and the cleared recruitment tells a
        // waiting Play to stop.
        show?.Destroy();
        (show, recruitment) = (null, null);
        stage.Rest();
        tipText.Text = Texts.WinForFreeBoard(Recruitment.FIRST_THRESHOLD);
        (bonusSpawn.Text, bonusSpawn.IsActive, verdict.Text) = (Texts.FreeBoard, true, "");
        // A show cut off between the drums and the verdict leaves the drums playing and the music
        // muted; both are undone here.
        Scene.SoundSystem.StopControllableSFX(BoardShow.DRUMS);
        Scene.SoundSystem.SetMuteControllableSFX(BGMSound, false);
        Offer(pickupButtonContainer);
        SetBackKey(true);
    }

    /// <summary>Shows what can be pressed now, if anything.</summary>
    private void Offer(Widget? inButton)
    {
        // Null matches none of the four, which hides them all while a board plays.
        foreach (var one in (Widget[])[pickupButtonContainer, summonButton, freePickupButton, resultButton]) one.IsActive = one == inButton;
        title.IsLeaving = inButton == pickupButtonContainer;
    }

    /// <summary>What has begun is seen to its end.</summary>
    private void SetBackKey(bool isOn)
    {
        // Does nothing if the scene task is missing or of another type.
        if (Scene.TaskSystem.GetSceneTask(eSceneTaskType.LOBBY_PICKUP) is LobbyTaskPickup task) task.BackTrigger = isOn;
    }
}
