/*
 * Ends the game at chosen moments of a run, starts it anew and compares gold, play count and best
 * wave with what the player had been shown. GoTo brings a battle to the moment, End closes the
 * window in one of several ways or leaves it for a kill, and StartAnew on the shared PlayerDays
 * shows what was kept. The door stands between game and server: it can hold answers, hang or drop,
 * and has to go on before the new start. The other tests cover a result that can be neither sent
 * nor written, and giving up a run that is already lost.
 */
using Fair.Game.Tests.Player;
using Fair.Game.Tests.Shop;

namespace Fair.Game.Tests.Run;

/// <summary>The game ends at every moment of a run's end, in every way. Afterwards the run has paid what it showed, once, and nothing else was lost.</summary>
public sealed class LastMomentTests : IDisposable
{
    /// <summary>
    /// The last wave won in these runs. It is also the key to the expected reward and the best wave
    /// expected after the new start.
    /// </summary>
    private const int CLEARED = 4;

    /// <summary>Between the clicks of a double click, and of somebody who has read what he was asked.</summary>
    private const double DOUBLE_CLICK = 0.15, READING = 1.6;

    /// <summary>Nobody looks at a window that does not close for longer than this.</summary>
    private const double PATIENCE = 12;

    private readonly PlayerDays days = new(isDoorUsed: true);

    /// <summary>
    /// GoTo passes through Fight, Lost and Result in this order; DoubleGold, Sending and Silence
    /// each go on from Result.
    /// </summary>
    public enum eMoment
    {
        Fight,
        Lost,
        Result,
        DoubleGold,
        Sending,
        Silence,
    }

    public enum eEnd
    {
        Kill,
        Close,
        DoubleClick,
        CloseTwice,
    }

    public enum eAnswer
    {
        None,
        Yes,
        No,
    }

    /// <summary>
    /// Taken from the enum, so a new moment is tested without being listed here, but GoTo has to
    /// know how to reach it.
    /// </summary>
    public static TheoryData<eMoment> Moments => [.. Enum.GetValues<eMoment>()];

    /// <summary>
    /// The cast holds while a battle is the current scene, so use this after GoTo has moved there.
    /// </summary>
    private static BattleScene Scene => (BattleScene)ScenebaseSystem.CurrentScene!;

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    /// <summary>
    /// Looked up at each use, so that the assertions after StartAnew read the role the store has
    /// then.
    /// </summary>
    private static GDRole Role => Store.Role!;

    private NoWindow Window => (NoWindow)days.Player.Stage.Window;

    public void Dispose() => days.Dispose();

    [Theory]
    [MemberData(nameof(Moments))]
    public void ARunPaysOnceHoweverTheGameEnds(eMoment inMoment)
    {
        foreach (var end in Enum.GetValues<eEnd>())
        {
            // The ends follow one another on the same player, so gold and runs are read again in
            // each round and the expected values are built on them.
            var (gold, runs) = (Role.asset.gold, Role.battle.normalData.playCount);
            Assert.NotNull(days.Do(Hub.Battle.TryBattleStart));
            GoTo(inMoment);
            bool isAsked = inMoment == eMoment.Fight;
            End(end);
            // In the fight the first closing only asks. A second one after 0.15 seconds is too
            // quick to be an answer, one after 1.6 seconds closes the window. At the other moments
            // one closing is enough, and a kill leaves the window as it was.
            Assert.Equal(end == eEnd.Kill || (isAsked && end != eEnd.CloseTwice), !Window.IsClosed);
            days.IsNothingExpected = false;
            days.Door.GoOn();
            // A run left in the fight earns nothing, doubled gold twice the clear reward. Were the
            // reward 50, the gold would have to grow by 0, 100 or 50.
            int reward = (isAsked ? 0 : inMoment == eMoment.DoubleGold ? 2 : 1) * Hub.Battle.WaveLocalData.NormalWaveData[CLEARED].ClearReward[1];
            // Two starts: the first finds the reward paid but not yet seen, the second finds
            // nothing unseen and the same gold. A reward paid again at a start would show in the
            // second round.
            foreach (int unseen in (int[])[reward, 0])
            {
                days.StartAnew();
                Assert.Equal((end, gold + reward, unseen, runs + (isAsked ? 0u : 1)), (end, Role.asset.gold, Hub.Reward.Unseen(eAssetType.GOLD), Role.battle.normalData.playCount));
                Assert.Equal(isAsked ? 0 : CLEARED, Role.battle.normalData.bestWave);
                Assert.Empty(OpenOrders.Mine);
                // Confirming marks the rewards as seen, which is why the second start expects 0.
                Hub.Reward.ConfirmAssetReward(isUpdate: true);
                Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
                days.AssertInStep();
            }
            // The next round has to be able to start a battle again, so time passes and stamina is
            // added first.
            days.Pass(24);
            days.Give(eAssetType.STAMINA, 10);
        }
    }

