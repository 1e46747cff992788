/*
 * Plays the first battle with its lesson from the opening of the scene to the lobby, as a newcomer
 * who obeys, presses at random or has bad luck. In each turn of the main test the run may be
 * spoiled, then one press or drag is made by Obey or Misbehave, and then time passes. The lesson
 * has to be cleared both in the local data and in the role fetched from the server. Two more tests
 * cover a run given up early and a server that refuses the message at first.
 */
using System.Numerics;
using Fair.Game.Battle.Lesson;
using Fair.Game.Tests.Player;

namespace Fair.Game.Tests.Run;

/// <summary>The first battle is what every newcomer meets first. Whatever he presses, it leads him into the fair.</summary>
public sealed class FirstBattleTests : IDisposable
{
    /// <summary>
    /// Limit on the stage clock for a whole lesson. Without it, a step that cannot be left would
    /// keep the loop running for ever; with it, the test fails and names the step.
    /// </summary>
    private const double LONGEST = 1200;

    private readonly PlayerDays days = new();

    public void Dispose() => days.Dispose();

    /// <summary>In the fourth case everything goes wrong that can: coins and items are lost, friends leave, fights are lost.</summary>
    /// <param name="inHurried">A step after which the lesson believes to be further than it is: cards then come before they are explained.</param>
    [Theory]
    [InlineData(1, Languages.English, 0)]
    [InlineData(2, Languages.Korean, 0.7)]
    [InlineData(3, Languages.ChineseSimplified, 0.9)]
    [InlineData(4, Languages.ChineseTraditional, 0.1, true)]
    [InlineData(5, Languages.Japanese, 0, false, 39)]
    public void ItLeadsIntoTheFair(int inSeed, string inLanguage, double inDisobedience, bool isUnlucky = false, int inHurried = 0)
    {
        NLocalization.ChangeLanguage(inLanguage);
        var faults = new List<string>();
        // Errors are only gathered here and checked at the end, so that those from the last
        // messages to the server count as well.
        Log.Sink = line =>
        {
            if (line.StartsWith("error", StringComparison.Ordinal)) faults.Add(line);
        };
        var stage = days.Player.Stage;
        // One seed feeds both the player's choices and the draws of the game, so that a failing
        // case can be played again.
        var luck = new Random(inSeed);
        (Luck.Well512, Luck.Chance) = (new Well512(inSeed), new Chance(inSeed));
        Assert.True(PlayerDays.Hub.Tutorial.CheckActiveTutorial(FirstBattle.ID));
        ScenebaseSystem.MoveScene(eSceneType.BATTLE);
        double end = stage.Clock.RealTime + LONGEST;
        while (ScenebaseSystem.CurrentScene is not LobbyScene)
        {
            Assert.True(stage.Clock.RealTime < end, $"Stuck in step {PlayerDays.Hub.Tutorial.CurrentTutorialStep}.");
            // Confirms up to two steps in a row: with 39, step 39 and, if the lesson then stands
            // at 40, that one too. Zero turns this off.
            for (int i = 0; i < 2 && inHurried > 0 && PlayerDays.Hub.Tutorial.CurrentTutorialStep == inHurried + i; i++) PlayerDays.Hub.Tutorial.ConfirmStep();
            if (isUnlucky && BattleManager.Current is { } battle) Spoil(battle);
            // NextDouble is never below 0, so a disobedience of 0 always obeys, while 0.9 obeys
            // about once in ten turns.
            if (luck.NextDouble() < inDisobedience) Misbehave(luck);
            else Obey(stage);
            days.Player.Watch(0.05 + luck.NextDouble());
        }
        Assert.Contains(FirstBattle.ID, PlayerDays.Hub.Tutorial.Data.ClearTutorialId);
        // Gives the message to the server time to arrive before the role is fetched.
        days.Do(() => stage.Waits.Milliseconds(500));
        Assert.Empty(faults);
        Assert.Contains(FirstBattle.ID, days.FetchRole().tutorial.clearTutorialIds);
    }

