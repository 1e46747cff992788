/*
 * Checks the smaller services around the game: countdown texts, the stored language, the reading
 * of settings and the app events. They need the loaded tables and texts but no scene, so the
 * constructor calls TestScene.Start and the tests talk to GameControl directly. The event test
 * replaces both outputs of AppLogManager with one list, so that content, order and number can be
 * compared.
 */
using System.Text.Json;

namespace Fair.Game.Tests.Shell;

public sealed class SettingsTests
{
    /// <summary>
    /// xUnit makes a new instance for each case, so each begins with a fresh start.
    /// </summary>
    public SettingsTests() => TestScene.Start();

    /// <summary>
    /// 90061 seconds are 1 day, 1 hour, 1 minute and 1 second. Normally the two largest units are
    /// named, 1 and 1; as a total the days go into the hours, giving 25, 1 and 1. Fractions are cut
    /// off, so 3599.9 is 59 and 59, and a negative time counts as zero.
    /// </summary>
    [Theory]
    [InlineData(90061, false, "timer_ui_002", 1, 1)]
    [InlineData(3599.9, false, "timer_ui_004", 59, 59)]
    [InlineData(3600, false, "timer_ui_003", 1, 0)]
    [InlineData(90061, true, "timer_ui_001", 25, 1, 1)]
    [InlineData(61, true, "timer_ui_004", 1, 1)]
    [InlineData(-30, false, "timer_ui_004", 0, 0)]
    public void CountdownsNameTheirLargestUnits(double inSeconds, bool isTotal, string inText, params int[] inNumbers) =>
        Assert.Equal(Texts.Of(inText, [.. inNumbers.Cast<object>()]), GameControl.CloudTime.GetLeftTimeString(inSeconds, isTotal));

    /// <summary>
    /// A kept value may be a name, the older spelling "Kr" or a number. "77" can be read as a
    /// number but names no language, so it ends as English like an unknown word.
    /// </summary>
    [Theory]
    [InlineData("Ko", LanguageCode.Ko)]
    [InlineData("Kr", LanguageCode.Ko)]
    [InlineData("Zh_Tw", LanguageCode.Zh_Tw)]
    [InlineData("4", LanguageCode.Zh_Cn)]
    [InlineData("77", LanguageCode.En)]
    [InlineData("klingon", LanguageCode.En)]
    public void AKeptLanguageThatTheGameDoesNotSpeakIsEnglish(string inKept, LanguageCode inLanguage)
    {
        SPlayerPrefs.SetString("LANGUAGE", inKept);
        Assert.Equal(inLanguage, GameControl.LocalServer.LocalLanguage);
        SPlayerPrefs.DeleteKey("LANGUAGE");
    }

    /// <summary>
    /// The cases are an object without its values, no object at all and a text that breaks off.
    /// ThrowsAny also accepts types derived from JsonException.
    /// </summary>
    [Theory]
    [InlineData("{}")]
    [InlineData("null")]
    [InlineData("{\"maxStamina\": 30")]
    public void SettingsWithHolesAreNoSettings(string inFile) => Assert.ThrowsAny<JsonException>(() => GameSettings.Read(inFile));

    [Fact]
    public void EventsTellOnceABattleAndNeverReplaceHowThePlayerStands()
    {
        // Without a role the public parameters add nothing, so the exact texts below hold.
        Game.Online.Store.Instance.role = null;
        var told = new List<string>();
        var log = GameControl.AppLog;
        (AppLogManager.Backend, AppLogManager.Platform) = ((name, data) => told.Add($"{name} {JsonSerializer.Serialize(data)}"),
            (name, data) => told.Add($"p {name} {JsonSerializer.Serialize(data)}"));
        AppLogManager.PublicParams = PlayerAtAGlance.GetPublicParams;
        log.ResetOnceEvent();
        log.SendCustomAppEventOnceInBattle("once", new Dictionary<string, object> { ["stage"] = "3" });
        // Not sent, although the data differ: within a battle the name alone decides. The
        // impression with an empty placement below is dropped too.
        log.SendCustomAppEventOnceInBattle("once", new Dictionary<string, object> { ["stage"] = "4" });
        log.SendAppEventShopImpression("", ["a"]);
        log.SendAppEventShopImpression("lobby_shop", ["a", "b"]);
        log.SendAppEventTutorial(0, 1203);
        log.SendAppEventBattleResult(7, new Protocol.GDStaminaLevel { todayBoostCount = 2 }, new { wave = 5 });
        log.SendCustomAppEvent("custom", new Dictionary<string, object> { ["x"] = "1" });
        Assert.Equal("once {\"stage\":\"3\"}", told[0]);
        Assert.Equal("shop_imp {\"placement\":\"lobby_shop\",\"shop_list\":\"[\\u0022a\\u0022,\\u0022b\\u0022]\"}", told[1]);
        // The tutorial event goes to both outputs, and the platform gets a further one with the id
        // split up: 1203 becomes step 12 and id 3.
        Assert.Equal(["funnel_insight {\"type\":\"0\",\"id\":\"1203\"}", "p funnel_insight {\"type\":\"0\",\"id\":\"1203\"}", "p c_guide_completed {\"guide_step\":\"12\",\"id\":\"3\"}"], told[2..5]);
        Assert.Contains("todayBoostCount", told[5]);
        Assert.Equal("p custom {\"x\":\"1\"}", told[6]);

        Game.Online.Store.Instance.role = new Protocol.GDRole { asset = { gold = 900 } };
        // The caller passes a tmp_gold of 1, but the 900 of the role must win, while y is kept.
        log.SendCustomAppEvent("custom", new Dictionary<string, object> { ["tmp_gold"] = 1, ["y"] = "2" });
        Game.Online.Store.Instance.role = null;
        Assert.Contains("\"tmp_gold\":900", told[7]);
        Assert.Contains("\"y\":\"2\"", told[7]);

        AppLogManager.PublicParams = static () => throw new InvalidOperationException("nobody plays");
        log.SendCustomAppEvent("custom", new Dictionary<string, object>());
        // Eight are told up to told[7], so the event whose public parameters throw is dropped, and
        // the exception does not reach the caller.
        Assert.Equal(8, told.Count);
    }
}
