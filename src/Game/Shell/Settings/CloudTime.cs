/*
 * Turns the time left into localized text; the overload with a date measures from TimeStandard.Utc
 * and passes the seconds on.
 */
using Fair.Game.Common;

namespace Fair.Game.Shell;

public sealed class CloudTime : ICloudTime
{
    public string GetLeftTimeString(DateTime targetTime, bool needTotal) => GetLeftTimeString((targetTime - TimeStandard.Utc).TotalSeconds, needTotal);

    public string GetLeftTimeString(double leftSeconds, bool needTotal)
    {
        // Drops fractions and stops at zero: 59.9 becomes 59, and a past time shows 0.
        var left = TimeSpan.FromSeconds(Math.Max(0, Math.Truncate(leftSeconds)));
        int totalHours = (int)left.TotalHours;
        // 90000 seconds give 25, 0, 0 with needTotal, but 1 day and 1 hour without.
        return (needTotal, left) switch
        {
            (true, _) when totalHours > 0 => Text("timer_ui_001", totalHours, left.Minutes, left.Seconds),
            (false, { Days: > 0 }) => Text("timer_ui_002", left.Days, left.Hours),
            (false, { Hours: > 0 }) => Text("timer_ui_003", left.Hours, left.Minutes),
            _ => Text("timer_ui_004", left.Minutes, left.Seconds),
        };
    }

    private static string Text(string inId, params object[] inNumbers) => LocalizationManager.GetLocalizationString(inId, inNumbers);
}
