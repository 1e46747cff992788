/*
 * A touch toggles the bag, while the count and the colour follow the state of the run and of the
 * bag, so the button stays right when something else opens or closes it.
 */
namespace Fair.Game.Battle.Hud;

/// <summary>Opens the bag and tells how full it is.</summary>
public sealed class BagButton : FairButton
{
    public BagButton(EquipmentInventory bag) : base(eButtonKind.Lilac)
    {
        (Name, OnClick) = ("Bag", bag.OnTouchToggleInventory);
        Add(new Image(Icons.Backpack, 72).Anchored(eAlign.Center, eAlign.Start, 0, -8));
        Add(new Label(Lettering.Small).Follow(EquipmentInventory.CountText, static (label, count) => label.Text = count).Anchored(eAlign.Center, eAlign.End, 0, 6));
        this.Follow(() => bag.IsOpen, static (button, isOpen) => button.Kind = isOpen ? eButtonKind.Sun : eButtonKind.Lilac);
    }
}
