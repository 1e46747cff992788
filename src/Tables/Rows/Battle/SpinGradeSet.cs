namespace Fair.Tables;

/// <summary>How likely three to six reels match; the id is the spin level.</summary>
public sealed class SpinGradeSet : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int Normal { get; init; }
    public int Rare { get; init; }
    public int Epic { get; init; }
    public int Unique { get; init; }
    /// <summary>Added to the four weights for each correction level of the player.</summary>
    public int[] CorrectionPerValue { get; init; } = [];
}
