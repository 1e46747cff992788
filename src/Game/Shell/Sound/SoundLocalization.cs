/*
 * Gives the clip name that fits the player's language for each voice or piece of music. Each
 * property hands its candidates to Say, which reads the present language on every call, so a name
 * kept from before a language change may be the wrong one. AmbushVoices and DefeatVoices gather
 * such names and leave out the empty ones. ForThisPlayer collects the public properties by
 * reflection and builds a filter from them, which SoundControl.Renew passes on when the language
 * changes.
 */
namespace Fair.Game.Shell;

/// <summary>Voices and music that differ by the player's language. An empty name stays silent.</summary>
public static class SoundLocalization
{
    /// <summary>
    /// Endings that mark a clip as belonging to one language. "_glb" and "_global" are not among
    /// them, so shared clips pass the filter for everyone; a new language ending must be added here
    /// or its clips pass too.
    /// </summary>
    private static readonly string[] languages = ["_kr", "_en", "_jp", "_tw"];

    /// <summary>
    /// The arguments of Say stand in the order Korean, English, Japanese, Simplified Chinese,
    /// Traditional Chinese.
    /// </summary>
    public static string bgm_velkarun_outgame => Say("bgm_velkarun_outgame", "bgm_velkarun_outgame_en", "bgm_velkarun_outgame_jp", "bgm_velkarun_outgame_global", "bgm_velkarun_outgame_tw");
    /// <summary>
    /// Four languages share the "_kr" clip, so its ending alone cannot tell who may hear it.
    /// </summary>
    public static string outgame_event_run_bgsound =>
        Say("outgame_event_run_bgsound_kr", "outgame_event_run_bgsound_kr", "outgame_event_run_bgsound_kr", "outgame_event_run_bgsound_kr", "outgame_event_run_bgsound_tw");
    /// <summary>
    /// Only Traditional Chinese has this line; for the others the empty name makes PlaySFX play
    /// nothing, without a warning.
    /// </summary>
    public static string outgame_recruit_king_vox_big1 => Say("", "", "", "", "outgame_recruit_king_vox_big1_tw");
    public static string outgame_recruit_king_vox_big2 => Say("", "", "", "", "outgame_recruit_king_vox_big2_tw");
    public static string outgame_recruit_king_vox_normal1 => Say("", "", "", "", "outgame_recruit_king_vox_normal1_tw");
    public static string outgame_recruit_king_vox_normal2 => Say("", "", "", "", "outgame_recruit_king_vox_normal2_tw");
    public static string outgame_recruit_king_vox_normal3 => Say("", "", "", "", "outgame_recruit_king_vox_normal3_tw");
    public static string outgame_recruit_king_vox_normal4 => Say("", "", "", "", "outgame_recruit_king_vox_normal4_tw");
    /// <summary>
    /// One clip for all languages, so Say is not needed.
    /// </summary>
    public static string outgame_recruit_king_vox_again => "outgame_recruit_king_vox_again_glb";
    /// <summary>
    /// Both Chinese languages fall back to the shared "_glb" clip, here and in the next two.
    /// </summary>
    public static string outgame_recruit_king_vox_again_1 => Say("outgame_recruit_king_vox_again_1_kr", "outgame_recruit_king_vox_again_1_en",
        "outgame_recruit_king_vox_again_1_jp", "outgame_recruit_king_vox_again_glb", "outgame_recruit_king_vox_again_glb");
    public static string outgame_recruit_king_vox_again_2 => Say("outgame_recruit_king_vox_again_2_kr", "outgame_recruit_king_vox_again_2_en",
        "outgame_recruit_king_vox_again_2_jp", "outgame_recruit_king_vox_again_glb", "outgame_recruit_king_vox_again_glb");
    public static string outgame_recruit_king_vox_again_3 => Say("outgame_recruit_king_vox_again_3_kr", "outgame_recruit_king_vox_again_3_en",
        "outgame_recruit_king_vox_again_3_jp", "outgame_recruit_king_vox_again_glb", "outgame_recruit_king_vox_again_glb");
    /// <summary>
    /// The Korean name has no language ending, so the filter lets it pass for every player.
    /// </summary>
    public static string outgame_recruit_king_vox_pstv => Say("outgame_recruit_king_vox_pstv", "", "", "outgame_recruit_king_vox_pstv_en", "");
    /// <summary>
    /// Simplified Chinese borrows the English clip, and Traditional Chinese the one of
    /// outgame_recruit_king_vox_normal1.
    /// </summary>
    public static string outgame_recruit_king_vox_win =>
        Say("outgame_recruit_king_vox_win_kr", "outgame_recruit_king_vox_win_en", "outgame_recruit_king_vox_win_jp", "outgame_recruit_king_vox_win_en", "outgame_recruit_king_vox_normal1_tw");
    public static string outgame_recruit_king_vox_bigwin => Say("outgame_recruit_king_vox_bigwin_kr", "outgame_recruit_king_vox_bigwin_en",
        "outgame_recruit_king_vox_bigwin_jp", "outgame_recruit_king_vox_bigwin_en", "outgame_recruit_king_vox_normal1_tw");
    /// <summary>
    /// Korean is the only language with these four lines; for any other, DefeatVoices is empty.
    /// </summary>
    public static string ingame_ambush_golem_fail_vox_1 => Say("ingame_ambush_golem_fail_vox_1_kr", "", "", "", "");
    public static string ingame_ambush_golem_fail_vox_2 => Say("ingame_ambush_golem_fail_vox_2_kr", "", "", "", "");
    public static string ingame_ambush_golem_fail_vox_3 => Say("ingame_ambush_golem_fail_vox_3_kr", "", "", "", "");
    public static string ingame_ambush_golem_fail_vox_4 => Say("ingame_ambush_golem_fail_vox_4_kr", "", "", "", "");
    public static string ingame_roulette_vox_win1 => Say("ingame_roulette_vox_win_1_kr", "ingame_roulette_vox_win_1_en", "ingame_roulette_vox_win_1_jp", "", "ingame_roulette_vox_win1_tw");
    public static string ingame_roulette_vox_win2 => Say("ingame_roulette_vox_win_2_kr", "ingame_roulette_vox_win_2_en", "ingame_roulette_vox_win_2_jp", "", "ingame_roulette_vox_win2_tw");
    /// <summary>
    /// Traditional Chinese has no third clip here and repeats the second.
    /// </summary>
    public static string ingame_roulette_vox_win3 => Say("ingame_roulette_vox_win_3_kr", "ingame_roulette_vox_win_3_en", "ingame_roulette_vox_win_3_jp", "", "ingame_roulette_vox_win2_tw");
    /// <summary>
    /// Names are not built by one pattern: Korean has "bigwin1" where English has "bigwin_1". They
    /// are looked up as written, so evening out the spelling would lose the clip.
    /// </summary>
    public static string ingame_roulette_vox_bigwin1 =>
        Say("ingame_roulette_vox_bigwin1_kr", "ingame_roulette_vox_bigwin_1_en", "ingame_roulette_vox_bigwin_1_jp", "", "ingame_roulette_vox_bigwin1_tw");
    public static string ingame_roulette_vox_bigwin2 =>
        Say("ingame_roulette_vox_bigwin2_kr", "ingame_roulette_vox_bigwin_2_en", "ingame_roulette_vox_bigwin_2_jp", "", "ingame_roulette_vox_bigwin2_tw");
    public static string ingame_roulette_vox_superwin1 =>
        Say("ingame_roulette_vox_superwin1_kr", "ingame_roulette_vox_superwin_1_en", "ingame_roulette_vox_superwin_1_jp", "", "ingame_roulette_vox_superwin1_tw");
    public static string ingame_roulette_vox_superwin2 =>
        Say("ingame_roulette_vox_superwin2_kr", "ingame_roulette_vox_superwin_2_en", "ingame_roulette_vox_superwin_2_jp", "", "ingame_roulette_vox_superwin2_tw");
    /// <summary>
    /// Korean has five ambush lines, English, Japanese and Traditional Chinese the first three, and
    /// Simplified Chinese none, so AmbushVoices holds 5, 3 or 0 names.
    /// </summary>
    public static string ingame_ambush_golem_vol1 => Say("ingame_ambush_golem_vox_1_kr", "ingame_ambush_golem_vox_1_en", "ingame_ambush_golem_vox_1_jp", "", "ingame_ambush_golem_vox1_tw");
    public static string ingame_ambush_golem_vol2 => Say("ingame_ambush_golem_vox_2_kr", "ingame_ambush_golem_vox_2_en", "ingame_ambush_golem_vox_2_jp", "", "ingame_ambush_golem_vox2_tw");
    public static string ingame_ambush_golem_vol3 => Say("ingame_ambush_golem_vox_3_kr", "ingame_ambush_golem_vox_3_en", "ingame_ambush_golem_vox_3_jp", "", "ingame_ambush_golem_vox3_tw");
    public static string ingame_ambush_golem_vol4 => Say("ingame_ambush_golem_vox_4_kr", "", "", "", "");
    public static string ingame_ambush_golem_vol5 => Say("ingame_ambush_golem_vox_5_kr", "", "", "", "");
    public static string velkarun_title => Say("velkarun_title_kr", "velkarun_title_en", "velkarun_title_jp", "", "velkarun_title_tw");

