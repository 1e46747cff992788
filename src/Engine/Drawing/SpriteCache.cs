using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Keeps vector drawings as pixels at the scales in which they are seen. New ones get an image of their own;
/// soon they move together onto shared pages. What nobody has seen for a while goes, and sooner when there is too much.
/// </summary>
/// <param name="isForNotes">
/// The frame is only noted down while it is drawn. So new sprites need their pixels no sooner than <see cref="PaintNew"/>, which has all cores
/// paint them together; and they stay on their own, because only a graphics card minds the change of image.
/// </param>
public sealed class SpriteCache(bool isForNotes = false) : IDisposable
{
    private const int SWEEP_EVERY = 120;
    private const int KEPT_UNSEEN = 10_800;

    /// <summary>Fifty megabytes. What is on show is kept even beyond.</summary>
    private const double MOST_PIXELS = 12e6;

    private const double GONE_AT_ONCE = 1e6;

    /// <summary>A few images of their own do no harm.</summary>
    private const int FEW = 12;

    /// <summary>Ten frames for two hundred new sprites, and longer the fewer they are.</summary>
    private const int PATIENCE = 2000;

    /// <summary>Backgrounds and large panels stay on their own.</summary>
    private const int LARGEST_ON_PAGE = 640;

    private readonly Dictionary<(object Key, int Scale), Sprite> sprites = [];
    private readonly Dictionary<object, Sprite> snapshots = [];
    private readonly NewSprites news = new();
    private int frame, lastGathered;
    private int alone;
    private double pixels;

    /// <summary>Pixels for one unit of the screen of 1080 x 1920. Changing it makes all pictures anew.</summary>
    public float PixelScale
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Clear();
        }
    } = 1;

    /// <summary>Painting is dear here: what hardly moves need not be painted in each frame.</summary>
    internal bool IsThrifty => isForNotes;

    internal ToneFilters Filters { get; } = new();

    public void Clear()
    {
        news.Paint();
        foreach (var sprite in sprites.Values.Concat(snapshots.Values)) sprite.Leave();
        sprites.Clear();
        snapshots.Clear();
        pixels = 0;
    }

    public void Dispose() => Clear();

    /// <summary>Before a frame that was noted down is painted.</summary>
    public void PaintNew() => news.Paint();

    /// <summary>Between two frames: tidies up, when there is something to tidy.</summary>
    public void EndFrame()
    {
        if (pixels > MOST_PIXELS) MakeRoom();
        else if (frame % SWEEP_EVERY == 0) Sweep(KEPT_UNSEEN);
        foreach (var (owner, snapshot) in snapshots)
        {
            if (snapshot.Seen == frame) continue;
            snapshot.Leave();
            snapshots.Remove(owner);
        }
        frame++;
        if (!isForNotes && alone > FEW && alone * (frame - lastGathered) > PATIENCE) Gather();
    }

    /// <param name="inKey">What is drawn; equal keys are taken for equal pictures.</param>
    /// <param name="inBounds">The room the drawing needs, in its own measures.</param>
    /// <param name="inScale">Units of the screen for one of the drawing.</param>
    internal Sprite Get(object inKey, SKRect inBounds, float inScale, Action<SKCanvas> inDraw)
    {
        if (Find(inKey, inScale) is { } known) return known;
        var sprite = news.Add(inBounds, inScale * PixelScale, inDraw);
        sprite.Key = (inKey, StepsOf(inScale));
        sprites[sprite.Key] = sprite;
        if (!isForNotes) news.Paint();
        pixels += sprite.Pixels;
        if (IsForPage(sprite)) alone++;
        return Use(sprite);
    }

    internal Sprite? Find(object inKey, float inScale) => sprites.TryGetValue((inKey, StepsOf(inScale)), out var sprite) ? Use(sprite) : null;

    /// <summary>It goes as soon as it is not shown in a frame.</summary>
    internal Sprite? GetSnapshot(object inOwner) => snapshots.TryGetValue(inOwner, out var sprite) ? Use(sprite) : null;

    /// <summary>Takes the place of the one before.</summary>
    /// <param name="inRoom">In pixels of the screen.</param>
    internal Sprite TakeSnapshot(object inOwner, SKRect inRoom, Action<SKCanvas> inDraw) => KeepSnapshot(inOwner, news.Add(inRoom, 1, inDraw));

    internal Sprite KeepSnapshot(object inOwner, Sprite inSprite)
    {
        if (snapshots.TryGetValue(inOwner, out var old)) old.Leave();
        snapshots[inOwner] = inSprite;
        return Use(inSprite);
    }

    /// <summary>
    /// What was not seen for the longest time goes first: the player soon comes back to where he has just been.
    /// To give back much memory takes its time, so it goes little by little, and faster the more there is.
    /// </summary>
    private void MakeRoom()
    {
        double enough = Math.Max(MOST_PIXELS, pixels - Math.Max(GONE_AT_ONCE, (pixels - MOST_PIXELS) / 2));
        foreach (var sprite in sprites.Values.Where(one => one.Seen < frame).OrderBy(static one => one.Seen).ToList())
        {
            if (pixels <= enough) return;
            Drop(sprite);
        }
    }

    private void Sweep(int inKeptUnseen)
    {
        foreach (var sprite in sprites.Values)
            if (frame - sprite.Seen > inKeptUnseen) Drop(sprite);
    }

    private void Drop(Sprite inSprite)
    {
        pixels -= inSprite.Pixels;
        inSprite.Leave();
        sprites.Remove(inSprite.Key);
    }

    private Sprite Use(Sprite inSprite)
    {
        news.Use(inSprite);
        inSprite.Seen = frame;
        return inSprite;
    }

    private static int StepsOf(float inScale) => (int)MathF.Round(inScale * 1024);

    private static bool IsForPage(Sprite inSprite) => Math.Max(inSprite.Source.Width, inSprite.Source.Height) <= LARGEST_ON_PAGE;

    private void Gather()
    {
        (lastGathered, alone) = (frame, 0);
        SpritePage.Pack([.. sprites.Values.Where(static sprite => IsForPage(sprite) && (sprite.Page == null || sprite.Page.IsSparse))]);
    }
}
