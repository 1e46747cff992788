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

    /// <summary>Else what is gathered is to be drawn first.</summary>
    public bool HasRoomFor(SpritePage inPage) => IsEmpty || (page == inPage && mesh.HasRoomFor(4));

    public void Add(SpritePage inPage, SKRect inSource, SKRect inTo, Matrix3x2 inMatrix, SKColor inColor)
    {
        page = inPage;
        int first = Add(inTo.Left, inTo.Top, inSource.Left, inSource.Top);
        Add(inTo.Right, inTo.Top, inSource.Right, inSource.Top);
        Add(inTo.Left, inTo.Bottom, inSource.Left, inSource.Bottom);
        Add(inTo.Right, inTo.Bottom, inSource.Right, inSource.Bottom);
        mesh.AddTriangle(first, first + 1, first + 2);
        mesh.AddTriangle(first + 1, first + 3, first + 2);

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