    [Fact]
    public void ARunThatEndsTooEarlyTakesTheLessonWithIt()
    {
        Assert.True(PlayerDays.Hub.Tutorial.CheckActiveTutorial(FirstBattle.ID));
        ScenebaseSystem.MoveScene(eSceneType.BATTLE);
        days.Player.Watch(5);
        // The lesson must be on the screen when the run is given up, or the test would not show
        // that it ends with the run.
        Assert.True(ScenebaseSystem.CurrentScene!.TutorialSystem.IsPageShown);
        ((BattleScene)ScenebaseSystem.CurrentScene).GiveUp();
        days.Player.WaitUntil(static () => ScenebaseSystem.CurrentScene is LobbyScene, "the lobby opens");
        Assert.Contains(FirstBattle.ID, PlayerDays.Hub.Tutorial.Data.ClearTutorialId);
    }

    [Fact]
    public void TheServerIsToldUntilItHasHeard()
    {
        days.Refused = "tutorial_confirmtutorial";
        var telling = LessonEnd.Tell(FirstBattle.ID);
        // While the call is refused, the lesson is cleared here but not on the server. The same
        // task is awaited again below, so it must have gone on trying by itself.
        days.Do(() => days.Player.Stage.Waits.Milliseconds(8000));
        Assert.Contains(FirstBattle.ID, PlayerDays.Hub.Tutorial.Data.ClearTutorialId);
        Assert.DoesNotContain(FirstBattle.ID, days.FetchRole().tutorial.clearTutorialIds);
        days.Refused = "";
        days.Do(() => telling);
        Assert.Contains(FirstBattle.ID, days.FetchRole().tutorial.clearTutorialIds);
    }

    /// <summary>Does what the paw shows, or chooses a card.</summary>
    private void Obey(Stage inStage)
    {
        var lesson = inStage.Root.FindAll<TutorialPage>().FirstOrDefault(static page => page.IsLive);
        var page = lesson?.Page;
        // A page must be playable as shown: its target and the end of its words on the screen, and
        // no lit place covered by the words.
        if (page != null)
        {
            var screen = new Area(Vector2.Zero, new Vector2(Stage.Width, Stage.Height));
            Assert.True(screen.Holds(page.Position), $"{page.Position} cannot be touched.");
            Assert.DoesNotContain(lesson!.Lit, lit => lit.Meets(lesson.Words));
            Assert.True(screen.Holds(lesson.Words.Corner + lesson.Words.Size), "The words end below the screen.");
        }
        days.Player.Watch(Widget.UNREAD);
        if (lesson?.Page != page) return; // it has changed while he read
        // Without a page, or with one that has no width, the press goes to the middle of the
        // screen.
        if (page is { TutorialType.IsDrag: true }) days.Player.Drag(page.DragStart, page.DragTarget);
        else days.Player.Press(page is { Size.X: > 0 } ? page.Position : new Vector2(540, 960));
    }

    /// <summary>
    /// Takes all coins and items in every turn. In a fight all own units fall; in the ready phase
    /// the second unit is sold if it is below myth grade, so one unit always stays. The lists are
    /// copied first, because the loops change what they run through.
    /// </summary>
    private static void Spoil(BattleManager inBattle)
    {
        inBattle.Asset.RemoveCoin(inBattle.Asset.CurrentCoin);
        if (inBattle.Scene.IsSimulatePhase)
            foreach (var unit in inBattle.Unit.SpawnedPlayerUnits.ToArray()) unit.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        else if (inBattle.Scene.IsReadyPhase && inBattle.Unit.SpawnedPlayerUnits is [_, { UnitGrade: < UnitBase.MYTH_GRADE } leaving, ..])
            inBattle.SellUnit(inBattle.Slot.GetUnitSlotId(leaving.spawnId));
        foreach (int item in inBattle.Equipment.InventoryEquipDic.Keys.ToArray()) inBattle.Equipment.RemoveEquipment(item);
    }

    private void Misbehave(Random inLuck)
    {
        // Of four equal draws, one is the back key, one a drag between two random points and two
        // are presses anywhere.
        switch (inLuck.Next(4))
        {
            case 0:
                days.Player.Press(eKey.Escape);
                break;
            case 1:
                days.Player.Drag(Anywhere(), Anywhere(), inLuck.Next(1, 30));
                break;
            default:
                days.Player.Press(Anywhere());
                break;
        }

        Vector2 Anywhere() => new(inLuck.Next(1080), inLuck.Next(1920));
    }
}
