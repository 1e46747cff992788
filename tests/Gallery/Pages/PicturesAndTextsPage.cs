/*
 * Shows fill ways, grey and tinted pictures, a stretched frame, wrapped sentences and button texts
 * on one screen. The constructor builds it all and keeps the images of the first row in filling,
 * one for each eFillWay. OnUpdate changes the fill of those images alone, so the grey and the
 * tinted one stay as they are.
 */
namespace Fair.Gallery.Pages;

/// <summary>What can be done to a picture, and how texts of every language find their lines.</summary>
public sealed class PicturesAndTextsPage : GalleryPage
{
    private static readonly string[] sentences =
    [
        "Small animals in oversized gear guard the <color=#C23A1E>last 12,500 lamps</color> of the fair.",
        "커다란 장비를 걸친 작은 동물들이 축제의 <color=#C23A1E>마지막 등불 12,500개</color>를 지켜요.",
        "大きな道具を持った小さな動物たちが、お祭りの<color=#C23A1E>最後の灯り12,500個</color>を守ります。",
        "穿着大号装备的小动物们守护着游园会<color=#C23A1E>最后的12,500盏灯</color>。",
        "穿著大號裝備的小動物們守護著遊園會<color=#C23A1E>最後的12,500盞燈</color>。",
    ];

    private readonly Image[] filling;

    public PicturesAndTextsPage()
    {
        filling = [.. Enum.GetValues<eFillWay>().Select(static way => new Image(Icons.Shield, 150) { FillWay = way })];
        Add(Backdrop.Night(), new Dimming(0.3f));
        Add(new ScreenBox
        {
            new Column(gap: 40)
            {
                Panel.Plum().With(new Row(gap: 36) { filling, new Image(Icons.Shield, 150) { IsGrey = true }, new Image(Icons.Shield, 150) { Tint = Colors.Of(0xFF9C93) } }),
                new Row(gap: 30) { Sliced(180), Sliced(520) },
                Panel.Paper().With(new Column(gap: 22) { sentences.Select(static text => new Label(text, Lettering.Sentence.In(Colors.Ink), eTextAlign.Left, eTextFit.Wrap) { Width = 900 }) }),
                new Row(gap: 24) { Room("Go"), Room("Collect all"), Room("Collect everything now") },
            },
        });
    }

    protected override void OnUpdate()
    {
        // The remainder is taken before the addition, so the fill swings between 0.4 and 1 and a
        // full 1 does not wrap to 0. A sine of -0.5 gives 0.4 + 0.3 = 0.7.
        foreach (var image in filling) image.Fill = (float)(0.4 + 0.6 * Math.Abs(Math.Sin(Clock.RealTime)) % 1);
    }

    /// <summary>One small drawing as a frame of any size.</summary>
    private static Image Sliced(float inWidth) => new("scenery/slot-stone") { Width = inWidth, Height = 190, Middle = new(-20, -10, 20, 10) };

    /// <summary>
    /// The size is the same for short and long texts, which shows how a label copes with too little
    /// room.
    /// </summary>
    private static FairButton Room(string inText) => new FairButton(eButtonKind.Mint, inText).Sized(280, 110);
}
