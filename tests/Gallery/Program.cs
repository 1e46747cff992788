using Fair.Engine;
using Fair.Gallery;

int pictures = Array.IndexOf(args, "--pictures");
if (pictures >= 0)
{
    string folder = pictures + 1 < args.Length ? args[pictures + 1] : OffscreenView.PictureFolder;
    foreach (var type in GalleryPage.Types)
        foreach (var language in (eTextLanguage[])[eTextLanguage.Korean, eTextLanguage.English])
            Console.WriteLine(PictureTaker.Take(type, language, folder));
    return 0;
}
return 0;
