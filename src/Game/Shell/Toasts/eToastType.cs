namespace Fair.Game.Shell;

public enum eToastType
{
    NONE = 0,
    COMMON = 1,
    BATTLE_COMMON = 2,

    /// <summary>An upgrade card that was just won.</summary>
    BATTLE_UPGRADE = 3,
}
