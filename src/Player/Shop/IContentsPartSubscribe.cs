namespace Fair.Game.Player;

/// <summary>The cards that bring something every day, and those that free from videos. One whose time is over gives nothing any more.</summary>
public interface IContentsPartSubscribe
{
    IData Data { get; }

    Task<bool> HasAdsFreeProduct();

    /// <param name="inTableId">A SubscribeProductInfo row.</param>
    bool HasSpecificProduct(int inTableId);

    IUserSubscribeRecordData? GetUserSubscribeData(int inTableId);

    /// <summary>Has the server clear away what has ended.</summary>
    Task CheckDailyUpdate();

    /// <summary>Today's goods can be taken.</summary>
    bool CheckDaily(int inTableId);

    /// <param name="inExpireTicks">Below 1 the end follows from the product.</param>
    bool ConfirmSubscribe(string inStringId, long inExpireTicks);

    /// <summary>Asks the server for today's goods and hands them over; false if there are none or it refuses, which the player has read.</summary>
    Task<bool> TryReceiveDailyReward(int inTableId);

    /// <summary>Hands over the goods of a day after the server accepted the claim.</summary>
    bool ConfirmReceiveDailyReward(int inTableId);

    /// <summary>Takes over the subscriptions of a role, after the server noted a claim.</summary>
    void ConvertFromServer(DbSubscribe inSubscribe);

    /// <summary>The days left, today included; 0 without an end.</summary>
    int GetMonthlyCardRemainDays(int inTableId);

    interface IData
    {
        IUserSubscribeData UserSubscribeData { get; }
    }
}
