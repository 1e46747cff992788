namespace Fair.Game.Tests.Example;

/// <summary>In the game they stand in the enumerations.</summary>
public static class Numbers
{
    public const eSceneTaskType LOBBY_STALL = (eSceneTaskType)905;
    public const ePopupType LOBBY_STALL_OFFER = (ePopupType)20901;
}
