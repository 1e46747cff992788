namespace Fair.Tables;

/// <summary>The equipment in use and its recipes.</summary>
public sealed class EquipmentLocalSheetData(DataContainer<BattleEquipInfo> inPieces, DataContainer<EquipCombinationInfo> inRecipes)
{
    public IReadOnlyDictionary<int, BattleEquipInfo> InfoDic { get; } = inPieces.Values.Where(row => row.isUse).ToDictionary(row => row.Id);

    /// <summary>Recipes by the piece they make.</summary>
    public IReadOnlyDictionary<int, EquipCombinationInfo> CombDic { get; }
        = inRecipes.Values.Where(row => row.isUse).ToDictionary(row => row.ResultEquipId);

    /// <summary>Simple pieces: what can drop.</summary>
    public IReadOnlyList<int> NormalEquipList { get; } = IdsInThousand(inPieces, 1);

    /// <summary>Combined pieces.</summary>
    public IReadOnlyList<int> AdvancedEquipList { get; } = IdsInThousand(inPieces, 2);

    private static int[] IdsInThousand(DataContainer<BattleEquipInfo> inPieces, int inThousand)
        => [.. inPieces.Values.Where(row => row.isUse && row.Id / 1000 == inThousand).Select(row => row.Id)];
}
