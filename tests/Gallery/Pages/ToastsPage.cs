/*
 * Builds a page of buttons that each raise one toast, and also plays a short show of its own. The
 * constructor offers the buttons and each handler ends in Show, which wraps type and data for the
 * scene's toast system. OnStart launches ShowAll without waiting for it, and that task paces
 * itself with waits tied to Ended.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>All kinds of toasts.</summary>
public sealed class ToastsPage : ShellPage
{
    public ToastsPage()
    {
        // ShowAll presses the third child of Buttons by index, so reordering these offers can
        // change its last toast.
        Offer(Say("A word", "한마디"), () => Show(eToastType.COMMON, Say("Saved", "저장했어요")));
        Offer(Say("With an icon", "아이콘과 함께"), () => Show(eToastType.BATTLE_COMMON, Say("Not enough coins", "코인이 모자라요"), Icons.Coin));
        Offer(Say("Long", "긴 말"), () => Show(eToastType.COMMON, Say(
            "The fair lost the line to its lanterns for a moment; everything you won is safe and comes back with the next light.",
            "장터와 등불 사이의 줄이 잠깐 끊겼어요. 지금까지 얻은 것은 모두 그대로 있고, 다음 등불이 켜지면 돌아와요.")));
        Offer(Say("Card", "카드"), () => Show(eToastType.BATTLE_UPGRADE, GameControl.LocalSheet.Upgrade.InfoDic[eUpgradeType.ALL_HP_BUFF_NORMAL]));
        Offer(Say("Rare card", "희귀 카드"), ShowRare);
    }

    /// <summary>
    /// Toasts appear at about 0, 2.4 and 4.4 seconds, so each picture catches a different one.
    /// </summary>
    public override IReadOnlyList<float> PicturesAt => [0.8f, 3, 5];

    protected override void OnStart() => ShowAll().Forget();

    private async Task ShowAll()
    {
        ShowRare();
        await Waits.Milliseconds(2400, Ended);
        Show(eToastType.BATTLE_COMMON, Say("Not enough coins", "코인이 모자라요"), Icons.Coin);
        await Waits.Milliseconds(2000, Ended);
        ((FairButton)Buttons.Children[2]).OnClick!.DynamicInvoke();
    }

    private void ShowRare() => Show(eToastType.BATTLE_UPGRADE, GameControl.LocalSheet.Upgrade.InfoDic[eUpgradeType.SPLASH_ATK_A]);

    private void Show(eToastType inType, params object[] inData) => Scene.ToastSystem.ShowToast(new ToastShowData(inType, null, inData));
}
