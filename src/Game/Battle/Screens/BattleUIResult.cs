/*
 * Shows what a finished run came to and leads out of the battle. UpdateView fills the screen from
 * BattleManager and takes the earlier best from inData; a run without a won wave leaves it hidden.
 * ShowVideo and SetRewardView draw from End.HasWatchedAd, so OnTouchAds calls both again after a
 * grant. The video and the way out exclude each other: neither handler goes ahead while the
 * other's button is busy. A record is praised a little later, when the number of waves has been
 * counted up.
 */
using System.Numerics;
using Fair.Game.Battle.Popups;
using Fair.Game.Battle.Tasks;

namespace Fair.Game.Battle.Screens;

/// <summary>The end of a run: how far it came, what it brings, and the way back to the fair.</summary>
[Screen(eSceneTaskType.BATTLE_EXIT, Layer = 2)]
public sealed class BattleUIResult : UIBase
{
    /// <summary>The waves are counted; then it is quiet for a moment.</summary>
    private const float COUNT = 0.5f, QUIET = 0.9f;

    private readonly Label arriveWaveText = new(Lettering.Loud.At(170).In(Colors.GoldText)), playTimeText = new(Lettering.Name);
    private readonly Widget bestWaveMask;
    private readonly Row rewards = new(gap: 22);
    private readonly FairButton adButton, exitButton;
    private readonly Label leftCount = new(Lettering.Small);
    private readonly Image lockImage = new(Icons.Lock, 64);
    private readonly ResultSky lastLamp = new(isFeast: false), moonrise = new(isFeast: true);
    private readonly Ribbon ribbon = new(Texts.BattleResultTitle, eMood.Neutral, 860, Lettering.Title);

    /// <summary>
    /// The two skies are added first and so lie behind the rest. The saving bar has the very place
    /// of the exit button and covers it while that is busy.
    /// </summary>
    public BattleUIResult()
    {
        Add(lastLamp, moonrise);
        Add(new ScreenBox(align: eAlign.Start)
        {
            ribbon.Anchored(eAlign.Center, eAlign.Start, 0, 56),
            Panel.Plum(0).At(30, 850, 1020, 330).Holding(
                new Label(Texts.BattleStatisticsWave, Lettering.Name.In(Colors.Haze)) { Width = 500 }.Anchored(eAlign.Start, eAlign.Start, 16, 40),
                arriveWaveText.Sized(500, 190).Anchored(eAlign.Start, eAlign.Start, 16, 106),
                new Panel(static size => new BoxPaint(size, 2, Colors.PlumRim.At(0.6f))).At(516, 50, 4, 230),
                Line(Icons.Clock, Texts.BattleStatisticsTime, playTimeText).Anchored(eAlign.Start, eAlign.Start, 544, 34),
                Line(Icons.Star, Texts.BattleStatisticsMode, new Label(ModeText, Lettering.Name)).Anchored(eAlign.Start, eAlign.Start, 544, 174)),
            (bestWaveMask = new Pennant(Texts.BattleResultBest) { Rotation = -8, Scale = new Vector2(1.32f) }).At(52, 820),
            Panel.Paper(0).At(30, 1210, 1020, 310).Holding(rewards),
            (adButton = new FairButton(eButtonKind.Sun) { Name = "Double gold", OnClick = OnTouchAds, OnRefuse = () => Scene.ToastSystem.Say(Texts.EnoughForToday) })
                .At(30, 1560, 500, 156).Holding(new Row(gap: 20)
            {
                new Overlay { new Image(Icons.Ad, 100), lockImage.Anchored(eAlign.End, eAlign.End, 14, 10) },
                new Column { new Label(Texts.BattleResultDoubleGold, Lettering.Name) { Width = 310 }, leftCount },
            }),
            new FairButton(eButtonKind.Lilac, Texts.BattleStatistics, Icons.Statistics, Lettering.Name, 96) { OnClick = OnTouchStatistics }.At(550, 1560, 500, 156),
            (exitButton = new FairButton(eButtonKind.Mint, Texts.BattleResultHome, style: Lettering.Title) { OnClick = OnTouchConfirm }).At(30, 1740, 1020, 150),
            new SavingBar().At(30, 1740, 1020, 150).ShowWhile(() => exitButton.IsBusy),
        });
    }

