namespace Fair.Tables;

/// <summary>Prices and chances of recruits and artifact draws.</summary>
public sealed class PickupLocalSheetData
{
    private readonly DataContainer<PickupSet> sheetData;
    private readonly Draw draw;

    public PickupLocalSheetData(DataContainer<PickupSet> inSettings, Draw inDraw)
    {
        (sheetData, draw) = (inSettings, inDraw);
        PickupBaseDic = ((string[])["pickup_unit", "pickup_gold", "pickup_cash", "pickup_myth"])
            .ToDictionary(id => id, id => GetProb(id).Sum());
        TotalPickupProd = PickupBaseDic.Values.Sum();
    }

    /// <summary>Recruit tokens for one recruit.</summary>
    public int PickupCost => GetPickupValue("pickup_base", 0);

    /// <summary>Artifact keys for one draw.</summary>
    public int ArtifactTokenCost => GetPickupValue("artifact_base", 0);

    public int MythStoneNumber => GetPickupValue("pickup_myth", 0);

    /// <summary>Myth stones for a myth unit that the player already has.</summary>
    public int ExchangeMyth => GetPickupValue("pickup_unit", 0);

    /// <summary>The weight of each kind of thing a recruit can bring.</summary>
    public IReadOnlyDictionary<string, int> PickupBaseDic { get; }

    public int TotalPickupProd { get; }

    public IReadOnlyList<int> GetProb(string inPickupKeyId) => Row(inPickupKeyId).Probs;

    public int GetProb(string inPickupKeyId, int inIndexId) => Row(inPickupKeyId).Probs[inIndexId];

    public IReadOnlyList<int> GetPickProb(string inPickupKeyId) => Row(inPickupKeyId).PickProbs;

    public int GetPickProb(string inPickupKeyId, int inIndexId) => Row(inPickupKeyId).PickProbs[inIndexId];

    public IReadOnlyList<int> GetValues(string inPickupKeyId) => Row(inPickupKeyId).Values;

    public int GetPickupValue(string inPickupKeyId, int inIndexId) => Row(inPickupKeyId).Values[inIndexId];

    /// <summary>A weight and the amount that goes with it, 0 if it has none.</summary>
    public (int Prob, int Value) GetPickupPair(string inPickupKeyId, int inIndexId)
        => (GetProb(inPickupKeyId, inIndexId), Row(inPickupKeyId).Values.ElementAtOrDefault(inIndexId));

    /// <summary>Draws the outcome of an artifact draw; -1 if nothing has any weight.</summary>
    public int GetArtifactProb() => Lottery.DrawPlace(Row("artifact_base").Probs, static weight => weight, sum => (int)draw(0, sum));

    private PickupSet Row(string inPickupKeyId) => sheetData.GetData(inPickupKeyId)!;
}
