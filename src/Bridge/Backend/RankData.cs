/*
 * Holds one player's score and place as settable data; numbers start at 0, texts and Metadata at
 * null.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>One row of a leaderboard.</summary>
public sealed class RankData
{
    public string? pId { get; set; }
    public string? userId { get; set; }
    public string? userName { get; set; }
    public long score { get; set; }
    public long createdAt { get; set; }
    public int rank { get; set; }
    public string? etc { get; set; }
    public Dictionary<string, string>? Metadata { get; set; }
}
