namespace Fair.Game.Bridge;

/// <summary>Tells the platform how the game is played.</summary>
public static class TGAHandler
{
    public static void PostGameLog(PostGameLogOption opt)
    {
        opt.customData ??= new Dictionary<string, object>();
        SDK.Send("report_log_post", new ExtraDataPostGameLogRequest(opt.eventName, opt.eventType.GetStringValue(), opt.customData));
    }
}
