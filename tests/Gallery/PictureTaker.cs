using Fair.Engine;

namespace Fair.Gallery;

/// <summary>Opens pages without a window, lets them live for a while and keeps a picture.</summary>
public static class PictureTaker
{
    private const double FRAME = 1 / 60d;

    public static string Take(Type inPage, eTextLanguage inLanguage, string? inFolder = null)
    {
        Fonts.Language = inLanguage;
        Words.Language = inLanguage;
        var stage = new Stage();
        var page = GalleryPage.Make(inPage);
        stage.ShowScene(() => page);
        for (double time = 0; time < page.PictureAt; time += FRAME) stage.Advance(FRAME);
        using var view = new OffscreenView();
        view.Draw(stage);
        string path = view.Save($"gallery/{inPage.Name}.{inLanguage}");
        if (inFolder == null) return path;
        Directory.CreateDirectory(inFolder);
        string copy = Path.Combine(inFolder, Path.GetFileName(path));
        File.Copy(path, copy, overwrite: true);
        return copy;
    }
}
