namespace Fair.Game.Bridge.Backend;

/// <summary>What checks a platform's accounts.</summary>
public interface IAuthServerHandler
{
    AuthAgent Agent { get; }

    IBaseClient Client { get; }

    bool HasLoginHistory { get; }
}
