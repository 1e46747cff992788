/*
 * Stores the ids of the tutorials a player has cleared.
 */
namespace Fair.Rules.Records;

public sealed class DbTutorial
{
    public List<int> clearTutorialIds { get; set; } = [];
}
