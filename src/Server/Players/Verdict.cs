using Fair.Protocol;

namespace Fair.Server;

/// <summary>How a command ended.</summary>
internal sealed record Verdict(RuledCommand? Command, RespBase? Answer, GameServerError Code, string Error, List<(long Player, RespBase Record)> Pushes)
{
    private static readonly byte[] nothing = QevUtils.O2D(new Role_PingR());

    /// <summary>A name that is no command is not repeated: it can be of any length.</summary>
    public string Name => Command?.Command.Name ?? "unknown";

    /// <summary>The client waits for no answer.</summary>
    public bool IsSilent => Command is { Command.OneWay: true };

    public byte[] Body(Player? inPlayer) =>
        inPlayer != null && Command is { HasRole: true } ? inPlayer.WrittenRole.With(Answer!) : BodyWithoutRole();

    public byte[] BodyWithoutRole() => Answer == null ? nothing : QevUtils.O2D(Answer);
}
