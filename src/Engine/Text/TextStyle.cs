using SkiaSharp;

namespace Fair.Engine;

/// <summary>How a text looks. The outline lies half inside the letters, so half of its width is seen.</summary>
/// <param name="Language">Whose shapes of shared characters it takes; those of the language on show without one.</param>
public sealed record TextStyle(
    float Size,
    SKColor Color,
    eTextFace Face = eTextFace.Display,
    SKColor? Outline = null,
    float OutlineWidth = 0,
    bool IsBold = true,
    eTextLanguage? Language = null);
