/*
 * Tests the slot machine by pressing and tapping the real screen of a HandRun. Spin forces the
 * draws for a wanted grade and presses the button; a test then waits until isSpinning is false and
 * reads the coins, the log and the cards shown. Other tests tap on a fixed place, to see that
 * quick fingers do not start a fight, or leave the scene halfway. The forced draws are used up in
 * order, so whatever else draws has to be done before they are set.
 */
using Fair.Game.Battle.Hud;
using Fair.Game.Battle.Screens;

namespace Fair.Game.Tests.Run;

/// <summary>The machine under the player's finger: a spin is decided when it begins, and the reels only tell it.</summary>
public sealed class MachineTests
{
    private readonly HandRun run = new();

    private BattleManager Battle => run.Battle;

    [Fact]
    public void ASpinIsPaidOnceAndWinsOnceHoweverOftenIsPressed()
    {
        int cost = Battle.Spin.CurrentSpinCost, coins = Battle.Asset.CurrentCoin;
        Spin(eSlotGrade.NORMAL);
        // Both presses come during the spin: the first must not cost again, the second must not
        // start the fight.
        run.Finger.Press("Spin");
        run.Finger.Press("Fight");
        Assert.Equal((coins - cost, true), (Battle.Asset.CurrentCoin, Battle.Scene.IsReadyPhase));
        run.Finger.WaitUntil(() => !Battle.isSpinning, "the win has come");
        Assert.Equal((1, 1), (Battle.BattleLog.TotalSpinCount, run.Shown.Count));
        // The machine has to be free again after the win, not just quiet.
        run.Finger.Press("Spin");
        Assert.True(Battle.isSpinning);
    }

    /// <summary>The whole screen is built anew then.</summary>
    [Fact]
    public void ASpinWinsInAnotherLanguageToo()
    {
        string language = NLocalization.CurrentLanguage;
        Spin(eSlotGrade.LEGENDARY);
        run.Wait(0.3);
        // Whichever language is set, this picks another one, so the screen is rebuilt while the
        // reels turn.
        NLocalization.ChangeLanguage(language == Languages.Korean ? Languages.English : Languages.Korean);
        run.Finger.WaitUntil(() => !Battle.isSpinning, "the win has come");
        Assert.Equal((1, 1), (Battle.BattleLog.TotalSpinCount, run.Shown.Count));
        run.Finger.Press("Spin");
        Assert.True(Battle.isSpinning);
        // The language is shared by the whole process, so it is put back for the tests that
        // follow.
        NLocalization.ChangeLanguage(language);
    }

    /// <summary>The last reels of a possible win take their time.</summary>
    [Fact]
    public void TheMoreReelsMatchTheLongerTheyKeepThePlayerWaiting()
    {
        // The spins run one after the other, each finished before the next begins, because the
        // array is filled in order.
        double[] seconds = [.. ((eSlotGrade[])[eSlotGrade.NORMAL, eSlotGrade.EPIC, eSlotGrade.LEGENDARY]).Select(grade =>
        {
            Battle.Asset.AddCoin(100);
            Battle.Chance.Force(0, 0, 0, 0, 0, 0); // the first reels match
            Spin(grade);
            double start = run.Finger.Stage.Clock.RealTime;
            run.Finger.WaitUntil(() => !Battle.isSpinning, "the win has come");
            return run.Finger.Stage.Clock.RealTime - start;
        })];
        // Were the normal spin to take 1.0 seconds, the epic one would need more than 1.9, and the
        // legendary one more than 0.3 on top of that.
        Assert.True(seconds[0] < 1.5 && seconds[1] > seconds[0] + 0.9 && seconds[2] > seconds[1] + 0.3, string.Join(' ', seconds));
    }

    /// <summary>However he taps: what lies under his finger stays the spin, and the fight beside it starts at the first press.</summary>
    [Theory]
    [InlineData(0.25)]
    [InlineData(0.75)]
    public void WhoTapsOnAfterHisLastSpinDoesNotStartTheFight(double beat)
    {
        // Leaves the coins for exactly one spin, so that the taps after it meet a button that
        // cannot be paid.
        Battle.Asset.RemoveCoin(Battle.Asset.CurrentCoin);
        Battle.Asset.AddCoin(Battle.Spin.CurrentSpinCost);
        run.Wait(1);
        // The place is found once and tapped blindly. Finding "Spin" by name each time would miss
        // that something else had moved under the finger.
        var place = run.Finger.Find("Spin").StageCenter;
        // Twenty taps last 5 seconds at the quick beat and 15 at the slow one, so they go on after
        // the win has come.
        for (int i = 0; i < 20; i++)
        {
            run.Finger.Tap(place);
            run.Wait(beat);
        }
        Assert.Equal((1, true), (Battle.BattleLog.TotalSpinCount, Battle.Scene.IsReadyPhase));
        run.Finger.Press("Fight");
        Assert.Equal(eSceneTaskType.BATTLE_RUN_START, run.Scene.TaskSystem.CurrentSceneTask);
    }

