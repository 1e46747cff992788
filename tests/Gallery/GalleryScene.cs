/*
 * Brings up the game's texts, tables and control in a fixed order and hands back a scene to work
 * in. LoadTexts also works alone, for a page that needs only the texts. The preferences it passes
 * on look at Words.Language at each call, so they follow a change of language without being told.
 */
namespace Fair.Gallery;

/// <summary>A scene without a game in it, that can open everything.</summary>
public sealed class GalleryScene() : SceneBase((eSceneType)8)
{
    /// <summary>Loads what the game has after its start, with texts that follow the gallery's language.</summary>
    public static GalleryScene Open()
    {
        SceneParts.Include(typeof(GalleryScene).Assembly);
        LoadTexts();
        // Init runs only once the tables are loaded, and if either fails the exception comes
        // before SetTable.
        if (!TableLoader.Load() || !GameControl.Init()) throw new InvalidOperationException("The content cannot be loaded.");
        GameControl.SetTable();
        ScenebaseSystem.Initialize();
        return new GalleryScene();
    }

    public static void LoadTexts() =>
        NLocalization.Init(LocalizationData.Load(ContentFiles.PathOf("texts"), new DiagnasticReporter()), new SpokenLanguage(), Log.Warning);

    [Task((eSceneTaskType)801)]
    private sealed class GalleryTask : TaskBase
    {
        public override void OnActivateTask() { }
    }

    private sealed class SpokenLanguage : ITextPreferences
    {
        /// <summary>
        /// Key and default are ignored; a language without a case of its own gets English.
        /// </summary>
        public string GetString(string inKey, string inDefault) => Words.Language switch
        {
            eTextLanguage.Korean => Languages.Korean,
            eTextLanguage.Japanese => Languages.Japanese,
            eTextLanguage.ChineseSimplified => Languages.ChineseSimplified,
            eTextLanguage.ChineseTraditional => Languages.ChineseTraditional,
            _ => Languages.English,
        };

        public void SetString(string inKey, string inValue) { }
    }
}
