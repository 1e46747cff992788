/*
 * Checks the odds as the player reads them: the numbers written as percentages, then the popups
 * that list artifacts and units.
 */
namespace Fair.Game.Tests.Shop;

public sealed class OddsTests
{
    /// <summary>
    /// 125 of 10,000 is 1.25%, and a total of 0 gives 0.00% instead of a division by zero.
    /// </summary>
    [Theory]
    [InlineData(125, 10_000, "1.25%")]
    [InlineData(1, 3, "33.33%")]
    [InlineData(5, 0, "0.00%")]
    public void TheShareOfATierIsToldWithTwoDigits(int inWeight, int inTotal, string inText) =>
        Assert.Equal(inText, RecruitPercentageItemView.Percent(inWeight, inTotal));

    /// <summary>
    /// The chance of a grade is split evenly among its members: 30% for 3 of them is 10% for one.
    /// </summary>
    [Theory]
    [InlineData(3_000, 10_000, 3, "10.0000%")]
    [InlineData(1, 3, 2, "16.6650%")] // the grade is rounded, not the single one
    [InlineData(1, 0, 1, "0.0000%")]
    public void ThoseOfAGradeShareItsChance(int inWeight, int inTotal, int inCount, string inText) =>
        Assert.Equal(inText, ProbabilitySlot.Write(PercentagePopUp.ChanceOfOne(inWeight, inTotal, inCount)));

    [Fact]
    public void TheListOfUnitsIsFreeOfArtifactsSeenBefore()
    {
        using var stall = new Stall();
        Stall.Scene.ShowOver(new ShowEachChance(IsOfArtifacts: true)).Forget();
        stall.Player.WaitFor(Texts.Of("artifact_name_101"));
        Assert.False(stall.Player.Sees(Texts.Grade(5)));
        stall.Player.Press("Close");
        stall.Player.Watch(1);
        // The artifacts were shown first, so whatever they left behind would turn up in this
        // second popup.
        Stall.Scene.ShowOver(new ShowRecruitOdds()).Forget();
        stall.Player.Watch(1);
        stall.Player.Press(Texts.CommonDetails);
        stall.Player.WaitFor(Texts.Of("unit_name_101005"));
        Assert.False(stall.Player.Sees(Texts.Of("artifact_name_101")));
    }
}
