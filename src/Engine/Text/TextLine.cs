namespace Fair.Engine;

/// <summary>A line of a laid-out text: its characters and its width at a size of 1. A cut one ends in an ellipsis.</summary>
internal readonly record struct TextLine(int From, int To, float Width, bool IsCut = false);
