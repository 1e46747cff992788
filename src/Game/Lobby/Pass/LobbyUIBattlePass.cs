/*
 * Shows the battle pass as a long list of tickets, with the time left, the booth for the upgrade
 * and a button that claims everything. The constructor ties list, timer and button to the pass's
 * state, so a claim redraws them without a further call. UpdateView starts Enter when the screen
 * is active, which rolls the list in and checks for a daily update. Scrolling counts in finished
 * tickets, each 180 high.
 */
namespace Fair.Game.Lobby;

/// <summary>The fair's pass: a strip of tickets, one for each level.</summary>
[Screen(eSceneTaskType.LOBBY_BATTLE_PASS)]
public sealed class LobbyUIBattlePass : UIBase
{
    public const string PRODUCT = "shop_battle_pass";

    private const float STRIP = 586, ROLLED = -700, ROLLING = 0.25f;

    private readonly LongList<CommonBattlePassInfo, BattlePassListItem> battlePassItemList;
    private readonly AssetItemView timerText = new(Icons.Clock, height: 60);
    private readonly Overlay totalRewardObj;
    /// <summary>
    /// Whether time was left at the last update, so that only the change from running to ended
    /// sends the player home.
    /// </summary>
    private bool isRunning;
    private int lastPunched;

    public LobbyUIBattlePass()
    {
        Add(new Backdrop("pass", Shade.Of(0x241A5E, 0xFF9E8A)));
        Add(new ScreenBox(align: eAlign.Start)
        {
            new Overlay(new Sides(30, STRIP, 30, 0), eAlign.Fill)
            {
                (battlePassItemList = new(BattlePassListItem.HEIGHT, static () => new BattlePassListItem(), static (row, step) => row.UpdateView(step)) { Padding = new Sides(30, 50, 30, 240) }),
            }.Filling(),
        });
        Add(new Veil(1640, 280, (0, Colors.Of(0x3A1B52).WithAlpha(0)), (0.45f, Colors.Of(0x3A1B52).At(0.8f)), (1, Colors.Of(0x2A1238))));
        Add(new ScreenBox(align: eAlign.Start)
        {
            new TicketBooth(OnTouchUpgrade),
            new TitleBar(Texts.LobbyBattlePass),
            timerText.At(806, 40, 250, 60),
            (totalRewardObj = new FairButton(eButtonKind.Mint, Texts.CommonClaimAll, Icons.Gift, Lettering.Title, 96) { Name = "Claim all", OnClick = OnTouchGetAllReward }
                .Marked(static () => Pass.HasRewardAbleToBuy())).At(190, 1744, 700, 146),
        });
        totalRewardObj.ShowWhile(static () => Pass.HasRewardAbleToBuy());
        // Cut to whole seconds, the followed value changes once a second at most, and it stays at
        // 0 after the end.
        timerText.Follow(static () => (long)Math.Max(0, Left.TotalSeconds), static (pill, left) => pill.Text = GameControl.CloudTime.GetLeftTimeString(left, false));
        battlePassItemList.Follow(static () => PassState.Now, (_, _) => UpdateViewList());
    }

    private static IContentsPartBattlePass Pass => ContentsPartSystem.Instance.BattlePass;

    private static TimeSpan Left => new DateTime(Pass.Data.UserBattlePassData.UpdateTimeTicks) - TimeStandard.Utc;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        if (IsActive) Enter().Forget("the way to the pass");
    }

    /// <summary>With the pass its time at the booth ends.</summary>
    protected override void OnUpdate()
    {
        // Tests the value of the previous update, so it has to stand before the line that renews
        // it.
        if (isRunning && Left <= TimeSpan.Zero) Way.Home();
        isRunning = Left > TimeSpan.Zero;
    }

    /// <summary>The new pass has other tickets than the first one.</summary>
    private void UpdateViewList()
    {
        // An equal first step means the same pass, and the rows are only refreshed. An empty list
        // or another pass gets new items.
        if (battlePassItemList.Items.FirstOrDefault() == PassState.Steps.Values.First()) battlePassItemList.Refresh();
        else battlePassItemList.Items = [.. PassState.Steps.Values];

        // A ticket of which both halves are punched makes room for the next one.
        int punched = Math.Min(PassState.Now.CommonTaken, PassState.Now.UpgradeTaken);
        // The side that lags behind decides: 4 free and 2 premium prizes make 2, and the list
        // moves on to 540 only when the third premium one is taken. A lower count, as with a new
        // pass, does not scroll.
        if (punched > lastPunched && IsLive) ScrollMove(punched);
        lastPunched = punched;
    }

    private async Task Enter()
    {
        // Forgets the last visit; otherwise a pass that ran out in the meantime would send the
        // player home at once.
        isRunning = false;
        battlePassItemList.MoveFrom(new System.Numerics.Vector2(0, ROLLED), ROLLING, Ease.Out);
        // Set before the wait so that the old position does not show, and again after it because
        // the update may change what is done.
        battlePassItemList.Offset = OffsetOf(PassState.Now.Done);
        await Pass.CheckDailyUpdate();
        // The player may have left during the wait; then nothing is scrolled or logged.
        if (!IsActive) return;
        battlePassItemList.Offset = OffsetOf(PassState.Now.Done);
        if (!PassState.Now.IsUpgrade && TableLoader.Table.ShopProductList.GetData(PRODUCT) is { } product)
            GameControl.AppLog.SendAppEventShopImpression(EventLogPlacement.BattlePass, [$"{product.Id}"]);
    }

    private async Task OnTouchGetAllReward()
    {
        // Held until the method ends, also when the claim fails or throws.
        using var busy = Scene.Busy();
        if (await Pass.TryConfirmAllReward()) ScrollMove(PassState.Now.Done);
    }

    private void OnTouchUpgrade() => Scene.Show(new UpgradePass()).Forget("the offer of the premium pass");

    private void ScrollMove(int inDone) => battlePassItemList.GoTo(OffsetOf(inDone), isGliding: true);

    /// <summary>The first ticket from which something can still be taken stands on top.</summary>
    private static float OffsetOf(int inDone) => inDone * BattlePassListItem.HEIGHT;
}
