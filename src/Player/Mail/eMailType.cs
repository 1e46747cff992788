namespace Fair.Game.Player;

/// <summary>Where a mail shows.</summary>
public enum eMailType
{
    Mail = 0,
    Notice = 2,
}
