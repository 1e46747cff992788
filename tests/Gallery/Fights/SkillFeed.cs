/*
 * Tell adds a line both to the list of its side and as a child widget; OnUpdate ages, fades and
 * stacks the lines and removes those whose time is up. List and children must agree, which is why
 * lines leave only through Remove.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Gallery.Fights;

/// <summary>Who uses a skill just now: ours at the left, the others at the right, the last one lowest.</summary>
public sealed class SkillFeed : Widget
{
    private const int MOST = 3;
    private const float SECONDS = 2.2f, FADING = 0.4f, STEP = 76;

    private readonly List<Line>[] sides = [[], []];

    public void Tell(string inFigure, string inSkill, bool isOurs)
    {
        var lines = sides[isOurs ? 0 : 1];
        // A full side drops its oldest line, which is first in the list.
        if (lines.Count == MOST) Remove(lines, lines[0]);
        var line = new Line(inFigure, inSkill, isOurs);
        lines.Add(line);
        Add(line);
    }

    protected override void OnUpdate()
    {
        foreach (var lines in sides)
        {
            // Goes backwards so that a removal does not shift lines still to be visited.
            for (int i = lines.Count - 1; i >= 0; i--)
            {
                var line = lines[i];
                line.Left -= Clock.UnscaledDelta;
                // Full until 0.4 s are left; at 0.2 s it is half.
                line.Alpha = Math.Clamp(line.Left / FADING, 0, 1);
                // Counted up from the lower edge: of three lines the oldest is at -228, the next
                // at -152, the newest at -76.
                line.Position = line.Position with { Y = (i - lines.Count) * STEP };
                if (line.Left <= 0) Remove(lines, line);
            }
        }
    }

    private static void Remove(List<Line> inLines, Line inLine)
    {
        inLines.Remove(inLine);
        inLine.Destroy();
    }

    private sealed class Line : Widget
    {
        private const float ROUND = 70;

        private static readonly SKColor others = Colors.Of(0xB0384E);

        private readonly PortraitPaint portrait;
        private readonly bool isOurs;

        public Line(string inFigure, string inSkill, bool isOurs)
        {
            this.isOurs = isOurs;
            portrait = new PortraitPaint(Pictures.Get("figures/" + inFigure), new Vector2(ROUND), ROUND / 2 - 5);
            this.Anchored(isOurs ? eAlign.Start : eAlign.End, eAlign.End).Sized(346, 68);
            Padding = isOurs ? new Sides(82, 0, 16, 0) : new Sides(16, 0, 82, 0);
            Add(new Label(Texts.Of(inSkill) + "!!", Lettering.Small).Anchored(isOurs ? eAlign.Start : eAlign.End, eAlign.Center));
        }

        public float Left { get; set; } = SECONDS;

        protected override void OnDraw(Painter inPainter)
        {
            new BoxPaint(Size, 34, isOurs ? Colors.Night.At(0.45f) : others.At(0.6f)).DrawWith(inPainter);
            inPainter.Push(Matrix3x2.CreateTranslation(isOurs ? 0 : Size.X - ROUND, -1), 1);
            new BoxPaint(new Vector2(ROUND), ROUND / 2, isOurs ? Colors.PlumLight : others, Colors.Ink, 4).DrawWith(inPainter);
            // Mirrors the portrait of the others within its own square: x becomes 70 - x. This
            // second push needs its own pop below.
            if (!isOurs) inPainter.Push(Matrix3x2.CreateScale(-1, 1) * Matrix3x2.CreateTranslation(ROUND, 0), 1);
            portrait.DrawWith(inPainter);
            if (!isOurs) inPainter.Pop();
            inPainter.Pop();
        }
    }
}
