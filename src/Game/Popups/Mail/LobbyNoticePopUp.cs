/*
 * Shows the notices through MailBoxPopup, which sorts and rebuilds the list; this class supplies
 * the list, the event and one button to delete them all. There is no button to claim all, but a
 * notice with gifts still gets a claim button on its own slot.
 */
namespace Fair.Game.Popups;

public sealed record ShowNotices : PopupWish;

/// <summary>What the fair tells everybody.</summary>
[Popup(ePopupType.LOBBY_COMMON_NOTICE_BOX)]
public sealed class LobbyNoticePopUp : MailBoxPopup<ShowNotices>
{
    public LobbyNoticePopUp() : base(Texts.MailNoticesTitle, eMood.Victory,
        new Overlay { new Image(Icons.Notice, 200) }.At(440, 20, 200, 200), Texts.MailNoticesEmpty, eEventName.REFRESH_NOTICE_REDDOT) =>
        Page.Add(new FairButton(eButtonKind.Cream, Texts.CommonDeleteAll, Icons.Delete, Lettering.Name, 64) { OnClick = () => DeleteAll(eMailType.Notice) }
            .Follow(static () => MailManager.HasAnyNoticeDelete, static (button, canDelete) => button.IsEnabled = canDelete).At(320, 1668, 440, 130));

    protected override IReadOnlyList<UMailUserMail> Mails => MailManager.NoticeList;

    /// <summary>
    /// Whether to rebuild or merely check is decided in the base, so its call must stay.
    /// </summary>
    protected override void OnNews()
    {
        if (IsActive) Log.Info("hasAnyRewarded DoOpenPopup notice");
        base.OnNews();
    }

    protected override void CheckRedDot() => Log.Info($"hasAnyRewarded notice: {MailManager.HasAnyNoticeReward}");
}
