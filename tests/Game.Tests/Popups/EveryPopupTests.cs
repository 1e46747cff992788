/*
 * Opens the popups of the lobby one after another over a dialog and checks that each closes alone,
 * and that three of them announce themselves with a sound of their own. EnterLobby builds a lobby
 * without a server, and PopupSamples gives each popup the data it is opened with. Way then finds
 * the button that closes a popup by its name or its words.
 */
using System.Numerics;
using Fair.Game.Tests.Shell;

namespace Fair.Game.Tests.Popups;

public sealed class EveryPopupTests
{
    /// <summary>
    /// Popups come from the PopupAttribute registrations of the lobby scene. Numbers that the enum
    /// does not define are dropped, and the range includes LOBBY_COMMON_SETTING but stops short of
    /// BATTLE_UPGRADE.
    /// </summary>
    public static TheoryData<ePopupType> OfTheLobby => [.. SceneParts.Of<PopupAttribute>(eSceneType.LOBBY).Select(static part => part.Number.Type)
        .Where(static popup => Enum.IsDefined(popup) && popup is >= ePopupType.LOBBY_COMMON_SETTING and < ePopupType.BATTLE_UPGRADE)];

    /// <summary>By the back key and by its own button, and what lies below stays as it was.</summary>
    [Theory]
    [MemberData(nameof(OfTheLobby))]
    public void APopupClosesItselfAndNothingElse(ePopupType inPopup)
    {
        var player = EnterLobby();
        var popups = ScenebaseSystem.CurrentScene!.PopupSystem;
        popups.RegistPopup(new PopupRegistData(ePopupType.COMMON_DIALOG, null, new DialogContext("below")));
        player.Watch(0.5);
        foreach (bool isByKey in (bool[])[true, false])
        {
            int closed = 0;
            popups.OpenAddPopup(new PopupRegistData(inPopup, _ => closed++, PopupSamples.For(inPopup))).Forget();
            // One attempt a second, eight at the most, because a popup may need a touch or two
            // before it lets itself be closed. The callback ends the loop by raising closed.
            for (int i = 0; i < 8 && closed == 0; i++)
            {
                player.Watch(1);
                if (popups.CurrentAddPopup is not { } popup) break; // some have nothing to say without a server
                // The order matters: a real close button is preferred, and claiming is the last
                // resort. If none is found, the button round falls back to the back key, or to a
                // touch where no button is live.
                var way = Way(popup, "Close") ?? Way(popup, Texts.CommonClose) ?? Way(popup, Texts.CommonOk) ?? Way(popup, Texts.CommonClaim);
                if (way != null && !isByKey) player.Press(way);
                else if (popup.FindAll<FairButton>().Any(static one => one.IsLive)) player.Press(eKey.Escape);
                else player.Press(new Vector2(540, 1000)); // it wants to be touched first
            }
            player.Watch(0.5);
            // Exactly one callback, so closing twice fails as well. This also holds for a popup
            // that went away by itself and left the loop early.
            Assert.Equal((1, ePopupType.COMMON_DIALOG, null), (closed, popups.CurrentPopup?.PopupType, popups.CurrentAddPopup));
        }
    }

    /// <summary>Great moments have a sound of their own before that of every window.</summary>
    [Theory]
    [InlineData(ePopupType.LOBBY_WAVE_ALL_CLEAR, "outgame_ui_clear50")]
    [InlineData(ePopupType.LOBBY_MYTH_UNIT_REWARD, "outgame_guardian_myth")]
    [InlineData(ePopupType.LOBBY_NEW_OUTGAME_CONTENTS, "common_ui_unlock")]
    public void GreatMomentsAreHeard(ePopupType inPopup, string inSound)
    {
        var player = EnterLobby();
        player.Watch(1);
        var heard = new List<string>();
        player.Stage.Sounds.Started += clip => heard.Add(clip.Name);
        ScenebaseSystem.CurrentScene!.PopupSystem.OpenAddPopup(new PopupRegistData(inPopup, null, PopupSamples.For(inPopup))).Forget();
        player.Watch(0.5);
        // Compares the whole list, so a missing, extra or swapped sound fails.
        Assert.Equal([inSound, "common_ui_popup"], heard);
    }

    private static TestKit.Player EnterLobby()
    {
        var player = TestScene.Start();
        Log.Sink = static _ => { };
        ContentsPartSystem.Instance.Load(new GDRole());
        // Both lessons are marked as done before the lobby opens, so that no tutorial stands over
        // the popups.
        foreach (int lesson in (int[])[1, HomeLesson.ID]) ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(lesson);
        ScenebaseSystem.Initialize();
        ScenebaseSystem.MoveScene(eSceneType.LOBBY);
        return player;
    }

    /// <summary>
    /// Takes the last live match, and gives null when there is none, which lets the caller try the
    /// next word.
    /// </summary>
    private static FairButton? Way(PopupBase inPopup, string inWords) =>
        inPopup.FindAll<FairButton>().LastOrDefault(one => one.IsLive && (one.Name == inWords || one.Text == inWords));
}
