/*
 * Draws one mode's best wave, best time and number of clears on a coloured card. The caller hands
 * over a function instead of a record, and each Follow calls it again, so the labels keep up when
 * the record object is replaced. Write turns the best time into text, and Field makes the dark
 * boxes behind the figures.
 */
namespace Fair.Game.Popups;

/// <summary>How far the player came in one mode.</summary>
public sealed class RecordCard : Overlay
{
    /// <summary>
    /// The shortest time that counts as a record: 0 is written as "--", 3599 still takes the form
    /// without hours, and 3600 the one with them.
    /// </summary>
    private const int SECOND = 1;

    public RecordCard(string title, string icon, Shade shade, Func<IBattleModeData> record) : base(align: eAlign.Start)
    {
        this.Sized(426, 728);
        Add(
            new Panel(size => new BoxPaint(size, 46, shade, Colors.Ink)).Filling(),
            PaperPage.Light(213, 94, 130, Colors.Lantern.At(0.5f)),
            new Image(icon, 84).At(34, 30),
            new Label(title, Lettering.Title).At(128, 34, 276, 84),
            Field(146, 212),
            new Label(Texts.LobbyProfileWave, Quiet).At(28, 162, 370, 40),
            new Label(Lettering.Loud.At(130).In(Colors.GoldText)).Follow(() => record().BestWave, static (label, wave) => label.Text = $"{wave}").At(28, 202, 370, 148),
            Field(374, 152),
            new Image(Icons.Clock, 78).At(37, 411),
            new Label(Texts.LobbyProfileTime, Quiet).At(124, 400, 276, 40),
            new Label(Lettering.Name).Follow(() => record().BestPlayTime, static (label, time) => label.Text = Write(time)).At(124, 440, 276, 66),
            Field(542, 152),
            new Image(Icons.Trophy, 78).At(37, 579),
            new Label(Texts.LobbyProfileClears, Quiet).At(124, 568, 276, 40),
            new Label(Lettering.Name).Follow(() => record().ClearCount, static (label, count) => label.Text = $"{count}").At(124, 608, 276, 66));
    }

    private static TextStyle Quiet => Lettering.Counter.In(Colors.Mist);

    /// <summary>An hour and more shows its hours.</summary>
    public static string Write(int inSeconds) => inSeconds < SECOND ? "--"
        : inSeconds < 3600 ? StringUtil.ParsingRemainTimeToMS(inSeconds * TimeSpan.TicksPerSecond)
        : StringUtil.ParsingRemainTimeToHMS(inSeconds);

    /// <summary>
    /// Must be added before the texts it carries, so that they are drawn over it.
    /// </summary>
    private static Panel Field(float inY, float inHeight) => new Panel(static size => new BoxPaint(size, 34, Colors.Night.At(0.45f))).At(18, inY, 390, inHeight);
}
