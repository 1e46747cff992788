namespace Fair.Server;

/// <summary>What happens by itself while time goes by. It is made up for whenever the player asks for something.</summary>
internal static class PassingTime
{
    public static void CatchUp(Turn inTurn)
    {
        ClockSetRight.Mend(inTurn);
        if (!StaminaTank.IsFull(inTurn)) StaminaTank.Fill(inTurn);
        if (inTurn.Role.lastResetTime < inTurn.Clock.Today)
        {
            Leaderboards.EndWeek(inTurn);
            NewDay.Begin(inTurn);
        }
        FairEvents.GoOn(inTurn);
        Offers.Withdraw(inTurn);
    }
}
