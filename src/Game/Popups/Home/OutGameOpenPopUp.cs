/*
 * Announces something newly opened with a picture and a name. One image and one label serve all
 * kinds: OnOpenPopup fills them by Wish.Contents. A press on the area that fills the popup runs
 * PlaySendingIcon, which sends the picture to its place in the lobby if that can be seen, and then
 * closes.
 */
namespace Fair.Game.Popups;

/// <summary>Something at the fair has opened.</summary>
public sealed record NewContents(eOutGameOpenWaveType Contents) : PopupWish;

[Popup(ePopupType.LOBBY_NEW_OUTGAME_CONTENTS)]
public sealed class OutGameOpenPopUp : PopupBase<NewContents>
{
    private readonly Image iconImage = new(Icons.Gift, 420);
    private readonly Label iconText = new(Lettering.Loud) { Name = "What" };

    public OutGameOpenPopUp()
    {
        Dim = 0.88f;
        Content = new Overlay(align: eAlign.Start)
        {
            new TouchArea("Send") { OnClick = PlaySendingIcon }.Filling(),
            new Rays(2200).At(-560, -340),
            new Ribbon(Texts.LobbyOpenTitle, eMood.Victory, 700, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 340),
            iconImage.At(330, 560),
            new Twinkle(250, 600, 90), new Twinkle(850, 560, 70), new Twinkle(800, 980, 56),
            iconText.At(60, 1040, 960, 120),
            new Label(Texts.CommonTapOn, Lettering.Button.In(Colors.Mist)).Anchored(eAlign.Center, eAlign.Start, 0, 1330),
        }.Sized(Stage.Width, Stage.Height);
    }

    /// <summary>
    /// The normal and hard form of a ranking share picture and name. A kind that is not listed gets
    /// the gift and an empty name, so a new one needs its own case here.
    /// </summary>
    protected override Task OnOpenPopup()
    {
        PlaySFX("common_ui_unlock");
        (iconImage.Source, iconText.Text) = Wish.Contents switch
        {
            eOutGameOpenWaveType.SPEED_RANKING or eOutGameOpenWaveType.SPEED_RANKING_HARD => (Icons.Trophy, Texts.SpeedRanking),
            eOutGameOpenWaveType.CONQUEROR_RANKING or eOutGameOpenWaveType.CONQUEROR_RANKING_HARD => (Icons.Crown, Texts.ConquerorRanking),
            eOutGameOpenWaveType.LUCKY_RANKING => (Icons.ReelLucky, Texts.LuckyTrack),
            eOutGameOpenWaveType.ROTATE_EVENT => (Icons.Wheel, Texts.LobbyEvents),
            eOutGameOpenWaveType.ARTIFACT_TAB => (Icons.Artifact, Texts.Artifacts),
            eOutGameOpenWaveType.STAMINA_LEVEL => (Icons.Stamina, Texts.StaminaLevel),
            eOutGameOpenWaveType.HARD_MODE => (Icons.Boss, Texts.ModeHard),
            _ => (Icons.Gift, ""),
        };
        return Task.CompletedTask;
    }

    /// <summary>The picture flies to where the new thing is found from now on. What can be seen again meanwhile takes no touch yet.</summary>
    private async Task PlaySendingIcon()
    {
        // Held until the method ends, also by an exception, so a second press cannot start a
        // second flight.
        using var blocked = Input.Block();
        var place = Scene.UISystem.GetSceneControl<LobbyUIMain>()?.PlaceOf(Wish.Contents);
        // The flight needs the lobby and a live place. A place that is known but not live closes
        // the popup quietly; none at all is logged as an error.
        if (Scene is LobbyScene lobby && place is { IsLive: true })
        {
            PlaySFX("outgame_reward_appear");
            // Not awaited, so the popup fades while the picture flies. The second sound does wait
            // for the landing.
            this.FadeOut(Motion.Normal);
            await RewardFlight.Send(lobby.Attractor, iconImage, place);
            PlaySFX("outgame_reward_absorb");
        }
        else if (place == null) Log.Error("그런 타입은 없었습니다");
        // Reached with or without a flight, so a missing place does not keep the popup open.
        Close();
    }
}
