namespace Fair.Game.Battle.Hud;

/// <summary>An item in a cell: violet if it was made of two, grey if it is simple. 0 leaves the cell empty.</summary>
public class BattleEquipIconItemUI : GradeCell
{
    private const int SIMPLE = 1, MADE = 3, FIRST_MADE = 2000;

    public BattleEquipIconItemUI(int equipId, float size = 176) : base(GradeOf(equipId), size, AssetIcons.OfItem(equipId), hasMoon: false) => EquipId = equipId;

    public int EquipId { get; }

    private static int GradeOf(int inEquipId) => inEquipId >= FIRST_MADE ? MADE : SIMPLE;
}
