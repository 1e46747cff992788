/*
 * Fills up stamina by a video and by diamonds, through the popup that MoreStamina opens. The
 * Projector takes the place of the real videos and counts them, while the Stall brings the game
 * and a server that can refuse. Both tests turn back once, by a refusal or by closing the
 * question, and then check that the second try costs exactly what it should.
 */
namespace Fair.Game.Tests.Shop;

/// <summary>Ways to more stamina, pressed as the player presses them.</summary>
public sealed class StaminaTests : IDisposable
{
    private readonly Stall stall = new();
    private readonly Projector projector = new();

    /// <summary>
    /// The stall is a field and so has started the game before this line runs. The projector
    /// therefore has the last word on which videos are shown.
    /// </summary>
    public StaminaTests() => ContentsPartAds.Video = projector;

    private static int Stamina => Stall.Hub.Assets.Data.AssetData.Stamina;

    public void Dispose() => stall.Dispose();

    [Fact]
    public void AWatchedVideoCountsUntilItsPackCame()
    {
        int before = Stamina;
        stall.Server.Refuse<Shop_BuyProduct>(GameServerError.SHOP_NOT_PURCHASE);
        var popup = Stall.Scene.Show(new MoreStamina());
        stall.Player.Watch(0.6);
        stall.Player.Press(Texts.Watch);
        // Both must hold: the video has been seen, and the till is done with the refusal. Pressing
        // earlier would meet a busy till.
        stall.Player.WaitUntil(() => projector.Shown == 1 && !Till.IsServing, "the server has refused");
        Assert.Equal((false, before), (popup.IsCompleted, Stamina));

        stall.Server.RefuseNothing();
        stall.Player.Press(Texts.Watch);
        stall.Player.WaitFor(Texts.CommonClaim);
        stall.Player.Press(Texts.CommonClaim);
        stall.WaitUntil(() => popup.IsCompleted, "the popup closes");
        stall.Player.Watch(1);
        // The second press went straight to the server, as the first video still counted.
        Assert.Equal(1, projector.Shown);
        Assert.Equal(before + GameControl.LocalSheet.Shop.StaminaProductDic[1001].GoodsValue, Stamina);
    }

    /// <summary>Whoever thinks better of it finds the other ways again.</summary>
    [Fact]
    public void DiamondsAreAskedForOnceMore()
    {
        stall.Give(eAssetType.CASH, 100);
        stall.Player.Watch(1);
        // A popup with this button may lie on top after the gift, and would take the presses meant
        // for the next one.
        if (stall.Player.Sees(Texts.CommonClaim)) stall.Player.Press(Texts.CommonClaim);
        var (diamonds, pack) = (Stall.Hub.Assets.Data.AssetData.Cash, GameControl.LocalSheet.Shop.StaminaProductDic[1002]);
        Stall.Scene.Show(new MoreStamina());
        stall.Player.WaitFor($"{pack.CostValue}");
        stall.Player.Watch(0.6);
        stall.Player.Press($"{pack.CostValue}");
        stall.Player.WaitFor(Texts.ShopConfirm);
        stall.Player.Press("Close");
        stall.Player.WaitFor(Texts.StaminaTitle);
        Assert.Equal(diamonds, Stall.Hub.Assets.Data.AssetData.Cash);
        stall.Player.Press($"{pack.CostValue}");
        stall.Player.WaitFor(Texts.ShopConfirm);
        stall.Player.Press("Buy");
        stall.WaitUntil(() => Stall.Hub.Assets.Data.AssetData.Cash == diamonds - pack.CostValue, "it is paid");
    }
}
