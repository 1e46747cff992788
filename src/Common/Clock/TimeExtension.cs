using System.Globalization;

namespace Fair.Game.Common;

public static class TimeExtension
{
    private const string SHORT_DATE = "yyyy-MM-dd";

    /// <summary>The midnight at which the day began.</summary>
    public static DateTime ToStandardTime(this DateTime dateTime) => dateTime.Date;

    public static string ToCustomString(this DateTime dateTime) => dateTime.ToString(SHORT_DATE, CultureInfo.InvariantCulture);

    public static DateTime ParseShortDate(string shortDate) => DateTime.ParseExact(shortDate, SHORT_DATE, CultureInfo.InvariantCulture);
}
