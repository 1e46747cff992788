using Fair.Protocol;

namespace Fair.Server;

/// <summary>Keeps the order of each player's talk with the server, over broken connections and restarts.</summary>
internal sealed class Sessions(Players inPlayers, Referee inReferee, Desk inDesk, FairClock inClock)
{
    private static readonly string startOfRun = CommandTable.Of(new Battle_StartBattle()).Name;

    /// <summary>Lets a connection speak for a player, in a new session or in the one before.</summary>
    public void Enter(Connection inConnection, ConnectParam inParam, int inAck)
    {
        if (inPlayers.Find(inParam.roleToken) is not { } player)
        {
            inConnection.Dismiss(SystemMessages.LogInAgain);
            return;
        }
        var session = player.Session;
        if (session.id == inParam.sessId && inParam.connId <= session.connection)
        {
            inConnection.Dismiss(null); // An attempt that the client gave up before it arrived
            return;
        }
        if (inParam.isRestore == 0)
        {
            player.Connection?.Dismiss(SystemMessages.Goodbye("other login"));
            player.Session = session = new Session { id = inParam.sessId, hasUnheardStart = session.hasUnheardStart || session.HasUnheard(startOfRun) };
        }
        else if (session.id == inParam.sessId && inAck <= session.sent) player.Connection?.Dismiss(null);
        else
        {
            inConnection.Dismiss(SystemMessages.LogInAgain);
            return;
        }

        inPlayers.Join(player, inConnection);
        session.connection = inParam.connId;
        session.Confirm(inAck);
        inPlayers.SaveSession(player);
        foreach (var reply in session.waiting) Send(player, reply, Referee.Renew(reply, player));
    }

    /// <summary>Takes a message of a client. A request that was carried out before is not carried out again.</summary>
    public void Hear(Connection inConnection, Request inRequest)
    {
        if (inConnection.Player is not { } player || player.Connection != inConnection) return;
        var session = player.Session;
        bool isNews = session.Confirm(Math.Min(inRequest.ack, session.sent));
        if (inRequest.cmd == SystemMessages.ACKNOWLEDGE) Send(player, SystemMessages.Confirm);
        if (inRequest is { cmd: SystemMessages.LANGUAGE, hint: { } language }) inConnection.Language = language;
        if (inRequest.seq <= session.received)
        {
            if (isNews) inPlayers.SaveSession(player); // Whoever ends the game now has heard all the same
            return;
        }
        if (inRequest.seq != session.received + 1 || session.waiting.Count >= Session.MOST_WAITING)
        {
            inPlayers.Leave(inConnection);
            inConnection.Dismiss(SystemMessages.TryAgain("over seq"));
            return;
        }

        var verdict = inReferee.Judge(player, inRequest.cmd, inRequest.body, inConnection.Language);
        session.received = inRequest.seq;
        if (!verdict.IsSilent)
        {
            var reply = Keep(session, new SentReply
            {
                resp = inRequest.seq, cmd = verdict.Name,
                code = (int)verdict.Code, error = verdict.Error, body = verdict.BodyWithoutRole(),
            });
            Send(player, reply, verdict.Body(player));
        }
        Finish(player, verdict);
    }

    /// <summary>What comes after the answer to a command: news for players, and keeping the one who asked, or parting.</summary>
    private void Finish(Player inPlayer, Verdict inVerdict)
    {
        foreach (var (id, record) in inVerdict.Pushes)
        {
            if ((id == inPlayer.Id ? inPlayer : inPlayers.Find(id)) is not { } receiver) continue;
            Push(receiver, record);
            if (receiver != inPlayer) inPlayers.SaveSession(receiver);
        }
        inPlayers.SaveSession(inPlayer);
        if (!inPlayer.IsLeaving || inPlayer.Connection is not { } connection) return;
        inPlayers.Leave(connection);
        inPlayer.IsLeaving = false;
        inDesk.AfterCommit(() => connection.Dismiss(inPlayer.IsDeleted ? SystemMessages.LogInAgain : null));
    }

    /// <summary>Sends a player something unasked. One who is away hears of it after coming back in the same session.</summary>
    public void Push(Player inPlayer, RespBase inRecord)
    {
        if (inPlayer.Session.id == 0 || inPlayer.Session.waiting.Count >= Session.MOST_WAITING) return;
        byte[] body = QevUtils.O2D(inRecord);
        Send(inPlayer, Keep(inPlayer.Session, new SentReply { cmd = inRecord.GetType().Name.ToLowerInvariant(), body = body }), body);
    }

    private static SentReply Keep(Session inSession, SentReply inReply)
    {
        inReply.seq = ++inSession.sent;
        inSession.waiting.Add(inReply);
        return inReply;
    }

    private void Send(Player inPlayer, SentReply inReply, byte[] inBody) => Send(inPlayer, new Reply
    {
        seq = inReply.seq, resp = inReply.resp, cmd = inReply.cmd, code = inReply.code, error = inReply.error, body = inBody,
    });

    private void Send(Player inPlayer, Reply inReply)
    {
        if (inPlayer.Connection is not { } connection) return;
        inReply.ack = inPlayer.Session.received;
        inReply.time = inClock.Milliseconds;
        inDesk.AfterCommit(() => connection.Send(inReply));
    }
}
