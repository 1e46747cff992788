namespace Fair.Game.Tests.Week;

/// <summary>What a guest of the fair presses.</summary>
public enum eInterest
{
    /// <summary>What has a mark, or gives something for nothing.</summary>
    Presents,

    /// <summary>Also the way to every place.</summary>
    Places,

    /// <summary>Also everything that stands there, whatever it costs.</summary>
    Everything,
}
