/*
 * Opens the quest popup from the home screen and wears a mark while a quest or an achievement has
 * a red dot.
 */
namespace Fair.Game.Popups;

/// <summary>Leads from home to the quests.</summary>
[HomePlace(eHomeSide.Left, 30)]
public sealed class LobbyDailyQuestButton : HomeButton
{
    public LobbyDailyQuestButton() : base(Icons.Quest, Texts.LobbyQuests)
    {
        OnClick = static () => Open(new ShowQuests());
        Mark.ShowWhile(static () => Hub.RedDots.Quests || Hub.RedDots.Achievements);
    }
}
