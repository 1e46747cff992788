/*
 * Adds a button to the lobby's scenery that tries to begin a battle.
 */
using Fair.Game.Look;

namespace Fair.Game.Shell;

[Screen(eSceneTaskType.LOBBY_INIT)]
public sealed class LobbyMeadow : OpenMeadow
{
    public LobbyMeadow() : base(Backdrop.Fair(), Texts.LobbyHome) => Add(new ScreenBox
    {
        new FairButton(eButtonKind.Mint, Texts.BattleStart) { OnClick = StartBattle }.Sized(560, 190).Anchored(eAlign.Center, eAlign.Center),
    });

    private static async Task StartBattle()
    {
        // The scene changes only once the attempt has given a result; on null the player stays in
        // the lobby.
        if (await ContentsPartSystem.Instance.Battle.TryBattleStart() != null) await ScenebaseSystem.MoveSceneAsync(eSceneType.BATTLE);
    }
}
