namespace Fair.Game.Look;

/// <summary>Somebody of the fair in the moonlight, above the ribbon of what is announced. What is added stands under the ribbon.</summary>
public sealed class Herald : Overlay
{
    private const float FEET = 462, MOON = 548;

    /// <param name="isQuiet">Only the moon shines.</param>
    public Herald(string figure, string title, eMood mood, float width = 620, float scale = 1.75f, bool isQuiet = false) : base(align: eAlign.Start)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        if (!isQuiet) Add(new Rays(2000).At(-460, -670), new Twinkle(290, 260, 62), new Twinkle(792, 220, 74), new Twinkle(270, 398, 38), new Twinkle(820, 394, 46));
        Add(
            new Image("scenery/moon", MOON).At(540 - MOON / 2, 330 - MOON / 2),
            (Figure = new FigureStand(figure, scale: scale)).At(540 - 55 * scale, FEET - 122 * scale),
            new Ribbon(title, mood, width, Lettering.Title) { DrawOrder = 1 }.Anchored(eAlign.Center, eAlign.Start, 0, 442));
    }

    public FigureStand Figure { get; }
}
