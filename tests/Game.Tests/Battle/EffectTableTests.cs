using Fair.Game.Battle.Effects;
using Fair.Game.Battle.Units;

namespace Fair.Game.Tests.Battle;

public sealed class EffectTableTests
{
    /// <summary>Each is launched or placed, hits, sounds and leaves: a name that leads nowhere would be told in the log or play no known sound.</summary>
    [Fact]
    public void EveryEffectFindsItsSoundsAndWhatFollowsItAndGoesBackToThePool()
    {
        var skirmish = new Skirmish();
        var (ours, theirs) = (skirmish.AddOurs(), skirmish.AddTheirs(2));
        skirmish.Begin();
        ours.ChangeState(UnitStates.Stun, 1000);
        theirs.ChangeState(UnitStates.Stun, 1000);
        var hit = new UnitDamageData(true);
        hit.Ready(ours, true);
        hit.SetDamage(0, 1, 1);
        List<string> unknown = [], told = [];
        skirmish.Arena.Scene.SoundPlayed += sound =>
        {
            if (SoundLibrary.Shared.Find(sound) == null) unknown.Add(sound);
        };
        var sink = Log.Sink;
        Log.Sink = told.Add;
        try
        {
            var battle = skirmish.Battle;
            foreach (string name in battle.Templates.Names.Where(name => !name.StartsWith("Unit_", StringComparison.Ordinal) && !name.StartsWith("Fx_", StringComparison.Ordinal)))
            {
                if (name.StartsWith("projectile", StringComparison.Ordinal))
                {
                    battle.Launch(name, ours.WorldPosition, hit, theirs);
                }
                else
                {
                    var effect = battle.Spawn<FieldEffectBase>(name, theirs.WorldPosition)!;
                    effect.Init();
                    if (effect is FieldEffectHitBase area) area.SetField(1, hit);
                    else effect.SetField(1);
                }
                skirmish.Run(0.1);
            }
            skirmish.Run(3);
            Assert.All(battle.EffectViewContainerTrans.Children, effect => Assert.IsType<FieldEffectEquip2017>(effect));
        }
        finally
        {
            Log.Sink = sink;
        }
        Assert.Empty(unknown);
        Assert.Empty(told);
    }
}
