/*
 * Plays the recruit from the button to the prize at home, with the outcome of each board fixed
 * beforehand. Force queues the draws in the server's luck, a press starts the recruit, and the
 * test then reads winners, threshold and sum from the screen. The gold is not added while the
 * boards are played; it comes when TakeHome claims it in the main place of the lobby. The
 * constructor prepares each test alike: lessons confirmed, tokens given, lobby entered, recruit
 * opened.
 */
using Fair.Game.Tests.Player;

namespace Fair.Game.Tests.Lobby;

/// <summary>The recruit as a player plays it, against the real server, whose luck is told what to draw.</summary>
public sealed class RecruitTests : IDisposable
{
    private const int THINGS = 10, GOLD = 150;

    private readonly PlayerDays days = new();

    public RecruitTests()
    {
        foreach (int lesson in (int[])[1, HomeLesson.ID])
        {
            // Each lesson is confirmed twice, on the server and in the hub of the client, so that
            // both agree that it is done.
            days.Do(() => TutorialService.ConfirmTutorial(new Tutorial_ConfirmTutorial { tutorialId = lesson }));
            Hub.Tutorial.ConfirmTutorial(lesson);
        }
        // Enough for the longest test: one recruit costs 10 tokens and ten cost 100, so 180 covers
        // eight single ones, or one of ten with a few single ones after it.
        days.Give(eAssetType.PICKUP_TOKEN, 180);
        ScenebaseSystem.MoveScene(eSceneType.LOBBY);
        Player.Watch(1);
        GoTo(eSceneTaskType.LOBBY_PICKUP);
    }

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    private static int Gold => Hub.Assets.Data.AssetData.Gold;

    private static int Tokens => Hub.Assets.Data.AssetData.PickupToken;

    private static eSceneTaskType Place => ScenebaseSystem.CurrentScene!.TaskSystem.CurrentSceneTask;

    private TestKit.Player Player => days.Player;

    public void Dispose() => days.Dispose();

    /// <summary>Five, six, seven and eight winners bring a free board each, after which nothing is free any more.</summary>
    [Fact]
    public void EveryNumberOfWinnersComesToItsEndAndIsSeenAtHome()
    {
        int gold = Gold, tokens = Tokens, sum = 0;
        // Each inner array is one paid recruit, each number the winners of one board. The first
        // board needs 5 and each free one needs one more: in [10, 5] the 10 brings a free board,
        // where 5 of 6 end it. Together there are 96 winners, 96 * 150 = 14,400 gold.
        foreach (int[] boards in (int[][])[[0], [1], [2], [3], [4], [5, 6, 7, 8, 9], [10, 5], [5, 6, 7, 8, 10]])
        {
            Force(boards);
            Player.Press(Texts.LobbyRecruitOne);
            Player.WaitFor(Texts.LobbyRecruitBegin);
            Player.Press(Texts.LobbyRecruitBegin);
            int threshold = Recruitment.FIRST_THRESHOLD, won = 0;
            foreach (int winners in boards)
            {
                won += winners * GOLD;
                // The threshold rises by one for each board, so its distance from the first one is
                // the index of the board. The last board offers OK, an earlier one a free board.
                bool isLast = threshold - Recruitment.FIRST_THRESHOLD == boards.Length - 1;
                Player.WaitFor(isLast ? Texts.CommonOk : Texts.FreeBoard);
                Assert.True(Player.Sees($"X{won}"), $"{won} in all");
                // The fifth board has threshold 9, but nothing more can be won there, so a dash
                // stands in its place.
                Assert.True(Player.Sees($"{winners} / {(threshold == 9 ? "-" : threshold)}"), $"{winners} arrived");
                // The back key must not lead out of the place while a result waits for its answer.
                Player.Press(eKey.Escape);
                Assert.Equal(eSceneTaskType.LOBBY_PICKUP, Place);
                Player.Press(isLast ? Texts.CommonOk : Texts.FreeBoard);
                threshold++;
            }
            sum += won;
        }
        // Eight paid recruits at 10 tokens make 80; the free boards cost nothing. The gold is
        // still the old sum, as it is claimed only at home.
        Assert.Equal(tokens - 80, Tokens);
        Assert.Equal(gold, Gold);
        Player.Press(eKey.Escape);
        TakeHome();
        Assert.Equal(gold + sum, Gold);
        days.AssertInStep();
    }

