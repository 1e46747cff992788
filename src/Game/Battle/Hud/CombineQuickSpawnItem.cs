using Fair.Game.Battle.Popups;

namespace Fair.Game.Battle.Hud;

/// <summary>Makes a myth with one touch. It is there only while that can be.</summary>
public sealed class CombineQuickSpawnItem : PortraitFrame
{
    public CombineQuickSpawnItem(int unitId) : base(BattleManager.Instance.Templates.FigureOf(unitId), 88)
    {
        (Name, OnClick) = ($"Quick {unitId}", () =>
        {
            MythMaking.Make(unitId, "quick");
        });
        Add(new Image(Icons.Plus, 40).Anchored(eAlign.End, eAlign.End, 8, 8));
    }

    protected override void OnShow() => this.ScaleFrom(0.4f, Motion.Normal, Ease.Back);
}
