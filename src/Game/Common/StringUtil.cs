using System.Globalization;

namespace Fair.Game.Common;

/// <summary>How the game writes numbers and times.</summary>
public static class StringUtil
{
    /// <summary>12345 as "12.3K", cut and not rounded, so that nobody seems to have more than he has.</summary>
    public static string ParsingNumberToString(long inValue, string inHashColor = "")
    {
        string number = inValue switch
        {
            >= 1_000_000 => Tenths(inValue / 100_000) + "M",
            >= 10_000 => Tenths(inValue / 100) + "K",
            _ => inValue.ToString(CultureInfo.InvariantCulture),
        };
        return inHashColor == "" ? number : $"<color=#{inHashColor}>{number}</color>";
    }

    /// <summary>Hours, minutes and seconds; with labels each number carries its own.</summary>
    public static string ParsingLocalizedRemainTimeToHMS(long inTotalTicks, params string[] inStandardString)
    {
        var time = new TimeSpan(inTotalTicks);
        int hours = (int)time.TotalHours;
        return inStandardString is [string h, string m, string s]
            ? $"{hours:D2}{h} {time.Minutes:D2}{m} {time.Seconds:D2}{s}"
            : $"{hours:D2}:{time.Minutes:D2}:{time.Seconds:D2}";
    }

    /// <summary>Minutes and seconds. From an hour on the clock shows the hours too, while labelled minutes count on.</summary>
    public static string ParsingLocalizedRemainTimeToMS(long inTotalTicks, params string[] inStandardString)
    {
        var time = new TimeSpan(inTotalTicks);
        if (inStandardString is [string m, string s]) return $"{(int)time.TotalMinutes:D2}{m} {time.Seconds:D2}{s}";
        return time.TotalHours >= 1 ? ParsingLocalizedRemainTimeToHMS(inTotalTicks) : $"{time.Minutes:D2}:{time.Seconds:D2}";
    }

    private static string Tenths(long inTenths) => string.Create(CultureInfo.InvariantCulture, $"{inTenths / 10}.{inTenths % 10}");
}
