/*
 * Plays the battle pass and the wave pass of the lobby through a Stall, which brings the player,
 * the server and the shop. xUnit makes a new instance for each test, so the stall is built anew
 * and disposed afterwards, while the hub and the scene are reached through static members. A test
 * first gives experience or wins waves, then opens the place, presses a prize or a stone, and
 * compares what the screen shows with PassState or WavePassState. Popups have to be closed between
 * presses, which is what CloseAll is for.
 */
using Fair.Game.Tests.Shop;

namespace Fair.Game.Tests.Lobby;

public sealed class PassTests : IDisposable
{
    private readonly Stall stall = new();

    private static ContentsPartSystem Hub => Stall.Hub;

    public void Dispose() => stall.Dispose();

    /// <summary>Prizes are taken from the first level upwards, and only when the server says yes.</summary>
    [Fact]
    public void PrizesOfThePassAreTakenInTheirOrder()
    {
        stall.Give(eAssetType.PASS_EXP, 3000);
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_BATTLE_PASS);
        stall.Player.Watch(1);
        // Level 2 is pressed while level 1 is still open, so the count of taken prizes must stay
        // at 0.
        stall.Player.Press(Prize(2));
        Assert.Equal(0, PassState.Now.CommonTaken);

        // The right prize is pressed now, but the server refuses it. The count must still be 0
        // afterwards, which shows that it does not run ahead of the answer.
        stall.Server.Refuse<BattlePass_ConfirmReward>(GameServerError.SHOP_REFRESH_FAIL);
        stall.Player.Press(Prize(1));
        stall.Player.WaitFor(Texts.RefusedRefresh);
        Assert.Equal(0, PassState.Now.CommonTaken);

        stall.Server.RefuseNothing();
        stall.Player.Press(Prize(1));
        stall.Player.Watch(1);
        stall.CloseAll();
        Assert.Equal(1, PassState.Now.CommonTaken);
        // The same prize a second time brings a message instead of another prize.
        stall.Player.Press(Prize(1));
        stall.Player.WaitFor(Texts.AlreadyClaimed);

