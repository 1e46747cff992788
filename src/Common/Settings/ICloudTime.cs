namespace Fair.Game.Common;

/// <summary>Writes countdowns in the player's language.</summary>
public interface ICloudTime
{
    /// <summary>Until a moment of the fair's clock.</summary>
    string GetLeftTimeString(DateTime targetTime, bool needTotal);

    /// <param name="needTotal">Hours, minutes and seconds; otherwise the two largest units.</param>
    string GetLeftTimeString(double leftSeconds, bool needTotal);
}
