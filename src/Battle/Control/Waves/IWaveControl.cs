namespace Fair.Game.Battle.Control;

/// <summary>Which wave it is, and what a won one pays.</summary>
public interface IWaveControl : IIngameControlBase
{
    int MaxWave { get; }

    /// <summary>The wave that the run reached; 0 until it has ended.</summary>
    int ClearWave { get; set; }

    int CurrentWave { get; }

    /// <summary>Pays the wave just won; ends when the player has taken everything.</summary>
    Task CheckWaveReward();

    /// <summary>On to the next wave. What modifiers bring with it comes beside the march.</summary>
    void ConfirmWave();
}
