namespace Fair.Engine;

public partial class Field
{
    private readonly List<Body> watching = [];

    /// <summary>Everything active on the field that takes room.</summary>
    internal List<Body> Bodies { get; } = [];

    /// <summary>Tells every body that somebody listens to who came and who left since the last frame.</summary>
    private void TellMeetings()
    {
        watching.Clear();
        foreach (var body in Bodies)
            if (body.IsWatching) watching.Add(body);
        foreach (var body in watching)
        {
            for (int i = body.Inside.Count - 1; i >= 0; i--)
            {
                if (i >= body.Inside.Count) continue;
                var other = body.Inside[i];
                if (body.IsLive && other.IsLive && body.Meets(other)) continue;
                body.Inside.RemoveAt(i);
                body.TellLeft(other);
            }
            for (int i = 0; i < Bodies.Count && body.IsLive; i++)
            {
                var other = Bodies[i];
                if (other == body || body.Inside.Contains(other) || !body.Meets(other)) continue;
                body.Inside.Add(other);
                body.TellEntered(other);
            }
        }
    }
}
