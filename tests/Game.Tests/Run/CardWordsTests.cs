/*
 * Puts every upgrade card on the screen in each language and lets the labels tell whether their
 * text was cut.
 */
namespace Fair.Game.Tests.Run;

public sealed class CardWordsTests
{
    [Theory]
    [InlineData(Languages.Korean)]
    [InlineData(Languages.English)]
    [InlineData(Languages.Japanese)]
    [InlineData(Languages.ChineseSimplified)]
    [InlineData(Languages.ChineseTraditional)]
    public void EveryCardCanBeReadToItsEnd(string language)
    {
        var run = new HandRun();
        // The language must be set before the names and descriptions are made.
        NLocalization.ChangeLanguage(language);
        var cards = run.Battle.Table.BattleUpgradeInfo.Values
            .Select(static row => new FairCard(UpgradeTexts.Name(row), UpgradeTexts.Description(row), new Overlay(), row.Grade, default, "1/5")).ToArray();
        run.Scene.Add(new ScreenBox { new Overlay { cards } });
        // IsCut is read only after the cards had a moment on the stage.
        run.Wait(0.1);
        Assert.Empty(cards.SelectMany(static card => card.FindAll<Label>()).Where(static label => label.IsCut).Select(static label => label.Text));
    }
}
