/*
 * Checks which of the game's languages a locale of the machine leads to, and that the real machine
 * gives usable answers.
 */
namespace Fair.Engine.Tests;

public sealed class DeviceTests
{
    /// <summary>
    /// Underscore and dash both part the locale, and the script Hans decides even where a region
    /// follows. A Chinese locale with nothing after the dash falls back to English, as do unknown
    /// and empty ones.
    /// </summary>
    [Theory]
    [InlineData("ko-KR", eTextLanguage.Korean)]
    [InlineData("ja", eTextLanguage.Japanese)]
    [InlineData("zh_CN", eTextLanguage.ChineseSimplified)]
    [InlineData("zh-Hans-HK", eTextLanguage.ChineseSimplified)]
    [InlineData("zh-TW", eTextLanguage.ChineseTraditional)]
    [InlineData("zh-", eTextLanguage.English)]
    [InlineData("de-AT", eTextLanguage.English)]
    [InlineData("", eTextLanguage.English)]
    public void TheMachinesLanguageIsOneTheGameSpeaks(string inLocale, eTextLanguage inExpected) =>
        Assert.Equal(inExpected, Device.LanguageOf(inLocale));

    [Fact]
    public void TheMachineAnswers()
    {
        Assert.True(Enum.IsDefined(Device.Language));
        Assert.Matches(@"^\d+\.\d+\.\d+$", Device.AppVersion);
    }
}
