using System.Numerics;

namespace Fair.Game.Battle.Hud;

/// <summary>A place for a myth: empty with its number, or with the myth and what it wears. A touch opens its menu.</summary>
public sealed class MythUnitSlotItem : Overlay
{
    private readonly int slotId;
    private readonly RoundSlot view;

    public MythUnitSlotItem(int slotId, float size = 108)
    {
        (this.slotId, Width, Height) = (slotId, size, size);
        Add(view = new RoundSlot($"{slotId + 1}", size) { Name = $"Myth {slotId + 1}", OnClick = OnTouchMythUnitSlotItem });
        this.Follow(() => SpawnId, UpdateSlot);
        this.Follow(() => string.Join(' ', Items), _ => view.Gear = Items.Select(AssetIcons.OfItem));
    }

    private static BattleManager Battle => BattleManager.Instance;

    private int SpawnId => Battle.Unit.MythUnitSlot.GetValueOrDefault(slotId);

    private IEnumerable<int> Items => Battle.Unit.GetSpawnedPlayerUnit(SpawnId)?.Equipment.MountEquipSlotDic.Values.OfType<UnitMountEquipData>().Select(static item => item.Id) ?? [];

    /// <summary>A place that fills turns round like a coin.</summary>
    private void UpdateSlot(int inSpawnId)
    {
        var unit = Battle.Unit.GetSpawnedPlayerUnit(inSpawnId);
        view.Figure = unit?.unitGO.Picture;
        view.IsTouchable = unit != null;
        if (unit == null || !IsLive) return;
        view.StopTweens();
        view.Scale = new Vector2(0, 1);
        view.Over(0.25f).ScaleTo(Vector2.One, Ease.Back);
    }

    private void OnTouchMythUnitSlotItem() => Battle.BattleTouch.UnitSlotTouchAction?.Invoke(Battle.Slot.GetUnitSlotId(SpawnId));
}
