namespace Fair.Game.Common;

/// <summary>Something the game keeps on this machine, a file for each type.</summary>
public interface ISaveData;
