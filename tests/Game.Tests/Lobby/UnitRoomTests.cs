/*
 * Uses the unit room as a player does: sorting, buying, levelling, the back key and the tabs of a
 * unit. LookAt brings a test to the page of one unit, Press waits for the words and the answer of
 * the server, and the result is read from the hub, the purse or the screen. Units, gold and cash
 * are given first, and some tests end by checking that client and server are in step.
 */
namespace Fair.Game.Tests.Lobby;

public sealed class UnitRoomTests : RoomTests
{
    private const int HAMSTER = 105201, BOT = 101101, COPPER_BOT = 102101, RACCOON = 101005, FOX = 102001;

    private static int Price => GameControl.GameSetting.UnitBuyCost;

    [Fact]
    public void FriendsComeFirstAndEachGroupByGradeThenLevel()
    {
        // One unit is raised above its first level, so that the order by level has something to
        // tell apart.
        Days.Give(2, FOX, 9);
        Hub.Unit.LevelUpUserUnit(FOX);
        // Each unit becomes a key of three parts: not owned, grade, level, with a minus where the
        // order runs down. False sorts before true, so owned units lead. With grade down and level
        // up, an owned unit of grade 3 and level 2 gives (false, -3, 2). A unit that is not owned
        // counts as level 0. The list is right if sorting the keys changes nothing.
        foreach (var (isGradeUp, isLevelUp) in ((bool, bool)[])[(true, true), (true, false), (false, true), (false, false)])
        {
            (bool, int, int)[] order = [.. LobbyUIUnit.Sorted(GameControl.LocalSheet.UnitInfo.UnitDic.Values.Where(static unit => unit.isSpawnable), isGradeUp, isLevelUp)
                .Select(unit => (Hub.Unit.GetUserUnit(unit.Id) == null, isGradeUp ? unit.Grade : -unit.Grade, (isLevelUp ? 1 : -1) * (Hub.Unit.GetUserUnit(unit.Id)?.Level ?? 0)))];
            Assert.Equal(order.Order(), order);
        }
    }

    /// <summary>He keeps his place under the finger, and those who fight with him come along.</summary>
    [Fact]
    public void AMythIsBoughtForDiamondsAndBringsHisCompanions()
    {
        // Tops the purse up to exactly the price, so that nothing may be left after the purchase.
        Days.Give(eAssetType.CASH, Price - Purse.Cash);
        LookAt(HAMSTER);
        Press("Buy");
        Press(Texts.CommonOk); // the announcement
        Press(Texts.CommonOk); // the reward
        Player.WaitFor("Level up");
        Assert.Equal(0, Purse.Cash);
        Assert.NotNull(Hub.Unit.GetUserUnit(BOT));
        Assert.NotNull(Hub.Unit.GetUserUnit(COPPER_BOT));
        Days.AssertInStep();

        // Each press on Summoner leads to the next of the three who belong together. Which one is
        // shown is told by the name on the page, and the hamster is looked for when neither
        // companion is seen. The third press must come back to him.
        string[] round = [.. Enumerable.Range(0, 3).Select(_ =>
        {
            Press("Summoner");
            return ((Label)Player.Find(NameOf(Player.Sees(NameOf(BOT)) ? BOT : Player.Sees(NameOf(COPPER_BOT)) ? COPPER_BOT : HAMSTER))).Text;
        })];
        Assert.Equal([NameOf(BOT), NameOf(COPPER_BOT), NameOf(HAMSTER)], round);
    }

    [Fact]
    public void WhatCannotBePaidOrIsRefusedCostsNothingAndTellsWhy()
    {
        LookAt(HAMSTER);
        Press("Buy");
        Player.WaitFor(Texts.NotEnoughDiamonds);
        // The first message has to be gone, or the second wait would find it and pass without a
        // new refusal.
        Player.WaitUntil(() => !Player.Sees(Texts.NotEnoughDiamonds), "that was read");
        int cash = Purse.Cash;
        // The client now lets the purchase through and the server refuses it. The purse must then
        // fall back to the sum noted before, and the unit must not be there.
        Hub.Assets.AddCash(Price, isUpdate: true); // more than the server knows of
        Press("Buy");
        Player.WaitFor(Texts.NotEnoughDiamonds);
        Assert.Equal(cash, Purse.Cash);
        Assert.Null(Hub.Unit.GetUserUnit(HAMSTER));
    }

    /// <summary>
    /// The unit page lies within LOBBY_UNIT, so the first press only closes it and the place stays
    /// the same. The second one changes the place.
    /// </summary>
    [Fact]
    public void TheBackKeyLeadsFromOneUnitToAllAndOnlyThenHome()
    {
        LookAt(RACCOON);
        Player.Press(eKey.Escape);
        Player.WaitFor(Texts.LobbyUnits);
        Assert.Equal(eSceneTaskType.LOBBY_UNIT, ScenebaseSystem.CurrentScene!.UISystem.GetCurrentSceneTask);
        Player.Press(eKey.Escape);
        Player.WaitUntil(() => ScenebaseSystem.CurrentScene!.UISystem.GetCurrentSceneTask == eSceneTaskType.LOBBY_MAIN, "home");
    }

