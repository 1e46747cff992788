/*
 * Builds one chat line as a column of a head row and a speech bubble, mirrored by whether the
 * player wrote it. The constructor lays everything out once and ends with Refresh, which alone
 * sets the time label and is to be called again when the status of the line changes. Appear plays
 * the entrance, and Bubble paints the box with its tail.
 */
using System.Numerics;
using Fair.Game.Bridge.Backend;
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>What somebody said: the player's own words stand right in mint, those of others left on paper with name and level.</summary>
public sealed class ChatScrollItem : Column
{
    /// <summary>
    /// The bubble's side keeps 24 free at the edge and the other side 992 - 24 - 712 = 256, so no
    /// bubble gets wider than 712.
    /// </summary>
    private const float WIDTH = 992, EDGE = 24, MOST = 712, HEAD = 46;

    private static readonly TextStyle words = Lettering.Sentence.At(36).In(Colors.Ink);

    private readonly ChatRowData data;
    private readonly Label time;

    public ChatScrollItem(ChatRowData data) : base(gap: 3)
    {
        this.data = data;
        bool isOwn = ChatRoom.IsOwn(data);
        Align = isOwn ? eAlign.End : eAlign.Start;
        Width = WIDTH;
        Padding = isOwn ? new Sides(WIDTH - EDGE - MOST, 0, EDGE, 0) : new Sides(EDGE, 0, WIDTH - EDGE - MOST, 0);
        time = new Label(Lettering.Counter.At(26).In(Colors.Haze));
        Add(
            isOwn
                ? new Row(padding: new Sides(0, 0, 12, 0)) { Height = HEAD }.Holding(time)
                : new Row(gap: 12, padding: new Sides(5, 0, 0, 0)) { Height = HEAD }.Holding(
                    new Panel(static size => new BoxPaint(size, 23, Shade.Mint, Colors.Ink, 4)) { new Label($"{data.Level}", Lettering.Tiny) }.Sized(HEAD, HEAD),
                    new Label(data.Name, Lettering.Counter.In(Colors.GoldText)) { IsPlain = true },
                    time),
            new Panel(size => new Bubble(size, isOwn), new Sides(36, 18))
            {
                new Label(data.Text, words, eTextAlign.Left, eTextFit.Wrap) { IsPlain = true },
            });
        // Needs the time label, which is made above without a text.
        Refresh();
    }

    /// <summary>
    /// A line still being sent looks like one that arrived; only a failed one gets the extra words
    /// and the other colour.
    /// </summary>
    public void Refresh()
    {
        bool isLost = data.Status == MessageStatus.Failed;
        (time.Text, time.Color) = (isLost ? $"{Texts.LobbyChatLost}  {data.Time}" : data.Time, isLost ? Colors.TooLittle : Colors.Haze);
    }

    /// <summary>It grows from its tail.</summary>
    public void Appear()
    {
        // The lower right corner for the player's own lines, the lower left for others: the side
        // where Bubble draws the tail.
        Pivot = new Vector2(ChatRoom.IsOwn(data) ? 1 : 0, 1);
        this.FadeIn(Motion.Quick);
        this.ScaleFrom(0.6f, 0.18f, Ease.Back);
    }

    private sealed record Bubble(Vector2 Size, bool IsOwn) : Paint(Size)
    {
        /// <summary>
        /// Room outside the box: the tail reaches 30 - 12 = 18 past the side, and half of its 5
        /// wide outline comes on top.
        /// </summary>
        protected override float Overhang => 24;

        protected override void Draw(SKCanvas inCanvas)
        {
            var (shade, tip) = IsOwn ? (Shade.Of(0xB8F7C8, 0x6CDB94), Colors.Of(0x7FE0A2)) : (Shade.Of(0xFFFDF6, 0xF3E4C6), Colors.Of(0xF5E7CB));
            // Invariant, because a decimal comma would split one number of the path into two. The
            // tail starts 44 above the lower edge, and its tip ends 10 above it.
            string tail = IsOwn
                ? FormattableString.Invariant($"M{Size.X - 12} {Size.Y - 44}l30 34-52-4Z")
                : FormattableString.Invariant($"M12 {Size.Y - 44}l-30 34 52-4Z");
            // The order matters: the box covers the inner part of the tail's outline, and the tail
            // is filled last to cover the box's outline where they join, so both look like one
            // shape.
            inCanvas.FillBox(Box.Moved(0, 7), 36, Colors.Night.At(0.35f));
            inCanvas.StrokePath(tail, Colors.Ink, 5);
            inCanvas.FillBox(Box, 36, shade);
            inCanvas.StrokeBox(Box, 36, Colors.Ink, 5);
            inCanvas.FillPath(tail, tip);
        }
    }
}
