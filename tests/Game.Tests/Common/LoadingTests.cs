using Fair.Game.Common;
using Fair.Tables;

namespace Fair.Game.Tests;

public sealed class LoadingTests
{
    private static readonly TextStyle plain = new(30, SkiaSharp.SKColors.White);

    private readonly Stage stage = new();

    [Fact]
    public void TheSheetsLoad()
    {
        var result = TableLoader.Load();
        Assert.True(result, result.ErrorMessage);
        Assert.NotEmpty(TableLoader.Table.UnitInfo.GetUsableUnits());
        Assert.False(TableLoader.Table.ArtifactInfo.TryGetUsableData(-1, out _));
    }

    [Fact]
    public void LabelsFollowTheLanguageShownOrHidden()
    {
        LocalizationManager.Load();
        NLocalization.ChangeLanguage("ko");
        var shown = new LocalizationText("title_ui_008", plain);
        var hidden = new LocalizationText("title_ui_008", plain) { IsActive = false };
        var own = new LocalizationText("title_ui_008", plain);
        own.SetSelectLanguageText("title_ui_008", LanguageCode.Ja);
        stage.Root.Add(shown, hidden, own);
        NLocalization.ChangeLanguage("en");
        hidden.IsActive = true;
        string english = NLocalization.GetLanguageString("title_ui_008", "en");
        Assert.NotEqual("title_ui_008", english);
        Assert.Equal((english, english, NLocalization.GetLanguageString("title_ui_008", "ja")), (shown.Text, hidden.Text, own.Text));
        Assert.Equal(eTextLanguage.English, Fonts.Language);
        own.SetText("no_such_text");
        Assert.Equal("no_such_text", own.Text);
    }
}
