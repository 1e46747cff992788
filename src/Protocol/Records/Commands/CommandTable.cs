namespace Fair.Protocol;

/// <summary>Every call that the game can make to its server: the client sends by this table, the server answers by it. A request stands here as soon as its record exists.</summary>
public static class CommandTable
{
    public static readonly IReadOnlyList<Command> All =
        [.. typeof(ReqBase).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(ReqBase))).Select(request => new Command(request))];

    private static readonly Dictionary<string, Command> byName = All.ToDictionary(command => command.Name);
    private static readonly Dictionary<Type, Command> byRequest = All.ToDictionary(command => command.Request);

    /// <summary>The command of this name; none when there is no such command.</summary>
    public static Command? Find(string name) => byName.GetValueOrDefault(name);

    /// <summary>The command that carries this kind of request.</summary>
    public static Command Of(ReqBase request) => byRequest[request.GetType()];

    /// <summary>The name under which the server pushes this record.</summary>
    public static string PushName<TPush>() where TPush : RespBase => Command.NameOf(typeof(TPush));
}
