/*
 * Turns the paint, gradient and clip values of an SVG element into Skia objects. ReadItem asks for
 * the fill and stroke of a shape and for the clip of a group. Both can refer by url(#id) to
 * definitions, which TakeOutDefinitions must have gathered before. A reference that leads nowhere,
 * or to the wrong kind, ends the reading with the exception from Refuse.
 */
using System.Xml.Linq;
using SkiaSharp;

namespace Fair.Engine;

internal sealed partial class SvgReader
{
    private SKPath? Clip(XElement inElement)
    {
        if (inElement.Attribute("clip-path") is not { } clip) return null;
        var shapes = Definition(inElement, clip.Value, "clipPath").Elements().ToArray();
        return shapes.Length == 1 ? Outline(shapes[0], false) : throw Refuse(inElement, "its clip path needs exactly one shape");
    }

    private SKPaint? Paint(XElement inElement, string inValue, float inOpacity, SKPath inPath)
    {
        if (inValue == "none") return null;
        var paint = new SKPaint { IsAntialias = true };
        if (inValue.StartsWith("url(", StringComparison.Ordinal)) paint.Shader = Gradient(inElement, inValue, inPath);
        else paint.Color = Colour(inElement, inValue);
        // The alpha of a paint fades its shader too, so this serves gradients as well: a new paint
        // is opaque black, and an opacity of 0.5 brings its alpha to 128.
        if (inOpacity < 1) paint.Color = paint.Color.WithAlpha((byte)MathF.Round(paint.Color.Alpha * inOpacity));
        return paint;
    }

    /// <summary>Gradients are measured in fractions of the shape they fill.</summary>
    private SKShader Gradient(XElement inElement, string inValue, SKPath inPath)
    {
        // The ending "Gradient" fits both linearGradient and radialGradient; they part ways
        // further down.
        var gradient = Definition(inElement, inValue, "Gradient");
        var stops = gradient.Elements().ToArray();
        var colours = stops.Select(stop => Colour(stop, stop.Attribute("stop-color")?.Value ?? "#000")
            .WithAlpha((byte)MathF.Round(255 * Number(stop, "stop-opacity", 1)))).ToArray();
        float[] offsets = [.. stops.Select(stop => Number(stop, "offset", 0))];
        if (colours.Length < 2) throw Refuse(gradient, "a gradient needs two stops");
        var bounds = inPath.ComputeTightBounds();
        if (gradient.Name.LocalName == "radialGradient")
        {
            if (gradient.Attributes().Any(attribute => attribute.Name != "id")) throw Refuse(gradient, "a radial gradient lies in the middle of its shape");
            return Engine.Gradient.Outwards(bounds, colours, offsets);
        }
        if (gradient.Attributes().FirstOrDefault(attribute => attribute.Name.LocalName is not ("id" or "x1" or "y1" or "x2" or "y2")) is { } unknown)
            throw Refuse(gradient, $"\"{unknown.Name}\" on a gradient is not understood");
        var from = new SKPoint(Number(gradient, "x1", 0), Number(gradient, "y1", 0));
        var to = new SKPoint(Number(gradient, "x2", 1), Number(gradient, "y2", 0));
        // An upright gradient needs only a rectangle from y1 to y2. In a shape with top 10 and
        // height 100, 0.25 and 0.75 give 35 and 85.
        if (from.X == to.X && from.Y != to.Y)
            return Engine.Gradient.Down(new SKRect(bounds.Left, bounds.Top + from.Y * bounds.Height, bounds.Right, bounds.Top + to.Y * bounds.Height), colours, offsets);
        // Takes fractions to the measures of the shape: with left 10 and width 40, x = 0.5 lands
        // at 30.
        var toShape = new SKMatrix(bounds.Width, 0, bounds.Left, 0, bounds.Height, bounds.Top, 0, 0, 1);
        return SKShader.CreateLinearGradient(from, to, colours, offsets, SKShaderTileMode.Clamp, toShape);
    }

    /// <summary>
    /// Cuts off "url(#" and the last bracket, so url(#sky) looks for the id sky.
    /// </summary>
    private XElement Definition(XElement inElement, string inValue, string inKind) =>
        inValue.StartsWith("url(#", StringComparison.Ordinal) && inValue.EndsWith(')') && definitions.TryGetValue(inValue[5..^1], out var found)
        && found.Name.LocalName.EndsWith(inKind, StringComparison.Ordinal)
            ? found
            : throw Refuse(inElement, $"{inValue} is not defined");
}
