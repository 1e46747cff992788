using System.Numerics;

namespace Fair.Game.Events;

/// <summary>
/// Stepping stones over a pond: lucky points from the runs of the day reach one after another, and each has a lantern with something in it.
/// At midnight the track begins anew.
/// </summary>
[Screen(eSceneTaskType.LOBBY_LUCKY_RANKING)]
public sealed partial class LobbyUILuckyRanking : UIBase
{
    /// <summary>Behind the last step lie some lily pads, so that it can come to the middle.</summary>
    private const int PADS_BEHIND = 3;

    private const float TOP = 976, FROG = 4;

    /// <summary>Room for lanterns that rise.</summary>
    private const float ABOVE = 330;

    private readonly LuckyPond pond = new();
    private readonly LuckyRankingRewardButton[] steps;
    private readonly LuckyFrog frog = new();
    private readonly ScrollView scrollRect = new(isAcross: true);
    private readonly Label luckyPoints = new(Lettering.Loud.At(112).In(Colors.GoldText));
    private readonly FairButton totalRewardButton;
    private DateTime targetTime;

    public LobbyUILuckyRanking()
    {
        steps = [.. Steps.Select(step => new LuckyRankingRewardButton(step, ClaimOne))];
        var strip = new Overlay(align: eAlign.Start) { Width = LuckyRankingRewardButton.WIDTH * (1 + steps.Length + PADS_BEHIND), Height = ABOVE + LuckyRankingRewardButton.HEIGHT };
        strip.Add(new Pad { Position = PlaceOf(0) });
        for (int i = 0; i < steps.Length; i++) strip.Add(steps[i].At(LuckyRankingRewardButton.WIDTH * (i + 1), ABOVE));
        for (int i = 1; i <= PADS_BEHIND; i++) strip.Add(new Pad { Position = PlaceOf(steps.Length + i) });
        strip.Add(frog);
        scrollRect.Add(strip);
        Add(new Backdrop("pond-sky", Shade.Of(0x141046, 0x1A2260)), pond);
        Add(new ScreenBox(align: eAlign.Start)
        {
            new Image("scenery/lily-pad").At(190, 670),
            new Image(Icons.ReelLucky, 130).At(273, 741),
            new Label(Texts.LuckyPoints, Lettering.Button.In(Colors.Of(0xFFF6D8))).At(380, 704, 360, 50),
            luckyPoints.At(416, 752, 352, 130),
            scrollRect.At(0, TOP - ABOVE, Stage.Width, ABOVE + LuckyRankingRewardButton.HEIGHT),
            (totalRewardButton = new FairButton(eButtonKind.Mint, Texts.CommonClaimAll, Icons.Gift, Lettering.Loud, 104) { Name = "Claim all",
                OnClick = GetTotalReward, OnRefuse = () => Scene.ToastSystem.Say(Texts.NothingLeftToClaim) }).At(190, 1590, 700, 190),
            Mark.Counting(() => steps.Count(static button => button.State is eStepState.Next or eStepState.Reached)).At(864, 1574),
        });
        Add(new Fireflies(), Veil.Above());
        Add(new ScreenBox(align: eAlign.Start) { new EventHead(Texts.LuckyTrack, () => targetTime, () => Scene.ShowOver(new LuckyRules()).Forget("the rules of the lucky track")) });
    }

    private static IContentsPartUserRanking Ranking => ContentsPartSystem.Instance.Ranking;

    private static IEnumerable<LuckyRankingReward> Steps => GameControl.LocalSheet.LuckyRankingReward.LuckyRewardDataPerLevelDic.Values;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        if (!IsActive) return;
        targetTime = TimeStandard.TomorrowStandardUtcTime;
        Ranking.CheckReset();
        ShowSteps();
        SetKingBasePosition(Next);
        frog.IsKing = Next > steps.Length;
    }

    /// <summary>How a step stands to a player with so many points who claims this step next.</summary>
    public static eStepState StateOf(LuckyRankingReward inStep, int inPoints, int inNext) =>
        inStep.Id < inNext ? eStepState.Claimed
        : inPoints < inStep.LuckyPoint ? eStepState.Far
        : inStep.Id == inNext ? eStepState.Next
        : eStepState.Reached;

    protected override void OnUpdate()
    {
        pond.Offset = scrollRect.Offset;
        if (!isRewardTasking && TimeStandard.Now >= targetTime) EventEnd.Leave(Scene, Texts.LuckyOver);
    }

    private static int Next => Ranking.TryGetLuckyRanking(out _, out int next) ? next : 1;

    /// <summary>The middle of a stone; 0 is the pad before the first.</summary>
    private static Vector2 PlaceOf(int inStep) => new Vector2(LuckyRankingRewardButton.WIDTH * inStep, ABOVE) + LuckyRankingRewardButton.Ground;

    /// <summary>The frog rests on the last step that was claimed, and that one stands at the left edge. A king needs more room.</summary>
    private float OffsetOf(int inNext) => LuckyRankingRewardButton.WIDTH * (inNext > steps.Length ? inNext - 2 : inNext - 1);

    private void ShowSteps()
    {
        Ranking.TryGetLuckyRanking(out int have, out int next);
        luckyPoints.Text = $"{have:N0}";
        foreach (var (button, step) in steps.Zip(Steps)) button.State = StateOf(step, have, next);
        totalRewardButton.IsEnabled = steps.Any(static button => button.State == eStepState.Next);
    }

    private void SetKingBasePosition(int inNext)
    {
        Stage!.LayOut();
        scrollRect.Offset = OffsetOf(inNext);
        frog.Position = PlaceOf(inNext - 1) + new Vector2(0, FROG);
    }

    private sealed class Pad : Node
    {
        protected override void OnDraw(Painter inPainter) => new LuckyStone(null).DrawWith(inPainter);
    }
}
