namespace Fair.Engine;

/// <summary>Widgets side by side.</summary>
public class Row(float gap = 0, Sides padding = default, Align align = Align.Centre, Align pack = Align.Centre)
    : Line(isDown: false, gap, padding, align, pack);
