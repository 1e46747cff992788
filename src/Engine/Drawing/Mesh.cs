using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Triangles gathered for one stroke. Skia takes arrays only as a whole, so they are handed over in the next larger of a few sizes.
/// </summary>
internal sealed class Mesh(int inMostCorners)
{
    private const int SIZES = 18;

    private readonly SKPoint[] places = new SKPoint[inMostCorners], textures = new SKPoint[inMostCorners];
    private readonly SKColor[] colors = new SKColor[inMostCorners];
    private readonly ushort[] triangles = new ushort[inMostCorners * 6];
    private readonly SKPoint[]?[] placesBySize = new SKPoint[SIZES][], texturesBySize = new SKPoint[SIZES][];
    private readonly SKColor[]?[] colorsBySize = new SKColor[SIZES][];
    private readonly ushort[]?[] trianglesBySize = new ushort[SIZES][];
    private int triangleEnds;

    public int Corners { get; private set; }

    public bool HasRoomFor(int inCorners) => Corners + inCorners <= inMostCorners;

    public int AddCorner(Vector2 inPlace, SKColor inColor, Vector2 inTexture = default)
    {
        (places[Corners], colors[Corners], textures[Corners]) = (inPlace.ToSkia(), inColor, inTexture.ToSkia());
        return Corners++;
    }

    public void AddTriangle(int inOne, int inOther, int inThird)
    {
        triangles[triangleEnds++] = (ushort)inOne;
        triangles[triangleEnds++] = (ushort)inOther;
        triangles[triangleEnds++] = (ushort)inThird;
    }

    /// <summary>Draws everything gathered, in the order in which it came, and begins anew.</summary>
    public void Draw(SKCanvas inCanvas, SKPaint inPaint)
    {
        var texture = inPaint.Shader == null ? null : Fit(texturesBySize, textures, Corners);
        using (var shape = SKVertices.CreateCopy(
            SKVertexMode.Triangles, Fit(placesBySize, places, Corners), texture, Fit(colorsBySize, colors, Corners), Fit(trianglesBySize, triangles, triangleEnds)))
        {
            inCanvas.DrawVertices(shape, SKBlendMode.Modulate, inPaint);
        }
        Corners = triangleEnds = 0;
    }

    /// <summary>The rest of the array stays nothing: triangles without size.</summary>
    private static T[] Fit<T>(T[]?[] inBySize, T[] inAll, int inCount)
    {
        int size = BitOperations.Log2((uint)(inCount + 2) / 3) + 1;
        var fitting = inBySize[size] ??= new T[3 << size];
        Array.Copy(inAll, fitting, inCount);
        Array.Clear(fitting, inCount, fitting.Length - inCount);
        return fitting;
    }
}
