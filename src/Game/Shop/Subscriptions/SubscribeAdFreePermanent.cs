/*
 * Draws the card of the permanent ad-free product, which remains on sale after the presents of the
 * first day are gone. A purchase or the passing of LastMoment takes the presents off the card, and
 * State carries both so that it redraws.
 */
namespace Fair.Game.Shop;

/// <summary>No more videos, for good. On the player's first day it brings presents too.</summary>
public sealed class SubscribeAdFreePermanent(SubscribeProductInfo product) : SubscribeProductView(product)
{
    private static readonly TimeSpan firstDay = TimeSpan.FromDays(1);

    /// <summary>
    /// Set only while the presents are still to be had, so that LobbyUISubscribe leads the player
    /// home when they run out.
    /// </summary>
    public override DateTime? End => !IsHeld && HasExtras ? LastMoment : null;

    /// <summary>
    /// The day is 24 hours from the account's creation, not a calendar day: created at 15:00, it
    /// lasts until 15:00 on the next day, that moment included.
    /// </summary>
    private static DateTime LastMoment => Hub.Account.Data.AccountData.CreateTime + firstDay;

    private static bool HasExtras => TimeStandard.Utc <= LastMoment;

    protected override object State() => (base.State(), HasExtras);

    protected override void Fill()
    {
        Add(
            new Label(Texts.ShopSubscriptionQuiet, Lettering.Caption.In(IsHeld ? Colors.Ink : Pale), eTextAlign.Left).At(250, 84, 440, 44),
            new Label(Texts.ShopSubscriptionForever, Lettering.Button.In(Colors.GoldText)).At(698, 34, 310, 50),
            new Moon { new Label("∞", Lettering.Title.Plain().In(Colors.Rust)) }.At(811, 92, 84, 84));
        if (IsHeld) Add(new Image(Icons.Check, 110).At(798, 198));
        else Add(BuyButton());
        if (IsHeld || !HasExtras) return;
        Add(
            new Row(gap: 14, pack: eAlign.Start) { PackageGoods.Cells(TableData.StartGoodsType, TableData.StartGoodsIds, TableData.StartGoodsValues, 120) }.At(250, 136, 440, 120),
            TimeLeft(LastMoment, Colors.White).At(250, 264, 440, 56));
    }

    private sealed class Moon : Overlay
    {
        protected override void OnDraw(Painter inPainter) => new MoonPaint(42, 0.5f).DrawWith(inPainter);
    }
}
