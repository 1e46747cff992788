namespace Fair.Game.Lobby;

/// <summary>One of the ten things that lie on a board.</summary>
/// <param name="id">Its number on the board: what wins comes first.</param>
/// <param name="selectIdx">How rare it is, from 0 to 4.</param>
/// <param name="pickUpValue">Copies of a unit, or how much of a currency.</param>
/// <param name="pickTargetId">The unit, if it is one.</param>
public sealed record PickUpData(int id, ePickUpKind selectTypeId, int selectIdx, int pickUpValue, int pickTargetId)
{
    private const int LAST_TIER = 4;

    public static PickUpData Of(int inId, IPickUpRpc.PickUpResultAsset inAsset)
    {
        var kind = Enum.IsDefined((ePickUpKind)inAsset.selectTypeId) ? (ePickUpKind)inAsset.selectTypeId : ePickUpKind.NONE;
        int unit = kind == ePickUpKind.UNIT && inAsset.selectedUnitId > 0 ? inAsset.selectedUnitId : 0;
        return new PickUpData(inId, kind, Math.Clamp(inAsset.selectIndex, 0, LAST_TIER), inAsset.selectedCount, unit);
    }

    public bool IsMyth => selectTypeId == ePickUpKind.UNIT && selectIdx == LAST_TIER;

    public bool IsOverLegend => selectIdx > 2;

    /// <summary>The currency it is, if it is one.</summary>
    public eAssetType? Asset => selectTypeId switch
    {
        ePickUpKind.GOLD => eAssetType.GOLD,
        ePickUpKind.CASH => eAssetType.CASH,
        ePickUpKind.MYTH_STONE => eAssetType.MYTH_STONE,
        _ => null,
    };
}
