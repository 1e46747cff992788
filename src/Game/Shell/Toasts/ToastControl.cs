/*
 * Keeps at most one toast on a screen layer. ShowToast takes down the present toast and builds the
 * next from its data; Show hangs it up, plays its sound and lets it run unawaited until it takes
 * itself down. All of them share currentToast, which tells a running toast whether it still owns
 * the screen. Init must come before the first toast, because Show needs the scene's sound.
 */
namespace Fair.Game.Shell;

public sealed class ToastControl : Node, IToastControl
{
    /// <summary>So long a card holds up whoever shows it; it stays a little longer.</summary>
    private const double READING = 1;

    private readonly ScreenBox layer = new(align: eAlign.Start);
    private Widget? currentToast;
    private ISceneBase? scene;

    public ToastControl() => Add(layer);

    public void ShowToast(ToastShowData inToastShowData)
    {
        // While a card is being explained, the new toast is dropped and its CloseCallback is not
        // called.
        if (currentToast is BattleUpgradeToast { IsExplained: true }) return;
        currentToast?.Destroy();
        currentToast = null;
        switch (inToastShowData)
        {
            case { ToastType: eToastType.BATTLE_UPGRADE, ToastData: [BattleUpgradeInfo card, ..] }:
                var upgrade = new BattleUpgradeToast(card, scene!);
                Show(upgrade, upgrade.OnOpenToast, inToastShowData);
                break;
            case { ToastType: eToastType.COMMON or eToastType.BATTLE_COMMON, ToastData: [var words, ..] data }:
                var toast = new CommonToast($"{words}", data.ElementAtOrDefault(1) as string);
                Show(toast, toast.OnOpenToast, inToastShowData);
                break;
        }
    }

    public Task ShowUpgrade(BattleUpgradeInfo inCard)
    {
        ShowToast(new ToastShowData(eToastType.BATTLE_UPGRADE, null, inCard));
        var toast = currentToast;
        double end = Clock.RealTime + READING;
        // Compares with the toast seen just after ShowToast; if an explained card refused the new
        // one, this waits for that older card.
        return Waits.Until(() => currentToast != toast || (Clock.RealTime >= end && toast is not BattleUpgradeToast { IsExplained: true }), Ended);
    }

    internal void Init(ISceneBase inScene) => scene = inScene;

    private void Show(Widget inToast, Func<Task> inPlay, ToastShowData inData)
    {
        currentToast = inToast;
        layer.Add(inToast.Anchored(eAlign.Center, eAlign.Start, 0, CommonToast.Y0));
        scene!.SoundSystem.PlaySFX("common_ui_toast");
        PlayOut().Forget("a toast");

        async Task PlayOut()
        {
            bool isMine;
            try
            {
                await inPlay();
            }
            finally
            {
                // A replaced toast finds another one here and must leave it alone. The field is
                // cleared before CloseCallback runs, so the callback can show the next toast.
                isMine = currentToast == inToast;
                if (isMine)
                {
                    inToast.Destroy();
                    currentToast = null;
                }
            }
            if (isMine) inData.CloseCallback?.Invoke();
        }
    }
}
