/*
 * Checks that the game's tables load without an error and that texts and fonts both follow a
 * change of language.
 */
namespace Fair.Game.Tests;

public sealed class LoadingTests
{
    [Fact]
    public void TheSheetsLoad()
    {
        _ = new Stage();
        var result = TableLoader.Load();
        Assert.True(result, result.ErrorMessage);
        Assert.NotEmpty(TableLoader.Table.UnitInfo.GetUsableUnits());
        // An unknown id is answered with false and not with an exception.
        Assert.False(TableLoader.Table.ArtifactInfo.TryGetUsableData(-1, out _));
    }

    [Fact]
    public void TextsAndLettersFollowTheLanguage()
    {
        PlayerFolder.NewStage();
        LocalizationManager.Load();
        NLocalization.ChangeLanguage("ko");
        // Read before the language changes, since the same property gives the English text
        // afterwards.
        string korean = Texts.PressToStart;
        Assert.Equal(eTextLanguage.Korean, Fonts.Language);
        NLocalization.ChangeLanguage("en");
        Assert.NotEqual(korean, Texts.PressToStart);
        Assert.Equal(eTextLanguage.English, Fonts.Language);
    }
}
