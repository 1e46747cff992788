namespace Fair.Engine;

/// <summary>A node whose children measure their places in units of its own, like the field seen by a camera.</summary>
public interface ISpace;
