/*
 * Carries the ids of cleared lessons to ContentsPartTutorial, starting empty.
 */
namespace Fair.Game.Player;

public sealed class DbTutorial
{
    public List<int> clearTutorialIds { get; set; } = [];
}
