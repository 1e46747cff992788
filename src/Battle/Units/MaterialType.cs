namespace Fair.Game.Battle.Units;

/// <summary>Why a unit is highlighted; of several reasons the highest shows.</summary>
public enum MaterialType
{
    MergeAble,
    ConnectCarter,
    LuckyShot,
    UpgradeTarget,
    EquipTarget,
    Rage = 999,
}
