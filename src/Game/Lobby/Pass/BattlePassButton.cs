/*
 * Home button that opens the battle pass and is marked while the pass has a red dot.
 */
namespace Fair.Game.Lobby;

[HomePlace(eHomeSide.Left, 20)]
public sealed class BattlePassButton : HomeButton
{
    public BattlePassButton() : base(Icons.Pass, Texts.LobbyPass)
    {
        OnClick = static () => GoTo(eSceneTaskType.LOBBY_BATTLE_PASS);
        Mark.ShowWhile(static () => Hub.RedDots.BattlePass);
    }
}
