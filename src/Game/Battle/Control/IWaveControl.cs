using Fair.Rules;

namespace Fair.Game.Battle.Control;

public interface IWaveControl
{
    int CurrentWave { get; }

    /// <summary>The four lanes of the current wave; none when there is no such wave.</summary>
    IReadOnlyList<IReadOnlyList<WaveMonsterLaneData>> CurrentLanes { get; }
}
