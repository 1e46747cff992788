/*
 * Checks the pure arithmetic of rewards, artifact copies, stamina, the battle pass, the spin wheel
 * and subscriptions. The methods under test get all they need as arguments, the present time
 * included, so the cases need neither server nor clock. The rows sit mostly on the edges, where a
 * limit is just reached or just missed.
 */
using Fair.Tables;

namespace Fair.Rules.Tests;

public class RunTests
{
    /// <summary>
    /// The -1 pairs and the zeros stand for nothing to give: no row for them appears in the
    /// expected goods.
    /// </summary>
    private static readonly WaveInfoData wave = new()
    {
        FirstReward = (-1, -1), FirstPremiumReward = (-1, -1), ClearReward = [10, 200, 0], WaveRewardCoin = 0, BossLevel = 0, WaveInfoMonsterIds = [],
    };

    /// <summary>
    /// Stamina multiplies the clear reward: 3 turns 10 and 200 into 30 and 600. The video adds a
    /// second row of gold and leaves the first as it is.
    /// </summary>
    [Theory]
    [InlineData(3, true, false, "USER_EXP 30, GOLD 600, PASS_EXP 12")]
    [InlineData(1, false, true, "USER_EXP 10, GOLD 200, PASS_EXP 300, GOLD 200")]
    public void ARunPaysItsLastWave(int stamina, bool isNewPass, bool video, string goods) => Assert.Equal(goods,
        string.Join(", ", RunReward.Of(wave, 12, stamina, isNewPass, video).Select(row => $"{row.Asset} {row.Amount}")));

    /// <summary>
    /// Kept and tokens add up to the copies added. At level 1 there is room for 6: with 5 held and
    /// 3 added, 1 is kept and 2 become tokens. With 9 held nothing is taken away, and at level 3
    /// all turn into tokens.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 4, 4, 0)]
    [InlineData(1, 3, 2, 2, 0)]
    [InlineData(1, 5, 3, 1, 2)]
    [InlineData(3, 0, 3, 0, 3)]
    [InlineData(1, 9, 1, 0, 1)]
    public void CopiesThatNoLevelNeedsBecomeTokens(int level, int count, int added, int kept, int tokens) =>
        Assert.Equal((kept, tokens), ArtifactCopies.Share(level, count, 3, [1, 2, 3], added));

    /// <summary>
    /// 1500 seconds hold two full steps of 600, and the other 300 must stay on the account. Once
    /// stamina is full no time is saved up, and 35, above the limit of 30, is not cut down.
    /// </summary>
    [Theory]
    [InlineData(10, 1500, 12, 300)]
    [InlineData(29, 3000, 30, 0)]
    [InlineData(35, 3000, 35, 0)]
    [InlineData(10, 599, 10, 599)]
    public void StaminaGrowsUntilItIsFull(int stamina, long waited, int after, long left)
    {
        const long NOW = 100_000;
        long since = NOW - waited;
        Stamina.Grow(ref stamina, ref since, NOW, 600, 1, 30);
        Assert.Equal((after, left), (stamina, NOW - since));
    }

    /// <summary>
    /// A step is due once the needs of those before it are met, so the first is due at 0. With 250,
    /// steps 1, 2 and 3 are due, at 0, 100 and 200; the fourth waits for 300.
    /// </summary>
    [Theory]
    [InlineData(250, "", "1,2,3")]
    [InlineData(250, "1,2,3", "")]
    [InlineData(300, "1,2,3", "4")]
    [InlineData(0, "", "1")]
    [InlineData(9999, "1", "2,3,4,5")]
    public void ALevelOfThePassIsDueWhenAllBeforeItArePassed(int exp, string taken, string due)
    {
        var steps = Enumerable.Range(1, 5).Select(id => new CommonBattlePassInfo(new BattlePassInfo { Id = id, Level = id, NeedsExp = 100 }));
        int[] ids = [.. taken.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        Assert.Equal(due, string.Join(',', BattlePassRewards.Due(steps, exp, ids).Select(step => step.Id)));
    }

    /// <summary>
    /// Tiers are paid one after another: 260 covers 100 and 150 and leaves 10. In the second row
    /// tier 2 costs 150, so 120 covers nothing, and claiming up to tier 3 leaves the gauge
    /// untouched.
    /// </summary>
    [Theory]
    [InlineData(0, 260, "1,2", 2, 10)]
    [InlineData(1, 120, "", 3, 120)]
    public void ATierThatTheGaugeDoesNotCoverTakesNothing(int last, int gauge, string covered, int claimed, int left)
    {
        SpinWheelReward[] tiers = [new() { Id = 1, RequireValue = 100 }, new() { Id = 2, RequireValue = 150 }, new() { Id = 3, RequireValue = 300 }];
        Assert.Equal(covered, string.Join(',', SpinWheel.Covered(tiers, last, gauge).Select(tier => tier.Id)));
        Assert.Equal(left, SpinWheel.GaugeAfter(tiers, last, claimed, gauge));
    }

    /// <summary>
    /// One day runs to 15:30 tomorrow. Thirty days are counted from the midnight before the
    /// purchase, so the hours already gone that day are lost. Zero days give -1.
    /// </summary>
    [Theory]
    [InlineData(0, -1L)]
    [InlineData(1, 638356590000000000 + TimeSpan.TicksPerDay)]
    [InlineData(30, 638356032000000000 + 30 * TimeSpan.TicksPerDay)]
    public void ShortSubscriptionsEndToTheMinuteAndLongOnesAtMidnight(int days, long end) =>
        Assert.Equal(end, Subscription.EndOf(new DateTime(2023, 11, 15, 15, 30, 0), days));

    /// <summary>
    /// The calendar day counts, not 24 hours: one minute across midnight is enough. Zero days set
    /// no limit to the claims, while a card of 30 days still pays after 30 claims and stops after
    /// 31.
    /// </summary>
    [Theory]
    [InlineData("2024-03-01 23:59", "2024-03-02 00:00", 0, 1, true)]
    [InlineData("2024-03-01 00:01", "2024-03-01 23:59", 0, 1, false)]
    [InlineData("2024-03-01 00:01", "2024-03-09", 30, 30, true)]
    [InlineData("2024-03-01 00:01", "2024-03-09", 30, 31, false)]
    public void TheGoodsOfACardComeOnceADay(string last, string now, int days, int claims, bool can)
    {
        var culture = System.Globalization.CultureInfo.InvariantCulture;
        long[] taken = [.. Enumerable.Repeat(DateTime.Parse(last, culture).Ticks, claims)];
        Assert.Equal(can, Subscription.CanClaim(taken, days, DateTime.Parse(now, culture)));
    }
}
