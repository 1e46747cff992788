using System.Reflection;
using Fair.Protocol;

namespace Fair.Server;

/// <summary>A command, its rule, and the place for the role in its answer. One without a rule changes nothing and says so.</summary>
internal sealed record RuledCommand(Command Command, Rule? Rule, FieldInfo? RoleField)
{
    public RespBase? NewAnswer() => Command.Reply == null ? null : (RespBase)Activator.CreateInstance(Command.Reply)!;

    public byte[] Write(RespBase inAnswer, GDRole? inRole)
    {
        RoleField?.SetValue(inAnswer, inRole);
        return QevUtils.O2D(inAnswer);
    }
}
