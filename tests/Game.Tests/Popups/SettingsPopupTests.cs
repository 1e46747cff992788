/*
 * Tests the settings popup: deleting the account, its inner panels, the language, the sound
 * switches and copying the id. Some tests press what the player sees, others set Settings or open
 * a panel directly where the way there is not the point. Settings is the local store that the
 * popup writes to, so it is read back to see whether a press took effect. Deleting and changing
 * the language rebuild what is on screen, which is why those tests wait for a known text before
 * they go on.
 */
using Fair.Game.Bridge.Backend;
using Fair.Game.Tests.Online;

namespace Fair.Game.Tests.Popups;

public sealed class SettingsPopupTests : LobbyVisit
{
    private static ILocalServer Settings => GameControl.LocalServer;

    /// <summary>Whatever else is pressed at the question, the account stays.</summary>
    [Fact]
    public void OnlyTheButtonThatSaysSoDeletesAnAccount()
    {
        long role = Store.Role!.id;
        var settings = Open<LobbyCommonSettingPopup>(ePopupType.LOBBY_COMMON_SETTING);
        settings.OpenLinkAccount();
        // Three ways to say no: the button, the back key and closing from outside. The question is
        // asked anew for each, and the role must be the same afterwards.
        foreach (Action keep in (Action[])[() => Player.Press(Texts.KeepIt), () => Player.Press(eKey.Escape), () => Scene.PopupSystem.ClosePopup()])
        {
            Player.Press(Texts.DeleteAccount);
            Player.WaitFor(Texts.KeepIt);
            Player.Watch(0.5);
            keep();
            Player.Watch(0.5);
            Assert.True(Store.Role?.id == role && !Player.Sees(Texts.KeepIt));
        }
        Player.Press(Texts.DeleteAccount);
        Player.WaitFor(Texts.Delete);
        Player.Watch(0.5);
        Player.Press(Texts.Delete);
        // First the lobby has to go, then the title has to be ready. Only then is there a new role
        // to compare with the old one.
        Player.WaitUntil(static () => ScenebaseSystem.CurrentScene is not LobbyScene, "the game begins anew");
        Start.WaitFor(static () => Texts.PressToStart);
        Assert.NotEqual(role, Store.Role!.id);
    }

    [Fact]
    public void TheBackKeyClosesThePanelBeforeThePopup()
    {
        var settings = Open<LobbyCommonSettingPopup>(ePopupType.LOBBY_COMMON_SETTING);
        Player.Press(Texts.SettingsLanguage);
        Player.Watch(0.3);
        // Opens the panel with a made-up result while the language list is showing. The new panel
        // must take its place, so the language names are gone.
        settings.OpenDuplicatedLinkPopUp(new LinkPlatformResult { DuplicatedAccountInfo = new(new DateTime(2024, 3, 5)) }, PlatformType.Google);
        Assert.IsType<DuplicatedPopUp>(settings.CurrentActivePopUp);
        Assert.True(Player.Sees($"{Texts.LastLinked} : 2024-03-05") && !Player.Sees("日本語"));
        Player.Press(eKey.Escape);
        // One press of the back key closes only the inner panel, and the next closes the popup
        // itself.
        Assert.True(settings.CurrentActivePopUp == null && Scene.PopupSystem.CurrentPopup == settings);
        Player.Press(eKey.Escape);
        Assert.Null(Scene.PopupSystem.CurrentPopup);
    }

    [Fact]
    public void ANewLanguageIsSpokenAtOnceAndThePlayerGoesOnWhereHeWas()
    {
        Open<LobbyCommonSettingPopup>(ePopupType.LOBBY_COMMON_SETTING);
        Player.Press(Texts.SettingsLanguage);
        Player.Watch(0.3);
        Player.Press("한국어");
        // Literal words are used from here on, because they prove which language is on screen. The
        // settings are expected to be open again after the change, since "언어" is pressed in them
        // next.
        Player.WaitFor("언어");
        Assert.Equal((LanguageCode.Ko, eSceneTaskType.LOBBY_MAIN), (Settings.LocalLanguage, Scene.TaskSystem.CurrentSceneTask));
        Player.Press("언어");
        Player.Watch(0.3);
        Player.Press("English");
        Player.WaitFor("Language");
        Player.Press("Close");
        Player.Watch(0.5);
        Player.Press("Menu");
        Assert.True(Player.Sees("Settings"));
    }

    [Fact]
    public void TheServerTheLettersAndTheMusicFollowTheNewLanguage()
    {
        var heard = new List<string>();
        // Listens before the language changes, so that the music started by the change is heard.
        Player.Stage.Sounds.Started += clip => heard.Add(clip.Name);
        Settings.LocalLanguage = LanguageCode.Ko;
        Player.Watch(0.2);
        // An empty name is sent because the server refuses it, and the refusal carries a text in
        // the language it believes the player uses.
        var refused = RoleService.ChangeNickName(new Role_ChangeNickName { targetNickName = "" });
        Player.WaitUntil(() => refused.IsCompleted, "the server refuses");
        // The range covers the Hangul syllables, so one Korean letter is enough and the wording
        // may change.
        Assert.Contains(refused.Ended().error, static letter => letter is >= '가' and <= '힣');
        // A text written as a key with a value is put into words by the reader's language, here
        // with the 3 filled in. Plain text comes back as it was.
        Assert.Equal(("지난주 3위에 올랐어요. 장터에서 보내는 선물이에요!", "안녕"), (LetterWords.Read(LetterWords.Write("mail_ranking_text", 3)), LetterWords.Read("안녕")));
        Assert.Equal(["bgm_velkarun_outgame"], heard);
    }

    [Fact]
    public void SwitchesWorkAtOnceAndTheIdCanBeTakenAlong()
    {
        Open<LobbyCommonSettingPopup>(ePopupType.LOBBY_COMMON_SETTING);
        Player.Press("Music");
        Player.Press("Sounds");
        // Both switches start switched on, so one press each turns them off.
        Assert.Equal((false, false), (Settings.SettingMusic, Settings.SettingSFX));
        // Listening starts while the music is off, so the track in the list must come from
        // switching it on again.
        var heard = new List<string>();
        Player.Stage.Sounds.Started += clip => heard.Add(clip.Name);
        Player.Press("Music");
        Assert.True(Settings.SettingMusic);
        Assert.Contains(SoundLocalization.bgm_velkarun_outgame, heard);
        Player.Press("Copy");
        Assert.Equal(CorluneManager.AccountId, Start.Window.Clipboard);
        Assert.True(CorluneManager.AccountId.Length > 0 && Player.Sees(Texts.Copied));
    }
}
