namespace Fair.Game.Battle.Control;

/// <summary>The run's coins.</summary>
public interface IAssetControl : IIngameControlBase
{
    int CurrentCoin { get; }

    /// <summary>Told what came or went, and the effect it is shown with: 1 for a gain, 0 for none.</summary>
    Action<int, int>? UpdateCoinAction { get; set; }

    /// <summary>Pays, or changes nothing when there are too few.</summary>
    bool UseCoin(int inUseValue);

    /// <summary>Returns what was really added.</summary>
    int AddCoin(int inAddValue, int inEffectId = 1);

    /// <summary>Stops at an empty purse.</summary>
    void RemoveCoin(int inRemoveValue);

    /// <summary>So many reels showed coins.</summary>
    Task SpinConfirm(int inMatchCount);
}
