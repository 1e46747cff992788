/*
 * Draws the large greeting of a tutorial: moon, hare, twinkles and a paper with title, text and a
 * line to go on. The constructor lays everything out once; Say fills the paper, fits its height
 * and makes it visible. TutorialPage hides it again and raises IsNextShown once a touch counts.
 */
namespace Fair.Game.Shell;

/// <summary>The judge hare in person, before the moon. The first sentence stands as a title.</summary>
internal sealed class Greeting : ScreenBox
{
    private const float SCALE = 4.4f, TOP = 900 - 122 * SCALE;

    private static readonly char[] ends = ['.', '!', '?', '。', '！', '？'];

    private readonly Label title = new(Lettering.Title.Plain().In(Colors.Ink)),
        text = new("", Lettering.Sentence.At(40).In(Colors.Ink), fit: eTextFit.Wrap), next = new(Lettering.Sentence.In(Colors.Brown));
    /// <summary>Still: so large, moving limbs would cost as much as the whole battle behind.</summary>
    private readonly FigureImage hare = new("judge-hare", scale: SCALE);
    private readonly Widget paper;

    public Greeting() : base(align: eAlign.Start)
    {
        Add(
            new Image("scenery/moon", 884).At(98, 118),
            hare.At(540 - 55 * SCALE, TOP),
            (paper = Panel.Paper(0).At(60, 960, 960, 420)),
            new Twinkle(250, 420, 72), new Twinkle(840, 380, 84), new Twinkle(800, 720, 52), new Twinkle(270, 760, 48));
        paper.Add(title.Sized(860, 90).Anchored(eAlign.Center, eAlign.Start, 0, 44),
            text.Sized(860, 160).Anchored(eAlign.Center, eAlign.Start, 0, 148), next.Anchored(eAlign.Center, eAlign.End, 0, -34));
    }

    public bool IsNextShown
    {
        set => next.Alpha = value ? 1 : 0;
    }

    /// <summary>
    /// Sways 7 up and down around TOP, about once in 2.4 seconds.
    /// </summary>
    protected override void OnUpdate() => hare.Y = TOP + 7 * MathF.Sin((float)Clock.RealTime * 2.6f);

    /// <summary>A line for each sentence.</summary>
    private static string EachAlone(string inText)
    {
        // Breaks only after the first mark: "One. Two. Three." becomes "One." above "Two. Three."
        // Text without a mark, or with its first mark at the very end, stays whole.
        int end = inText.IndexOfAny(ends) + 1;
        return end <= 0 || end >= inText.Length ? inText : $"{inText[..end]}\n{inText[end..].Trim()}";
    }

    public void Say(string inText)
    {
        // Without a mark the end is 0, so the title stays empty and all words go to the text
        // below.
        int end = inText.IndexOfAny(ends) + 1;
        (title.Text, text.Text, next.Text, IsActive) = (inText[..end], EachAlone(inText[end..].Trim()), Texts.CommonTapOn, true);
        paper.Height = text.Text.Length == 0 ? 250 : 420;
        hare.ScaleFrom(0.7f, Motion.Slow, Ease.Back);
        paper.ScaleFrom(0.9f, Motion.Normal, Ease.Back);
    }
}
