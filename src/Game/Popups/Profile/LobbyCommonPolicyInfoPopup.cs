/*
 * Shows the shop terms as wrapped text in a framed popup. Its single button closes it, and the
 * wish that opens it carries no data.
 */
namespace Fair.Game.Popups;

public sealed record ShowShopTerms : PopupWish;

/// <summary>What buying means here.</summary>
[Popup(ePopupType.LOBBY_COMMON_POLICY_INFO)]
public sealed class LobbyCommonPolicyInfoPopup : PopupBase<ShowShopTerms>
{
    public LobbyCommonPolicyInfoPopup() => Content = new PopupFrame(Texts.Terms, eMood.Sky, gap: 64)
    {
        new Label(Texts.ShopTerms, Lettering.Sentence.At(36).In(Colors.Ink), fit: eTextFit.Wrap),
        new FairButton(eButtonKind.Mint, Texts.CommonOk, style: Lettering.Name) { OnClick = Close }.Sized(340, 128),
    };
}