    /// <summary>He reads what he would lose before the window closes, and loses nothing once there is room again.</summary>
    [Theory]
    [InlineData(false, eAnswer.None)]
    [InlineData(true, eAnswer.No)]
    [InlineData(true, eAnswer.Yes)]
    [InlineData(true, eAnswer.None)]
    public void AResultThatIsNeitherSentNorWrittenKeepsTheWindowOpen(bool isRoomMade, eAnswer inAnswer)
    {
        Assert.NotNull(days.Do(Hub.Battle.TryBattleStart));
        // A directory with the name of the file to be written makes the writing fail, as a full
        // disk would.
        string noRoom = UserFiles.PathOf("preferences.json.new");
        Directory.CreateDirectory(noRoom);
        GoTo(eMoment.Result);
        // Now the result can be neither sent nor stored, so even a double click and the 12 seconds
        // of End leave the window open.
        days.Door.Hang();
        days.IsNothingExpected = true;
        End(eEnd.DoubleClick);
        Assert.False(Window.IsClosed);
        days.Player.WaitFor(Texts.BattleResultUnsaved);
        // He needs time to read; a closing right after the warning could pass for part of the
        // double click.
        days.Player.Watch(READING);
        // Room is made before the answer, so that the result can still be written whichever button
        // follows, or none.
        if (isRoomMade) Directory.Delete(noRoom);
        if (inAnswer != eAnswer.None) days.Player.Press(inAnswer == eAnswer.Yes ? Texts.Yes : Texts.No);
        // If the answer has closed the window already, this does nothing, since Close looks first.
        End(eEnd.Close);
        Assert.True(Window.IsClosed);
        days.Door.Drop();
        days.IsNothingExpected = false;
        days.Door.GoOn();
        days.StartAnew();
        Assert.Equal(isRoomMade ? CLEARED : 0, Role.battle.normalData.bestWave);
    }

    [Fact]
    public void ARunThatHasJustEndedCannotBeGivenUp()
    {
        // A play with 5 comes first, so that the 4 of the run below are no record and the words
        // for a best must be missing.
        days.Play(CLEARED + 1);
        Assert.NotNull(days.Do(Hub.Battle.TryBattleStart));
        GoTo(eMoment.Lost);
        // The run was lost 0.2 seconds ago and its result is not up yet. Giving up in this gap
        // must neither ask its question nor change the waves cleared.
        days.Player.Press("Menu");
        days.Player.Watch(0.5);
        days.Player.Press(Texts.BattleGiveUp);
        days.Player.WaitFor(Texts.BattleResultHome);
        days.Player.Watch(2);
        Assert.False(days.Player.Sees(Texts.BattleGiveUpQuestion) || days.Player.Sees(Texts.BattleResultBest));
        Assert.Equal(CLEARED, Scene.Battle.Wave.ClearWave);
    }

    private void GoTo(eMoment inMoment)
    {
        ScenebaseSystem.MoveScene(eSceneType.BATTLE);
        days.Player.WaitUntil(static () => Scene.IsReadyPhase, "the run begins");
        while (Scene.Battle.Wave.CurrentWave <= CLEARED) Scene.Battle.Wave.ConfirmWave();
        // The loop has left the run in wave 5 with 4 cleared, and the fight itself has not been
        // started.
        if (inMoment == eMoment.Fight) return;
        Scene.ShowResult(isEnd: true, isClear: false);
        days.Player.Watch(0.2);
        if (inMoment == eMoment.Lost) return;
        days.Player.WaitFor(Texts.BattleResultHome);
        days.Player.Watch(0.5);
        if (inMoment == eMoment.DoubleGold)
        {
            // The video has to be in place before the button that plays it is pressed.
            ContentsPartAds.Video = new Projector();
            days.Player.Press("Double gold");
            days.Player.Watch(0.5);
        }
        if (inMoment is not (eMoment.Sending or eMoment.Silence)) return;
        // The door is set before the button that sends the result; afterwards the answer might
        // already have come.
        if (inMoment == eMoment.Sending) days.Door.HoldAnswers();
        else days.Door.Hang();
        days.IsNothingExpected = true;
        days.Player.Press(Texts.BattleResultHome);
        days.Player.Watch(0.5);
    }

    private void End(eEnd inEnd)
    {
        // A kill tells the window nothing; the caller's StartAnew is what cuts the game off.
        if (inEnd == eEnd.Kill) return;
        Close();
        if (inEnd != eEnd.Close)
        {
            days.Player.Watch(inEnd == eEnd.DoubleClick ? DOUBLE_CLICK : READING);
            Close();
        }
        // Stops as soon as the window closes, or after 12 seconds on the stage's clock. The
        // callers then assert which of the two it was.
        for (double end = days.Player.Stage.Clock.RealTime + PATIENCE; !Window.IsClosed && days.Player.Stage.Clock.RealTime < end;) days.Player.Watch(0.1);
    }

    private void Close()
    {
        if (!Window.IsClosed) days.Player.Stage.TellClosing();
    }
}
