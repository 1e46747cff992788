namespace Fair.Game.Online;

/// <summary>Sends the commands of one part of the server.</summary>
public abstract class ServiceBase(Isolate isolate)
{
    public SendMsg ToSendMsg(string cmd, long c, ReqBase data, CmdOption opt) => opt.useHttp != true
        ? new SendMsg(cmd, data) { c = c }
        : new SendMsg(cmd, data) { c = c, useHttp = true, headers = opt.httpHeaders, timeout = opt.httpTimeout };

    public SendMsg ToSendMsg(string cmd, ReqBase data, CmdOption opt) => ToSendMsg(cmd, 0, data, opt);

    /// <summary>For a channel that knows by itself what is meant.</summary>
    public SendMsg ToSendMsg(long c, ReqBase data, CmdOption opt) => ToSendMsg("", c, data, opt);

    public Task<ReceiveMsg> SendAsync(SendMsg msg) => msg.useHttp ? isolate.sender.SendHttpAsync(msg) : isolate.sender.SendAsync(msg);

    /// <summary>The server's answer; with a code other than 0 it is a refusal and may hold no record.</summary>
    public async Task<ReceiveMsg<TResp>> SendAsync<TResp>(SendMsg msg) where TResp : RespBase => new(await SendAsync(msg));

    public void Send(SendMsg msg) => isolate.sender.Send(msg);

    /// <summary>Sends a command by the table, which knows its name and its usual way.</summary>
    protected async Task<ReceiveMsg<TResp>> Ask<TResp>(ReqBase<TResp> data, CmdOption opt) where TResp : RespBase
    {
        var command = CommandTable.Of(data);
        var msg = ToSendMsg(command.Name, data, opt with { useHttp = opt.useHttp ?? command.Http });
        return new(command.IsPaid ? await OpenOrders.Send(data, () => SendAsync(msg)) : await SendAsync(msg));
    }

    /// <summary>For commands that are never answered.</summary>
    protected void Tell(ReqBase data, CmdOption opt) => Send(ToSendMsg(CommandTable.Of(data).Name, data, opt));
}
