using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Without a graphics card turned parts are dear. So whoever only breathes is painted anew when a part of him has come a pixel further,
/// and his pixels are shown until then.
/// </summary>
public sealed partial class Figure
{
    /// <summary>Pixels of the screen, and how many of them in a frame are still breath: whoever is faster would be painted aside for one frame only.</summary>
    private const float A_STEP = 1.5f, BREATH = 0.8f;

    private Looks looks;
    private (Matrix3x2 Place, float Alpha, Tone Tone)[] before = [];
    private int sinceBefore;
    private bool isKept;
    private Action<Painter>? painting;

    protected override void OnDraw(Painter inPainter)
    {
        TakePose();
        if (!inPainter.IsThrifty)
        {
            DrawNow(inPainter);
            return;
        }
        sinceBefore++;
        float way = WaySinceBefore(inPainter.Matrix);
        if (isKept && way <= A_STEP && inPainter.DrawSnapshot(this)) return;
        isKept = way <= BREATH * sinceBefore;
        RememberPose();
        if (isKept) inPainter.TakeSnapshot(this, RoomOnScreen(inPainter.Matrix), painting ??= DrawNow);
        else DrawNow(inPainter);
    }

    /// <summary>How many pixels the part has moved that has moved most; no end of them when he looks different in any other way.</summary>
    private float WaySinceBefore(Matrix3x2 inPlace)
    {
        var whole = Animator.PoseOf("whole");
        var now = new Looks(inPlace, Drawing, Glow, ToneNow(whole), whole.Alpha, hidden.Count);
        bool isSame = looks == now && Animator.Clip is not { PicturedParts.Length: > 0 };
        looks = now;
        if (!isSame) return float.PositiveInfinity;
        float most = 0;
        var layers = Drawing.Layers;
        for (int i = 0; i < layers.Count; i++)
        {
            var layer = layers[i];
            int part = layer.Part.Index;
            if (before[part].Alpha != poses[part].Alpha || before[part].Tone != poses[part].Tone) return float.PositiveInfinity;
            var change = places[part] - before[part].Place;
            var (left, top, right, bottom) = (layer.Bounds.Left, layer.Bounds.Top, layer.Bounds.Right, layer.Bounds.Bottom);
            foreach (var corner in (ReadOnlySpan<Vector2>)[new(left, top), new(right, top), new(left, bottom), new(right, bottom)])
                most = MathF.Max(most, Vector2.Transform(corner, change).LengthSquared());
        }
        return MathF.Sqrt(most) * inPlace.MeanScale();
    }

    private void RememberPose()
    {
        sinceBefore = 0;
        if (before.Length < places.Length) before = new (Matrix3x2, float, Tone)[places.Length];
        for (int i = 0; i < Drawing.Parts.Count; i++) before[i] = (places[i], poses[i].Alpha, poses[i].Tone);
    }

    private SKRect RoomOnScreen(Matrix3x2 inPlace)
    {
        var room = SKRect.Empty;
        var layers = Drawing.Layers;
        for (int i = 0; i < layers.Count; i++)
        {
            var bounds = (places[layers[i].Part.Index] * inPlace).ToSkia().MapRect(layers[i].Bounds);
            room = room.IsEmpty ? bounds : SKRect.Union(room, bounds);
        }
        float rim = 1 + (Glow == null ? 0 : GLOW_WIDTH * inPlace.MeanScale());
        room.Inflate(rim, rim);
        return room;
    }

    /// <summary>All that says how he is drawn, except where his parts are.</summary>
    private readonly record struct Looks(Matrix3x2 Place, SvgDrawing? Drawing, SKColor? Glow, Tone Tone, float Alpha, int Hidden);
}
