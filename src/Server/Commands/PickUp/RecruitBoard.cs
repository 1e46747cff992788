/*
 * Draws the boards of a recruit and hands out what was won. Play calls Draw for each board, Draw
 * picks its things through DrawKind, and the caller passes each won thing to Give. The index into
 * kinds links these steps: it is stored as selectTypeId and read back by Give, so the order of
 * kinds matters.
 */
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server;

/// <summary>The board of a recruit: ten things on two sides, of which one side wins.</summary>
internal static class RecruitBoard
{
    private const int THINGS = 10;
    private const int FIRST_THRESHOLD = 5, LAST_THRESHOLD = 9;

    /// <summary>The kinds of things, as the game numbers them.</summary>
    private static readonly (string Sheet, eAssetType? Asset)[] kinds =
        [("pickup_unit", null), ("pickup_gold", eAssetType.GOLD), ("pickup_cash", eAssetType.CASH), ("pickup_myth", eAssetType.MYTH_STONE)];

    /// <summary>A side with enough things on it wins another board, and each time it takes one thing more.</summary>
    public static List<GDPickupResult> Play(Turn inTurn, int inTimes)
    {
        var boards = new List<GDPickupResult>();
        // The threshold climbs from 5 to 9, so there are at most five boards. With 5 wins on the
        // first and 5 on the second, the second falls short of 6 and is the last, but its wins
        // still count.
        for (int threshold = FIRST_THRESHOLD; threshold <= LAST_THRESHOLD; threshold++)
        {
            boards.Add(Draw(inTurn, inTimes));
            if (boards[^1].successResult.Count < threshold) break;
        }
        return boards;
    }

    public static void Give(GDPickUpResultAsset inWon, Basket outBasket)
    {
        // A kind without an asset is a unit, given by its drawn unit id.
        if (kinds[inWon.selectTypeId].Asset is { } asset) outBasket.Give(eGoodsType.ASSET, (int)asset, inWon.selectedCount);
        else outBasket.Give(eGoodsType.UNIT, inWon.selectedUnitId, inWon.selectedCount);
    }

    /// <summary>
    /// A tenfold recruit still draws ten things a board: inTimes multiplies the counts, so a unit
    /// comes as 1 * 10 and gold as its value * 10.
    /// </summary>
    private static GDPickupResult Draw(Turn inTurn, int inTimes)
    {
        var board = new GDPickupResult { isRewardSideLeft = inTurn.Luck.Next(0, 2) == 0 };
        for (int i = 0; i < THINGS; i++)
        {
            var (kind, tier) = DrawKind(inTurn);
            var (sheet, pickup) = (kinds[kind], inTurn.Sheets.Pickup);
            // With GetProb 200 and GetPickProb 50, the thing is won when the roll is below 50.
            bool isWon = inTurn.Luck.Next(0, pickup.GetProb(sheet.Sheet, tier)) < pickup.GetPickProb(sheet.Sheet, tier);
            (isWon ? board.successResult : board.failResult).Add(new GDPickUpResultAsset
            {
                selectTypeId = kind,
                selectIdx = tier,
                selectedCount = (sheet.Asset == null ? 1 : pickup.GetPickupValue(sheet.Sheet, tier)) * inTimes,
                selectedUnitId = sheet.Asset == null ? inTurn.Sheets.UnitInfo.GetRandomSpawnableUnitId(tier + 1, 0) : -1,
            });
        }
        return board;
    }

    private static (int Kind, int Tier) DrawKind(Turn inTurn)
    {
        // The tiers of all kinds go into one lottery, so a kind's share is the sum of its tiers'
        // weights.
        var things = kinds.SelectMany((kind, i) => inTurn.Sheets.Pickup.GetProb(kind.Sheet).Select((weight, tier) => (Weight: weight, Kind: i, Tier: tier)));
        var (_, kind, tier) = Lottery.Draw([.. things], thing => thing.Weight, inTurn.Luck.Below);
        return (kind, tier);
    }
}
