namespace Fair.Game.Popups;

/// <summary>
/// Something to win or to buy, in the colour of its worth with its amount. Touched, it is explained:
/// <c>new RewardItem(eAssetType.GOLD, 300)</c>, <c>RewardItem.OfUnit(102001, 5)</c>, <c>RewardItem.OfGoods(row)</c>.
/// </summary>
public sealed class RewardItem : GradeCell
{
    private const float SIZE = 188;

    private const int TOO_LONG = 100_000;

    public RewardItem(eAssetType asset, long count, float size = SIZE) : base(AssetIcons.GradeOf(asset), size, AssetIcons.Of(asset), hasMoon: false) =>
        Explain(eTooltipType.ASSET, (int)asset, count);

    private RewardItem(UnitInfo inUnit, long inCount, float inSize) : base(inUnit.Grade, inSize)
    {
        Add(new FigureImage(inUnit.ResId, scale: inSize / 190).Anchored(eAlign.Center, eAlign.Center, 0, -0.06f * inSize));
        Explain(eTooltipType.UNIT, inUnit.Id, inCount);
    }

    private RewardItem(ArtifactInfo inArtifact, long inCount, float inSize) : base((int)inArtifact.Grade, inSize, AssetIcons.OfArtifact(inArtifact.ResId)) =>
        Explain(eTooltipType.ARTIFACT, inArtifact.Id, inCount);

    /// <summary>None for a unit that the sheets do not know.</summary>
    public static RewardItem? OfUnit(int inUnitId, long inCount, float inSize = SIZE)
    {
        if (GameControl.LocalSheet.UnitInfo.UnitDic.TryGetValue(inUnitId, out var unit)) return new RewardItem(unit, inCount, inSize);
        Log.Error($"{inUnitId}에 해당하는 유닛이 없었습니다");
        return null;
    }

    /// <summary>None for an artifact that the sheets do not know.</summary>
    public static RewardItem? OfArtifact(int inArtifactId, long inCount, float inSize = SIZE)
    {
        if (TableLoader.Table.ArtifactInfo.TryGetUsableData(inArtifactId, out var artifact)) return new RewardItem(artifact, inCount, inSize);
        Log.Error($"{inArtifactId}에 해당하는 사용가능한 테이블 데이터가 ArtifactInfo 테이블에 없습니다.");
        return null;
    }

    /// <summary>What an entry of the shop sells; none for a whole package.</summary>
    /// <param name="inUnitId">The unit that the day has chosen, for entries that sell one.</param>
    public static RewardItem? OfGoods(ShopInfo inEntry, int inUnitId = 0, float inSize = SIZE) => inEntry.GoodsType switch
    {
        eGoodsType.UNIT => OfUnit(inUnitId, inEntry.GoodsValue, inSize),
        eGoodsType.ASSET => new RewardItem((eAssetType)inEntry.GoodsId, inEntry.GoodsValue, inSize),
        _ => null,
    };

    private void Explain(eTooltipType inType, int inId, long inCount)
    {
        Amount = StringUtil.ParsingNumberToComma3(inCount, TOO_LONG);
        OnClick = () => ScenebaseSystem.CurrentScene?.TooltipSystem.ShowTooltip(new TooltipShowData(inType, inId, this));
    }
}
