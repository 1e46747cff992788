namespace Fair.Tables;

/// <summary>Draws by weight. The caller says which generator rolls, since that is part of the rules.</summary>
public static class Lottery
{
    /// <summary>Nothing if there is nothing with a weight.</summary>
    public static T? Draw<T>(IReadOnlyList<T> inTickets, Func<T, int> inWeight, Func<int, int> inRoll) =>
        inTickets.ElementAtOrDefault(DrawPlace(inTickets, inWeight, inRoll));

    /// <summary>The place of what is drawn; -1 if there is nothing with a weight.</summary>
    public static int DrawPlace<T>(IReadOnlyList<T> inTickets, Func<T, int> inWeight, Func<int, int> inRoll)
    {
        int rest = inRoll(inTickets.Sum(inWeight));
        for (int i = 0; i < inTickets.Count; i++)
        {
            if (rest < inWeight(inTickets[i])) return i;
            rest -= inWeight(inTickets[i]);
        }
        return -1;
    }
}
