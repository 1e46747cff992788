namespace Fair.Game.Look;

/// <summary>Sides of the screen to keep away from, where a camera or round corners may cover something.</summary>
[Flags]
public enum eVerticalSetType { NONE = 0, TOP = 1, BOTTOM = 2, TOP_BOTTOM = 3 }
