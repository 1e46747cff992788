namespace Fair.Rules;

/// <summary>Stamina grows with the time until it is full.</summary>
public static class Stamina
{
    /// <summary>Times may have any unit, if all three have the same. True when there is more stamina than before.</summary>
    /// <param name="ioChargeTime">From when the next point counts.</param>
    public static bool Grow(ref int ioStamina, ref long ioChargeTime, long inNow, long inInterval, int inPoints, int inMost)
    {
        if (ioStamina >= inMost)
        {
            ioChargeTime = inNow;
            return false;
        }
        long steps = (inNow - ioChargeTime) / inInterval;
        if (steps < 1) return false;
        long grown = ioStamina + Math.Min(steps, int.MaxValue) * inPoints;
        ioChargeTime = grown < inMost ? ioChargeTime + steps * inInterval : inNow;
        ioStamina = (int)Math.Min(grown, inMost);
        return true;
    }
}
