using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Gathers sprites of one page and draws them together: a crowd is hundreds of small pictures, and each costs more to tell than to paint.
/// </summary>
internal sealed class SpriteBatch
{
    private readonly Mesh mesh = new(2048);
    private readonly SKPaint paint = new();
    private SpritePage? page;

    public bool IsEmpty => mesh.Corners == 0;

    /// <summary>False when it lies on another page than what is gathered: then that is to be drawn first.</summary>
    public bool TryAdd(SpritePage inPage, SKRect inSource, SKRect inTo, Matrix3x2 inMatrix, SKColor inColor)
    {
        if (!IsEmpty && (page != inPage || !mesh.HasRoomFor(4))) return false;
        page = inPage;
        int first = Add(inTo.Left, inTo.Top, inSource.Left, inSource.Top);
        Add(inTo.Right, inTo.Top, inSource.Right, inSource.Top);
        Add(inTo.Left, inTo.Bottom, inSource.Left, inSource.Bottom);
        Add(inTo.Right, inTo.Bottom, inSource.Right, inSource.Bottom);
        mesh.AddTriangle(first, first + 1, first + 2);
        mesh.AddTriangle(first + 1, first + 3, first + 2);
        return true;

        int Add(float inX, float inY, float inSourceX, float inSourceY) =>
            mesh.AddCorner(Vector2.Transform(new Vector2(inX, inY), inMatrix), inColor, new Vector2(inSourceX, inSourceY));
    }

    /// <summary>The canvas must count in pixels.</summary>
    public void Draw(SKCanvas inCanvas)
    {
        paint.Shader = page!.Shader;
        mesh.Draw(inCanvas, paint);
    }
}
