namespace Fair.Game.Bridge;

/// <summary>What a new kind of request is copied from.</summary>
public static class TemplateHandler
{
    private static readonly Request<MsgResult, object> request = new("", static data => data);

    public static Task SendMsgToNative() => request.Send(new Dictionary<string, object>());

    public sealed record MsgResult(int sequence);
}
