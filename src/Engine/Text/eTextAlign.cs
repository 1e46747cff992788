namespace Fair.Engine;

/// <summary>How the lines of a text stand to each other.</summary>
public enum eTextAlign { Left, Center, Right }
