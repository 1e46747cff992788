namespace Fair.Engine;

/// <summary>
/// Shows each of its cast for one frame, all but unseen, so that nobody holds up the game when they first appear.
/// Put it where they will play, while a loading page covers it: <c>await Rehearsal.On(field, figures)</c>.
/// </summary>
public sealed class Rehearsal : Node
{
    private const float ALL_BUT_UNSEEN = 1 / 255f;
    private const int AT_ONCE = 2;

    private readonly Queue<Node> waiting;
    private readonly TaskCompletionSource done = new();

    private Rehearsal(IEnumerable<Node> inCast) : base("Rehearsal") => (waiting, Alpha) = (new(inCast), ALL_BUT_UNSEEN);

    /// <summary>Ends when all were shown, or with the place.</summary>
    public static Task On(Node inPlace, IEnumerable<Node> inCast)
    {
        var rehearsal = new Rehearsal(inCast);
        inPlace.Add(rehearsal);
        return rehearsal.done.Task;
    }

    protected override void OnUpdate()
    {
        Clear();
        if (waiting.Count == 0) Destroy();
        for (int i = 0; i < AT_ONCE && waiting.TryDequeue(out var next); i++) Add(next);
    }

    protected override void OnDestroy() => done.TrySetResult();
}
