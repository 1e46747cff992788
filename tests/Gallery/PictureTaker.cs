/*
 * Runs a page on a stage that is advanced by hand in fixed frames, and saves an image at each
 * moment the page asks for. Take returns the paths in that order; Keep draws and saves one image.
 */
namespace Fair.Gallery;

/// <summary>Opens pages without a window, lets them live for a while and keeps a picture.</summary>
public static class PictureTaker
{
    private const double FRAME = 1 / 60d;

    public static IReadOnlyList<string> Take(Type inPage, eTextLanguage inLanguage, string? inFolder = null, Stage? inStage = null)
    {
        // Both languages are set before the page is made, because pages choose their words in
        // their constructors.
        Fonts.Language = inLanguage;
        Words.Language = inLanguage;
        var stage = inStage ?? new Stage();
        var page = GalleryPage.Make(inPage);
        stage.ShowScene(() => page);
        var paths = new List<string>();
        // Moments are read on the stage's clock, which only moves forward, so they must be in
        // ascending order.
        foreach (float moment in page.PicturesAt)
        {
            while (stage.Clock.RealTime < moment) stage.Advance(FRAME);
            // The first picture has no number, the second ends in "-2".
            string number = paths.Count == 0 ? "" : $"-{paths.Count + 1}";
            paths.Add(Keep(stage, $"{inPage.Name}{number}.{inLanguage}", inFolder));
        }
        return paths;
    }

    private static string Keep(Stage inStage, string inName, string? inFolder)
    {
        using var view = new OffscreenView();
        view.Draw(inStage);
        string path = view.Save($"gallery/{inName}");
        if (inFolder == null) return path;
        Directory.CreateDirectory(inFolder);
        string copy = Path.Combine(inFolder, Path.GetFileName(path));
        File.Copy(path, copy, overwrite: true);
        return copy;
    }
}
