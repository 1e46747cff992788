using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>How texts are set, by what they are for.</summary>
public static class Lettering
{
    /// <summary>The main action, a big result.</summary>
    public static readonly TextStyle Loud = Outlined(88, 18);

    /// <summary>Ribbons, the second action.</summary>
    public static readonly TextStyle Title = Outlined(68, 14);

    /// <summary>Names, and values in focus.</summary>
    public static readonly TextStyle Name = Outlined(48, 10);

    /// <summary>Buttons, tabs, counters.</summary>
    public static readonly TextStyle Button = Outlined(36, 7);

    /// <summary>On small buttons and gauges.</summary>
    public static readonly TextStyle Small = Outlined(30, 6);

    /// <summary>Names below icons.</summary>
    public static readonly TextStyle Tiny = Outlined(26, 6);

    /// <summary>Values on plain ground.</summary>
    public static readonly TextStyle Number = new(48, Colors.White);

    public static readonly TextStyle Counter = new(30, Colors.White);

    public static readonly TextStyle Heading = new(36, Colors.GoldText);

    public static readonly TextStyle Sentence = new(30, Colors.White, eTextFace.Text);

    /// <summary>Captions, timers: the smallest that is allowed.</summary>
    public static readonly TextStyle Caption = new(26, Colors.Haze, eTextFace.Text);

    public static TextStyle In(this TextStyle inStyle, SKColor inColor) => inStyle with { Color = inColor };

    /// <summary>At another size, with its outline.</summary>
    public static TextStyle At(this TextStyle inStyle, float inSize) =>
        inStyle with { Size = inSize, OutlineWidth = inStyle.OutlineWidth > 0 ? MathF.Max(6, 0.2f * inSize) : 0 };

    public static TextStyle Plain(this TextStyle inStyle) => inStyle with { Outline = null, OutlineWidth = 0 };

    private static TextStyle Outlined(float inSize, float inWidth) => new(inSize, Colors.White, Outline: Colors.Ink, OutlineWidth: inWidth);
}
