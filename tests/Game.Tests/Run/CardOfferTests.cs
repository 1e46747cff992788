/*
 * Checks which upgrade cards Battle.Upgrade offers and what they do once taken. A test opens
 * offers with OpenUpgradePopup or SpinConfirm, and the Choose callback of HandRun answers in place
 * of the player, where null takes nothing. What was shown is collected in run.Shown, as "card"
 * with a type or as "pick" with the grade and the number of cards. Cards can also be given
 * directly with run.Take, without an offer.
 */
namespace Fair.Game.Tests.Run;

/// <summary>Which cards come to the player, and what becomes of those he takes.</summary>
public sealed class CardOfferTests
{
    private const int EPIC = 3;

    private readonly HandRun run = new();

    /// <summary>
    /// Maps a card's type to how many of it are in force. Cards taken during a fight are missing
    /// until the wave is over.
    /// </summary>
    private IReadOnlyDictionary<eUpgradeType, int> Held => run.Battle.Upgrade.CurrentActiveUpgradeDic;

    /// <summary>
    /// The text lists what happens before the offers, in order: "myth", "wave", or the name of a
    /// card to take. ATK_BACK_LINE, for example, still comes after four of its kind but no longer
    /// after five.
    /// </summary>
    [Theory]
    [InlineData(eUpgradeType.ADD_SPAWN_NORMAL, "", false)] // common: single cards only
    [InlineData(eUpgradeType.SPAWN_3_3, "", true)]
    [InlineData(eUpgradeType.ALL_ITEM_CONVERSION, "", false)] // from wave 6 on
    [InlineData(eUpgradeType.COMBINATION_ITEM, "", false)]
    [InlineData(eUpgradeType.COMBINATION_ITEM, "myth", true)]
    [InlineData(eUpgradeType.STEP_UPGRADE_STAT_02, "wave", false)]
    [InlineData(eUpgradeType.STEP_UPGRADE_STAT_02, "wave STEP_UPGRADE_STAT_01", true)]
    [InlineData(eUpgradeType.ATTACK_INSTEAD_CRITICAL, "", true)]
    [InlineData(eUpgradeType.ATTACK_INSTEAD_CRITICAL, "ATTACK_INSTEAD_CRITICAL", false)]
    [InlineData(eUpgradeType.ATK_BACK_LINE, "ATK_BACK_LINE ATK_BACK_LINE ATK_BACK_LINE ATK_BACK_LINE", true)]
    [InlineData(eUpgradeType.ATK_BACK_LINE, "ATK_BACK_LINE ATK_BACK_LINE ATK_BACK_LINE ATK_BACK_LINE ATK_BACK_LINE", false)]
    [InlineData(eUpgradeType.MONEY_SLOT, "wave BLOODY_SLOT BLOODY_SLOT", true)]
    [InlineData(eUpgradeType.MONEY_SLOT, "wave BLOODY_SLOT BLOODY_SLOT HEALTHY_SLOT", false)]
    [InlineData(eUpgradeType.MANUAL_FILL_SP_A, "wave myth", true)]
    [InlineData(eUpgradeType.MANUAL_FILL_SP_A, "wave myth NO_SKILL_STAT_UP", false)]
    public void ACardIsOfferedWhenItMakesSense(eUpgradeType type, string before, bool isOffered)
    {
        // Empty text gives no steps at all, and a misspelt card name makes Enum.Parse throw
        // instead of passing unnoticed.
        foreach (string step in before.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // One "wave" confirms two waves in a row.
            if (step == "myth") run.MakeMyth();
            else if (step == "wave") for (int wave = 1; wave < 3; wave++) run.Battle.Wave.ConfirmWave();
            else run.Take(Enum.Parse<eUpgradeType>(step));
        }
        var seen = new HashSet<eUpgradeType>();
        // Returning null leaves the held cards as they were, so all the offers are made under the
        // same conditions. Each must show three different cards.
        run.Choose = offer =>
        {
            Assert.Equal(3, offer.DistinctBy(card => card.TableData.Id).Count());
            seen.UnionWith(offer.Select(card => card.TableData.FunctionType));
            return null;
        };
        // The cards are drawn by chance. In 300 offers of three, a possible card should turn up at
        // least once, while an excluded one must not appear at all.
        for (int i = 0; i < 300; i++) run.Do(run.Battle.Upgrade.OpenUpgradePopup(EPIC));
        Assert.Equal(isOffered, seen.Contains(type));
    }

    [Fact]
    public void ReelsBringACardOrAChoice()
    {
        run.Battle.Well512.Force(0, 0);
        // Two alike bring nothing, three a common card, four a rare one, five a choice of grade 3
        // and six a choice of grade 4. That makes four entries for five calls.
        for (int reels = 2; reels <= 6; reels++) run.Do(run.Battle.Upgrade.SpinConfirm(reels));
        Assert.Equal(["card ALL_HP_BUFF_NORMAL", "card ALL_HP_BUFF_RARE", "pick 3 of 3", "pick 4 of 3"], run.Shown);
        Assert.Equal((4, 1, 1), (run.Battle.BattleLog.TotalUpgradeSpinCount, run.Battle.BattleLog.EpicUpgradeCount, run.Battle.BattleLog.LegendaryUpgradeCount));
        // No card has grade 99, so nothing is shown and the task still ends.
        run.Do(run.Battle.Upgrade.OpenUpgradePopup(99));
        Assert.Equal(4, run.Shown.Count);
    }

