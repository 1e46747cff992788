using Fair.Tables;

namespace Fair.Rules;

/// <summary>Reads the rewards that a wave gives once.</summary>
public static class FirstClearReward
{
    /// <summary>An asset, a unit or an artifact; none for a kind that grants nothing.</summary>
    public static (eGoodsType Goods, int Id, int Amount)? Read((int Key, int Value) inReward) => inReward.Key switch
    {
        0 => (eGoodsType.ASSET, (int)eAssetType.CASH, inReward.Value),
        1 => (eGoodsType.ASSET, (int)eAssetType.MYTH_STONE, inReward.Value),
        2 => (eGoodsType.ASSET, (int)eAssetType.PICKUP_TOKEN, inReward.Value),
        3 => (eGoodsType.ASSET, (int)eAssetType.ARTIFACT_TOKEN, inReward.Value),
        4 => (eGoodsType.UNIT, inReward.Value, 1),
        5 => (eGoodsType.ARTIFACT, inReward.Value, 1),
        6 => (eGoodsType.ASSET, (int)eAssetType.GOLD, inReward.Value),
        _ => null,
    };
}
