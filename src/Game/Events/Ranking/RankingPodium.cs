/*
 * Draws one of the three winners' places: a drum with a figure on it, and a plate with name and
 * points. Drum and figure hang on stand, so that Rise can move them while the plate keeps still.
 */
using System.Globalization;
using System.Numerics;
using Fair.Game.Bridge.Backend;

namespace Fair.Game.Events;

/// <summary>The drum of a place, with somebody of the fair on it, and the name of the player who has earned it.</summary>
public sealed class RankingPodium : Node
{
    private const int LONGEST_NAME = 8;
    private const float PLATE_TOP = 872, PLATE_WIDTH = 316;
    private const string EMPTY_STRING = "---";

    /// <summary>
    /// Indexed by place - 1, so only places 1 to 3 work. Medal is the height of the number's
    /// middle, Plate the left edge of the name plate.
    /// </summary>
    private static readonly (Vector2 Corner, Vector2 Top, float Medal, float Plate, float Scale)[] drums =
        [(new(366, 560), new(540, 612), 738, 382, 2.3f), (new(68, 645), new(222, 692), 777, 38, 1.72f), (new(704, 681), new(858, 728), 792, 726, 1.66f)];

    private readonly Node stand = new();
    private readonly Figure figure;
    private readonly Label nickName = new(Lettering.Heading.In(Colors.Ink)) { IsPlain = true };
    private readonly ScoreText scorePoint = new(Lettering.Heading.In(Colors.Rust), eTextAlign.Center, EMPTY_STRING);

    /// <param name="place">From 1.</param>
    public RankingPodium(int place, string figure)
    {
        var (corner, top, medal, plate, size) = drums[place - 1];
        // Place 2 stands on the left and is mirrored, so that it faces the middle.
        this.figure = new Figure(figure) { Position = top, Scale = new Vector2(place == 2 ? -size : size, size) };
        stand.Add(new Image($"scenery/drum-{place}") { Position = corner }, new Label($"{place}", Lettering.Title).At(top.X - 50, medal - 44, 100, 88), this.figure);
        Add(stand, new Panel(static box => new BoxPaint(box, 28, Shade.Of(0xFFFBF2, 0xFFE9C4), Colors.Ink, Shadow: 6), align: eAlign.Start)
        {
            nickName.At(12, 8, PLATE_WIDTH - 24, 46), scorePoint.At(12, 52, PLATE_WIDTH - 24, 44),
        }.At(plate, PLATE_TOP, PLATE_WIDTH, 104));
        Initialize(null);
    }

    /// <summary>The friends on the drums belong to the board, not to the players.</summary>
    public string Friend
    {
        set
        {
            figure.Picture = value;
            figure.Play("Idle");
        }
    }

    public void Initialize(RankData? inEntry)
    {
        nickName.Text = inEntry?.userName is { Length: > 0 } known ? Shortened(known) : EMPTY_STRING;
        scorePoint.Score = inEntry?.score ?? 0;
    }

    /// <summary>Comes up out of the floor.</summary>
    public void Rise(float inDelay)
    {
        // A rise may be cut short by the next one. Without the stop and the reset, the stand would
        // set out from wherever the old tween left it.
        stand.StopTweens();
        stand.Position = default;
        stand.MoveFrom(new Vector2(0, 60), Motion.Normal, Ease.Back).Delay(inDelay);
        stand.FadeIn(Motion.Quick).Delay(inDelay);
    }

    private static string Shortened(string inName)
    {
        // Counts text elements, not chars, so that an emoji or a letter with a combining accent
        // isn't cut apart. A name of 10 elements keeps its first 8.
        var letters = new StringInfo(inName);
        return letters.LengthInTextElements <= LONGEST_NAME ? inName : letters.SubstringByTextElements(0, LONGEST_NAME);
    }
}