    /// <summary>Neither what was not shown yet nor the boards that were not played.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.7)]
    [InlineData(4)]
    [InlineData(7)]
    public void WhoeverLeavesInTheMiddleOfItLosesNothing(double inSeconds)
    {
        int gold = Gold;
        // 5 of 5 and 6 of 6 each bring a free board, and 2 of 7 end it. That is 13 winners, times
        // 10 for the recruit of ten, times 150: 19,500 gold.
        Force(5, 6, 2);
        Player.Press(Texts.LobbyRecruitTen);
        Player.WaitFor(Texts.LobbyRecruitBegin);
        // With 0 seconds the recruit is left before it has begun, though it is already paid and
        // drawn.
        if (inSeconds > 0) Player.Press(Texts.LobbyRecruitBegin);
        Player.Watch(inSeconds);
        GoTo(eSceneTaskType.LOBBY_MAIN);
        TakeHome();
        Assert.Equal(gold + 13 * 10 * GOLD, Gold);
        days.AssertInStep();

        // A new recruit afterwards must show only its own 150, with nothing left over from the one
        // that was left.
        GoTo(eSceneTaskType.LOBBY_PICKUP);
        Force(1);
        Player.Press(Texts.LobbyRecruitOne);
        Player.WaitFor(Texts.LobbyRecruitBegin);
        Player.Press(Texts.LobbyRecruitBegin);
        Player.WaitFor(Texts.CommonOk);
        Assert.True(Player.Sees($"X{GOLD}"));
    }

    /// <summary>
    /// Both runs are forced to 3 winners, so only the time may differ. The clock runs from the
    /// start of the board until its OK is pressed, and one press on the board has to more than
    /// halve it.
    /// </summary>
    [Fact]
    public void WhoeverHasSeenEnoughHurriesTheBoardAndWinsTheSame()
    {
        double calm = Play(isHurried: false), hurried = Play(isHurried: true);
        Assert.True(hurried < calm / 2, $"{hurried} s instead of {calm}");

        double Play(bool isHurried)
        {
            Force(3);
            Player.Press(Texts.LobbyRecruitOne);
            Player.WaitFor(Texts.LobbyRecruitBegin);
            Player.Press(Texts.LobbyRecruitBegin);
            double start = Player.Stage.Clock.RealTime;
            if (isHurried) Player.Press(new System.Numerics.Vector2(540, 900));
            Player.WaitFor(Texts.CommonOk);
            Assert.True(Player.Sees("3 / 5") && Player.Sees($"X{3 * GOLD}"));
            Player.Press(Texts.CommonOk);
            return Player.Stage.Clock.RealTime - start;
        }
    }

    [Fact]
    public void ARefusalTellsWhyAndCostsNothing()
    {
        int tokens = Tokens;
        Force(1);
        Player.Press(Texts.LobbyRecruitTen);
        Player.WaitFor(Texts.LobbyRecruitBegin);
        GoTo(eSceneTaskType.LOBBY_MAIN);
        TakeHome();
        GoTo(eSceneTaskType.LOBBY_PICKUP);
        // The client now believes it has enough and sends the request, so the refusal comes from
        // the server. Afterwards the count must be the server's again, 100 less than at first.
        Hub.Assets.AddPickupToken(100, isUpdate: true); // more than the server knows of
        Player.Press(Texts.LobbyRecruitTen);
        Player.WaitFor(Texts.NotEnoughTokens);
        Assert.Equal(tokens - 100, Tokens);
        Player.Press(Texts.LobbyRecruitOne);
        Player.WaitFor(Texts.LobbyRecruitBegin);
    }

    [Fact]
    public void WithoutTokensNothingBegins()
    {
        // Leaves 9 tokens in the client, one short of the cheapest recruit.
        Hub.Assets.UsePickupToken(Tokens - 9, isUpdate: true);
        Player.Watch(0.1);
        Assert.True(Player.Sees("9/10") && Player.Sees("9/100"));
        Player.Press(Texts.LobbyRecruitOne);
        Player.WaitFor(Texts.NotEnoughTokens);
        Player.Press(eKey.Escape);
        Assert.Equal(eSceneTaskType.LOBBY_MAIN, Place);
    }

    /// <summary>The next boards hold nothing but gold, and so many of their things win.</summary>
    private void Force(params int[] inWinners)
    {
        const int FIRST_GOLD = 7000, WIN = 0, LOSE = 699;
        foreach (int winners in inWinners)
        {
            // The draws must be queued in the order in which they are taken: one for the side,
            // then two for each of the ten things, 21 a board. Force(3) gives side 1, then three
            // pairs with WIN and seven with LOSE. It has to come before the press that starts the
            // recruit.
            days.Server.Game.Luck.Force(winners % 2); // the side
            for (int i = 0; i < THINGS; i++) days.Server.Game.Luck.Force(FIRST_GOLD, i < winners ? WIN : LOSE);
        }
    }

    private void GoTo(eSceneTaskType inPlace)
    {
        ScenebaseSystem.CurrentScene!.UpdateActiveTask(inPlace);
        Player.Watch(0.5);
    }

    private void TakeHome()
    {
        Player.WaitFor(Texts.CommonClaim);
        Player.Press(Texts.CommonClaim);
        Player.Watch(1);
    }
}
