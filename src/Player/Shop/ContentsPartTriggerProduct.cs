/*
 * Keeps the player's trigger offers and tells the lobby which packages have come up.
 * ConvertFromServer supplies the offer list, and the queries search it by string id, going through
 * PackageProductInfo first when they are given a trigger type. Activation filters the wanted
 * types, asks the server and passes the packages it names to Announce, which marks red dots,
 * queues lobby ids and calls the popup callback. HasTriggerProperty is a stored result, not a live
 * one: an offer that merely runs out of time changes it only when Refresh or another method here
 * writes it again.
 */
using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Player;

public sealed class ContentsPartTriggerProduct(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartTriggerProduct, IContentsPartTriggerProduct.IData
{
    /// <summary>
    /// Holds the numeric package Id, whereas offers and red dots go by the string id.
    /// </summary>
    private readonly List<int> lobbyTriggers = [];
    /// <summary>
    /// The same list object as in the last DbTriggerProduct handed in, so ConfirmTriggerProduct and
    /// Refresh change that object's records too.
    /// </summary>
    private List<UserTriggerData> offers = [];

    public IContentsPartTriggerProduct.IData Data => this;

    public IReadOnlyList<IUserTriggerData> TriggerProducts => offers;

    public Reactive<bool> HasTriggerProperty { get; } = new(false);

    public IReadOnlyList<int> LobbyTriggerIdList => lobbyTriggers;

    public Action? CheckTriggerPopUp { get; set; }

    public bool TriggerRedDot
    {
        get => offers.Exists(static offer => SPlayerPrefs.GetInt(RedDotKey(offer.tableStringId)) != 0);
        set => offers.ForEach(offer => SPlayerPrefs.SetInt(RedDotKey(offer.tableStringId), value ? 1 : 0));
    }

    /// <summary>
    /// The offers stay as they are until ConvertFromServer replaces them. The popup callback is
    /// dropped, so the lobby has to set it again afterwards.
    /// </summary>
    public override void Reset()
    {
        lobbyTriggers.Clear();
        CheckTriggerPopUp = null;
    }

    public void ConvertFromServer(DbTriggerProduct inOffers)
    {
        offers = inOffers.triggerProducts;
        HasTriggerProperty.Value = HasAnyTrigger();
    }

    public bool TryGetTriggerProductData(string inTableStringId, [NotNullWhen(true)] out IUserTriggerData? outOffer) =>
        (outOffer = Find(inTableStringId)) != null;

    public bool IsBuyAbleTrigger(string inTableStringId) => Find(inTableStringId) is { } offer && IsAbleToBuy(offer);

    public bool IsBuyAbleTrigger(eTriggerType inType) => PackageOf(inType) is { } package && IsBuyAbleTrigger(package.StringId);

    public bool IsActiveTrigger(string inTableStringId) => Find(inTableStringId) is { } offer && IsActive(offer);

    public bool IsActiveTrigger(eTriggerType inType) => PackageOf(inType) is { } package && IsActiveTrigger(package.StringId);

    public bool HasAnyTrigger() => offers.Exists(IsAbleToBuy);

    public Task ActivateTriggerProduct(eTriggerType inType, bool inNeedRefresh) => ActivateTriggerProducts([inType], [inNeedRefresh]);

    public async Task ActivateTriggerProducts(IReadOnlyList<eTriggerType> inTypes, IReadOnlyList<bool> inNeedRefresh)
    {
        // Zip pairs by position and stops at the shorter list. A type without a package, or one
        // that CanCome turns down, drops out together with its flag: with [A, NONE] and [true,
        // false] at most the pair (A, true) is left.
        var wanted = inTypes.Zip(inNeedRefresh, static (type, refresh) => (Package: PackageOf(type), Refresh: refresh))
            .Where(one => one.Package is { } package && CanCome(package.StringId, one.Refresh))
            .Select(static one => (Id: one.Package!.StringId, one.Refresh)).ToList();
        if (wanted.Count == 0)
        {
            Log.Warning("갱신할만한 트리거 상품이 없었습니다.");
            return;
        }
        // Both arrays come from the same filtered list, so index i in one belongs to index i in
        // the other.
        var reply = await TriggerService.ActivateTriggerProduct(new Trigger_ActivateTriggerProduct
        {
            triggerStringId = [.. wanted.Select(static one => one.Id)],
            needToRefreshArray = [.. wanted.Select(static one => one.Refresh)],
        });
        if (reply.code != 0)
        {
            Log.Error($"ActivateTriggerProduct Error : {reply.error}\n{string.Join(" |", wanted.Select(static one => one.Id))}");
            return;
        }
        // Only the ids in the reply are announced, not all that were asked for; ids without a
        // package row fall out through OfType.
        Announce((reply.GetData()?.refreshTargetStringIds ?? []).Select(TableLoader.Table.PackageProductInfo.GetData).OfType<PackageProductInfo>());
    }

    public void ActivateTriggerProductsWithResponse(IReadOnlyDictionary<eTriggerType, long>? inChangedTriggers)
    {
        if (inChangedTriggers is not { Count: > 0 }) return;
        // Types without a row are logged first and then skipped by Announce's input, so one bad
        // key does not hold back the others.
        foreach (var type in inChangedTriggers.Keys.Where(static type => PackageOf(type) == null)) Log.Error($"{type}에 해당하는 데이터가 PackageProductInfo에 없습니다");
        Announce(inChangedTriggers.Keys.Select(PackageOf).OfType<PackageProductInfo>());
    }

    public bool ConfirmTriggerProduct(string inStringId)
    {
        if (Find(inStringId) is not { } offer)
        {
            Log.Error(inStringId + "로 해당하는 데이터가 없었습니다");
            return false;
        }
        if (!IsAbleToBuy(offer))
        {
            Log.Error($"isShowing : {offer.isShowing} / 구매가 불가능한 트리거입니다.");
            return false;
        }
        // With 2 purchases left the count falls to 1 and the offer goes on showing; IsAbleToBuy
        // accepts it although isPurchased is set. With 1 left it falls to 0 and the offer is
        // hidden.
        offer.isPurchased = true;
        offer.ablePurchaseCount = Math.Max(offer.ablePurchaseCount - 1, 0);
        offer.isShowing = offer.ablePurchaseCount > 0;
        HasTriggerProperty.Value = HasAnyTrigger();
        return true;
    }

    public void ClearLobbyTrigger() => lobbyTriggers.Clear();

    public void Refresh()
    {
        // Reset also clears isPurchased and puts the count back to 1, so a bought-up offer is no
        // longer active and CanCome no longer holds it back.
        foreach (var offer in offers)
            if (!IsAbleToBuy(offer)) offer.Reset(0);
        HasTriggerProperty.Value = HasAnyTrigger();
    }

    /// <summary>
    /// NONE is answered before the search, so rows of that type are never picked. If several rows
    /// share a type, the first one counts.
    /// </summary>
    private static PackageProductInfo? PackageOf(eTriggerType inType) =>
        inType == eTriggerType.NONE ? null : TableLoader.Table.PackageProductInfo.Values.FirstOrDefault(row => row.TriggerType == inType);

    private static string RedDotKey(string inStringId) => $"{nameof(PlayerPrefDefines.TRIGGER_RED_DOT)}_{inStringId}";

    private static bool IsAbleToBuy(UserTriggerData inOffer) => inOffer.IsAbleToBuy(TimeStandard.Utc.Ticks);

    /// <summary>
    /// Looks at the flags alone, so an offer past its end still counts as active until Refresh
    /// resets it.
    /// </summary>
    private static bool IsActive(UserTriggerData inOffer) => inOffer.isShowing || inOffer.isPurchased;

    private UserTriggerData? Find(string inStringId) => offers.Find(offer => offer.tableStringId == inStringId);

    /// <summary>An offer that shows, or is bought up, comes again only when asked to.</summary>
    private bool CanCome(string inStringId, bool inRefresh)
    {
        // The offer must already be in the list. One that was purchased but has a count of 1 and
        // is hidden may come without a refresh; with a count of 0 it needs inRefresh.
        if (Find(inStringId) is not { } offer || (!inRefresh && (offer.isShowing || offer is { isPurchased: true, ablePurchaseCount: < 1 }))) return false;
        if (TableLoader.Table.ShopProductList.GetData(inStringId) != null) return true;
        Log.Error(inStringId + "에 해당하는 ShopProductList 테이블 데이터가 없었습니다");
        return false;
    }

    /// <summary>Offers that an answer has brought. Listeners hear of them even if there were some before.</summary>
    private void Announce(IEnumerable<PackageProductInfo> inPackages)
    {
        foreach (var package in inPackages)
        {
            // The red dot and the lobby id are stored before the callback runs, so a listener
            // already finds the package in LobbyTriggerIdList. It may clear that list, as the loop
            // does not walk over it.
            SPlayerPrefs.SetInt(RedDotKey(package.StringId), 1);
            if (!lobbyTriggers.Contains(package.Id)) lobbyTriggers.Add(package.Id);
            CheckTriggerPopUp?.Invoke();
        }
        HasTriggerProperty.Value = false;
        HasTriggerProperty.Value = true;
    }
}
