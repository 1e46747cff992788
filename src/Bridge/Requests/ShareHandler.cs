/*
 * Shares the game as a mini program card or as a message. Each method lays its option out under
 * the keys of the message and sends it through its own Request.
 */
namespace Fair.Game.Bridge;

/// <summary>Tells friends about the game.</summary>
public static class ShareHandler
{
    /// <summary>
    /// What the reply contains is ignored; an accepted reply simply counts as true.
    /// </summary>
    internal static readonly Request<object, bool> CardRequest = new("wx-share-miniprogram", static _ => true, isUpToPlayer: true);
    internal static readonly Request<object, bool> MsgRequest = new("user-share-by-view", static _ => true, isUpToPlayer: true);

    public static Task ShareWxMiniGameCard(ShareWxMiniGameCardOption opt) => CardRequest.Send(new OrderedDictionary<string, object?>
    {
        ["wechatRawId"] = opt.userName, ["userName"] = opt.userName, ["miniPath"] = opt.miniPath, ["webpageUrl"] = opt.webpageUrl,
        ["imagePath"] = opt.imagePath, ["title"] = opt.title, ["description"] = opt.description, ["from"] = opt.from,
        ["miniprogramType"] = (int)opt.miniprogramType, ["disableForward"] = 0, ["withShareTicket"] = 0,
    });

    public static Task ShareMsg(ShareMsgOption opt)
    {
        // Path "a" and query "b=1" give "a?b=1", which serves both networks.
        string path = $"{opt.path}?{opt.query}";
        var extra = new OrderedDictionary<string, object?>
        {
            ["wechatId"] = opt.wechatId, ["qqAppId"] = opt.qqAppId, ["wechatPath"] = path, ["qqPath"] = path,
        };
        // An id "x" is sent as "x-appshare"; without an id the key is missing.
        if (!string.IsNullOrEmpty(opt.id)) extra["shareTypeNameEn"] = opt.id + "-appshare";
        (string, string?)[] texts = [("shareTitle", opt.title), ("shareLinkUrl", opt.link), ("shareImgUrl", opt.imgUrl), ("from", opt.from)];
        // Empty texts leave their keys out, whereas the keys set after this loop are sent whatever
        // their value.
        foreach (var (name, text) in texts)
            if (!string.IsNullOrEmpty(text)) extra[name] = text;
        extra["miniprogramType"] = (int)opt.miniprogramType;
        extra["webpageUrl"] = opt.webpageUrl;
        extra["isDisableForward"] = opt.isDisableForward;
        extra["isWithShareTicket"] = opt.isWithShareTicket;
        extra["isSuccessNoWX"] = opt.isSuccessNoWX;
        return MsgRequest.Send(extra);
    }
}
