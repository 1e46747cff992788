using Fair.Rules.Records;

namespace Fair.Game.Player;

/// <summary>The events that take turns: the race and the spin wheel. All times are standard time.</summary>
public interface IContentsPartRotateEvent
{
    bool isContentsOpen { get; }

    bool UpdateContentsOpen();

    /// <summary>Spin wheels started so far.</summary>
    int GetTavoraCount { get; }

    /// <summary>Lets the race go on, and asks the server for the next events when one is over.</summary>
    Task RefreshAll();

    /// <summary>Asks for events if they are open and none is there.</summary>
    Task AwaitCheckNewEvent();

    /// <summary>None while there is no race.</summary>
    Task<UserLuckyRunData?> GetLuckyRunData();

    /// <summary>The player cleared waves.</summary>
    Task SetLuckyRunMyWave(int inWave);

    /// <summary>The reward of the race was taken.</summary>
    Task SetLuckyRunRewarded();

    /// <summary>None while there is no wheel.</summary>
    Task<SpinWheelData?> GetSpinWheelData();

    /// <param name="inPoint">Below 0 for the price of a spin.</param>
    Task AddSpinWheelPoint(int inPoint);

    Task AddGaugePoint(int inPoint);

    /// <summary>All tiers up to this one were taken.</summary>
    Task<bool> SetSpinWheelRewarded(int inLevel);
}
