/*
 * Asks for announcements of one type and hands them back with each content passed through
 * Encrypted.Base64.
 */
namespace Fair.Game.Bridge;

/// <summary>Fetches what the publisher has to announce.</summary>
public static class NoticeHandler
{
    /// <summary>
    /// A reply without a list gives an empty result, not null.
    /// </summary>
    internal static readonly Request<MsgNoticeResult, GetNoticeResult> Request = new("get-notice-info", static data =>
        [.. (data.list ?? []).Select(static item => item with { content = Encrypted.Base64(item.content, false) })]);

    public static Task<GetNoticeResult> GetNotice(GetNoticeOption option)
    {
        var extra = new OrderedDictionary<string, object> { ["tp"] = (int)option.type };
        (string, string?)[] texts = [("p1", option.param1), ("p2", option.param2), ("p3", option.param3), ("version", option.version)];
        // Null or empty parameters are left out of the message, key and all.
        foreach (var (name, text) in texts)
            if (!string.IsNullOrEmpty(text)) extra[name] = text;
        return Request.Send(extra);
    }
}

public sealed record MsgNoticeResult(GetNoticeResult? list);