    [Fact]
    public void ALevelTakesGoldAndCopiesUntilOneOfThemIsShort()
    {
        Days.Give(eAssetType.GOLD, 100_000);
        Days.Give(2, RACCOON, 8);
        int gold = Purse.Gold, level = Hub.Unit.GetUserUnit(RACCOON)!.Level;
        LookAt(RACCOON);
        // Stops as soon as something is short. The limit of twelve ends the loop if the message
        // does not come, and the next line then fails.
        for (int i = 0; i < 12 && !Player.Sees(Texts.NotEnoughYet); i++) Press("Level up");
        Assert.True(Player.Sees(Texts.NotEnoughYet));
        Assert.True(Hub.Unit.GetUserUnit(RACCOON)!.Level > level && Purse.Gold < gold);
        Days.AssertInStep();
    }

    /// <summary>
    /// The unit starts at level 1. One step leads to level 2, where the offer is expected, and two
    /// steps lead to level 3, where it is not.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void AMythThatComesToTheRightLevelBringsAnOffer(int inLevels, bool isOffered)
    {
        Days.Give(2, HAMSTER, 1);
        Days.Give(eAssetType.GOLD, 100_000);
        Days.Give(eAssetType.MYTH_STONE, 500);
        LookAt(HAMSTER);
        for (int i = 0; i < inLevels; i++) Press("Level up");
        Assert.Equal(1 + inLevels, Hub.Unit.GetUserUnit(HAMSTER)!.Level);
        // Even at the right level the offer is not active while the page is open; it comes only
        // once the page is closed.
        Assert.False(Hub.Trigger.IsActiveTrigger(eTriggerType.LEVEL_3_ARRIVAL));
        Press("Close");
        Player.WaitFor(Texts.CommonDetails);
        Assert.Equal(isOffered, Hub.Trigger.IsActiveTrigger(eTriggerType.LEVEL_3_ARRIVAL));
    }

    /// <summary>He stands first among the myths, so he is chosen before anybody has touched him.</summary>
    [Fact]
    public void AMythIsNewUntilHeIsTouched()
    {
        Days.Give(2, HAMSTER, 1);
        Enter(eSceneTaskType.LOBBY_UNIT);
        Press(Texts.LobbyUnitsMyth);
        Assert.True(Hub.Unit.GetUserUnit(HAMSTER)!.IsNew);
        // Seeing the unit chosen in the list is not enough to clear the mark; this press on his
        // own tile does it.
        Press($"Unit {HAMSTER}");
        Assert.True(Player.Sees(Texts.LobbyUnitRecipe));
        Assert.False(Hub.Unit.GetUserUnit(HAMSTER)!.IsNew);
    }

    /// <summary>From the last one the way leads to the first.</summary>
    [Fact]
    public void ATabStaysOpenFromUnitToUnitAsLongAsTheyHaveIt()
    {
        Enter(eSceneTaskType.LOBBY_UNIT);
        Press(Texts.LobbyUnitsMyth);
        Press(Texts.CommonDetails);
        Press(Texts.LobbyUnitRecipe);
        Assert.False(Player.Sees(Texts.CommonStatHealth));
        // Back one and forward two ends on a neighbour of the first unit. The health is still
        // unseen, so the recipe tab stayed open all the way.
        Press("Previous");
        Press("Next");
        Press("Next");
        Assert.False(Player.Sees(Texts.CommonStatHealth));
        Press("Close");
        // The unit chosen among all has no recipe, so its page has to fall back to the tab with
        // the stats.
        Press(Texts.LobbyUnitsAll);
        Press(Texts.CommonDetails);
        Assert.True(Player.Sees(Texts.CommonStatHealth));
        Assert.False(Player.Sees(Texts.LobbyUnitRecipe));
    }

    private static string NameOf(int inUnitId) => Texts.Of(GameUtil.GetLocalizationKeyUnitName(inUnitId));

    /// <summary>
    /// Myths are listed under their own tab, which has to be opened first. The tile is scrolled
    /// into view before it is pressed, and Details is pressed only where the full page, known by
    /// its Summoner button, is not open yet.
    /// </summary>
    private void LookAt(int inUnitId)
    {
        Enter(eSceneTaskType.LOBBY_UNIT);
        if (GameControl.LocalSheet.UnitInfo.UnitDic[inUnitId].Grade == UnitGrowth.MYTH_GRADE) Press(Texts.LobbyUnitsMyth);
        Player.Stage.Root.FindAll<ScrollView>().First(static list => list.IsLive).ShowItem(Player.Find($"Unit {inUnitId}"));
        Press($"Unit {inUnitId}");
        if (!Player.Sees("Summoner") && Player.Sees(Texts.CommonDetails)) Press(Texts.CommonDetails);
    }
}
