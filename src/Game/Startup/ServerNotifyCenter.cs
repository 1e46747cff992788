namespace Fair.Game.Startup;

/// <summary>Listens to what the server sends unasked.</summary>
public static class ServerNotifyCenter
{
    private static State Own => Stage.Current.Get<State>();

    /// <summary>Once for the process, however often the game begins anew: each listener would bring the same mail once more.</summary>
    public static bool Initialize()
    {
        Own.newMail ??= Sender.Default.conn.On<UMail_NewMailNotify>(static news =>
        {
            if (news.code != 0) return;
            Log.Info("收到新的邮件");
            MailManager.AddMail(news.GetData()?.mail);
        });
        return true;
    }

    private sealed class State
    {
        public EventListener? newMail;
    }
}
