/*
 * Pairs each command of the table with its rule by request type, once, and then answers lookups by
 * name from that dictionary.
 */
using Fair.Protocol;

namespace Fair.Server;

/// <summary>The rules of all commands. A rule stands here as soon as its class exists.</summary>
internal static class RuleBook
{
    private static readonly Dictionary<string, RuledCommand> byName = Read();

    public static RuledCommand? Find(string inName) => byName.GetValueOrDefault(inName);

    private static Dictionary<string, RuledCommand> Read()
    {
        // Needs a parameterless public constructor; two rules for one request throw here.
        var rules = typeof(Rule).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(Rule)))
            .Select(type => (Rule)Activator.CreateInstance(type)!).ToDictionary(rule => rule.Request);
        // A command without a rule stays in, with null.
        return CommandTable.All.ToDictionary(command => command.Name,
            command => new RuledCommand(command, rules.GetValueOrDefault(command.Request), command.Reply?.GetField("role") != null));
    }
}
