namespace Fair.Game.Online;

/// <summary>A request that the player pays for, from the moment it is made to the server's answer.</summary>
/// <param name="Wish">The request as JSON, without its order.</param>
public sealed record Order(string Player, string Id, string Command, string Wish)
{
    /// <summary>The request as it was first sent; none if this version of the game knows no such command.</summary>
    public ReqBase? Read()
    {
        if (CommandTable.Find(Command) is not { } command) return null;
        object? request = Activator.CreateInstance(command.Request);
        QevUtils.J2O(Wish, ref request);
        ((ReqBase)request!).order = Id;
        return (ReqBase)request;
    }
}
