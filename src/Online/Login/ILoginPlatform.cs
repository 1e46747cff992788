namespace Fair.Game.Online;

/// <summary>The publisher's platform, which knows who plays.</summary>
public interface ILoginPlatform
{
    /// <summary>The platform's name, as the game server knows it.</summary>
    string GetServerPlatform { get; }

    /// <summary>Logs in without troubling the player if possible. The answer is the platform's proof, JSON for the game server.</summary>
    Task<string> Login();

    /// <summary>Next time somebody else may log in.</summary>
    Task Leave();
}
