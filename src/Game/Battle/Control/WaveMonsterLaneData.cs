namespace Fair.Game.Battle.Control;

/// <summary>Monsters of one place in a lane; number 0 leaves it empty.</summary>
public readonly record struct WaveMonsterLaneData(int Id, int Level, int Count);
