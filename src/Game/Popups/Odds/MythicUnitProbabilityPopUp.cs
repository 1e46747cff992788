/*
 * Lists the mythic units that can turn up, each with the same chance. The frame is built once,
 * while the lines are made again from the unit table at each opening.
 */
namespace Fair.Game.Popups;

/// <summary>Who the unknown visitor may be.</summary>
public sealed record ShowMythOdds : PopupWish;

[Popup(ePopupType.LOBBY_SHOP_MYTHIC_PROB)]
public sealed class MythicUnitProbabilityPopUp : PopupBase<ShowMythOdds>
{
    private const int DIGITS = 3;

    private readonly OddsList list = new();

    public MythicUnitProbabilityPopUp()
    {
        PopupFrame frame;
        Content = frame = new PopupFrame(Texts.LobbyOddsTitle, eMood.Neutral, width: 960)
        {
            new Label(Texts.LobbyOddsMyth, Lettering.Sentence.In(Colors.Brown)) { Width = 820 },
            ScrollEdge.Of(list, Shade.Paper.Bottom).Sized(888, 1180),
        };
        frame.OnClose = Close;
    }

    protected override Task OnOpenPopup()
    {
        // Units given to everybody are left out, and so do not lower the share of the rest. The
        // list is made at once because its count is the divisor: 8 units give 12.5 each. With
        // none, the loop does not run and nothing is divided.
        var units = TableLoader.Table.UnitInfo.Values.Where(static row => row is { isUse: true, Grade: (int)eGradeType.MYTHIC } && !UnitIds.GivenToAll.Contains(row.Id)).ToList();
        list.Clear();
        foreach (var unit in units)
            list.AddLine(RewardItem.OfUnit(unit.Id, 1, OddsList.CELL), Texts.Of($"unit_name_{unit.Id}"), NumberRounder.CustomRound(100f / units.Count, DIGITS));
        return Task.CompletedTask;
    }
}
