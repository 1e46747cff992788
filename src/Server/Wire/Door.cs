/*
 * Sorts requests in Serve: a websocket on the socket path goes to Talk, a POST to Answer, and the
 * rest gets 404. Talk lets a player enter, runs the connection until it ends, and then lets him
 * leave. Answer carries out one command and writes one reply. Both hand their work on players to
 * the desk and wait for it. Exceptions that neither of them handles end in Serve, as status 400 or
 * as an aborted connection.
 */
using System.Net.WebSockets;
using System.Text.Json;
using Fair.Protocol;
using Microsoft.AspNetCore.Http;
using Microsoft.Data.Sqlite;

namespace Fair.Server;

/// <summary>Where clients come in: single calls by POST, everything else over a websocket. Whoever talks nonsense is sent away.</summary>
internal sealed class Door(
    Players inPlayers, Sessions inSessions, Referee inReferee, Desk inDesk, FairClock inClock, Action<string> inLog, CancellationToken inStopping)
{
    private const string SOCKET_PATH = "/agent";

    public async Task Serve(HttpContext inContext)
    {
        try
        {
            if (inContext.WebSockets.IsWebSocketRequest && inContext.Request.Path == SOCKET_PATH) await Talk(inContext);
            else if (HttpMethods.IsPost(inContext.Request.Method)) await Answer(inContext);
            else inContext.Response.StatusCode = StatusCodes.Status404NotFound;
        }
        catch (Exception exception) when (exception is FormatException or JsonException or BadHttpRequestException)
        {
            // The status can only be set before the response has started; after a websocket was
            // accepted it is too late for it.
            if (!inContext.Response.HasStarted) inContext.Response.StatusCode = StatusCodes.Status400BadRequest;
        }
        catch (Exception exception) when (exception is OperationCanceledException or WebSocketException or IOException)
        {
            inContext.Abort(); // The client is gone, or the server stops
        }
    }

    private async Task Talk(HttpContext inContext)
    {
        var query = inContext.Request.Query;
        // Read before the socket is accepted, so that a bad parameter can still be answered with
        // status 400.
        var param = QevUtils.J2O<ConnectParam>(query["p"].ToString()) ?? throw new FormatException("Nobody connects");
        // A missing or unreadable number leaves 0.
        _ = int.TryParse(query["ack"], out int ack);

        using var socket = await inContext.WebSockets.AcceptWebSocketAsync();
        var connection = new Connection(socket, Encryptor.GetEncryptor(query["e"].ToString()), query["lang"].ToString(), inClock, inStopping);
        try
        {
            // Enter only queues messages; Run is what sends them. So Run must follow even when
            // Enter dismissed the connection, or the last message would never leave.
            await Enter(connection, param, ack);
            await connection.Run(request => inDesk.Do(() => inSessions.Hear(connection, request)));
        }
        finally
        {
            await inDesk.Do(() => inPlayers.Leave(connection));
        }
    }

    /// <summary>Whoever cannot come in is told why, and has the time to read it.</summary>
    private async Task Enter(Connection inConnection, ConnectParam inParam, int inAck)
    {
        // A cancellation passes through both catches to Serve, which aborts. Other failures end in
        // a dismissal, and Enter returns as usual.
        try
        {
            await inDesk.Do(() => inSessions.Enter(inConnection, inParam, inAck));
        }
        catch (SqliteException)
        {
            inConnection.Dismiss(SystemMessages.NothingKept);
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            inLog($"A player cannot come in: {exception}");
            inConnection.Dismiss(SystemMessages.Unreadable);
        }
    }

    private async Task Answer(HttpContext inContext)
    {
        var request = inContext.Request;
        var scrambler = Encryptor.GetEncryptor(request.Headers["Ux3-Encoding"].ToString());
        using var bytes = new MemoryStream();
        await request.Body.CopyToAsync(bytes, inContext.RequestAborted);
        byte[] body = scrambler.Decrypt(bytes.ToArray());

        // The path becomes the command's name: "/Some/Call" gives "some_call". The number in _seq
        // comes back as resp, or 0 if there is none.
        var reply = new Reply { cmd = request.Path.ToString().Trim('/').Replace('/', '_').ToLowerInvariant(), time = inClock.Milliseconds };
        _ = int.TryParse(request.Query["_seq"], out reply.resp);
        // When the database fails, code, error and body are all replaced, so nothing of a
        // half-filled reply goes out.
        try
        {
            await inDesk.Do(() => Call(reply, body));
        }
        catch (SqliteException)
        {
            (reply.code, reply.error, reply.body) = ((int)GameServerError.COMMON_DB_ERROR, SystemMessages.NothingKept.error, null);
        }
        await inContext.Response.Body.WriteAsync(scrambler.Encrypt(QevUtils.O2D(reply)), inContext.RequestAborted);
    }

    /// <summary>Carries out a log-in. All else needs a connection, which keeps the order and runs nothing twice.</summary>
    private void Call(Reply outReply, byte[] inBody)
    {
        // Only a command that the rule book knows and does not open to HTTP is turned away here.
        // An unknown one gives null, does not match the pattern, and is left to the referee.
        if (RuleBook.Find(outReply.cmd) is { Command.Http: false })
        {
            (outReply.code, outReply.error) = (SystemMessages.LogInFirst.code, SystemMessages.LogInFirst.error);
            return;
        }
        var verdict = inReferee.Judge(null, outReply.cmd, inBody, "");
        (outReply.code, outReply.error, outReply.body) = ((int)verdict.Code, verdict.Error, verdict.BodyWithoutRole());
    }
}
