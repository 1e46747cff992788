namespace Fair.Game.Battle.Control;

/// <summary>What is noted on a card while it is held.</summary>
public static class CardNotes
{
    /// <summary>Friends that were sold since.</summary>
    public const string STACK_COUNT = "stack_count";

    /// <summary>Waves for which it still holds.</summary>
    public const string ACTIVE_WAVE_COUNT = "active_wave_count";

    /// <summary>Waves that it has counted, or for which it still holds.</summary>
    public const string WAVE_COUNT = "wave_count";

    /// <summary>Spins that are left, and how many there were at first.</summary>
    public const string SPIN_COUNT = "spin_count", FREE_COUNT = "free_count";

    /// <summary>1 while it works.</summary>
    public const string ACTIVE = "active";

    /// <summary>The friend whom it is for.</summary>
    public const string TARGET_SPAWN_ID = "target_spawn_id";
}
