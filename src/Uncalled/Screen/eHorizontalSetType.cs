namespace Fair.Game.Look;

/// <inheritdoc cref="eVerticalSetType"/>
[Flags]
public enum eHorizontalSetType { NONE = 0, LEFT = 1, RIGHT = 2, LEFT_RIGHT = 3 }
