namespace Fair.Engine;

public enum eScreenPart
{
    /// <summary>The stage without what a camera hole or round corners cover.</summary>
    Safe,

    /// <summary>The whole window, for backgrounds and dimming.</summary>
    Whole,
}
