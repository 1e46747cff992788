/*
 * Shows the tutorial's words on a paper with the hare beside it. Say sets the text, shrinks it if
 * it is long, fits the paper's height to it and asks Free for a top that hides none of the
 * subjects. The order matters: the height depends on the final letter size, and the place on the
 * final height.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shell;

/// <summary>The judge hare explains. His paper lies at the nearest height where it covers nothing that it is about.</summary>
internal sealed class TutorialMessage : Overlay
{
    private const float WIDTH = 952, LEFT = 96, LOW = 190, HIGH = 226, HARE = 1.72f, EARS = 80, ROOM = 664, MARGIN = 44, EDGE = 4;

    /// <summary>
    /// Tops of the paper, indexed by the number of eMSGPosType, so their order must follow that
    /// enum.
    /// </summary>
    private static readonly float[] places = [230, 1160, 1432, 1690, 900];

    private readonly Panel paper = Panel.Paper(0);
    private readonly Label text = new("", Lettering.Sentence, fit: eTextFit.Wrap), next = new("", Lettering.Sentence.At(26).In(Colors.Brown), eTextAlign.Right);

    public TutorialMessage() : base(align: eAlign.Start)
    {
        (AlignX, AlignY, Width) = (eAlign.Start, eAlign.Start, WIDTH);
        Add(new Halo().At(-146, -130), paper, text, next.Anchored(eAlign.End, eAlign.End, -38, -20), new FigureStand("judge-hare", scale: HARE).Anchored(eAlign.Start, eAlign.End, -15, 18));
    }

    public Area Place => IsActive ? new Area(Position, new Vector2(WIDTH, Height ?? 0)) : default;

    /// <summary>A touch goes on now.</summary>
    public bool IsNextShown
    {
        set => next.Alpha = value ? 1 : 0;
    }

    /// <param name="hasNext">Any touch will go on, and a line says so.</param>
    public void Say(string inText, eMSGPosType inPlace, Area[] inSubjects, bool hasNext)
    {
        (next.Text, next.IsActive) = (Texts.CommonTapOn, hasNext);
        (text.Text, text.Width, text.Height) = (inText, null, null);
        text.Style = Lettering.Sentence.At(48).In(Colors.Ink);
        // Text higher than 190 - 44 = 146 at size 48 is set at 38 and measured again below.
        if (Measured() > LOW - MARGIN) text.Style = text.Style.At(38);
        // Measured text of 200 gives a low of 244, and 280 with the line to go on; short text
        // keeps 190 or 226.
        float low = MathF.Max(LOW, Measured() + MARGIN), height = hasNext ? low + HIGH - LOW : low;
        Height = height;
        paper.At(0, 0, WIDTH, height);
        text.At(236, 18, ROOM, low - 36);
        Position = new Vector2(LEFT, Free(inPlace, height, inSubjects));
        IsActive = true;
        // Completes a growth that is still running before the next one starts.
        this.StopTweens(isCompleting: true);
        this.ScaleFrom(0.9f, Motion.Normal, Ease.Back);
    }

    private float Measured() => text.Measure(new Vector2(ROOM, float.PositiveInfinity)).Y;

    private static float Free(eMSGPosType inPlace, float inHeight, Area[] inSubjects)
    {
        // No top may push the paper past the lower end of the stage: with a stage of 1920 and a
        // height of 280, 1690 becomes 1636.
        float[] tops = [.. places.Select(top => MathF.Min(top, Stage.Height - inHeight - EDGE))];
        float wanted = tops[(int)inPlace];
        // Tries the wanted top first, then the others by distance: from 1160 it goes to 900, 1432,
        // 1690 and 230 if none was lowered. If all are taken, the wanted one is used and covers
        // something.
        return tops.OrderBy(top => MathF.Abs(top - wanted)).FirstOrDefault(IsFree, wanted);

        // Tests two areas: the paper with 76 more to its left and 8 above and below, and the strip
        // of 280 by 80 above it for the hare's ears.
        bool IsFree(float inTop) =>
            !inSubjects.Any(subject => subject.Meets(new Area(LEFT - 76, inTop - 8, WIDTH + 76, inHeight + 16)) || subject.Meets(new Area(LEFT - 76, inTop - EARS, 280, EARS)));
    }

    private sealed class Halo : Widget
    {
        public Halo() => (Width, Height) = (400, 400);

        protected override void OnDraw(Painter inPainter) => new Light().DrawWith(inPainter);

        private sealed record Light() : Paint(new Vector2(400))
        {
            protected override void Draw(SKCanvas inCanvas) => inCanvas.Glow(Size / 2, 200, Colors.Glow.At(0.45f));
        }
    }
}
