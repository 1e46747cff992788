using SkiaSharp;

namespace Fair.Engine;

/// <summary>Draws a stage without a window: for tests and tools that leave pictures.</summary>
public sealed class OffscreenView : IDisposable
{
    private readonly SKSurface surface;
    private readonly SpriteCache sprites;
    private readonly Viewport viewport;
    private readonly Painter painter;

    /// <param name="isBatching">Draws as a window with OpenGL does.</param>
    public OffscreenView(int inWidth = 1080, int inHeight = 1920, bool isBatching = false)
    {
        viewport = new Viewport(inWidth, inHeight);
        surface = SKSurface.Create(new SKImageInfo(inWidth, inHeight, SKColorType.Bgra8888, SKAlphaType.Premul));
        sprites = new SpriteCache { PixelScale = viewport.Scale };
        painter = new Painter(viewport.Matrix, sprites, isBatching);
    }

    /// <summary>Where pictures go that somebody shall look at: artifacts/pictures in the working copy.</summary>
    public static string PictureFolder { get; } = Path.Combine(Path.GetDirectoryName(ContentFiles.Folder)!, "artifacts", "pictures");

    /// <summary>Draws the stage as it stands and saves it as <paramref name="inName"/>.png.</summary>
    public static void Save(Stage inStage, string inName, int inWidth = 1080, int inHeight = 1920)
    {
        using var view = new OffscreenView(inWidth, inHeight);
        view.Draw(inStage);
        view.Save(inName);
    }

    public void Draw(Stage inStage)
    {
        inStage.Viewport = viewport;
        inStage.LayOut();
        Draw(inStage.Draw);
    }

    /// <summary>Draws anything that needs a painter, in the measures of the 1080 x 1920 screen.</summary>
    public void Draw(Action<Painter> inDraw)
    {
        painter.Begin(surface.Canvas, Viewport.Night);
        inDraw(painter);
        painter.Finish();
        sprites.EndFrame();
    }

    /// <summary>For whatever is put together from several pictures.</summary>
    public SKCanvas Canvas => surface.Canvas;

    public SKImage Picture() => surface.Snapshot();

    /// <summary>The pixels as they lie in memory, to compare pictures with each other.</summary>
    public byte[] Pixels()
    {
        using var pixels = surface.PeekPixels();
        return pixels.GetPixelSpan().ToArray();
    }

    public string Save(string inName)
    {
        string path = Path.Combine(PictureFolder, inName + ".png");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        using var file = File.Create(path);
        data.SaveTo(file);
        return path;
    }

    public void Dispose()
    {
        sprites.Dispose();
        surface.Dispose();
    }
}
