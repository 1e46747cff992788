namespace Fair.Game.Lobby;

/// <summary>How far the player has come on the road of one mode.</summary>
/// <param name="Taken">The last wave whose present was taken.</param>
/// <param name="PremiumCount">How many balloons have let go of theirs.</param>
public readonly record struct WavePassState(eBattleMode Mode, int BestWave, int Taken, int PremiumTaken, int PremiumCount, bool HasPass)
{
    public static WavePassState Of(eBattleMode inMode)
    {
        var hub = ContentsPartSystem.Instance;
        var record = hub.Battle.Data.GetUserBattleData(inMode);
        return new WavePassState(
            inMode, record?.BestWave ?? 0, hub.Battle.GetBiggestRewardWaveKey(inMode), hub.Battle.GetBiggestPremiumRewardWaveKey(inMode),
            record?.GetFirstPremiumRewardWave.Count ?? 0, hub.Purchase.HasPurchased(ProductOf(inMode)));
    }

    /// <summary>Where the newt stands: behind the last present that was taken.</summary>
    public int CurrentIndex => Math.Max(Taken, PremiumTaken);

    public static string ProductOf(eBattleMode inMode) => inMode == eBattleMode.HARD ? "shop_wave_pass_hard" : "shop_wave_pass_normal";

    public bool IsTaken(int inWave) => ContentsPartSystem.Instance.Battle.Data.GetUserBattleData(Mode)?.GetFirstRewardWave.Contains(inWave) == true;

    public bool IsPremiumTaken(int inWave) => ContentsPartSystem.Instance.Battle.ContainPremiumWaveKey(Mode, inWave);

    /// <summary>Something of it can be had, if perhaps not yet.</summary>
    public bool IsWaiting(int inWave) => inWave > 0 && inWave <= BestWave && (!IsTaken(inWave) || (HasPass && !IsPremiumTaken(inWave)));

    /// <summary>First presents are taken in the order of the waves; those of the pass also later.</summary>
    public bool CanClaim(int inWave) => IsWaiting(inWave) && inWave <= Taken + 1;
}
