using Fair.Protocol;

namespace Fair.Server;

/// <summary>The day's quests are in the role.</summary>
public sealed class QuestRefreshAll : Rule<Quest_RefreshAll, Quest_RefreshAllR>
{
    protected override void Answer(Quest_RefreshAll inAsked, Quest_RefreshAllR outAnswer, Turn inTurn) { }
}
