namespace Fair.Game.Common;

public static class RoutineExtension
{
    /// <summary>Starts a routine of the node from its beginning, in place of the one that still runs; nothing while the node is hidden.</summary>
    public static Routine? InitRoutine(this Node inNode, Func<IEnumerable<Step>> inRoutine) => inNode.InitRoutine(inRoutine.Method.Name, inRoutine());

    /// <inheritdoc cref="InitRoutine(Node, Func{IEnumerable{Step}})"/>
    public static Routine? InitRoutine(this Node inNode, string inName, IEnumerable<Step> inSteps) =>
        inNode.IsLive ? inNode.StartRoutine(inName, inSteps) : null;
}