    /// <summary>By the time he sees the board, he has tapped once more. If he taps on, he means it.</summary>
    [Fact]
    public void WhoTapsAVictoryAwayDoesNotStartTheNextFight()
    {
        run.Wait(2);
        var place = run.Finger.Find("Fight").StageCenter;
        run.Finger.Tap(place);
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        // Goes over a copy, since a blow that kills may change the list of spawned monsters.
        foreach (var monster in Battle.Unit.SpawnedEnemyUnits.ToArray()) monster.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        run.WaitFor(eSceneTaskType.BATTLE_READY);
        // These taps fall about 0.3, 0.6 and 0.9 seconds after the board is ready and must be
        // ignored. The one at about 1.2 seconds is meant, and starts the fight.
        for (int i = 0; i < 3; i++)
        {
            run.Wait(0.3);
            run.Finger.Tap(place);
        }
        run.Wait(0.3);
        Assert.True(Battle.Scene.IsReadyPhase);
        run.Finger.Tap(place);
        Assert.Equal(eSceneTaskType.BATTLE_RUN_START, run.Scene.TaskSystem.CurrentSceneTask);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void ASpinThatIsTooDearCannotBePressed(int more, bool isSpin)
    {
        Battle.Asset.RemoveCoin(Battle.Asset.CurrentCoin);
        // Exactly the price is enough; one coin less is not.
        Battle.Asset.AddCoin(Battle.Spin.CurrentSpinCost + more);
        run.Wait(1);
        run.Finger.Press("Spin");
        Assert.Equal(isSpin, Battle.isSpinning);
    }

    [Fact]
    public void AReelCanTakeItsColoursWithoutAFlash()
    {
        Spin(eSlotGrade.LEGENDARY);
        var slot = new BattleSlotItem(new Reel(BattleMachine.Strip), 0);
        slot.UpdateUI();
        var stage = new Stage();
        stage.Root.Add(slot.Reel);
        byte[] plain = Look();
        // The picture is taken with no time passed, and again after 0.2 seconds. Equal pixels show
        // that the colours were there at once and that nothing faded in or out.
        slot.UpdateConfirmSlot();
        byte[] coloured = Look();
        stage.Advance(0.2);
        Assert.NotEqual(plain, coloured);
        Assert.Equal(coloured, Look());

        byte[] Look()
        {
            // A new view for each look, so nothing drawn earlier can remain in the pixels
            // compared.
            using var view = new OffscreenView(108, 192);
            view.Draw(stage);
            return view.Pixels();
        }
    }

    /// <summary>Wherever a run is left, nothing of it stays behind, and nobody asks for what is gone.</summary>
    [Theory]
    [InlineData("spin")]
    [InlineData("big win")]
    [InlineData("march")]
    [InlineData("last blow")]
    public void ARunIsLeftQuietly(string when)
    {
        var told = new List<string>();
        Log.Sink = told.Add;
        if (when is "spin" or "big win")
        {
            Spin(when == "spin" ? eSlotGrade.NORMAL : eSlotGrade.LEGENDARY);
            // After 0.3 seconds a normal spin is still turning; after 2.5 a legendary one has got
            // as far as its big win.
            run.Wait(when == "spin" ? 0.3 : 2.5);
        }
        else run.StartWave();
        if (when == "last blow")
        {
            run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
            foreach (var monster in Battle.Unit.SpawnedEnemyUnits.ToArray()) monster.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
            run.Wait(0.05);
            // Makes sure that the scene is left during the slow motion, or the check that the
            // clock is back at 1 would prove nothing.
            Assert.True(run.Finger.Stage.Clock.Scale < 1);
        }
        run.Finger.Stage.ShowScene(static () => new Node());
        // Gives whatever was still waiting when the scene went the time to wake up and, if it
        // reaches for something gone, to log an error.
        run.Wait(1);
        Assert.DoesNotContain(told, static line => line.StartsWith("error", StringComparison.Ordinal));
        Assert.Equal((1f, null), (run.Finger.Stage.Clock.Scale, BattleManager.Current));
    }

    /// <summary>With cards on the reels that match.</summary>
    private void Spin(eSlotGrade inGrade)
    {
        run.Wait(1); // those who arrive draw from the same generator
        var odds = Battle.Table.SpinGradeSet.GetData(Battle.Spin.CurrentSpinLevel)!;
        int[] weights = [odds.Normal, odds.Rare, odds.Epic, odds.Unique];
        // The sum of the weights below a grade is the first draw that falls to it. With weights
        // 70, 20, 8 and 2, NORMAL would force 0, the next grade 70 and the one after it 90. The
        // second number passes the share of the first slot type in the same way, which brings the
        // cards.
        Battle.Well512.Force(weights.Take(inGrade - eSlotGrade.NORMAL).Sum(), Battle.Settings.SlotTypeProb[0]);
        run.Finger.Press("Spin");
    }
}
