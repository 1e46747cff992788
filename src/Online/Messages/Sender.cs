namespace Fair.Game.Online;

/// <summary>The game's own way to its server.</summary>
public static class Sender
{
    public static DefaultSender Default => Stage.Current.Get<DefaultSender>();

    /// <summary>What new command registries send through.</summary>
    public static ISender Current { get => Own.Current; set => Own.Current = value; }

    private static State Own => Stage.Current.Get<State>();

    private sealed class State
    {
        public ISender Current = Default;
    }
}
