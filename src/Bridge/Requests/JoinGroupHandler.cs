namespace Fair.Game.Bridge;

/// <summary>The code by which players find the game's chat group.</summary>
public static class JoinGroupHandler
{
    internal static readonly Request<GetWechatGroupQrCodeResult, GetWechatGroupQrCodeResult> Request =
        new("sdk_get_qr_code", static data => data);

    public static Task<GetWechatGroupQrCodeResult> GetWechatGroupQrCode(GetWechatGroupQrCodeOption opt) => Request.Send(opt);
}
