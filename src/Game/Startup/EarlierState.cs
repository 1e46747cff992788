namespace Fair.Game.Startup;

/// <summary>An earlier state of a player whose saved game cannot be read, which the game's own server still has.</summary>
/// <param name="Time">When he was last here in that state, on this machine's clock.</param>
/// <param name="Take">Lets him go on from there, and nobody else.</param>
public sealed record EarlierState(DateTime Time, Func<Task> Take)
{
    private static readonly Preset<Func<long, Task<EarlierState?>>> find = new(static _ => Task.FromResult<EarlierState?>(null));

    /// <summary>Looks for it by the id of the role. A server elsewhere tells nothing of it.</summary>
    public static Func<long, Task<EarlierState?>> Find { get => find.Value; set => find.Value = value; }
}
