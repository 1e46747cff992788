namespace Fair.Game.Battle.Control;

/// <summary>How fast the fight goes.</summary>
public interface ITimeControl : IIngameControlBase
{
    /// <summary>The player changed the speed in the settings.</summary>
    void RefreshTimeScale();

    /// <summary>Back to the beginning of a fight.</summary>
    void ResetTime();
}