    private static BattleManager Battle => BattleManager.Instance;

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    private static bool IsHard => Battle.CurBattleMode == eBattleMode.HARD;

    private static string ModeText => IsHard ? Texts.ModeHardShort : Texts.ModeNormalShort;

    /// <summary>
    /// One video a day: a count of 0 still allows it, 1 does not.
    /// </summary>
    private static bool HasVideo => Hub.Battle.Data.UserBattleData.TodayWatchAdCount < 1;

    /// <summary>
    /// The grant is remembered in this task and not in the screen, so what is drawn has to be read
    /// from it each time.
    /// </summary>
    private BattleTaskExit End => ((BattleScene)Scene).End;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        if (!IsActive) return;
        // Takes back the activation by the base when no wave was won; nothing below runs then,
        // neither music nor rewards.
        IsActive = Battle.Wave.ClearWave >= 1;
        if (!IsActive) return;
        // The first element, if it is an int, is the earlier best; null, an empty array or another
        // type means no record. Equalling it is not enough: with a best of 12, 12 waves give false
        // and 13 give true.
        bool isBest = inData is [int best, ..] && best < Battle.Wave.ClearWave;
        bool isWhole = Battle.Wave.ClearWave >= Battle.Wave.MaxWave;
        Scene.SoundSystem.StopBGM();
        Scene.SoundSystem.ExpectBGM(SoundLocalization.bgm_velkarun_outgame);
        PlayForceSFX("ingame_result");
        Log.Info($"BattleManager.Instance.BattlePlaySec: {Battle.BattlePlaySec}");
        playTimeText.Text = PlayTime(Battle.BattlePlaySec);
        // Hidden at each showing; only PraiseRecord brings it back.
        bestWaveMask.IsActive = false;
        lastLamp.IsActive = !isWhole; // nobody who has won all waves is sent to sleep
        moonrise.IsActive = isWhole;
        ribbon.Title = isWhole ? Texts.BattleResultWhole : Texts.BattleResultTitle;
        ribbon.Mood = isWhole ? eMood.Victory : eMood.Neutral;
        this.FadeIn(0.4f);
        arriveWaveText.Count(0, Battle.Wave.ClearWave, COUNT, wave => arriveWaveText.Text = $"{wave:0}");
        // Count and praise start together. The number stands after 0.5 seconds and the praise
        // comes at 0.9, which leaves 0.4 seconds of quiet between them.
        if (isBest) this.Over(QUIET).Then(PraiseRecord);
        ShowVideo();
        SetRewardView();
    }

    /// <summary>Minutes and seconds; the hours are left out.</summary>
    public static string PlayTime(int inSeconds) => $"{inSeconds / 60 % 60:D2}:{inSeconds % 60:D2}";

    /// <summary>
    /// The name takes up the free width and so pushes the value to the right end of the line.
    /// </summary>
    private static Row Line(string inIcon, string inName, Label inValue) => new ListLine
    {
        new Image(inIcon, 72),
        new Label(inName, Lettering.Button.Plain().At(34).In(Colors.Haze), eTextAlign.Left).Growing(),
        inValue,
    };

    /// <summary>Each in a colour of its own.</summary>
    private static int GradeOf(eAssetType inAsset) => inAsset switch
    {
        eAssetType.PICKUP_TOKEN => 3,
        eAssetType.PASS_EXP => 2,
        _ => AssetIcons.GradeOf(inAsset),
    };

    /// <summary>A lost run ends quietly; the moon rises with the words that say why.</summary>
    private void PraiseRecord()
    {
        PlaySFX("ingame_ui_mission_popup");
        bestWaveMask.IsActive = true;
        bestWaveMask.Over(Motion.Normal).FadeIn().ScaleFrom(2, Ease.Back);
        ribbon.Mood = eMood.Victory;
        // After a whole run UpdateView has already raised the moon, and there is no lamp to put
        // out.
        if (moonrise.IsActive) return;
        moonrise.IsActive = true;
        // The lamp goes out only when the moon has fully come, so that there is a sky behind the
        // panels during the change.
        moonrise.FadeIn(Motion.Slow).Then(() => lastLamp.IsActive = false);
    }

    private void ShowVideo()
    {
        // Today's count and the grant of this run can each shut the button. Lock and number are
        // taken from IsEnabled, so the three cannot contradict each other.
        adButton.IsEnabled = HasVideo && !End.HasWatchedAd;
        lockImage.IsActive = !adButton.IsEnabled;
        leftCount.Text = Texts.LeftToday(adButton.IsEnabled ? 1 : 0);
    }

    private void SetRewardView()
    {
        // Called a second time after a video; without this the new cells would stand beside the
        // old ones.
        rewards.Clear();
        // A wave without an entry in the table leaves the row empty.
        if (!Battle.CurBattleWaveData.TryGetValue(Battle.Wave.ClearWave, out var wave)) return;
        // Asks for the single amounts even after a video, because the doubling is done below,
        // where the cell also gets its sign. Passing the real state here could double the gold
        // twice.
        foreach (var (asset, amount) in RunReward.Of(wave, Battle.Wave.ClearWave, Hub.Battle.CurBattleData.UseStaminaLevel, Hub.BattlePass.IsUpdatedTable, hasWatchedAd: false))
        {
            bool isDoubled = End.HasWatchedAd && asset == eAssetType.GOLD;
            // After a video 1200 gold is shown as 2400, while the other rewards keep their
            // amounts.
            var cell = new GradeCell(GradeOf(asset), 220, AssetIcons.Of(asset), hasMoon: false) { Amount = $"{(isDoubled ? 2 * amount : amount):N0}" };
            if (isDoubled) cell.Add(new Panel(static size => new BoxPaint(size, 40, Colors.Cream, Colors.Ink, 4)) { new Image(Icons.Ad, 52) }
                .Sized(80, 80).Anchored(eAlign.End, eAlign.Start, 20, -20));
            rewards.Add(cell);
        }
    }

    /// <summary>One video, one grant. The way out is shut meanwhile, so that nothing is sent without it.</summary>
    private async Task OnTouchAds()
    {
        // A second touch after the grant, or one while the run is being finished, must not start a
        // video.
        if (End.HasWatchedAd || exitButton.IsBusy) return;
        exitButton.IsEnabled = false;
        try
        {
            // Without a completed video nothing is granted, and the finally block still opens the
            // way out.
            if (!await Hub.Ads.ShowRewardAds(EventLogPlacement.InGameResult)) return;
            // Has to come before the two calls below, since they read HasWatchedAd to lock the
            // button and show the doubled gold.
            End.DoubleGold();
            ShowVideo();
            SetRewardView();
        }
        finally
        {
            // Also reached when the video fails with an exception; otherwise the player could not
            // leave the screen.
            exitButton.IsEnabled = true;
        }
    }

    private void OnTouchStatistics() => Scene.Open(new ReadStatistics());

    private async Task OnTouchConfirm()
    {
        // A touch while the video button is busy is dropped, not kept for later; the player has to
        // press again.
        if (!adButton.IsBusy) await End.Finish();
    }

    private sealed class ListLine : Row
    {
        /// <summary>
        /// Placed at 544, a line of 444 ends at 988 and stays within the panel's width of 1020.
        /// </summary>
        public ListLine() : base(gap: 12, padding: new Sides(20, 0, 24, 0)) => this.Sized(444, 118);

        protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 34, Colors.Night.At(0.5f)).DrawWith(inPainter);
    }
}
