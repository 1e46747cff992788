namespace Fair.Tables;

/// <summary>Marks a class that has one <see cref="DataContainer{T}"/> property for each of its sheets.</summary>
public interface IGameDataCenter;
