/*
 * Checks what a battle shows the player: the shares of a health bar, the text for gained points,
 * and lights that fly to a place and then call back. The bar is tested alone, the rest by
 * advancing a skirmish or a stage in small steps.
 */
namespace Fair.Game.Tests.Battle;

public sealed class GaugeTests
{
    /// <summary>
    /// While the shield fits, health is current / most. With 100 of 100 and a shield of 30 the sum
    /// becomes the divisor: 100 / 130 and 1. A most of 0 gives two zeros instead of a division by
    /// zero.
    /// </summary>
    [Theory]
    [InlineData(50, 100, 0, 0.5f, 0f)]
    [InlineData(50, 100, 30, 0.5f, 0.8f)]
    [InlineData(100, 100, 30, 100 / 130f, 1f)]
    [InlineData(5, 0, 0, 0f, 0f)]
    public void AShieldThatDoesNotFitShrinksTheHealth(int current, int most, int shield, float health, float both)
    {
        var bar = UnitBattlePointBar.ForHp();
        bar.UpdateBar(current, most, shield);
        Assert.Equal((health, both), (bar.curAmount, bar.BonusAmount));
    }

    [Fact]
    public void WhoeverHasNoGaugeIsNotToldOfNoPoints()
    {
        var skirmish = new Skirmish();
        var unit = skirmish.AddOurs();
        skirmish.Begin();
        foreach (int points in (int[])[0, 5])
        {
            unit.ShowSpChargeText(points);
            skirmish.Run(0.1);
            Assert.Equal(points > 0 ? 1 : 0, skirmish.Battle.Texts.Count);
        }
    }

    [Fact]
    public void APauseBringsAnArrivingUnitThereAtOnce()
    {
        var skirmish = new Skirmish();
        int arrived = 0;
        skirmish.Battle.Spawn<SpawnEffectTail>("Fx_Spawn_Projectile_02", default)!.PlayEffect(new(1, 2), () => arrived++);
        skirmish.Run(0.1);
        Assert.Equal(0, arrived);
        skirmish.Battle.BattlePause(true);
        skirmish.Run(0.1);
        Assert.Equal(1, arrived);
        Assert.Empty(skirmish.Battle.EffectViewContainerTrans.Children);
    }

    [Fact]
    public void ALightOverTheScreenArrivesOnceAndGoesBackToItsPool()
    {
        var template = new NodeTemplate<SpawnUIEffectTail>("light", static () => new SpawnUIEffectTail(default));
        var stage = new Stage();
        stage.ShowScene(() => new Node());
        int arrived = 0;
        var light = template.SpawnObject(stage.Scene);
        light.PlayEffect(new(100, 1500), new(900, 500), () => arrived++);
        stage.Advance(0.1);
        Assert.Equal((0, true), (arrived, light.Y < 1000)); // it flies in an arc, upwards
        // One more second, past the arrival, would reveal a second call; afterwards the pool must
        // hand out the same object.
        for (int i = 0; i < 20; i++) stage.Advance(0.05);
        Assert.Equal((1, false), (arrived, light.IsActive));
        Assert.Same(light, template.SpawnObject(stage.Scene));
    }
}
