/*
 * Reads GameSettings.json into a record, so that rules can hold its values against the sheets.
 */
using System.Text.Json;

namespace Fair.Tables.Lint;

/// <summary>The settings that must agree with the sheets.</summary>
internal sealed record GameSettings(
    int[] RandomRewardProbs, int[] SpinCoinRewardValue, int[] SlotTypeProb, int[] UnitSellPrice,
    int StartingCoinValue, int DefaultSpinValue,
    int ShopDailyRefreshAdsCount, int ShopDailyRefreshGoldCount, int ShopDailyRefreshGoldCost)
{
    /// <summary>
    /// A list that the file leaves out comes as null and a number as 0, without an exception.
    /// </summary>
    public static GameSettings Read(string inFolder) => JsonSerializer.Deserialize<GameSettings>(
        File.ReadAllText(Path.Combine(inFolder, "GameSettings.json")), JsonSerializerOptions.Web)!;
}
