namespace Fair.Game.Battle.Hud;

/// <summary>Opens the backpack and tells how full it is.</summary>
public sealed class BagButton : FairButton
{
    public BagButton() : base(eButtonKind.Lilac)
    {
        Name = "Bag";
        Add(new Image(Icons.Backpack, 72).Anchored(eAlign.Center, eAlign.Start, 0, -8));
        Add(new Label(Lettering.Small).Follow(static () => Battle.Equipment.InventoryEquipDic.Count, static (label, count) => label.Text = $"{count}/{Battle.Settings.InventoryMaxCount}")
            .Anchored(eAlign.Center, eAlign.End, 0, 6));
    }

    private static BattleManager Battle => BattleManager.Instance;
}
