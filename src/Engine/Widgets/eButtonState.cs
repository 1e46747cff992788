namespace Fair.Engine;

public enum eButtonState { Normal, Hovered, Pressed, Disabled, Busy }
