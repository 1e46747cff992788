namespace Fair.Game.Popups;

public sealed record ShowHelp : PopupWish;

/// <summary>The picture that leads to the fair's helpers, or a word in its place.</summary>
[Popup(ePopupType.LOBBY_WECHAT_PUBLIC_QRCODE)]
public sealed class WechatPublicQrPopup : PopupBase<ShowHelp>
{
    private readonly RemoteImage qrImage = new(540);
    private readonly Label descText;

    public WechatPublicQrPopup() => Content = new PaperPage(Texts.SettingsHelp, eMood.Sky, new Area(140, 480, 800, 820), Close)
    {
        new Panel(static size => new BoxPaint(size, 40, Colors.White, Colors.PaperTab)) { qrImage }.At(240, 620, 600, 600),
        (descText = new Label(Texts.SettingsHelpMissing, Lettering.Sentence.At(36).In(Colors.Brown), fit: eTextFit.Wrap) { IsActive = false }).At(280, 660, 520, 520),
    };

    protected override async Task OnOpenPopup()
    {
        string address = Texts.WechatPublicQrcode;
        (qrImage.IsActive, descText.IsActive) = (false, false);
        try
        {
            await qrImage.Load(address);
            qrImage.IsActive = true;
            Log.Info($"PublicQrCode: {address}");
        }
        catch (Exception fault) when (fault is not OperationCanceledException || !Ended.IsCancellationRequested)
        {
            descText.IsActive = true;
            Log.Info($"PublicQrCode fail:{fault.Message}");
        }
    }
}
