namespace Fair.Game.Player;

/// <summary>Who the player is.</summary>
public interface IContentsPartAccount
{
    IData Data { get; }

    Action? UpdateUserExpCallback { get; set; }

    /// <summary>After the server took the name.</summary>
    void SetNickname(string inNewNickname);

    /// <summary>The player has seen new experience.</summary>
    void AddExp();

    interface IData
    {
        IAccountData AccountData { get; }
    }
}
