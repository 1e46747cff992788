/*
 * Lists the odds of a recruit, one block for each kind and one row for each tier within it. The
 * rows are made in the constructor from the sheet as it is then, and opening the popup again does
 * not reload them. A button leads on to the odds of each single unit.
 */
namespace Fair.Game.Popups;

/// <summary>What a recruit may bring, and how likely.</summary>
public sealed record ShowRecruitOdds : PopupWish;

[Popup(ePopupType.LOBBY_PICKUP_RECRUIT_PERCENTAGE)]
public sealed class LobbyRecruitPercentagePopup : PopupBase<ShowRecruitOdds>
{
    /// <summary>
    /// The blocks appear in this order, and each name is also the key for GetProb.
    /// </summary>
    private static readonly string[] kinds = ["pickup_unit", "pickup_gold", "pickup_cash", "pickup_myth"];

    public LobbyRecruitPercentagePopup()
    {
        PopupFrame frame;
        Content = frame = new PopupFrame(Texts.LobbyOddsTitle, eMood.Neutral, width: 960, gap: 20)
        {
            new Row(gap: 14, padding: new Sides(18, 0), pack: eAlign.End) { Heading(Texts.LobbyOddsAppear), Heading(Texts.LobbyOddsWin) }.Sized(888, 40),
            kinds.Select(static kind => new Column(gap: 6, align: eAlign.Fill) { Tiers(kind).Select(tier => new RecruitPercentageItemView(kind, tier)) }.Sized(888, Tiers(kind).Count() * 62 - 6)),
            new FairButton(eButtonKind.Sky, Texts.CommonDetails, style: Lettering.Name) { OnClick = OnTouchDetailProbabilities }.Sized(420, 116),
        };
        frame.OnClose = Close;
    }

    /// <summary>
    /// One tier for each weight, from 0. The count also sets the block's height: rows of 56 with
    /// gaps of 6 make 4 * 62 - 6 = 242 for four tiers.
    /// </summary>
    private static IEnumerable<int> Tiers(string inKind) => Enumerable.Range(0, GameControl.LocalSheet.Pickup.GetProb(inKind).Count);

    private static Label Heading(string inText) => new(inText, Lettering.Caption.In(Colors.Brown)) { Width = RecruitPercentageItemView.VALUE_WIDTH };

    private void OnTouchDetailProbabilities() => Scene.ShowOver(new ShowEachChance(IsOfArtifacts: false)).Forget("the odds of each unit");
}
