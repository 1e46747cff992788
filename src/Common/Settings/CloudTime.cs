/*
 * Turns a remaining time into a text of two or three units, chosen by its length.
 */
namespace Fair.Game.Common;

public sealed class CloudTime : ICloudTime
{
    public string GetLeftTimeString(DateTime targetTime, bool needTotal) => GetLeftTimeString((targetTime - TimeStandard.Utc).TotalSeconds, needTotal);

    public string GetLeftTimeString(double leftSeconds, bool needTotal)
    {
        // A target already past counts as 0, and fractions are cut: 59.9 becomes 59.
        var left = TimeSpan.FromSeconds(Math.Max(0, Math.Truncate(leftSeconds)));
        int totalHours = (int)left.TotalHours;
        // 90000 seconds give 25 h 0 min 0 s with needTotal, and 1 day 1 h without.
        return (needTotal, left) switch
        {
            (true, _) when totalHours > 0 => Texts.TimeHoursMinutesSeconds(totalHours, left.Minutes, left.Seconds),
            (false, { Days: > 0 }) => Texts.TimeDaysHours(left.Days, left.Hours),
            (false, { Hours: > 0 }) => Texts.TimeHoursMinutes(left.Hours, left.Minutes),
            _ => Texts.TimeMinutesSeconds(left.Minutes, left.Seconds),
        };
    }
}
