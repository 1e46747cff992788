/*
 * Puts a chest on the home screen that opens the wave pass scene and is marked while
 * Hub.RedDots.WavePass holds.
 */
namespace Fair.Game.Lobby;

[HomePlace(eHomeSide.Left, 10)]
public sealed class LobbyWaveFirstRewardButton : HomeButton
{
    public LobbyWaveFirstRewardButton() : base(Icons.Chest, Texts.LobbyWaves)
    {
        OnClick = static () => GoTo(eSceneTaskType.LOBBY_WAVE_PASS);
        Mark.ShowWhile(static () => Hub.RedDots.WavePass);
    }
}
