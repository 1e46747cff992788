namespace Fair.Game.Battle.Control;

/// <summary>The run's coins.</summary>
public interface IAssetControl
{
    int CurrentCoin { get; }

    /// <summary>Returns what was really added.</summary>
    int AddCoin(int inAddValue, int inEffectId);

    /// <summary>Stops at an empty purse.</summary>
    void RemoveCoin(int inRemoveValue);
}
