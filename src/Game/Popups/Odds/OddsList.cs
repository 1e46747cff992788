/*
 * A scrolling column of headings and lines, shared by the popups that show chances. They call
 * Clear, then add from top to bottom, as the order of the calls is the order on screen.
 */
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>Things with their pictures and the chance of each, as long as it takes.</summary>
public sealed class OddsList : ScrollView
{
    public const float CELL = 76;

    private readonly Column lines = new(gap: 10, align: eAlign.Fill, padding: new Sides(0, 0, 0, 24));

    public OddsList() => Add(lines);

    /// <summary>
    /// Empties the column but keeps it in place, and scrolls back to the top. It hides the
    /// inherited Clear, so a call through a ScrollView variable would not come here.
    /// </summary>
    public new void Clear()
    {
        lines.Clear();
        Offset = 0;
    }

    public void AddHeading(string inText, int inGrade, SKColor inColor) => lines.Add(
        new Panel(static size => new BoxPaint(size, 24, Colors.Ink)) { new Row(gap: 12) { new Image(Icons.Grade(inGrade), 44), new Label(inText, Lettering.Heading.In(inColor)) } }.Sized(888, 60));

    public void AddLine(RewardItem? inCell, string inName, float inPercent)
    {
        var line = new ListRow(null, isOnPaper: true, height: 92);
        if (inCell != null)
        {
            // The row is about the chance, so the amount the caller gave the cell is blanked.
            inCell.Amount = "";
            line.Add(inCell);
        }
        // The name takes the room that is left and the number has a fixed width, so the numbers
        // stand under one another.
        line.Add(new Label(inName, Lettering.Sentence.In(Colors.Brown), eTextAlign.Left).Growing(),
            new Label(ProbabilitySlot.Write(inPercent), Lettering.Button.Plain().In(Colors.Ink)) { Width = 210 });
        lines.Add(line);
    }
}
