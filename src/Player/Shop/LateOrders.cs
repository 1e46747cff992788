namespace Fair.Game.Player;

/// <summary>What was ordered before a break or an earlier start, and answered only now. The player has not seen any of it.</summary>
internal sealed class LateOrders(ContentsPartReward inReward, ContentsPartBattle inBattle, ContentsPartAds inAds)
{
    private readonly List<(ReqBase Request, ReceiveMsg Reply)> answered = [];

    /// <summary>The products among it.</summary>
    public IReadOnlyList<string> Products => [.. answered.Select(static one => (one.Request as Shop_BuyProduct)?.shopStringId).OfType<string>()];

    /// <summary>Something has come to wait at home.</summary>
    public bool IsNews { get; set; }

    /// <summary>Has the server answer. Call it before the player's state is read, which then holds the goods.</summary>
    /// <returns>False if it does not: nobody knows then what the player has.</returns>
    public async Task<bool> Finish()
    {
        while (OpenOrders.Late.FirstOrDefault(order => !inBattle.IsTelling(order)) is { } order) // somebody else may be at it, too
        {
            var reply = await OpenOrders.Finish(order);
            if (!ErrorCode.IsAnswer(reply.code)) return false;
            if (reply.code != 0) continue;
            var request = order.Read();
            answered.Add((request, reply));
            inAds.Spend(request);
        }
        return true;
    }

    /// <summary>Shows the goods at home. The state that was read meanwhile holds them.</summary>
    public void Show()
    {
        IsNews |= answered.Count > 0;
        foreach (var (request, reply) in answered)
            switch (request)
            {
                case Battle_SetBattleResult run: inBattle.ShowLate(run); break;
                case Artifact_AddArtifact when reply.GetData<Artifact_AddArtifactR>() is { addArtifactKey: 0, rewardArtifact: { } found }:
                    inReward.AddArtifactReward([new ArtifactRewardLocalData(found.id, 1)]);
                    break;
                default: inReward.Add(GoodsOf(request, reply)); break;
            }
        answered.Clear();
    }

    private static ChangeContainer GoodsOf(ReqBase inRequest, ReceiveMsg inReply)
    {
        var goods = new ChangeContainer();
        switch (inRequest)
        {
            case Shop_BuyProduct: return ContentsPartSystem.ConvertGDtoPdContainer(inReply.GetData<Shop_BuyProductR>()?.changeContainer);
            case PickUp_PickUpAssets: return ContentsPartSystem.ConvertGDtoPdContainer(inReply.GetData<PickUp_PickUpAssetsR>()?.changedContainer);
            case Unit_AddUnit bought: goods.AddUnit(bought.targetUnitId, 1); break;
            case Artifact_AddArtifact: goods.AddAsset(eAssetType.ARTIFACT_TOKEN, inReply.GetData<Artifact_AddArtifactR>()?.addArtifactKey ?? 0); break;
        }
        return goods;
    }
}
