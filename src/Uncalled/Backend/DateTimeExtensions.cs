namespace Fair.Game.Bridge.Backend;

public static class DateTimeExtensions
{
    /// <summary>Midnight of the same day, of no time zone.</summary>
    public static DateTime ToStandardTime(this DateTime dateTime) => DateTime.SpecifyKind(dateTime.Date, DateTimeKind.Unspecified);
}
