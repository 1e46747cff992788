namespace Fair.Game.Battle.Control;

/// <summary>Draws by weight. The caller says which generator rolls, since that is part of the rules.</summary>
public static class Lottery
{
    /// <summary>Nothing if there is nothing with a weight.</summary>
    public static T? Draw<T>(IReadOnlyCollection<T> inTickets, Func<T, int> inWeight, Func<int, int> inRoll)
    {
        int rest = inRoll(inTickets.Sum(inWeight));
        foreach (var ticket in inTickets)
        {
            if (rest < inWeight(ticket)) return ticket;
            rest -= inWeight(ticket);
        }
        return default;
    }
}