    [Fact]
    public void WhenACardFailsTheOthersAreOfferedAgain()
    {
        var broken = new BattleUpgradeInfo { FunctionType = eUpgradeType.COMBINATION_ITEM };
        // Puts a row with nothing but a type into the offered list itself and picks it. Taking it
        // fails, so the other two are offered once more, and then the first is accepted. The cast
        // needs the offer to be a List.
        run.Choose = offer =>
        {
            if (offer.Count < 3) return offer[0];
            ((List<SelectUpgradeData>)offer)[0] = new SelectUpgradeData(broken, 1);
            return offer[0];
        };
        run.Do(run.Battle.Upgrade.OpenUpgradePopup(EPIC));
        Assert.Equal(["pick 3 of 3", "pick 3 of 2"], run.Shown.Where(static shown => shown.StartsWith("pick", StringComparison.Ordinal)));
    }

    /// <summary>The card of a spin is shown for a while, but another word may take its place.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASpinGoesOnHoweverItsCardGoesAway(bool isPushedOff)
    {
        run.Battle.Popups = new Fair.Game.Battle.Popups.BattlePopups(run.Scene);
        // The weights of the leading rows of type 1 are added up, so the draw lands on the first
        // row behind them. With weights 10 and 20, the draw would be 30.
        run.Battle.Well512.Force(run.Battle.LocalSheet.Upgrade.GradePerDic[1].TakeWhile(static row => row.UpgradeType == 1).Sum(static row => row.SelectWeight));
        // The task is kept and not run to its end, because the test looks in while the card is
        // still showing. After half a second it must not be in force yet.
        var spin = run.Battle.Upgrade.SpinConfirm(3);
        run.Wait(0.5);
        Assert.Empty(Held);
        if (isPushedOff) run.Scene.ToastSystem.Say("Hello");
        // A toast takes the place of the card and must let the spin go on almost at once.
        // Otherwise the card needs its full time on the screen.
        run.Wait(isPushedOff ? 0.1 : 3);
        Assert.True(spin.IsCompletedSuccessfully);
        Assert.Single(Held);
    }

    [Fact]
    public void ACardForOneMythKnowsWhichWhenItIsOffered()
    {
        run.MakeMyth();
        run.Take(eUpgradeType.STEP_UPGRADE_STAT_01);
        for (int wave = 1; wave < 3; wave++) run.Battle.Wave.ConfirmWave();
        int myth = run.Battle.Unit.MythUnitSlot[0];
        // Without a card of target type 21 this gives null and takes nothing, so the loop below
        // opens offer after offer until one is held.
        run.Choose = offer => offer.FirstOrDefault(static card => card.TableData.TargetType == 21);
        while (!Held.Keys.Any(type => run.RowOf(type).TargetType == 21)) run.Do(run.Battle.Upgrade.OpenUpgradePopup(EPIC));
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        // Only the myth that stood there when the card was offered may carry an upgrade in the
        // fight.
        Assert.Equal([myth], run.Battle.Unit.SpawnedPlayerUnits.Where(unit => unit.Upgrades.ApplyUpgradeDic.Count > 0).Select(unit => unit.spawnId));
    }

    [Fact]
    public void CardsTakenInAFightCountFromTheNextReadyPhaseOnAndEachForItself()
    {
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        // Two separate cards of the same row: both must count, giving 2 in Held and twice the
        // value in the health bonus.
        var offered = (SelectUpgradeData[])[new(run.RowOf(eUpgradeType.ALL_HP_BUFF_RARE), 1), new(run.RowOf(eUpgradeType.ALL_HP_BUFF_RARE), 1)];
        foreach (var card in offered) run.Battle.Upgrade.AddUpgrade(card);
        Assert.Empty(Held);
        run.WinWave();
        Assert.Equal(2, Held[eUpgradeType.ALL_HP_BUFF_RARE]);
        Assert.Equal(2 * run.RowOf(eUpgradeType.ALL_HP_BUFF_RARE).UpgradeValues[0], run.Battle.Upgrade.ActiveStatUpgradeDic[eUnitStatType.HP]);
    }

    [Fact]
    public void OneStatTakesItAll()
    {
        int V(eUpgradeType type) => run.RowOf(type).UpgradeValues[0];
        foreach (var type in (eUpgradeType[])[eUpgradeType.ALL_ATK_BUFF_NORMAL, eUpgradeType.ALL_CRIRATE_BUFF_NORMAL, eUpgradeType.ALL_CRIRATE_BUFF_NORMAL, eUpgradeType.ALL_ATKSPD_BUFF_RARE])
            run.Take(type);
        // From here on every bonus turns into health. The cards taken before count too: three
        // normal ones and a rare one become health cards of the same grade.
        run.Take(eUpgradeType.FIXED_STAT_UPGRADE_HP);
        var changed = new List<eUnitStatType>();
        // Set only after the earlier cards, and Shown is emptied as well, so that just the last
        // card is recorded.
        run.Battle.Upgrade.UpdateStatUpgradeAction = changed.Add;
        run.Shown.Clear();
        run.Take(eUpgradeType.ALL_ATKSPD_BUFF_RARE);
        // One attack and two critical cards make the three normal ones, and the speed cards before
        // and after the conversion make the two rare ones. The converting card's own value is then
        // applied to this sum as a ratio.
        int all = V(eUpgradeType.ALL_HP_BUFF_NORMAL) * 3 + V(eUpgradeType.ALL_HP_BUFF_RARE) * 2;
        var bonuses = run.Battle.Upgrade.ActiveStatUpgradeDic;
        Assert.Equal(Ratio.Of(all, V(eUpgradeType.FIXED_STAT_UPGRADE_HP)), bonuses[eUnitStatType.HP]);
        Assert.Equal(bonuses[eUnitStatType.HP], bonuses.Values.Sum());
        Assert.Equal([eUnitStatType.HP], changed);
        Assert.Equal(["card ALL_HP_BUFF_RARE"], run.Shown);
    }
}
