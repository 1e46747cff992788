namespace Fair.Game.Battle.Control;

/// <summary>Golems that the player may face between two waves.</summary>
public interface IChallengeControl : IIngameControlBase
{
    /// <summary>Waves until the next one may be faced; it may be at 0 or below.</summary>
    int ChallengeWaveCooltime { get; }

    /// <summary>The highest step that may be chosen; 0 before the first.</summary>
    int CurChallengeLevel { get; }

    /// <summary>What the next one pays: 1 coins, 2 items, 3 cards.</summary>
    int CurChallengeTypeId { get; }

    /// <summary>The one that is on.</summary>
    ChallengeWaveInfo? CurrentChallengeWave { get; }

    IReadOnlyList<FixedChallengeRewardData> CurChallnegeRewards { get; }

    /// <summary>Those won in this run.</summary>
    IReadOnlySet<int> ClearChallengeIdSet { get; }

    void SetChallengeWave(ChallengeWaveInfo inSetData);

    /// <summary>Shows how it ended and pays a won one.</summary>
    Task CheckWaveReward(bool isWin);

    /// <summary>It is over.</summary>
    void ConfirmChallenge(bool isWin);
}
