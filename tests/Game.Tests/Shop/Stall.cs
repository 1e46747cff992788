using System.Globalization;
using Fair.Game.Tests.Startup;
using Fair.ServerKit;

namespace Fair.Game.Tests.Shop;

/// <summary>A player at home in the lobby, with the real server behind it.</summary>
internal sealed class Stall : IDisposable
{
    private readonly GameStart start = new();

    public Stall()
    {
        start.BeginAndWait();
        Hub.Tutorial.ConfirmTutorial(1);
        Hub.Tutorial.ConfirmTutorial(2);
        Player.Press("Start");
        WaitUntil(static () => Place == eSceneTaskType.LOBBY_MAIN, "the lobby opens");
        Player.Watch(1);
    }

    public static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    public static ISceneBase Scene => ScenebaseSystem.CurrentScene!;

    /// <summary>The popup on top.</summary>
    public static PopupBase? Open => Scene.PopupSystem.CurrentAddPopup ?? Scene.PopupSystem.CurrentPopup;

    public static eSceneTaskType Place => ScenebaseSystem.CurrentScene?.TaskSystem.CurrentSceneTask ?? eSceneTaskType.NONE;

    public TestKit.Player Player => start.Player;

    public TestServer Server => start.Server;

    /// <summary>Buys something for money that can be seen.</summary>
    public void Buy(string inProduct)
    {
        Player.Press(inProduct);
        Player.Press(Texts.DesktopStoreBuy);
        Player.Watch(1);
        CloseAll();
    }

    /// <summary>Lets the game run until a flow has ended.</summary>
    public T Do<T>(Func<Task<T>> inFlow)
    {
        var flow = inFlow();
        WaitUntil(() => flow.IsCompleted, "it has ended");
        return flow.GetAwaiter().GetResult();
    }

    /// <summary>A present comes by mail, and the player has taken it.</summary>
    public void Give(eAssetType inAsset, int inAmount) => Give(1, (int)inAsset, inAmount);

    /// <param name="inType">1 asset, 2 unit, 4 artifact.</param>
    public void Give(int inType, int inId, int inAmount)
    {
        Task.Run(() => Server.Server.SendMail(new UMailUserMail
        {
            roleId = Store.Role!.id,
            haveAttachments = true,
            attachments = [new UMailAttachment { type = Text(inType), id = Text(inId), num = inAmount }],
        })).GetAwaiter().GetResult();
        Assert.True(Do(MailManager.LoadMail));
        var taking = MailManager.Receive(MailManager.MailList[^1].id, ShowAnimation: true);
        CloseAll(taking);

        static string Text(int inNumber) => inNumber.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>A run clears some waves, and its rewards are taken.</summary>
    public void Win(int inWaves)
    {
        Assert.NotNull(Do(Hub.Battle.TryBattleStart));
        Assert.Equal(0, Do(() => Hub.Battle.TryBattleResult(inWaves, 60 * inWaves, false, new RunStatistics())).Code);
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
        Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
    }

    /// <summary>Something in the scene, by what it is.</summary>
    public static T Find<T>(Func<T, bool> inWhich) where T : Node => ((Node)Scene).FindAll<T>().First(node => node.IsLive && inWhich(node));

    /// <summary>Puts the clocks of both sides forward.</summary>
    public void Pass(double inHours)
    {
        Server.Clock.Offset += TimeSpan.FromHours(inHours);
        TimeStandard.Initialize(TimeStandard.Now.AddHours(inHours), Player.Stage.Clock.RealTime);
    }

    /// <summary>The player sees whatever a flow shows, until it ends.</summary>
    public void CloseAll(Task inFlow) => WaitUntil(
        () =>
        {
            Open?.Close();
            return inFlow.IsCompleted;
        },
        "it has ended");

    /// <summary>The player has seen all that shows.</summary>
    public void CloseAll()
    {
        for (Player.Watch(0.5); Open is { } popup; Player.Watch(0.5)) popup.Close();
    }

    public void WaitUntil(Func<bool> inCondition, string inWhat) => Player.WaitUntil(inCondition, inWhat);

    public void Picture(string inName) => OffscreenView.Save(Player.Stage, "lobby/" + inName);

    public void Dispose() => start.Dispose();
}
