namespace Fair.Engine;

/// <summary>From where a picture fills.</summary>
public enum eFillWay { FromLeft, FromBottom, Clockwise }
