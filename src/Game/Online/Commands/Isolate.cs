using Fair.Protocol;

namespace Fair.Game.Online;

/// <summary>Sends every command through one sender, by the table of commands.</summary>
public sealed class Isolate(ISender? inSender = null)
{
    private readonly ISender sender = inSender ?? Sender.Current;

    /// <summary>What the services send through. It keeps the sender that was current at its first use.</summary>
    public static Isolate Default { get; } = new();

    /// <summary>The server's answer; with a code other than 0 it is a refusal and may hold no record.</summary>
    public async Task<ReceiveMsg<TReply>> SendAsync<TReply>(ReqBase<TReply> data, CmdOption opt = default) where TReply : RespBase
    {
        var command = CommandTable.Of(data);
        var msg = new SendMsg(command.Name, data);
        if (!(opt.useHttp ?? command.Http)) return new(await sender.SendAsync(msg));
        return new(await sender.SendHttpAsync(msg with { headers = opt.httpHeaders, timeout = opt.httpTimeout }));
    }

    /// <summary>For commands that are never answered.</summary>
    public void Send(ReqBase data) => sender.Send(new SendMsg(CommandTable.Of(data).Name, data));
}
