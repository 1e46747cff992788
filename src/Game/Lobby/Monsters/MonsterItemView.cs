/*
 * Draws one monster as a tilted photograph that follows its progress. The constructor ties
 * MonsterProgress.Of to Show, which empties the photo and adds the frame, the picture and one of
 * three bodies: unmet, new or known. These lie inside still, which has to be renewed after they
 * change. The flash and the falling star are added to the button itself, above still, and destroy
 * themselves when their motion ends.
 */
using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>A snapshot in the album: a shadow, a new face with a present, or an old acquaintance with its level.</summary>
public sealed class MonsterItemView : Button
{
    public const float WIDTH = 312, HEIGHT = 338;

    /// <summary>
    /// TALLEST and BROADEST limit the scaled figure within the window of 284 by 196, LARGEST the
    /// scale itself.
    /// </summary>
    private const float FEET = 174, TALLEST = 158, BROADEST = 250, LARGEST = 1.5f;

    private static readonly Vector2 window = new(284, 196);
    private static readonly Shade dark = Shade.Of(0x9C90BE, 0x6A5E90), golden = Shade.Of(0xFFE98A, 0xE8982E);

    private readonly MonsterKind kind;
    private readonly Overlay photo = new(align: eAlign.Start);
    private readonly Still still = new();
    /// <summary>
    /// Null until the first Show; afterwards the progress last drawn, against which the next one is
    /// compared.
    /// </summary>
    private MonsterProgress? shown;

    /// <param name="turn">In degrees: nobody glues a photograph quite straight.</param>
    public MonsterItemView(MonsterInfo monster, float turn)
    {
        (Monster, kind) = (monster, MonsterKind.Of(monster.Grade));
        (Name, Width, Height, photo.Rotation) = ($"Monster {monster.Id}", WIDTH, HEIGHT, turn);
        still.Add(photo.Filling());
        Add(still.Filling());
        this.Follow(() => MonsterProgress.Of(Monster.Id), Show);
    }

    public MonsterInfo Monster { get; }

    /// <summary>The camera flashes, and its first star falls into the photograph.</summary>
    public void Celebrate()
    {
        Flash(0.08f);
        // The level is read at this moment, and the star lands on the spot where ShowKnown puts
        // the lasting one.
        var star = Star(MonsterProgress.Of(Monster.Id).Level);
        Add(star);
        star.Over(Motion.Normal).ScaleFrom(2.4f, Ease.Back).Then(star.Destroy);
    }

    private void Show(MonsterProgress inNow)
    {
        var before = shown;
        shown = inNow;
        photo.Clear();
        photo.Add(
            new Panel(size => new BoxPaint(size, 16, inNow.IsComplete ? golden : Colors.White, Colors.Ink, Shadow: 9, ShadowOpacity: 0.28f)).Filling(),
            Photograph(inNow).At(14, 14));
        if (!inNow.IsMet) photo.Add(Title("???", 250));
        else if (inNow.IsNew) ShowNew();
        else ShowKnown(inNow);
        still.Renew();
        // A null before passes this test too, so a card that is new at its first showing also
        // flashes; one that was already new does not flash again.
        if (inNow.IsNew && before is not { IsNew: true }) Flash(0.5f); // it develops before the player's eyes
    }

    private Panel Photograph(MonsterProgress inNow)
    {
        var figure = Figure.AtRest(Monster.ResId);
        var bounds = figure.Drawing.Bounds;
        // The top lies above the feet and is negative, hence the minus. With a top of -200 and a
        // width of 200 the limits are 1.5, 0.79 and 1.25, so the scale is 0.79; a figure with a
        // top of -80 and a width of 100 stops at 1.5.
        float scale = MathF.Min(LARGEST, MathF.Min(TALLEST / -bounds.Top, BROADEST / bounds.Width));
        return new Panel(size => new FigureWindow(figure, size, 8, inNow.IsMet ? kind.Shade : dark, scale, FEET) { IsShadow = !inNow.IsMet, HasHill = true, Edge = 4 })
            .Sized(window.X, window.Y);
    }

    /// <summary>
    /// inY is the middle of the line: 236 gives a box from 214 to 258.
    /// </summary>
    private Label Title(string inText, float inY) => new Label(inText, Lettering.Sentence.In(Colors.Ink)).At(11, inY - 22, 290, 44);

    private string MonsterName => Texts.Of(GameUtil.GetLocalizationKeyMonsterName(Monster.Id));

    /// <summary>
    /// The mint plate only looks like a button; it has no handler of its own, and the whole item
    /// takes the touch.
    /// </summary>
    private void ShowNew() => photo.Add(
        Title(MonsterName, 236),
        new Panel(static size => new ButtonPaint(eButtonKind.Mint, size, 24))
        {
            new Row(gap: 14) { new Image(Icons.Gift, 50), new Label(Texts.CommonClaim, Lettering.Button) }.Anchored(eAlign.Center, eAlign.Center, 0, -4),
        }.At(16, 264, 280, 62),
        new NewFlag().At(-18, 26),
        new Mark().Anchored(eAlign.End, eAlign.Start, 7, -7));

    private void ShowKnown(MonsterProgress inNow)
    {
        if (inNow.IsComplete) photo.Add(
            Title(MonsterName, 237),
            new Panel(static size => new BoxPaint(size, 22, Colors.Ink.At(0.82f)))
            {
                new Row(gap: 10) { new Image(Icons.Check, 40), new Label(Texts.CommonMax, Lettering.Counter.In(Colors.GoldText)) },
            }.At(20, 270, 272, 44));
        else photo.Add(
            Title(MonsterName, 251),
            new Gauge(inNow.IsReady ? Shade.Mint : Shade.Lilac, 40, inNow.Part) { Text = $"{inNow.Kills:N0}/{inNow.Goal:N0}" }.At(20, 276, 272, 40),
            new Chip(kind.Text, fill: Colors.Ink, style: Lettering.Caption.In(kind.Color), height: 40).Anchored(eAlign.Center, eAlign.Start, 0, 190));
        // Never together with the badge for the highest level, since IsReady excludes complete
        // monsters.
        if (inNow.IsReady) photo.Add(new Mark().Anchored(eAlign.End, eAlign.Start, 7, -7));
        photo.Add(Star(inNow.Level));
    }

    private static Image Star(int inLevel) => new Image(Icons.Star, 74) { new Label($"{inLevel}", Lettering.Small).Anchored(eAlign.Center, eAlign.Center, 0, 4) }.At(231, 9);

    private void Flash(float inSeconds)
    {
        var flash = new Panel(static size => new BoxPaint(size, 8, Colors.White)).At(14, 14, window.X, window.Y);
        Add(flash);
        flash.FadeOut(inSeconds).Then(flash.Destroy);
    }
}
