namespace Fair.Engine;

/// <summary>
/// Keeps copies of templates that are not needed for a while; the one returned last is taken first.
/// Idle copies wait hidden below the pool and end with it.
/// </summary>
public class NodePool(string inName = "Pool") : Node(inName)
{
    private readonly Dictionary<Node, NodeTemplate> taken = [];
    private readonly Dictionary<NodeTemplate, Stack<Node>> idle = [];

    /// <summary>An idle copy, or a new one, active below the parent. It keeps its place on the field.</summary>
    public T Take<T>(NodeTemplate<T> inTemplate, Node? inParent) where T : Node => (T)Take((NodeTemplate)inTemplate, inParent);

    public Node Take(NodeTemplate inTemplate, Node? inParent)
    {
        var copies = StackOf(inTemplate);
        Node? copy = null;
        while (copy == null && copies.TryPop(out var candidate))
            if (!candidate.IsDestroyed) copy = candidate;
        copy ??= inTemplate.Make();
        Move(copy, inParent);
        copy.IsActive = true;
        taken[copy] = inTemplate;
        return copy;
    }

    /// <summary>Takes a copy back. One that was not taken from here, or is back already, is left alone; that is logged.</summary>
    public bool Return(Node inCopy)
    {
        if (!taken.Remove(inCopy, out var template))
        {
            Log.Error($"{Name} DespawnObject() Despawn object is not spawned. ({inCopy})");
            return false;
        }
        if (inCopy.IsDestroyed) return true;
        StackOf(template).Push(inCopy);
        Move(inCopy, this);
        inCopy.IsActive = false;
        inCopy.TellReturned();
        return true;
    }

    /// <summary>Takes back every copy, or every one of a template.</summary>
    public void ReturnAll(NodeTemplate? inTemplate = null)
    {
        foreach (var (copy, template) in taken.ToArray())
            if (inTemplate == null || template == inTemplate) Return(copy);
    }

    /// <summary>Makes copies ahead of time, for a template that has none yet.</summary>
    public void Prepare(NodeTemplate inTemplate, int inCount)
    {
        if (idle.ContainsKey(inTemplate)) return;
        var copies = StackOf(inTemplate);
        while (copies.Count < inCount)
        {
            var copy = inTemplate.Make();
            copy.IsActive = false;
            copy.SetParent(this);
            copies.Push(copy);
        }
    }

    /// <summary>Destroys the idle copies of a template.</summary>
    public void Drop(NodeTemplate inTemplate)
    {
        var copies = StackOf(inTemplate);
        while (copies.TryPop(out var copy)) copy.Destroy();
    }

    public bool IsTaken(Node inCopy) => !inCopy.IsDestroyed && taken.ContainsKey(inCopy);

    public int CountTaken(NodeTemplate inTemplate) => taken.Count(copy => copy.Value == inTemplate && !copy.Key.IsDestroyed);

    public int CountIdle(NodeTemplate inTemplate) => idle.TryGetValue(inTemplate, out var copies) ? copies.Count : 0;

    public int CountIdle() => idle.Values.Sum(copies => copies.Count);

    private Stack<Node> StackOf(NodeTemplate inTemplate)
    {
        if (!idle.TryGetValue(inTemplate, out var copies)) idle[inTemplate] = copies = new Stack<Node>();
        return copies;
    }

    /// <summary>The place on the field stays, not the place on the screen: the camera may have moved meanwhile.</summary>
    private static void Move(Node inCopy, Node? inParent)
    {
        var place = inCopy.WorldPosition;
        inCopy.SetParent(inParent);
        inCopy.WorldPosition = place;
    }
}
