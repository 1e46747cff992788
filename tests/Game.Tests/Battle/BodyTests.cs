/*
 * Checks how a unit is drawn as against where it stands: the sideways shift in a crowd, turning
 * round, the glow and the speed of clips. Each test builds its own units in a fresh skirmish and
 * compares the battle's values with those of the drawn object.
 */
using System.Numerics;

namespace Fair.Game.Tests.Battle;

/// <summary>What is seen of a unit, and where.</summary>
public sealed class BodyTests
{
    private readonly Skirmish skirmish = new();

    [Fact]
    public void ThoseOnOneSpotAreSeenApartAndStandWhereTheyStood()
    {
        var crowd = Enumerable.Range(0, 6).Select(_ => skirmish.AddTheirs(2)).ToArray();
        skirmish.Begin();
        skirmish.Run(3);
        Assert.All(crowd, one => Assert.Equal(new Vector2(2, 0), one.WorldPosition));
        // WorldPosition stays at (2, 0) for all six; only Aside tells them apart, so it is added
        // to the place of the drawn object's parent.
        var seen = crowd.Select(one => one.unitGO.Parent!.WorldPosition + one.Aside).ToArray();
        for (int i = 0; i < seen.Length; i++)
            for (int other = 0; other < i; other++) Assert.True(Vector2.Distance(seen[i], seen[other]) > 0.6f, $"{seen[i]} hides {seen[other]}.");
        skirmish.Arena.EndWave();
        skirmish.Run(2);
        Assert.All(crowd, one => Assert.InRange(one.Aside.Length(), 0, 0.01f));
    }

    [Fact]
    public void WhoeverTurnsRoundIsSeenWhereItWas()
    {
        var unit = skirmish.AddOurs();
        skirmish.AddOurs();
        skirmish.Begin();
        skirmish.Run(1);
        // Without a shift to begin with, turning round could not move the picture and the test
        // would prove nothing.
        Assert.NotEqual(0, unit.Aside.X);
        float place = unit.unitGO.StageMatrix.Translation.X;
        unit.IsLookingRight = !unit.IsLookingRight;
        Assert.Equal(place, unit.unitGO.StageMatrix.Translation.X, 1e-3f);
    }

    [Fact]
    public void TheWeightiestReasonGivesTheColourOfAHighlight()
    {
        var unit = skirmish.AddOurs();
        unit.UpdateMaterial(true, MaterialType.Rage);
        var rage = unit.unitGO.Glow;
        unit.UpdateMaterial(true, MaterialType.MergeAble);
        // Rage keeps its colour though MergeAble came later. Once Rage is taken away the other
        // glow shows, and the start of a battle clears it.
        Assert.Equal(rage, unit.unitGO.Glow);
        unit.UpdateMaterial(false, MaterialType.Rage);
        Assert.NotEqual(rage, unit.unitGO.Glow);
        Assert.NotNull(unit.unitGO.Glow);
        skirmish.Begin();
        Assert.Null(unit.unitGO.Glow);
    }

    [Fact]
    public void AClipThatBeginsInAPausePlaysOnWithItsOwnSpeed()
    {
        var unit = skirmish.AddOurs();
        skirmish.Begin();
        unit.PauseSimulate(true);
        unit.StartNonBattleRun(1, 4);
        // The speed of 4 is kept during the pause and takes effect when it ends.
        Assert.Equal(0, unit.unitGO.Animator.Speed);
        unit.PauseSimulate(false);
        Assert.Equal(4, unit.unitGO.Animator.Speed);
    }
}
