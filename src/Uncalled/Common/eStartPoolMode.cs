namespace Fair.Game.Common;

/// <summary>When the copies of a scene's <see cref="ObjectPool"/> are made.</summary>
public enum eStartPoolMode { OnCreate = 0, OnFirstFrame = 1, CallManually = 2 }
