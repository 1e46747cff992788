namespace Fair.Game.Battle.Hud;

/// <summary>The three places for items of a myth. A touched item is explained by the box that stands above the values.</summary>
public sealed class EquipmentRow : Row
{
    private const int PLACES = 3;
    private const float SIZE = 104;

    private readonly EquipmentInfoView info;
    private PlayerUnitBase? unit;

    /// <param name="inInfo">Explains what is touched.</param>
    public EquipmentRow(EquipmentInfoView inInfo) : base(gap: 10)
    {
        info = inInfo;
        info.IsActive = false;
        this.Follow(() => string.Join(' ', Items.Select(static item => $"{item?.Id}")), _ => Refresh());
    }

    /// <summary>Who wears them; only myths wear any.</summary>
    public PlayerUnitBase? Unit
    {
        get => unit;
        set
        {
            unit = value;
            IsActive = unit is { UnitGrade: >= UnitBase.MYTH_GRADE };
            Refresh();
        }
    }

    private IEnumerable<UnitMountEquipData?> Items => unit?.Equipment.MountEquipSlotDic.Values ?? Enumerable.Empty<UnitMountEquipData?>();

    private void Refresh()
    {
        Clear();
        info.IsActive = false;
        foreach (var item in Items.Concat(Enumerable.Repeat<UnitMountEquipData?>(null, PLACES)).Take(PLACES))
        {
            if (item == null) Add(new Panel(static size => new BoxPaint(size, 24, Colors.Night.At(0.4f), Colors.Lilac, 3)).Sized(SIZE, SIZE));
            else Add(new BattleEquipIconItemUI(item.Id, SIZE) { Name = $"Worn {item.Id}", OnClick = () => ShowInfo(item) });
        }
    }

    /// <summary>A second touch closes it.</summary>
    private void ShowInfo(UnitMountEquipData inItem)
    {
        if (info.IsActive && info.ShownItem == inItem.Id) info.IsActive = false;
        else info.UpdateEquipmentInfoView(inItem.Id, 0, false, inItem);
    }
}
