namespace Fair.Engine;

/// <summary>Widgets below each other.</summary>
public class Column(float gap = 0, Sides padding = default, eAlign align = eAlign.Center, eAlign pack = eAlign.Start)
    : Line(isDown: true, gap, padding, align, pack);
