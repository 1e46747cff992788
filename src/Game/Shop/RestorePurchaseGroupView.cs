/*
 * A row of three buttons: one restores purchases through the till, the other two open the terms
 * and the odds. The flag given to the constructor decides whether those two lie over the popup
 * that holds the row or are opened by the scene itself.
 */
namespace Fair.Game.Shop;

/// <summary>The small print below everything that is sold: lost purchases, the terms, the odds.</summary>
public sealed class RestorePurchaseGroupView : Row
{
    /// <param name="isOnPopUp">What it opens lies over the popup it stands in.</param>
    public RestorePurchaseGroupView(bool isOnPopUp = false) : base(gap: 28)
    {
        Add(
            new FairButton(eButtonKind.Cream) { Name = "Restore", OnClick = OnTouchRestorePurchase }.Holding(new Column(gap: 0)
            {
                new Label(Texts.RestorePurchases, Lettering.Button),
                new Label(Texts.RestorePurchasesHint, Lettering.Caption.In(Colors.Brown)) { Width = 440 },
            }).Sized(494, 112),
            new FairButton(eButtonKind.Cream, Texts.Terms) { OnClick = () => Open(new ShowShopTerms(), isOnPopUp) }.Sized(240, 112),
            new FairButton(eButtonKind.Cream, Texts.Odds) { OnClick = () => Open(new ShowRecruitOdds(), isOnPopUp) }.Sized(240, 112));
    }

    /// <summary>
    /// ShowOver returns a task that nobody awaits here, so it is let go under the name of the
    /// wish's type.
    /// </summary>
    private static void Open(PopupWish inWish, bool isOver)
    {
        if (!isOver) ScenebaseSystem.CurrentScene.Open(inWish);
        else ScenebaseSystem.CurrentScene?.ShowOver(inWish).Forget(inWish.GetType().Name);
    }

    /// <summary>
    /// The result tells the till whether anything came back: false without a scene or with an empty
    /// list, true otherwise.
    /// </summary>
    private static Task OnTouchRestorePurchase() => Till.Serve(static async () =>
    {
        if (ScenebaseSystem.CurrentScene is not { } scene) return false;
        IReadOnlyList<string> products;
        // The busy state ends with this statement, even if Restore throws, so the toast is said
        // after it.
        using (scene.Busy()) products = await ContentsPartSystem.Instance.Purchase.Restore();
        scene.ToastSystem.Say(products.Count == 0 ? Texts.ShopNothingToRestore : $"{Texts.PurchasesRestored}: {string.Join(", ", products.Select(static product => Texts.Of(product)))}");
        return products.Count > 0;
    });
}
