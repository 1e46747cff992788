using System.Numerics;
using Fair.Game.Look;

namespace Fair.Game.Shell;

/// <summary>The hare of the fair explains.</summary>
internal sealed class TutorialMessage : Overlay
{
    private const float WIDTH = 940, GAP = 40;

    private readonly Label text;
    private readonly Image next;

    public TutorialMessage()
    {
        Width = WIDTH;
        AlignX = AlignY = eAlign.Start;
        var paper = Panel.Paper(new Sides(230, 40, 60, 48)).Sized(WIDTH, 230);
        paper.Add(text = new Label("", Lettering.Sentence.At(38).In(Colors.Ink), eTextAlign.Left, eTextFit.Wrap) { Width = 650 });
        Add(
            paper,
            new FigureStand("judge-hare", scale: 1.7f).Anchored(eAlign.Start, eAlign.End, 24, -14),
            next = new Image(Icons.Arrow, 64).Anchored(eAlign.End, eAlign.End, -22, -18));
    }

    /// <summary>A touch goes on now.</summary>
    public bool IsNextShown
    {
        set
        {
            if (next.IsActive == value) return;
            next.IsActive = value;
            next.StopTweens();
            next.Y = -18;
            if (value) next.Over(0.35f).MoveBy(new Vector2(0, 12), Ease.InOutSine).Yoyo();
        }
    }

    /// <summary>Shows the words where they were wanted, but never over what they are about.</summary>
    public void Say(string inStringId, eMSGPosType inPlace, Area inSubject)
    {
        text.Text = Texts.Of(inStringId);
        float middle = inPlace switch { eMSGPosType.TOP => 0.3f, eMSGPosType.CENTER => 0.5f, eMSGPosType.BOTTOM => 0.7f, _ => 0.85f } * Stage.Height;
        var size = Measure(new Vector2(float.PositiveInfinity));
        var box = new Area((Stage.Width - size.X) / 2, middle - size.Y / 2, size.X, size.Y);
        if (inSubject.Size.X > 0 && inSubject.Size.Y < Stage.Height / 2 && box.Grown(GAP / 2).Meets(inSubject))
        {
            float above = inSubject.Corner.Y - GAP - size.Y;
            box = box with { Corner = box.Corner with { Y = above > GAP ? above : inSubject.End.Y + GAP } };
        }
        Position = box.Corner;
        IsActive = true;
        this.StopTweens(isCompleting: true);
        this.ScaleFrom(0.9f, Motion.Normal, Ease.Back);
    }
}
