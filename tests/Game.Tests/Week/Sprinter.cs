using Fair.Robots;

namespace Fair.Game.Tests.Week;

/// <summary>Fights the first waves as a beginner does, and then has won all up to a given one: a run that is over before anybody gets tired.</summary>
public sealed class Sprinter(int goal, int fights = 1) : Robot
{
    private readonly Beginner beginner = new();

    public override Task<SelectUpgradeData?> PickUpgrade(IReadOnlyList<SelectUpgradeData> inOffer, int inGrade) => beginner.PickUpgrade(inOffer, inGrade);

    protected override Task<BattleEffectInfo> Choose(IReadOnlyList<BattleEffectInfo> inOffer) => Task.FromResult(inOffer[0]);

    protected override async Task Prepare()
    {
        if (Battle.Wave.CurrentWave > fights)
        {
            while (Battle.Wave.CurrentWave < goal) Battle.Wave.ConfirmWave();
            Scene.ShowResult(isEnd: true, isClear: true);
            return;
        }
        while (CanSpin)
        {
            await Spin();
            while (Merge()) { }
        }
    }
}
