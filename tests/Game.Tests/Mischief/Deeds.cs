/*
 * Ties each thing the player can do to the way to its button, the words on that button, the
 * figures it changes and by how much. A test takes a Deed from All, calls GoThere, reads Counted
 * and Once, presses the button and then reads Counted again. Once has to be asked before the
 * press, because prices and levels come from the state that the deed changes. The ways there use
 * the real screens, with the fair's player as the finger and its Keeper to come home or begin a
 * run.
 */
using Fair.Game.Tests.Player;

namespace Fair.Game.Tests.Mischief;

/// <summary>What the player pays for and gets, and where on the screens he does it.</summary>
public sealed class Deeds
{
    /// <summary>
    /// Both sent in the letter and expected in the purse, so the two cannot drift apart.
    /// </summary>
    private const int GIFT = 300;

    private readonly GrownFair fair;

    public Deeds(GrownFair inFair)
    {
        fair = inFair;
        // The functions read the hub when they are called, not when this is built. Counted and
        // Once must list the same things in the same order, because they are added up in pairs:
        // for "a purchase" cash falls by 100 and gold rises by what the table gives.
        All = new Dictionary<string, Deed>
        {
            ["a recruit"] = new(() => GoTo(eSceneTaskType.LOBBY_PICKUP), Texts.LobbyRecruitTen, static () => [Purse.PickupToken], static () => [-Recruitment.CostOf(10)]),
            ["a purchase"] = new(() => GoToGoods(eShopSection.GOLD, "shop_gold_2"), "Buy", static () => [Purse.Cash, Purse.Gold], static () => [-100, GoldOf("shop_gold_2")]),
            ["a purchase for money"] = new(() => GoToGoods(eShopSection.DIAMONDS, "shop_diamond_1"), Texts.DesktopStoreBuy, static () => [Purse.Cash], static () => [DiamondsOf("shop_diamond_1")]),
            ["the start of a run"] = new(static () => { }, "Start battle", static () => [Purse.Stamina], static () => [-GameControl.GameSetting.GamePerStamina]),
            ["the result of a run"] = new(FinishRun, Texts.BattleResultHome, static () => [(int)Hub.Battle.Data.UserBattleData.NormalData.PlayCount], static () => [1]),
            ["a level"] = new(GoToRaccoon, "Level up", static () => [Raccoon.Level, Purse.Gold], static () => [1, -CostOfLevel()]),
            ["a gift"] = new(GoToGift, Texts.CommonClaimAll, static () => [Purse.Gold], static () => [GIFT]),
            ["a turn of the wheel"] = new(GoToWheel, "Spin", static () => [Hub.RotateEvent.CurrentSpinWheel!.SpinPoint],
                static () => [-TableLoader.Table.SpinWheelCost.Values.Min(static row => row.Cost)]),
        };
    }

    /// <summary>
    /// Has to match the keys of All: a name missing here is never tried, and one missing there
    /// throws when it is looked up. Static, so the names can be had without a fair.
    /// </summary>
    public static IReadOnlyList<string> Names =>
        ["a recruit", "a purchase", "a purchase for money", "the start of a run", "the result of a run", "a level", "a gift", "a turn of the wheel"];

    public IReadOnlyDictionary<string, Deed> All { get; }

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    private static IUserAssetData Purse => Hub.Assets.Data.AssetData;

    private static IUnitData Raccoon => Hub.Unit.GetUserUnit(UnitIds.RACCOON)!;

    private static ISceneBase Scene => ScenebaseSystem.CurrentScene!;

    private TestKit.Player Player => fair.Days.Player;

    private static int GoldOf(string inProduct) => EntryOf(inProduct).GoodsValue;

    /// <summary>The first time they are doubled.</summary>
    private static int DiamondsOf(string inProduct) => EntryOf(inProduct).GoodsValue * (Hub.Shop.GetUserPurchaseData(EntryOf(inProduct).Id).PurchaseCount == 0 ? 2 : 1);

