namespace Fair.Engine;

/// <summary>Widgets side by side.</summary>
public class Row(float gap = 0, Sides padding = default, eAlign align = eAlign.Center, eAlign pack = eAlign.Center)
    : Line(isDown: false, gap, padding, align, pack);