        stall.Player.Press("Premium pass");
        stall.Player.Press("Buy");
        stall.Player.Press(Texts.DesktopStoreBuy);
        stall.WaitUntil(static () => PassState.Now.IsUpgrade, "the premium pass is there");
        stall.CloseAll();
        stall.Player.Press("Claim all");
        stall.Player.Watch(1);
        stall.CloseAll();
        // Only level 1 of the common row was taken by hand. Claim all has to bring both rows to
        // the same level, and then the button goes because nothing is left for it.
        Assert.Equal(PassState.Now.UpgradeTaken, PassState.Now.CommonTaken);
        Assert.False(stall.Player.Sees("Claim all"));
    }

    /// <summary>
    /// Levels 1 to 4 are claimed through the hub before the place is opened, so level 5 is the
    /// next. Y grows downwards, so the last check wants prize 4 to lie above the lower edge, still
    /// in view beside the one to be taken.
    /// </summary>
    [Fact]
    public void ThePassOpensWhereThePlayerGoesOn()
    {
        stall.Give(eAssetType.PASS_EXP, 3000);
        for (int level = 1; level <= 4; level++) stall.CloseAll(Hub.BattlePass.ConfirmReward(level, isUpgrade: false));
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_BATTLE_PASS);
        stall.Player.Watch(1);
        stall.Player.Press(Prize(5));
        Assert.True(Prize(4).StageCenter.Y < TicketBooth.HEIGHT);
    }

    /// <summary>Its last day ends while the player stands there; elsewhere nobody is disturbed.</summary>
    [Theory]
    [InlineData(eSceneTaskType.LOBBY_BATTLE_PASS, eSceneTaskType.LOBBY_MAIN)]
    [InlineData(eSceneTaskType.LOBBY_SHOP, eSceneTaskType.LOBBY_SHOP)]
    public void APassThatEndsLeadsHomeFromItsBooth(eSceneTaskType inPlace, eSceneTaskType inThen)
    {
        Stall.Scene.UpdateActiveTask(inPlace);
        stall.Player.Watch(1);
        // 24 * 40 = 960 goes by in one leap, enough to end the pass while the player stands in the
        // place.
        stall.Pass(24 * 40);
        stall.Player.Watch(1);
        Assert.Equal(inThen, Stall.Place);
    }

    /// <summary>The newt walks on with each new present. Presents of the pass that were left behind do not call it back.</summary>
    [Fact]
    public void TheNewtGoesOnAndNeverBack()
    {
        stall.Win(4);
        // Four waves are won and the presents of 1 and 2 are taken, so 3 is next. Stone 4 is
        // cleared but comes too early, and stone 5 is not reached yet; each has its own message.
        for (int wave = 1; wave <= 2; wave++) stall.CloseAll(Hub.Battle.ConfirmFirstReward(wave, eBattleMode.NORMAL));
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_WAVE_PASS);
        stall.Player.Watch(1);
        stall.Player.Press(Stone(4));
        stall.Player.WaitFor(Texts.ClaimEarlierFirst);
        stall.Player.Press(Stone(5));
        stall.Player.WaitFor(Texts.WaveNotReached);

        // The place is measured along the road and not on the screen, so scrolling does not count.
        // Taking present 3 must move it by one WaveItem.WIDTH, give or take 1.
        float before = Newt;
        stall.Player.Press(Stone(3));
        stall.Player.Watch(0.5);
        stall.CloseAll();
        stall.Player.Watch(2);
        Assert.Equal(3, WavePassState.Of(eBattleMode.NORMAL).Taken);
        Assert.Equal(before + WaveItem.WIDTH, Newt, 1f);

        stall.Player.Press("Wave pass");
        stall.Player.Press("Buy");
        stall.Player.Press(Texts.DesktopStoreBuy);
        stall.WaitUntil(static () => WavePassState.Of(eBattleMode.NORMAL).HasPass, "the wave pass is there");
        stall.CloseAll();
        before = Newt;
        // The normal present of wave 2 was taken before, so this press takes the one of the pass.
        // The newt has to stay where he is.
        stall.Player.Press(Stone(2));
        stall.Player.Watch(0.5);
        stall.CloseAll();
        stall.Player.Watch(2);
        Assert.True(Hub.Battle.ContainPremiumWaveKey(eBattleMode.NORMAL, 2));
        Assert.Equal(before, Newt, 1f);
    }

    /// <summary>
    /// The spot of stone 1 is noted once and pressed six times. That works only if the road moves
    /// on by one stone after each present.
    /// </summary>
    [Fact]
    public void TheNextPresentComesUnderTheFinger()
    {
        stall.Win(6);
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_WAVE_PASS);
        stall.Player.Watch(1);
        var finger = Stone(1).StageCenter;
        for (int wave = 1; wave <= 6; wave++)
        {
            stall.Player.Press(finger);
            stall.WaitUntil(static () => Stall.Open != null, "it is shown");
            stall.Player.Press(Texts.CommonClaim);
            // All three are needed before the next press: the present is counted, its popup is
            // gone, and the stage takes input again after the walk.
            stall.WaitUntil(() => WavePassState.Of(eBattleMode.NORMAL).Taken == wave && Stall.Open == null && !stall.Player.Stage.Input.IsBlocked, "the newt has come");
        }
    }

    /// <summary>Whoever buys the pass late finds the presents of all waves he has cleared, and a mark until the last is taken.</summary>
    [Fact]
    public void PresentsOfALatePassComeUnderTheFinger()
    {
        stall.Win(4);
        // With the normal presents of all four waves taken, the mark is off. Buying the pass must
        // turn it on again, since four more presents are waiting.
        for (int wave = 1; wave <= 4; wave++) stall.CloseAll(Hub.Battle.ConfirmFirstReward(wave, eBattleMode.NORMAL));
        Assert.False(Hub.RedDots.WavePass);
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_WAVE_PASS);
        stall.Player.Watch(1);
        stall.Player.Press("Wave pass");
        stall.Player.Press("Buy");
        stall.Player.Press(Texts.DesktopStoreBuy);
        stall.WaitUntil(static () => WavePassState.Of(eBattleMode.NORMAL).HasPass, "the wave pass is there");
        stall.CloseAll();
        stall.Player.Watch(1);
        var finger = Stone(1).StageCenter;
        for (int wave = 1; wave <= 4; wave++)
        {
            Assert.True(Hub.RedDots.WavePass);
            stall.Player.Press(finger);
            stall.WaitUntil(static () => Stall.Open != null, "it is shown");
            stall.Player.Press(Texts.CommonClaim);
            // The count of normal presents does not move here, so each present is recognised by
            // its own wave key.
            stall.WaitUntil(() => Hub.Battle.ContainPremiumWaveKey(eBattleMode.NORMAL, wave) && Stall.Open == null, "it is taken");
            stall.Player.Watch(1);
        }
        Assert.False(Hub.RedDots.WavePass);
    }

    /// <summary>The newt walks for those who watch him, and keeps nobody waiting who is somewhere else by now.</summary>
    [Fact]
    public void APresentThatComesLateHoldsUpNobodyElsewhere()
    {
        stall.Win(4);
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_WAVE_PASS);
        stall.Player.Watch(1);
        stall.Player.Press(Stone(1));
        // The place is left right after the press, with no time in between, so the present comes
        // when the road is no longer shown.
        Stall.Scene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN);
        stall.CloseAll();
        stall.WaitUntil(static () => WavePassState.Of(eBattleMode.NORMAL).Taken == 1, "it has come");
        stall.CloseAll();
        Assert.False(stall.Player.Stage.Input.IsBlocked);
    }

    /// <summary>Along the road, wherever it is scrolled to.</summary>
    private float Newt => Road.Offset + Stall.Find<LobbyUIWavePass>(static _ => true).FindAll<Figure>().Single().Position.X;

    /// <summary>
    /// Looked up anew each time, so it is the list of the place that is open now. It has to be open
    /// before Newt or Stone is used.
    /// </summary>
    private static LongList<int, WaveItem> Road => Stall.Find<LongList<int, WaveItem>>(static _ => true);

    /// <summary>
    /// Levels count from 1 and rows from 0, so level 5 is row 4. The row has to exist, or the call
    /// fails.
    /// </summary>
    private static Widget Prize(int inLevel) => Stall.Find<LongList<CommonBattlePassInfo, BattlePassListItem>>(static _ => true).RowOf(inLevel - 1)!.Find<PassPrize>()!;

    /// <summary>
    /// Here the wave number is itself the row, with nothing taken off: wave 1 is row 1.
    /// </summary>
    private static Widget Stone(int inWave) => Road.RowOf(inWave)!;
}
