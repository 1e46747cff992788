/*
 * Runs the effects of the battle's template table and checks that they sound, end and leave the
 * fight's outcome alone. One test launches or places them in turn and gathers unknown sounds and
 * log messages. Another holds a timed effect through a pause. The last plays the same seeded fight
 * with and without a viewer or visible effects, and compares the results.
 */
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
        ours.ChangeState(StunState.Instance, 1000);
        theirs.ChangeState(StunState.Instance, 1000);
        var hit = new UnitDamageData(true);
        hit.Ready(ours, true);
        // No damage, so both units outlive the whole table.
        hit.SetDamage(0, 1, 1);
        List<string> unknown = [], told = [];
        skirmish.Arena.Scene.SoundPlayed += sound =>
        {
            if (SoundLibrary.Shared.Find(sound) == null) unknown.Add(sound);
        };
        // The sink is shared by the whole program, so the old one is put back in the finally block
        // even when an assertion fails. Otherwise later messages would go on into this list.
        var sink = Log.Sink;
        Log.Sink = told.Add;
        try
        {
            var battle = skirmish.Battle;
            UnplacedEffects.AddTo(battle.Templates);
            foreach (string name in battle.Templates.Names.Where(name => !name.StartsWith("Unit_", StringComparison.Ordinal) && !name.StartsWith("Fx_", StringComparison.Ordinal)))
            {
                if (name.StartsWith("projectile", StringComparison.Ordinal))
                {
                    battle.Launch(name, ours.WorldPosition, hit, theirs);
                }
                else
                {
                    var effect = battle.Spawn<FieldEffectBase>(name, theirs.WorldPosition)!;
                    // Init comes before SetField, and an area that hits also needs the damage it
                    // is to deal.
                    effect.Init();
                    if (effect is FieldEffectHitBase area) area.SetField(1, hit);
                    else effect.SetField(1);
                }
                skirmish.Run(0.1);
            }
            // Effects overlap because each gets only 0.1 seconds before the next. These three
            // seconds let the last ones finish, and only the effect of item 2017 may remain.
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

    [Fact]
    public void WhatRidesOnAUnitWaitsWhileTheFightDoesAndThenGoesBackToThePool()
    {
        var skirmish = new Skirmish();
        var battle = skirmish.Battle;
        battle.Templates.Add("rider", static () => new UnitEffectBuffCoaking());
        skirmish.Begin();
        var rider = battle.Spawn<UnitEffectBuffCoaking>("rider", default)!;
        rider.SetDurationSec(0.5f);
        // The effect lasts 0.5 seconds but survives one paused second. After that 0.6 running
        // seconds are enough to end it, so paused time is not counted.
        battle.BattlePause(true);
        skirmish.Run(1);
        Assert.True(rider.IsActive);
        battle.BattlePause(false);
        skirmish.Run(0.6);
        Assert.False(rider.IsActive);
    }

    /// <summary>Whether somebody watches, with effects or without, changes nothing in the fight.</summary>
    [Fact]
    public void TheSameSeedGivesTheSameFightWhoeverWatches()
    {
        var unseen = Fight(isWatched: false, isShown: true);
        Assert.Equal(unseen, Fight(isWatched: true, isShown: true));
        Assert.Equal(unseen, Fight(isWatched: false, isShown: false));
    }

    private static (int Ours, int Theirs, long Next) Fight(bool isWatched, bool isShown)
    {
        var skirmish = new Skirmish(5);
        skirmish.Arena.Scene.SettingVFX = isShown;
        var (ours, theirs) = (skirmish.AddOurs(), skirmish.AddTheirs(2));
        skirmish.Begin();
        using var view = new OffscreenView(270, 480);
        foreach (string name in (string[])["projectile_102001", "projectile_103001", "projectile_bomb_1", "projectile_105209_1", "projectile_203001"])
        {
            // The packet is filled afresh for each launch, so nothing is carried over from the
            // last one.
            ours.Packet.Init();
            ours.Packet.Ready(ours, false);
            ours.Packet.SetUnitDamage(1);
            skirmish.Battle.Launch(name, ours.WorldPosition, ours.Packet, theirs);
            for (int i = 0; i < 8; i++)
            {
                skirmish.Run(0.1);
                if (isWatched) view.Draw(skirmish.Stage);
            }
        }
        // The next random number is compared too. One extra draw made by an effect or the view
        // would shift it, even if both healths happened to agree.
        return (ours.StatData.CurrentHp, theirs.StatData.CurrentHp, skirmish.Battle.Well512.Next(0, 1_000_000));
    }
}
