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

    /// <summary>Begins an event without the server, unless one of its kind is on. With no kind given, chance picks one that is not on.</summary>
    void CreateNewEvent(eRotateOutGameType inType);

    /// <summary>None while there is no such event.</summary>
    Task<CommonRotateEventData?> GetRotateEventData(eRotateOutGameType inType);

    /// <summary>The race that is on, as far as this machine knows; none without one. For what shows in every frame.</summary>
    IUserLuckyRunData? CurrentLuckyRun { get; }

    /// <summary>The same for the wheel.</summary>
    IUserSpinWheelData? CurrentSpinWheel { get; }

    /// <summary>None while there is no race.</summary>
    Task<IUserLuckyRunData?> GetLuckyRunData();

    /// <summary>The player cleared waves.</summary>
    Task SetLuckyRunMyWave(int inWave);

    /// <summary>The reward of the race was taken.</summary>
    Task SetLuckyRunRewarded();

    /// <summary>None while there is no wheel.</summary>
    Task<IUserSpinWheelData?> GetSpinWheelData();

    /// <param name="inPoint">Below 0 for the price of a spin.</param>
    Task AddSpinWheelPoint(int inPoint);

    Task AddGaugePoint(int inPoint);

    /// <summary>All tiers up to this one were taken.</summary>
    Task<bool> SetSpinWheelRewarded(int inLevel);

    /// <summary>The prizes of the tiers that a turn has reached.</summary>
    /// <param name="inWheel">As it stood before the turn.</param>
    /// <param name="inWon">What the turn won for the gauge.</param>
    IReadOnlyList<AssetRewardLocalData> PrizesOf(IUserSpinWheelData inWheel, int inWon);
}
