using Fair.Game.Tests.Player;

namespace Fair.Game.Tests.Mischief;

/// <summary>
/// The server does what the player asked for, and then its answer is lost for longer than the game waits.
/// The player reads why, presses again and again, and is let in again in the end: what was done is his, and was paid, once.
/// </summary>
public sealed class TroubleTests : IDisposable
{
    private const int RACCOON = 101005, GIFT = 300;
    private const double SILENCE = 90, IMPATIENCE = 3;

    private readonly GrownFair fair = new(isDoorUsed: true);
    private readonly HashSet<string> read = [];
    private readonly Dictionary<string, (Action GoThere, string Button, Func<int> Counted, int Once)> deeds;

    public TroubleTests() => deeds = new()
    {
        ["a recruit"] = (() => GoTo(eSceneTaskType.LOBBY_PICKUP), Texts.LobbyRecruitTen, static () => Purse.PickupToken, -Recruitment.CostOf(10)),
        ["a purchase"] = (() => GoToGoods(eShopSection.GOLD, "shop_gold_2"), "Buy", static () => Purse.Cash, -100),
        ["a purchase for money"] = (() => GoToGoods(eShopSection.DIAMONDS, "shop_diamond_1"), Texts.DesktopStoreBuy, static () => Purse.Cash, 120),
        ["the start of a run"] = (static () => { }, "Start battle", static () => Purse.Stamina, -GameControl.GameSetting.GamePerStamina),
        ["the result of a run"] = (FinishRun, Texts.BattleResultHome, static () => (int)Hub.Battle.Data.UserBattleData.NormalData.PlayCount, 1),
        ["a level"] = (GoToRaccoon, "Level up", static () => Hub.Unit.GetUserUnit(RACCOON)!.Level, 1),
        ["a gift"] = (GoToGift, Texts.CommonClaimAll, static () => Purse.Gold, GIFT),
        ["a turn of the wheel"] = (GoToWheel, "Spin", static () => Hub.RotateEvent.CurrentSpinWheel!.SpinPoint, -TableLoader.Table.SpinWheelCost.Values.Min(static row => row.Cost)),
    };

    public static TheoryData<string> Deeds =>
        ["a recruit", "a purchase", "a purchase for money", "the start of a run", "the result of a run", "a level", "a gift", "a turn of the wheel"];

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    private static IUserAssetData Purse => Hub.Assets.Data.AssetData;

    private static ISceneBase Scene => ScenebaseSystem.CurrentScene!;

    private TestKit.Player Player => fair.Days.Player;

    public void Dispose() => fair.Dispose();

    [Theory]
    [MemberData(nameof(Deeds))]
    public void WhatWasDoneUnheardIsThePlayersOnce(string inDeed)
    {
        fair.GrowUp();
        var (goThere, button, counted, once) = deeds[inDeed];
        goThere();
        int before = counted();
        fair.Days.Door.HoldAnswers();
        Player.Press(button);
        Player.Watch(0.5); // the request leaves, and the server does it
        fair.Days.IsNothingExpected = true;
        Wait(button);
        fair.Days.IsNothingExpected = false;
        fair.Days.Door.GoOn();
        Assert.Contains(Texts.OnlineConnecting, read);
        Assert.Contains(inDeed switch
        {
            "the start of a run" or "a gift" => Texts.OnlineNoAnswer, // which takes nothing when asked for again
            "the result of a run" => Texts.OnlineRunKept,
            _ => Texts.OnlineOrderOpen,
        }, read);

        Player.WaitUntil(static () => !Sender.Default.conn.IsAway.Value, "the player is in again");
        fair.Keeper.ComeHome();
        fair.Days.AssertInStep();
        Assert.Equal(before + once, counted());
        if (inDeed != "the start of a run") return;
        fair.Keeper.BeginRun();
        Assert.Equal(before + once, counted()); // the run was paid already
    }

    private void Wait(string inButton)
    {
        double next = 0;
        for (double end = Player.Stage.Clock.RealTime + SILENCE; Player.Stage.Clock.RealTime < end; Player.Watch(0.25))
        {
            read.UnionWith(Player.Stage.Root.FindAll<Label>().Where(static label => label.IsLive).Select(static label => label.Caption ?? ""));
            if (Player.Stage.Clock.RealTime < next || !Player.Sees(inButton)) continue;
            Player.Press(Player.Find(inButton).StageCenter);
            next = Player.Stage.Clock.RealTime + IMPATIENCE;
        }
    }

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
        fair.Days.Give(2, RACCOON, 50);
        GoTo(eSceneTaskType.LOBBY_UNIT);
        Player.Stage.Root.FindAll<ScrollView>().First(static list => list.IsLive).ShowItem(Player.Find($"Unit {RACCOON}"));
        Player.Watch(0.5);
        Player.Press($"Unit {RACCOON}");
        Player.Watch(0.5);
        if (Player.Sees(Texts.CommonDetails)) Player.Press(Texts.CommonDetails);
        Player.Watch(1);
    }

    private void GoToGift()
    {
        var gift = new UMailUserMail { title = "Gold", roleId = Store.Role!.id, haveAttachments = true, attachments = [new() { type = "1", id = "11", num = GIFT }] };
        Task.Run(() => fair.Days.Server.SendMail(gift)).GetAwaiter().GetResult();
        fair.Days.Do(MailManager.LoadMail);
        Scene.PopupSystem.RegistPopup(new PopupRegistData(ePopupType.LOBBY_COMMON_MAIL_BOX));
        Player.Watch(2);
    }

    private void GoToWheel()
    {
        fair.Days.Pass(73);
        fair.Days.Do(Hub.RotateEvent.GetSpinWheelData);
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
        fair.Keeper.BeginRun();
        var run = (BattleScene)Scene;
        while (run.Battle.Wave.CurrentWave < 12) run.Battle.Wave.ConfirmWave();
        run.ShowResult(isEnd: true, isClear: true);
        Player.WaitFor(Texts.BattleResultHome);
        Player.Watch(2);
    }
}
