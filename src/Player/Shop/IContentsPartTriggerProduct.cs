using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Player;

/// <summary>Offers that something in the game brings up for a while.</summary>
public interface IContentsPartTriggerProduct
{
    IData Data { get; }

    /// <summary>Some offer can be bought.</summary>
    Reactive<bool> HasTriggerProperty { get; }

    /// <summary>Packages that came up and that the lobby has not shown yet.</summary>
    IReadOnlyList<int> LobbyTriggerIdList { get; }

    /// <summary>The lobby's home puts itself here while it can show offers at once.</summary>
    Action? CheckTriggerPopUp { get; set; }

    bool TryGetTriggerProductData(string inTableStringId, [NotNullWhen(true)] out IUserTriggerData? outOffer);

    bool IsBuyAbleTrigger(string inTableStringId);
    bool IsBuyAbleTrigger(eTriggerType inType);

    /// <summary>It shows, or was bought.</summary>
    bool IsActiveTrigger(string inTableStringId);

    /// <inheritdoc cref="IsActiveTrigger(string)"/>
    bool IsActiveTrigger(eTriggerType inType);

    bool HasAnyTrigger();

    /// <summary>Some offer has not been seen yet. Set it to false when the player sees them all.</summary>
    bool TriggerRedDot { get; set; }

    /// <param name="inNeedRefresh">Also when it shows already.</param>
    Task ActivateTriggerProduct(eTriggerType inType, bool inNeedRefresh);

    /// <inheritdoc cref="ActivateTriggerProduct"/>
    Task ActivateTriggerProducts(IReadOnlyList<eTriggerType> inTypes, IReadOnlyList<bool> inNeedRefresh);

    /// <summary>Takes over offers that came with an answer.</summary>
    /// <param name="inChangedTriggers">Their ends in Unix seconds.</param>
    void ActivateTriggerProductsWithResponse(IReadOnlyDictionary<eTriggerType, long>? inChangedTriggers);

    /// <summary>Counts a purchase; false if the offer is over.</summary>
    bool ConfirmTriggerProduct(string inStringId);

    void ClearLobbyTrigger();

    /// <summary>Takes back the offers that are over.</summary>
    void Refresh();

    interface IData
    {
        IReadOnlyList<IUserTriggerData> TriggerProducts { get; }
    }
}
