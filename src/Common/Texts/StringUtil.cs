using System.Globalization;

namespace Fair.Game.Common;

/// <summary>How the game writes numbers and times. Times come in ticks; with labels each of their numbers carries its own.</summary>
public static class StringUtil
{
    private static readonly CultureInfo plain = CultureInfo.InvariantCulture;

    /// <summary>12345 as "12.3K", cut and not rounded, so that nobody seems to have more than he has.</summary>
    public static string ParsingNumberToString(long inValue, string inHashColor = "")
    {
        string number = inValue switch
        {
            >= 1_000_000 => Tenths(inValue / 100_000) + "M",
            >= 10_000 => Tenths(inValue / 100) + "K",
            _ => inValue.ToString(plain),
        };
        return inHashColor == "" ? number : $"<color=#{inHashColor}>{number}</color>";
    }

    /// <summary>What somebody has of what he needs. However much he has, it stays short enough to be read on a small button.</summary>
    public static string ParsingShare(long inHeld, long inNeeded) => $"{ParsingNumberToString(inHeld)}/{inNeeded.ToString(plain)}";

    public static string ParsingNumberToDecimal2(float inValue) => inValue.ToString("0.##", plain);

    public static string ParsingNumberToOneDecimal(float inValue) => inValue.ToString("F1", plain);

    /// <summary>1234567 as "1,234,567". Where there is no room for so much, it is written short from a limit on.</summary>
    public static string ParsingNumberToComma3(long inValue, long inLimit = long.MaxValue) => inValue < inLimit ? inValue.ToString("N0", plain) : ParsingNumberToString(inValue);

    public static string ParsingLocalizedRemainTimeToHMS(long inTotalTicks, params string[] inStandardString)
    {
        var time = new TimeSpan(inTotalTicks);
        return Write(inStandardString, (int)time.TotalHours, time.Minutes, time.Seconds);
    }

    /// <summary>From an hour on the clock shows the hours too, while labelled minutes count on.</summary>
    public static string ParsingLocalizedRemainTimeToMS(long inTotalTicks, params string[] inStandardString)
    {
        var time = new TimeSpan(inTotalTicks);
        return inStandardString.Length == 0 && time.TotalHours >= 1
            ? ParsingLocalizedRemainTimeToHMS(inTotalTicks) : Write(inStandardString, (int)time.TotalMinutes, time.Seconds);
    }

    public static string ParsingLocalizedRemainTimeToHM(long inTotalTicks, params string[] inStandardString)
    {
        var time = new TimeSpan(inTotalTicks);
        return Write(inStandardString, (int)time.TotalHours, time.Minutes);
    }

    public static string ParsingLocalizedRemainTimeToDH(long inTotalTicks, params string[] inStandardString)
    {
        var time = new TimeSpan(inTotalTicks);
        return Write(inStandardString, time.Days, time.Hours);
    }

    /// <summary>The days stand apart from the clock.</summary>
    public static string ParsingLocalizedRemainTimeToDHM(long inTotalTicks, params string[] inStandardString)
    {
        var time = new TimeSpan(inTotalTicks);
        return inStandardString is [string d, string h, string m]
            ? $"{time.Days:D2}{d} {time.Hours:D2}{h}:{time.Minutes:D2}{m}" : $"{time.Days:D2} {time.Hours:D2}:{time.Minutes:D2}";
    }

    public static string ParsingLocalizedRemainTimeToD(long inTotalTicks, string inStandardString = "") => new TimeSpan(inTotalTicks).Days + inStandardString;

    public static string ParsingRemainTimeToHMS(long inTotalSec) => ParsingRemainTimeToHMS(TimeSpan.FromSeconds(inTotalSec));

    public static string ParsingRemainTimeToHMS(TimeSpan inTime) => ParsingLocalizedRemainTimeToHMS(inTime.Ticks);

    public static string ParsingRemainTimeToMS(long inTotalTicks) => ParsingLocalizedRemainTimeToMS(inTotalTicks);

    /// <summary>The two largest units, like "2D 5H" or "42S"; empty when the time is over.</summary>
    public static string ParsingRemainTime(long inTotalTicks) => new TimeSpan(inTotalTicks) switch
    {
        { Ticks: < 0 } => "",
        { Days: > 0 } time => $"{time.Days}D {time.Hours}H",
        { Hours: > 0 } time => $"{time.Hours}H {time.Minutes}M",
        { Minutes: > 0 } time => $"{time.Minutes}M {time.Seconds}S",
        var time => $"{time.Seconds}S",
    };

    /// <summary>"05:30", or "05m 30s" with a label for each number.</summary>
    private static string Write(string[] inLabels, params int[] inNumbers) => inLabels.Length == 0
        ? string.Join(':', inNumbers.Select(number => $"{number:D2}"))
        : string.Join(' ', inNumbers.Select((number, i) => $"{number:D2}{inLabels[i]}"));

    private static string Tenths(long inTenths) => string.Create(plain, $"{inTenths / 10}.{inTenths % 10}");
}
