/*
 * Shows a help page with a picture loaded from the address in Texts.WechatPublicQrcode, or a
 * friend with a few words instead. Exactly one of wrap and instead is active: OnOpenPopup chooses
 * by whether there is an address, and a failed load switches over to the words.
 */
namespace Fair.Game.Popups;

public sealed record ShowHelp : PopupWish;

/// <summary>The picture that leads to the fair's helpers, or a word in its place.</summary>
[Popup(ePopupType.LOBBY_WECHAT_PUBLIC_QRCODE)]
public sealed class WechatPublicQrPopup : PopupBase<ShowHelp>
{
    private readonly RemoteImage qrImage = new(540);
    private readonly Panel wrap;
    private readonly Overlay instead;
    private readonly Label descText;

    public WechatPublicQrPopup() => Content = new PaperPage(Texts.SettingsHelp, eMood.Sky, new Area(140, 480, 800, 820), Close)
    {
        (wrap = new Panel(static size => new BoxPaint(size, 40, Colors.White, Colors.PaperTab)) { qrImage }).At(240, 620, 600, 600),
        (instead = new Overlay(align: eAlign.Start)
        {
            PaperPage.Light(540, 830, 260),
            PaperPage.Friend("103001", 540, 980, 2.4f),
            (descText = new Label("", Lettering.Sentence.At(36).In(Colors.Brown), fit: eTextFit.Wrap)).At(210, 1000, 660, 230),
        }).Sized(Stage.Width, Stage.Height),
    };

    protected override async Task OnOpenPopup()
    {
        string address = Texts.WechatPublicQrcode;
        (wrap.IsActive, instead.IsActive) = (address.Length > 0, address.Length == 0);
        // Set even when the picture is to be shown, so that the words are ready if the load fails.
        descText.Text = address.Length > 0 ? Texts.SettingsHelpMissing : Texts.SettingsHelpAlone;
        if (address.Length == 0)
        {
            Log.Info("PublicQrCode is not exist");
            return;
        }
        // A cancellation after the popup has ended is passed on, as nobody is left to read the
        // words. Any other fault, even a cancellation while the popup is still open, counts as a
        // failed load.
        try
        {
            await qrImage.Load(address);
            Log.Info($"PublicQrCode: {address}");
        }
        catch (Exception fault) when (fault is not OperationCanceledException || !Ended.IsCancellationRequested)
        {
            (wrap.IsActive, instead.IsActive) = (false, true);
            Log.Info($"PublicQrCode fail:{fault.Message}");
        }
    }
}
