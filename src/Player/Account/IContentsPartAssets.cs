namespace Fair.Game.Player;

/// <summary>
/// The player's purse. Each change tells the counter that shows the currency, if it is asked to.
/// Amounts stop at the most a number holds; a use that the purse does not cover changes nothing and is false.
/// </summary>
public interface IContentsPartAssets
{
    IData Data { get; }

    /// <summary>Where stamina stops growing by itself; the stamina artifact raises it.</summary>
    int MaxStamina { get; }

    /// <summary>What the purse holds of a currency, for everything on a screen that shows it.</summary>
    Reactive<int> Live(eAssetType inAsset);

    /// <summary>Such as 12/30.</summary>
    Reactive<string> LiveStamina { get; }

    /// <summary>Gets the text for the counter, such as 12/30.</summary>
    Action<string>? UpdateUserStaminaCallback { get; set; }

    Action<int>? UpdateUserGoldCallback { get; set; }
    Action<int>? UpdateUserCashCallback { get; set; }
    Action<int>? UpdateUserPickupTokenCallback { get; set; }
    Action<int>? UpdateUserMythUpItemCallback { get; set; }
    Action<int>? UpdateUserArtifactTokenCallback { get; set; }

    /// <summary>Until the next stamina comes by itself; nothing when it is full.</summary>
    TimeSpan UntilNextStamina { get; }

    /// <summary>Lets stamina grow with the time; the lobby calls it in every frame.</summary>
    void UpdateStaminaTicks();

    /// <summary>Takes over the server's value.</summary>
    void UpdateStamina(int inUpdateValue, bool isUpdate);

    void AddStamina(int inGetValue, bool isUpdate);
    bool UseStamina(int inUseValue, bool isUpdate);
    void AddGold(int inGetValue, bool isUpdate);
    bool UseGold(int inUseValue, bool isUpdate);
    void AddCash(int inGetValue, bool isUpdate);
    bool UseCash(int inUseValue, bool isUpdate);
    void AddMythUpItem(int inGetValue, bool isUpdate);
    bool UseMythUpItem(int inUseValue, bool isUpdate);
    void AddPickupToken(int inGetValue, bool isUpdate);
    bool UsePickupToken(int inUseValue, bool isUpdate);
    void AddArtifactToken(int inGetValue, bool isUpdate);
    bool UseArtifactToken(int inUseValue, bool isUpdate);

    /// <summary>Takes a price that the server has yet to agree to; none if the purse does not cover it.</summary>
    Payment? Pay(eAssetType inAsset, int inPrice);

    interface IData
    {
        IUserAssetData AssetData { get; }
    }
}