    /// <summary>Tells the clips that this player may hear from the voices of other languages.</summary>
    public static Func<SoundClip, bool> ForThisPlayer()
    {
        // Every public property is read once, and OfType drops the two lists. A new clip name must
        // therefore be a public string property to be counted. The set is a snapshot for the
        // language of this moment, so another language needs another call.
        var mine = typeof(SoundLocalization).GetProperties().Select(static each => each.GetValue(null)).OfType<string>().ToHashSet();
        // For a Korean player "velkarun_title_kr" is in the set and passes, "velkarun_title_en" is
        // not and ends in "_en", so it fails, and "bgm_velkarun_ingame" passes for having no
        // language ending. Asking the set first lets an English player keep
        // "outgame_event_run_bgsound_kr".
        return clip => mine.Contains(clip.Name) || !languages.Any(clip.Name.EndsWith);
    }

    /// <summary>What golems say when they come to fight; only the lines that the language has.</summary>
    public static IReadOnlyList<string> AmbushVoices =>
        Spoken(ingame_ambush_golem_vol1, ingame_ambush_golem_vol2, ingame_ambush_golem_vol3, ingame_ambush_golem_vol4, ingame_ambush_golem_vol5);

    /// <summary>And when they have won.</summary>
    public static IReadOnlyList<string> DefeatVoices =>
        Spoken(ingame_ambush_golem_fail_vox_1, ingame_ambush_golem_fail_vox_2, ingame_ambush_golem_fail_vox_3, ingame_ambush_golem_fail_vox_4);

    /// <summary>
    /// Keeps the order of the lines. The result can be empty, so whoever picks a line from it must
    /// allow for none.
    /// </summary>
    private static string[] Spoken(params string[] inLines) => [.. inLines.Where(line => line.Length > 0)];

    /// <summary>
    /// Any language not named in the switch gets the Traditional Chinese entry.
    /// </summary>
    private static string Say(string inKo, string inEn, string inJa, string inZhCn, string inZhTw) => GameControl.LocalServer.LocalLanguage switch
    {
        LanguageCode.Ko => inKo,
        LanguageCode.En => inEn,
        LanguageCode.Ja => inJa,
        LanguageCode.Zh_Cn => inZhCn,
        _ => inZhTw,
    };
}
