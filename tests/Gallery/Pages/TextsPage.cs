/*
 * Shows one sentence in several languages on a paper panel, and three button texts of growing
 * length below. It is all built once in the constructor.
 */
namespace Fair.Gallery.Pages;

/// <summary>How texts of every language find their lines, and the room they have on buttons.</summary>
public sealed class TextsPage : GalleryPage
{
    private static readonly string[] sentences =
    [
        "Small animals in oversized gear guard the <color=#C23A1E>last 12,500 lamps</color> of the fair.",
        "커다란 장비를 걸친 작은 동물들이 축제의 <color=#C23A1E>마지막 등불 12,500개</color>를 지켜요.",
        "大きな道具を持った小さな動物たちが、お祭りの<color=#C23A1E>最後の灯り12,500個</color>を守ります。",
        "穿着大号装备的小动物们守护着游园会<color=#C23A1E>最后的12,500盏灯</color>。",
        "穿著大號裝備的小動物們守護著遊園會<color=#C23A1E>最後的12,500盞燈</color>。",
    ];

    public TextsPage()
    {
        Add(Backdrop.Night(), new Dimming(0.3f));
        Add(new ScreenBox
        {
            new Column(gap: 40)
            {
                // The fixed width gives Wrap its limit. The colour tags sit inside the sentences,
                // so a line may also have to break within a coloured part.
                Panel.Paper().With(new Column(gap: 22) { sentences.Select(static text => new Label(text, Lettering.Sentence.In(Colors.Ink), eTextAlign.Left, eTextFit.Wrap) { Width = 900 }) }),
                new Row(gap: 24) { Room("Go"), Room("Collect all"), Room("Collect everything now") },
            },
        });
    }

    /// <summary>
    /// One size for all texts, so the longest has to find room where the shortest has plenty.
    /// </summary>
    private static FairButton Room(string inText) => new FairButton(eButtonKind.Mint, inText).Sized(280, 110);
}
