namespace Fair.Game.Player;

/// <summary>The cards that bring something every day.</summary>
public interface IContentsPartSubscribe
{
    int GetMonthlyCardRemainDays(int inProductId);
}
