namespace Fair.Game.Player;

/// <summary>
/// What waits for the player, read from the state alone, whatever screens exist. Marks follow it:
/// <code>new RedDot(() => Hub.RedDots.Shop)</code>
/// </summary>
public sealed class RedDots(ContentsPartSystem inHub)
{
    private const int NEW = 1, UPGRADE = 2;
    private const int GOLEM_GRADE = 100;

    public bool Recruit => inHub.IsLoaded && inHub.Assets.Data.AssetData.PickupToken >= GameControl.LocalSheet.Pickup.PickupCost;

    /// <summary>Some unit can be raised. It hides <see cref="NewUnit"/>.</summary>
    public bool UnitUpgrade => HasAny(inHub.Unit.RedDotValues, UPGRADE);

    public bool NewUnit => !UnitUpgrade && HasAny(inHub.Unit.RedDotValues, NEW);

    /// <summary>Some artifact can be raised. It hides <see cref="NewArtifact"/>.</summary>
    public bool ArtifactUpgrade => HasAny(inHub.Artifact.RedDotValues, UPGRADE);

    /// <summary>An artifact is new, or the next can be drawn.</summary>
    public bool NewArtifact => !ArtifactUpgrade && (ArtifactDraw || HasAny(inHub.Artifact.RedDotValues, NEW));

    /// <summary>The keys suffice for a draw, and it can bring something.</summary>
    public bool ArtifactDraw => inHub.IsLoaded && inHub.Assets.Data.AssetData.ArtifactToken >= GameControl.LocalSheet.Pickup.ArtifactTokenCost && inHub.Artifact.NeedsCopies;

    /// <summary>One of the goods of the day is free, or something that is always there.</summary>
    public bool Shop => inHub.Shop.Data.UserShopData.CurrentDailyGoodsIdList is { } today
        && TableLoader.Table.ShopInfo.Values.Any(row => row is { isUse: true, FreeCount: > 0 } && (row.ShopType != eShopItemType.DAILY || today.Any(slot => slot.shopId == row.Id)) && IsFree(row));

    /// <summary>An offer has not been looked at.</summary>
    public bool Offers => inHub.Trigger.TriggerRedDot;

    /// <summary>A card's goods of the day wait.</summary>
    public bool Subscriptions => inHub.Subscribe.Data.UserSubscribeData.UserSubscribeRecords.Any(record => HasGoodsOfDay(record.TableId));

    /// <summary>The gift for the first purchase waits.</summary>
    public bool FirstPay => inHub.Purchase.Data.UserPurchaseData.PurchaseRecords is { Count: > 0 } && !inHub.Purchase.HasFirstPayReward;

    public bool BattlePass => inHub.IsLoaded && inHub.BattlePass.HasRewardAbleToBuy();

    public bool WavePass => WavePassOf(eBattleMode.NORMAL) || WavePassOf(eBattleMode.HARD);

    /// <summary>Quests, with the chests that their points open.</summary>
    public bool Quests =>
        inHub.IsLoaded && (TableLoader.Table.DailyQuestInfo.Values.Any(row => row.isUse && inHub.Quest.CanClaim(row))
            || TableLoader.Table.DailyQuestRewardInfo.Values.Any(inHub.Quest.CanClaim));

    public bool Achievements => inHub.Quest.Data.UserAchievementData.Any(inHub.Quest.CanClaim);

    public bool Mail => MailManager.HasAnyNewMail;
    public bool Notices => MailManager.HasAnyNewNotice;

    /// <summary>A present waits for a monster of the album, golems aside.</summary>
    public bool Collection => inHub.MonsterCollection.Data.UserMonsterCollectionData.MonsterCollectionList.Any(
        entry => TableLoader.Table.MonsterInfo.GetData(entry.Id) is { Grade: not GOLEM_GRADE } && inHub.MonsterCollection.AbleToGetReward(entry.Id));

    /// <summary>Something behind the menu button.</summary>
    public bool Menu => Mail || Notices || Collection;

    /// <summary>The wheel can be turned, or a tier taken.</summary>
    public bool SpinWheel => inHub.RotateEvent.CurrentSpinWheel is { } wheel
        && (wheel.SpinPoint >= TableLoader.Table.SpinWheelCost.Values.Min(static row => row.Cost)
            || TableLoader.Table.SpinWheelReward.Values.Any(tier => tier.Id > wheel.LastRewardedId && tier.RequireValue <= wheel.GaugePoint));

    /// <summary>A step of the lucky track can be taken.</summary>
    public bool LuckyTrack => inHub.Ranking.TryGetLuckyRanking(out int point, out int level)
        && TableLoader.Table.LuckyRankingReward.Values.Any(step => step.Id >= level && step.LuckyPoint <= point);

    /// <summary>A wave of the mode still holds a reward: the pass also brings those of waves cleared before it was bought.</summary>
    public bool WavePassOf(eBattleMode inMode) =>
        inHub.Battle.Data.GetUserBattleData(inMode) is { } mode && (inMode != eBattleMode.HARD || mode.IsContentsOpen)
        && Enumerable.Range(1, mode.BestWave).Any(wave => inHub.Battle.CanClaimFirstReward(wave, inMode));

    /// <param name="inMonsters">The monsters of a page of the album.</param>
    public bool CollectionOf(IEnumerable<IReadOnlySet<int>> inMonsters) => inMonsters.Any(page => page.Any(inHub.MonsterCollection.AbleToGetReward));

    private static bool HasAny(IReadOnlyCollection<Reactive<int>> inValues, int inLeast) => inValues.Any(value => value.Value >= inLeast);

    private bool IsFree(ShopInfo inEntry) => inHub.Shop.GetUserPurchaseData(inEntry.Id).PurchaseCount < inEntry.FreeCount;

    private bool HasGoodsOfDay(int inProduct) => TableLoader.Table.SubscribeProductInfo.GetData(inProduct)?.Type switch
    {
        eSubscribeType.DAILY_DIAMOND => inHub.Subscribe.CheckDaily(inProduct),
        eSubscribeType.DAILY_ARTIFACT_KEY => inHub.Artifact.HasAnyArtifact() && inHub.Subscribe.CheckDaily(inProduct),
        _ => false,
    };
}
