namespace Fair.Game.Common;

public static class NumberRounder
{
    /// <summary>
    /// Rounds for a display with <paramref name="decimalPlace"/> - 1 digits after the point, halves to the even neighbour.
    /// The steps stay in single precision: the odds that players see were always worked out this way.
    /// </summary>
    public static float CustomRound(float value, int decimalPlace)
    {
        for (int i = 1; i < decimalPlace; i++) value *= 10;
        value = (float)Math.Round((double)value);
        for (int i = 1; i < decimalPlace; i++) value *= 0.1f;
        return value;
    }
}