    private static ShopInfo EntryOf(string inProduct) => TableLoader.Table.ShopInfo.Values.First(row => row.StringId == inProduct);

    /// <summary>
    /// The table goes by grade and then by the present level, so the cost must be read before the
    /// level rises.
    /// </summary>
    private static int CostOfLevel() =>
        GameControl.LocalSheet.UnitUpgrade.UpgradeCostDic[TableLoader.Table.UnitInfo.GetData(UnitIds.RACCOON)!.Grade][Raccoon.Level];

    private void GoTo(eSceneTaskType inPlace)
    {
        Scene.UpdateActiveTask(inPlace);
        Player.Watch(1);
    }

    private void GoToGoods(eShopSection inSection, string inGoods)
    {
        Scene.GoToShop(inSection);
        Player.Watch(2);
        Player.Press(inGoods);
        Player.Watch(1);
    }

    private void GoToRaccoon()
    {
        // Given before the screen is opened, so that the level can be paid for once he is there.
        fair.Days.Give(2, UnitIds.RACCOON, 50);
        GoTo(eSceneTaskType.LOBBY_UNIT);
        // Scrolled into view first, since the raccoon may stand further down the list than the
        // window reaches.
        Player.Stage.Root.FindAll<ScrollView>().First(static list => list.IsLive).ShowItem(Player.Find($"Unit {UnitIds.RACCOON}"));
        Player.Watch(0.5);
        Player.Press($"Unit {UnitIds.RACCOON}");
        Player.Watch(0.5);
        // Pressed only if it is there; otherwise the details are taken to be open.
        if (Player.Sees(Texts.CommonDetails)) Player.Press(Texts.CommonDetails);
        Player.Watch(1);
    }

    private void GoToGift()
    {
        var gift = new UMailUserMail { title = "Gold", roleId = Store.Role!.id, haveAttachments = true, attachments = [new() { type = "1", id = "11", num = GIFT }] };
        Task.Run(() => fair.Days.Server.SendMail(gift)).GetAwaiter().GetResult();
        // The letter is only on the server until now; loading it first lets the mailbox open with
        // it inside.
        fair.Days.Do(MailManager.LoadMail);
        Scene.PopupSystem.RegistPopup(new PopupRegistData(ePopupType.LOBBY_COMMON_MAIL_BOX));
        Player.Watch(2);
    }

    private void GoToWheel()
    {
        while (fair.Days.Do(Hub.RotateEvent.GetSpinWheelData) == null) fair.Days.Pass(24); // it takes turns with the race
        // The runs bring in the points that a spin costs, and each gets its stamina beforehand.
        // Once expects the cheapest row of the costs.
        for (int i = 0; i < 5; i++)
        {
            fair.Days.Give(eAssetType.STAMINA, 50);
            fair.Days.Play(60);
        }
        fair.Keeper.ComeHome();
        GoTo(eSceneTaskType.LOBBY_SPIN_WHEEL);
    }

    private void FinishRun()
    {
        // Goes home first and then pays for a new run. Only after that is the scene a BattleScene,
        // so the cast has to follow it.
        fair.Keeper.BeginRun();
        var run = (BattleScene)Scene;
        while (run.Battle.Wave.CurrentWave < 12) run.Battle.Wave.ConfirmWave();
        // The waves up to 12 are confirmed and not fought, so the result comes at once.
        run.ShowResult(isEnd: true, isClear: true);
        Player.WaitFor(Texts.BattleResultHome);
        Player.Watch(2);
    }

    /// <param name="Button">Does it, once he is there.</param>
    /// <param name="Counted">What he has of all that it changes.</param>
    /// <param name="Once">By how much it does, as the tables tell before it is done.</param>
    public sealed record Deed(Action GoThere, string Button, Func<int[]> Counted, Func<int[]> Once);
}
