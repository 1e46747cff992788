namespace Fair.Game.Common;

public static class TimeExtension
{
    /// <summary>The midnight at which the day began.</summary>
    public static DateTime ToStandardTime(this DateTime dateTime) => dateTime.Date;
}
