using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// An animal or monster from content/figures, posed by its clips. Its feet stand at its place and it faces left;
/// on a field it stands in an <see cref="Upright"/>. Without a window it only keeps time.
/// </summary>
public sealed partial class Figure : Animated
{
    private const string SHADOW = "shadow";
    private const float FLASH_SECONDS = 0.07f, TILT_DEGREES = 6, TILT_SECONDS = 0.12f, FLINCH_REST = 0.3f;

    private static readonly Lazy<string[]> files =
        new(() => [.. Directory.EnumerateFiles(ContentFiles.PathOf("figures"), "*.svg").Select(path => Path.GetFileNameWithoutExtension(path)).Order()]);

    private readonly HashSet<string> hidden = [];
    private SvgDrawing? drawing;
    private float sinceFlinch = float.PositiveInfinity;

    public Figure(string inPicture) : base(inPicture) => Picture = inPicture;

    /// <summary>
    /// Its file, like "101005-bandit-raccoon", or the number alone.
    /// Another one changes its shape and its clips, as for a pup that becomes a wolf.
    /// </summary>
    public string Picture
    {
        get;
        set
        {
            string file = FileOf(value);
            if (field == file) return;
            field = file;
            drawing = null;
            Animator.Clips = ClipBook.For(file);
        }
    } = "";

    /// <summary>Covers it with a colour, by as much as the alpha says; all of it leaves the shape alone.</summary>
    public SKColor? Wash { get; set; }

    /// <summary>Multiplies its colours.</summary>
    public SKColor? Tint { get; set; }

    /// <summary>A bright rim, for a figure that can be touched or was chosen.</summary>
    public SKColor? Glow { get; set; }

    public bool IsShadowShown
    {
        get => !hidden.Contains(SHADOW);
        set => ShowPart(SHADOW, value);
    }

    private SvgDrawing Drawing => drawing ??= Pictures.Get("figures/" + Picture).Drawing;

    /// <summary>A figure at rest, by the name of its file or by the number alone.</summary>
    public static Picture AtRest(string inPicture) => Pictures.Get("figures/" + FileOf(inPicture));

    public void ShowPart(string inPart, bool isShown)
    {
        if (isShown) hidden.Remove(inPart);
        else hidden.Add(inPart);
    }

    /// <summary>Struck: white for a moment, and a tilt away from the blow. Under a hail of blows it keeps its colours in between.</summary>
    public void Flinch()
    {
        if (sinceFlinch >= FLINCH_REST) sinceFlinch = 0;
    }

    /// <summary>Where the pivot of a part is now, in the figure's measures: a muzzle, a hand. Its own middle when there is no such part.</summary>
    public Vector2 PlaceOf(string inPart)
    {
        if (Drawing.Find(inPart) is not { } part) return new Vector2(Drawing.Bounds.MidX, Drawing.Bounds.MidY);
        TakePose();
        return places[part.Index].Translation;
    }

    protected override void OnUpdate()
    {
        if (sinceFlinch < FLINCH_REST) sinceFlinch += Clock.Delta;
    }

    private Matrix3x2 WholeMatrix
    {
        get
        {
            var matrix = Animator.PoseOf("whole").Matrix;
            if (sinceFlinch >= TILT_SECONDS) return matrix;
            float tilt = TILT_DEGREES * (1 - sinceFlinch / TILT_SECONDS);
            return matrix * Matrix3x2.CreateRotation(tilt * (MathF.PI / 180));
        }
    }

    private static string FileOf(string inPicture) =>
        Array.Find(files.Value, file => file == inPicture || file.StartsWith(inPicture + "-", StringComparison.Ordinal)) ?? inPicture;
}
