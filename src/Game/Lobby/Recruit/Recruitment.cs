namespace Fair.Game.Lobby;

/// <summary>
/// One recruit: the boards that the server has drawn for it, one after another, and what those played so far have brought.
/// All of it waits for the player at home from the moment the server has answered, whether the boards are watched or not.
/// </summary>
public sealed class Recruitment
{
    public const int FIRST_THRESHOLD = 5;

    /// <summary>Nothing is free any more.</summary>
    public const int LAST_THRESHOLD = 9;

    private readonly Queue<RecruitBoard> resultQueue;
    private readonly Dictionary<ePickUpKind, long> won = [];

    public Recruitment(int times, IEnumerable<IPickUpRpc.PickUpResult> results)
    {
        Times = times;
        resultQueue = new(results.Select(static result => new RecruitBoard(result)));
        Board = resultQueue.Dequeue();
    }

    /// <summary>1, or 10: then everything counts ten times.</summary>
    public int Times { get; }

    public RecruitBoard Board { get; private set; }

    /// <summary>So many things on the winning dish bring another board.</summary>
    public int FreePickupCount { get; private set; } = FIRST_THRESHOLD;

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    public static int CostOf(int inTimes) => GameControl.LocalSheet.Pickup.PickupCost * inTimes;

    /// <summary>Pays for a recruit. None if the server refuses; the player then reads why and keeps the tokens.</summary>
    public static async Task<Recruitment?> Buy(int inTimes)
    {
        using var payment = Hub.Assets.Pay(eAssetType.PICKUP_TOKEN, CostOf(inTimes));
        if (payment == null) return null;
        var reply = await PickUpService.PickUpAssets(new PickUp_PickUpAssets { pickUpCount = inTimes });
        if (reply.code != 0 || reply.GetData() is not { resultsList.Count: > 0 } answer)
        {
            Log.Error($"OnTouchPickup.PickUpAssets Error : {reply.error}");
            ScenebaseSystem.CurrentScene?.ToastSystem.Say(reply.error);
            return null;
        }
        payment.Settle();
        var recruitment = new Recruitment(inTimes, ContentsPartSystem.ConvertToPickUpResults(answer.resultsList));
        recruitment.BringHome();
        return recruitment;
    }

    public long Won(ePickUpKind inKind) => won.GetValueOrDefault(inKind);

    /// <summary>The hare has judged: what lies on the winning dish counts.</summary>
    public void CountWinners()
    {
        foreach (var kind in Enum.GetValues<ePickUpKind>()) won[kind] = Won(kind) + Board.Sum(kind);
    }

    /// <summary>The board is done. True when it has earned another one; that one takes more.</summary>
    public bool TryEarnBoard()
    {
        bool isFree = Board.Winners.Count >= FreePickupCount && FreePickupCount < LAST_THRESHOLD && resultQueue.Count > 0;
        FreePickupCount = isFree ? FreePickupCount + 1 : FIRST_THRESHOLD;
        return isFree;
    }

    public void TakeNextBoard() => Board = resultQueue.Dequeue();

    /// <summary>Before anything else is awaited: a state of the player that is read later holds all of this already.</summary>
    private void BringHome()
    {
        var winners = resultQueue.Prepend(Board).SelectMany(static board => board.Winners).ToList();
        Hub.Reward.AddUnitReward([.. winners.Where(static one => one.pickTargetId > 0).Select(static one => new UnitRewardLocalData(one.pickTargetId, (uint)one.pickUpValue))]);
        Hub.Reward.AddAssetReward([.. winners.Where(static one => one.Asset != null).Select(static one => AssetRewardLocalData.Of(one.Asset!.Value, one.pickUpValue))]);
    }
}
