using SkiaSharp;

namespace Fair.Engine;

/// <summary>What shapes inherit from the groups around them.</summary>
internal sealed record SvgStyle(
    string Fill = "#000",
    string Stroke = "none",
    float StrokeWidth = 1,
    float StrokeOpacity = 1,
    SKStrokeJoin Join = SKStrokeJoin.Miter,
    SKStrokeCap Cap = SKStrokeCap.Butt,
    bool IsEvenOdd = false);
