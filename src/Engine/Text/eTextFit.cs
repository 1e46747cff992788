namespace Fair.Engine;

/// <summary>What becomes of a text that is too wide for its room.</summary>
public enum eTextFit
{
    /// <summary>It is left as it is.</summary>
    None,

    /// <summary>It shrinks to 80 %, then wraps if the lines fit, then ends in an ellipsis.</summary>
    Shrink,

    /// <summary>It wraps; when the lines do not fit it shrinks to 80 %, then ends in an ellipsis.</summary>
    Wrap,

    /// <summary>It shrinks until all of it fits into one line: for names.</summary>
    Whole,
}
