namespace Fair.Game.Lobby;

/// <summary>How far the player is with a unit, and what its next level takes.</summary>
/// <param name="Level">0 for a unit that is not the player's.</param>
/// <param name="Held">Spare copies; for myths the player's stones.</param>
public readonly record struct UnitProgress(bool IsMyth, int Level, int HighestLevel, int Held, int Needed, int Gold)
{
    public bool IsOwned => Level > 0;

    public bool IsHighest => IsOwned && Level >= HighestLevel;

    public bool IsUpdatable => IsOwned && !IsHighest && Held >= Needed;

    public static UnitProgress Of(UnitInfo inUnit)
    {
        var hub = ContentsPartSystem.Instance;
        var growth = GameControl.LocalSheet.UnitUpgrade;
        var materials = growth.UpgradeMaterialDic.GetValueOrDefault(inUnit.Grade) ?? [];
        var costs = growth.UpgradeCostDic.GetValueOrDefault(inUnit.Grade) ?? [];
        bool isMyth = inUnit.Grade >= UnitGrowth.MYTH_GRADE;
        var owned = hub.Unit.GetUserUnit(inUnit.Id);
        int level = owned?.Level ?? 0, next = Math.Max(1, level);
        int held = owned == null ? 0 : isMyth ? hub.Assets.Data.AssetData.MythUpItem : owned.Count;
        return new(isMyth, level, materials.Count, held, materials.ElementAtOrDefault(next), costs.ElementAtOrDefault(next));
    }
}
