namespace Fair.Engine;

/// <summary>Widgets below each other.</summary>
public class Column(float gap = 0, Sides padding = default, Align align = Align.Centre, Align pack = Align.Start)
    : Line(isDown: true, gap, padding, align, pack);
