namespace Fair.Game.Battle.Control;

/// <summary>What a reel shows.</summary>
public enum eSpinType
{
    NONE = 0,
    COIN = 1,
    UNIT = 2,
    UPGRADE = 3,
}
