using Fair.Protocol;

namespace Fair.Server;

/// <summary>A command and its rule. One without a rule changes nothing and says so.</summary>
/// <param name="HasRole">Its answer begins with the role.</param>
internal sealed record RuledCommand(Command Command, Rule? Rule, bool HasRole)
{
    public RespBase? NewAnswer() => Command.Reply == null ? null : (RespBase)Activator.CreateInstance(Command.Reply)!;
}
