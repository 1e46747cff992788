namespace Fair.Game.Tests.Battle;

/// <summary>What was seen of a story from moment to moment, to be held against the same story under another rule.</summary>
internal sealed class Pages
{
    private readonly List<(string Moment, Dictionary<string, double> Changes)> pages = [];
    private Dictionary<string, double> before = [];

    /// <summary>What changes from here on counts.</summary>
    public void Begin(Dictionary<string, double> inSights) => before = inSights;

    public void Turn(string inMoment, Dictionary<string, double> inSights)
    {
        pages.Add((inMoment, inSights.ToDictionary(one => one.Key, one => Math.Round(one.Value - before.GetValueOrDefault(one.Key), 3))));
        before = inSights;
    }

    /// <summary>Like "now: cost+; next: cost- coins+": in which moments something went otherwise, and whether it became more or less.</summary>
    public static string Compare(Pages inPlain, Pages inOther) => string.Join("; ", inPlain.pages.Zip(inOther.pages)
        .Select(page => (page.First.Moment, Text: Differences(page.First.Changes, page.Second.Changes)))
        .Where(page => page.Text.Length > 0)
        .Select(page => $"{page.Moment}: {page.Text}"));

    private static string Differences(Dictionary<string, double> inPlain, Dictionary<string, double> inOther) =>
        string.Join(' ', inOther.Where(one => one.Value != inPlain[one.Key]).Select(one => one.Key + (one.Value > inPlain[one.Key] ? "+" : "-")));
}
