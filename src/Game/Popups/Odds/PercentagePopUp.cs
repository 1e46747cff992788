/*
 * Lists single units or artifacts by grade, each with its own chance. The wish chooses between two
 * sources, and both hand Fill the weights, the total they are measured against and a function that
 * gives the things of a grade. Fill then writes a heading and lines for each grade that has any.
 * The list is made again at each opening.
 */
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>Every single unit or artifact that a draw may bring, with its own chance.</summary>
public sealed record ShowEachChance(bool IsOfArtifacts) : PopupWish;

[Popup(ePopupType.LOBBY_COMMON_PERCENTAGE)]
public sealed class PercentagePopUp : PopupBase<ShowEachChance>
{
    private const int DIGITS = 3;

    /// <summary>
    /// One colour for each grade, with grade 1 at index 0. A sixth grade with things in it would
    /// need a sixth colour.
    /// </summary>
    private static readonly SKColor[] gradeColors = [Colors.Of(0xF4EEDB), Colors.Of(0x55AFFF), Colors.Of(0xBC37F2), Colors.Of(0xFCC155), Colors.Of(0xFC8546)];

    private readonly OddsList list = new();

    public PercentagePopUp()
    {
        PopupFrame frame;
        Content = frame = new PopupFrame(Texts.LobbyOddsTitle, eMood.Neutral, width: 960) { ScrollEdge.Of(list, Shade.Paper.Bottom).Sized(888, 1320) };
        frame.OnClose = Close;
    }

    /// <summary>The chance of a single one, when those of a grade share its weight.</summary>
    public static float ChanceOfOne(int inWeight, int inTotal, int inCount) =>
        inTotal > 0 && inCount > 0 ? NumberRounder.CustomRound((float)inWeight * 100 / inTotal, DIGITS) / inCount : 0;

    protected override Task OnOpenPopup()
    {
        if (Wish.IsOfArtifacts) CreateArtifactSlots();
        else CreateUnitSlots();
        return Task.CompletedTask;
    }

    private void CreateArtifactSlots()
    {
        // A lookup gives an empty sequence for a grade that has no rows, where a dictionary would
        // throw; Fill relies on that.
        var all = TableLoader.Table.ArtifactInfo.Values.Where(static row => row.isUse).ToLookup(static row => (int)row.Grade);
        var weights = GameControl.LocalSheet.Pickup.GetProb("artifact_base");
        // Artifacts are measured against the sum of their own weights, so the grades share out the
        // whole 100 among themselves.
        Fill(weights, weights.Sum(), grade => all[grade].Select(static row => (RewardItem.OfArtifact(row.Id, 1, OddsList.CELL), Texts.Of($"artifact_name_{row.Id}"))));
    }

    private void CreateUnitSlots()
    {
        var odds = GameControl.LocalSheet.Pickup;
        var all = GameControl.LocalSheet.UnitInfo.UnitDic.Values.Where(static row => row.isSpawnable).ToLookup(static row => row.Grade);
        // Units are measured against TotalPickupProd, the total that the rows of the recruit popup
        // use too, and not against the sum of the unit weights.
        Fill(odds.GetProb("pickup_unit"), odds.TotalPickupProd, grade => all[grade].Select(static row => (RewardItem.OfUnit(row.Id, 1, OddsList.CELL), Texts.Of($"unit_name_{row.Id}"))));
    }

    private void Fill(IReadOnlyList<int> inWeights, int inTotal, Func<int, IEnumerable<(RewardItem? Cell, string Name)>> inThings)
    {
        list.Clear();
        // Grades count from 1 and weights from 0, hence the - 1 below.
        for (int grade = 1; grade <= inWeights.Count; grade++)
        {
            var things = inThings(grade).ToList();
            // An empty grade gets no heading, and its weight is not shared out among the others.
            if (things.Count == 0) continue;
            list.AddHeading(Texts.Grade(grade), grade, gradeColors[grade - 1]);
            // A weight of 30 in a total of 200 is 15 percent, and 4 things in the grade get 3.75
            // each. The share is rounded before it is divided.
            float chance = ChanceOfOne(inWeights[grade - 1], inTotal, things.Count);
            foreach (var (cell, name) in things) list.AddLine(cell, name, chance);
        }
    }
}
