namespace Fair.Game.Online;

/// <summary>The player's account as others see it.</summary>
public static class CorluneManager
{
    /// <summary>Under this id the player stands in rankings and in the chat; empty before the log-in.</summary>
    public static string AccountId => Store.RoleId;

    /// <summary>The account comes with the log-in, so there is nothing to wait for.</summary>
    public static Task<bool> Initialize() => Task.FromResult(true);
}
