namespace Fair.Robots;

/// <summary>Spins while there are coins, merges whatever shines, takes the first card, and fights.</summary>
public sealed class Beginner : Robot
{
    public override Task<SelectUpgradeData?> PickUpgrade(IReadOnlyList<SelectUpgradeData> inOffer, int inGrade) => Task.FromResult(inOffer.FirstOrDefault());

    protected override Task<BattleEffectInfo> Choose(IReadOnlyList<BattleEffectInfo> inOffer) => Task.FromResult(inOffer[0]);

    protected override async Task Prepare()
    {
        for (int spins = 0; CanSpin && spins < PATIENCE; spins++)
        {
            await Spin();
            while (Merge()) { }
        }
    }
}
