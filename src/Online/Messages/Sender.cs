namespace Fair.Game.Online;

/// <summary>The game's own way to its server.</summary>
public static class Sender
{
    public static DefaultSender Default { get; } = new();

    /// <summary>What new command registries send through.</summary>
    public static ISender Current { get; set; } = Default;
}
