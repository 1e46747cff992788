using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>
/// Offers that something the player did brings up. Not every answer can tell the game of one:
/// it is owed until an answer can, and its time runs from then.
/// </summary>
internal static class Offers
{
    public const long OPEN_SECONDS = FairClock.DAY_SECONDS;

    /// <summary>Levels of a myth unit, one before the level that the offer is for.</summary>
    private static readonly Dictionary<int, eTriggerType> arrivals = new()
    {
        [2] = eTriggerType.LEVEL_3_ARRIVAL,
        [5] = eTriggerType.LEVEL_6_ARRIVAL,
        [11] = eTriggerType.LEVEL_12_ARRIVAL,
    };

    public static void Owe(GDRole inRole, eTriggerType inOffer) => inRole.statistics[Entry(inOffer)] = 1;

    /// <summary>Opens what is owed. Gives the end of each offer by its type, in Unix seconds.</summary>
    public static Dictionary<int, long> Open(Turn inTurn)
    {
        var opened = new Dictionary<int, long>();
        foreach (var row in inTurn.Tables.PackageProductInfo.Values)
            if (inTurn.Role.statistics.Remove(Entry(row.TriggerType)) && Open(inTurn, row, 1) is { } end)
                opened.TryAdd((int)row.TriggerType, end);
        return opened;
    }

    /// <summary>Opens the offer for myth units that have reached a level, as often as asked, but once for each unit.</summary>
    /// <returns>The end of the offer; none if no unit has arrived.</returns>
    public static long? OpenArrival(Turn inTurn, PackageProductInfo inRow, int inTimes)
    {
        var seen = inTurn.Role.statistics;
        var arrived = inTurn.Role.unit.userUnitList
            .Where(unit => arrivals.TryGetValue(unit.level, out var offer) && offer == inRow.TriggerType && IsMyth(inTurn, unit))
            .Select(unit => $"{Entry(inRow.TriggerType)}_{unit.unitId}").Where(entry => !seen.ContainsKey(entry)).Take(inTimes).ToList();
        foreach (string entry in arrived) seen[entry] = 1;
        return arrived.Count == 0 ? null : Open(inTurn, inRow, arrived.Count);
    }

    public static GDUserTriggerData? Find(GDRole inRole, string inOffer) =>
        inRole.triggerProduct.triggerProducts.Find(one => one.tableStringId == inOffer);

    public static bool IsForSale(GDUserTriggerData inOffer, FairClock inClock) =>
        inOffer.isShowing && (!inOffer.isPurchased || inOffer.ablePurchaseCount > 0) && inOffer.targetTimeTick >= inClock.Seconds;

    public static void Buy(GDUserTriggerData inOffer)
    {
        (inOffer.isPurchased, inOffer.ablePurchaseCount) = (true, Math.Max(0, inOffer.ablePurchaseCount - 1));
        inOffer.isShowing = inOffer.ablePurchaseCount > 0;
    }

    /// <summary>Offers whose time is over begin anew.</summary>
    public static void Withdraw(Turn inTurn)
    {
        foreach (var offer in inTurn.Role.triggerProduct.triggerProducts)
            if (offer.targetTimeTick != 0 && offer.targetTimeTick < inTurn.Clock.Seconds)
                (offer.targetTimeTick, offer.isShowing, offer.isPurchased, offer.ablePurchaseCount) = (0, false, false, 1);
    }

    private static long? Open(Turn inTurn, PackageProductInfo inRow, int inTimes)
    {
        if (Find(inTurn.Role, inRow.StringId) is not { } offer) return null;
        if (arrivals.ContainsValue(inRow.TriggerType) && (offer.isShowing || offer.isPurchased)) offer.ablePurchaseCount += inTimes;
        offer.isShowing = true;
        return offer.targetTimeTick = inTurn.Clock.Seconds + OPEN_SECONDS;
    }

    private static bool IsMyth(Turn inTurn, GDUnitData inUnit) =>
        inTurn.Tables.UnitInfo.GetData(inUnit.unitId)?.Grade == UnitGrowth.MYTH_GRADE;

    private static string Entry(eTriggerType inOffer) => $"offer_{(int)inOffer}";
}
