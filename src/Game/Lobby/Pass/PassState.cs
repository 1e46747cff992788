namespace Fair.Game.Lobby;

/// <summary>What the pass says about its player.</summary>
/// <param name="Level">The one being climbed.</param>
/// <param name="Exp">Experience within it.</param>
public readonly record struct PassState(int Level, int Exp, bool IsUpgrade, int CommonTaken, int UpgradeTaken)
{
    public const int HIGHEST = 50;

    public static IReadOnlyDictionary<int, CommonBattlePassInfo> Steps => GameControl.LocalSheet.BattlePass.PassDataPerLevelDic;

    public static PassState Now
    {
        get
        {
            var part = ContentsPartSystem.Instance.BattlePass;
            var (level, exp) = GameControl.LocalSheet.BattlePass.GetBattlePassLevel(part.Data.UserBattlePassData.PassExp);
            return new PassState(level, exp, part.Data.UserBattlePassData.IsUpgrade, part.GetBiggestCommonRewardWaveIndex(), part.GetBiggestUpgradeRewardWaveIndex());
        }
    }

    /// <summary>Experience that this level takes.</summary>
    public int Needed => Steps.TryGetValue(Level, out var step) ? step.NeedsExp : 0;

    /// <summary>From 0 to 1.</summary>
    public float Progress => Needed > 0 ? Math.Clamp((float)Exp / Needed, 0, 1) : 1;

    /// <summary>Where the player goes on: the last level of which everything he may have was taken.</summary>
    public int Done => IsUpgrade ? Math.Min(CommonTaken, UpgradeTaken) : CommonTaken;

    public bool IsTaken(CommonBattlePassInfo inStep, bool isPremium) => inStep.Id <= (isPremium ? UpgradeTaken : CommonTaken);

    /// <summary>Reached, and not taken yet.</summary>
    public bool IsWaiting(CommonBattlePassInfo inStep, bool isPremium) => !IsTaken(inStep, isPremium) && Level >= inStep.Level && (IsUpgrade || !isPremium);

    /// <summary>Rewards are taken from the first level upwards, on each side by itself.</summary>
    public bool IsNext(CommonBattlePassInfo inStep, bool isPremium) => IsWaiting(inStep, isPremium) && inStep.Id == (isPremium ? UpgradeTaken : CommonTaken) + 1;
}
