/*
 * Builds a sheet of fixed size, 1080 by 1920, from sections that each yield their widgets at
 * absolute places. The constructor puts them all into one screen box, above a plain background.
 * Each section opens with Heading and keeps to its own band of heights, so making one taller means
 * moving those below it. Nearly all of it keeps within 40 and 1040 across.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>Every piece of the interface on one sheet.</summary>
public sealed class ComponentsPage : GalleryPage
{
    /// <summary>
    /// Shared by the small captions under the samples, so that they look alike in every section.
    /// </summary>
    private static readonly TextStyle note = Lettering.Sentence.At(22).In(Colors.Of(0xD9C9FF));

    /// <summary>While the gauges still show what was lost.</summary>
    public override float PictureAt => 0.25f;

    public ComponentsPage()
    {
        // Added before the box, so it lies behind all the samples.
        Add(new Panel(static size => new BoxPaint(size, 0, Shade.Of(0x4A2F8C, 0x24143C))).At(0, 0, 1080, 1920));
        Add(new ScreenBox(align: eAlign.Start) { Buttons(), Grades(), Counters(), TabsAndRows(), Popup(), Type() });
    }

    /// <summary>
    /// The rule sits 42 below the top of the text and runs from 40 to 1040, the margins the
    /// sections line up with.
    /// </summary>
    private static Widget[] Heading(string inText, float inY) =>
    [
        new Label(inText, Lettering.Counter.In(Colors.GoldText)).At(40, inY),
        new Panel(static size => new BoxPaint(size, 1, Colors.Lilac.At(0.6f))).At(40, inY + 42, 1000, 3),
    ];

    private static IEnumerable<Node> Buttons()
    {
        // The order has to follow the numbers of eButtonKind, because the loop below casts the
        // index to the kind.
        string[] kinds = [Say("Main", "주요"), Say("Go", "출발"), Say("Other", "기타"), Say("Info", "정보"), Say("Stop", "중지"), Say("Back", "뒤로")];
        foreach (var widget in Heading(Say("Buttons", "버튼"), 24)) yield return widget;
        // Buttons of 155 with gaps of 14 fill the width exactly: the sixth starts at 885 and ends
        // at 1040.
        for (int i = 0; i < kinds.Length; i++) yield return new FairButton((eButtonKind)i, kinds[i]).At(40 + 169 * i, 84, 155, 92);
        (string Text, FairButton Button)[] states =
        [
            (Say("normal", "보통"), Spin(null)),
            (Say("hovered", "가리킴"), Spin(eButtonState.Hovered)),
            (Say("pressed", "누름"), Spin(eButtonState.Pressed)),
            (Say("disabled", "꺼짐"), Spin(eButtonState.Disabled)),
            (Say("busy", "기다림"), Spin(eButtonState.Busy)),
        ];
        for (int i = 0; i < states.Length; i++)
        {
            // Five columns of 188 with gaps of 15; the last goes from 852 to 1040. Grades uses the
            // same columns.
            float x = 40 + 203 * i;
            yield return states[i].Button.At(x, 208, 188, 96);
            yield return new Label(states[i].Text, note) { Width = 188 }.At(x, 320);
        }
        // PosedButton takes the state to show, so all of them can be seen side by side without a
        // pointer; null stands for the normal one.
        static FairButton Spin(eButtonState? inState) => new PosedButton(Say("Spin", "돌리기"), inState);
    }

    private static IEnumerable<Node> Grades()
    {
        foreach (var widget in Heading(Say("Grades: moon, colour, ring", "등급: 달, 색, 고리"), 362)) yield return widget;
        // Names and figures are both read at grade - 1, so they need one entry for each of the
        // five grades, in rising order.
        string[] names = [Say("Normal", "일반"), Say("Rare", "희귀"), Say("Epic", "영웅"), Say("Legend", "전설"), Say("Myth", "신화")];
        string[] figures = ["101005-bandit-raccoon", "102001-archer-fox", "103001-mage-owl", "104007-gunner-duck", "105007-ninja-cat"];
        for (int grade = 1; grade <= 5; grade++)
        {
            // Grade 3 stands at 446 and takes the names and figures at index 2.
            float x = 40 + 203 * (grade - 1);
            yield return new GradeCell(grade) { new FigureImage(figures[grade - 1], grade).At(39, 28) }.At(x, 422);
            yield return new Label(names[grade - 1], Lettering.Button.In(Shade.Grade(grade).Top)) { Width = 188 }.At(x, 614);
        }
    }

    private static IEnumerable<Node> Counters()
    {
        foreach (var widget in Heading(Say("Counters, gauges, marks", "숫자, 막대, 표시"), 672)) yield return widget;
        yield return new AssetItemView(Icons.Gold, "12.4K", hasPlus: true) { Width = 230 }.At(40, 730);
        yield return new Chip("+20%", Icons.Sword) { Width = 140 }.At(290, 735);
        yield return new GradeCell(3, 58, Icons.Critical) { Amount = "2" }.At(450, 729);
        // Starts at 0.74 and drops to 0.62, so the picture shows a loss of 0.12 next to what is
        // left.
        yield return Lossy(new Gauge(Shade.Health, fill: 0.74f), 0.62f).At(536, 740, 240, 38);
        yield return Lossy(new Gauge(Shade.EnemyHealth, fill: 0.56f), 0.45f).At(800, 740, 240, 38);
        yield return new Mark().At(45, 823);
        yield return new Mark("3").At(99, 819);
        yield return Mark.Arrow().At(159, 819);
        yield return new RoundSlot { Figure = "105208-healer-sheep", Gear = ["icons/equipment/1001", "icons/equipment/1005"] }.At(224, 794);
        yield return new RoundSlot("2").At(344, 794);
        yield return new Gauge(Shade.Progress, 34, 0.4f) { Text = "16/40" }.At(470, 826, 250, 34);
        yield return new Image(Icons.Lock, 62).At(741, 811);
        yield return new Image(Icons.Check, 62).At(819, 811);
        yield return new FairButton(eButtonKind.Cream, icon: Icons.Close).At(900, 798, 88, 88);
    }

    /// <summary>
    /// The gauge must be made with the higher fill and lowered afterwards. Given the lower one from
    /// the start, it would have no loss to show. The page's early picture moment depends on this.
    /// </summary>
    private static Gauge Lossy(Gauge inGauge, float inFill)
    {
        inGauge.Fill = inFill;
        return inGauge;
    }

    private static IEnumerable<Node> TabsAndRows()
    {
        foreach (var widget in Heading(Say("Tabs, rows", "탭, 줄"), 924)) yield return widget;
        // The two sets share the row: the first ends at 532, the second runs from 560 to 1040.
        yield return new Tabs([Say("Chosen", "선택됨"), Say("Other", "다른 탭")]).At(40, 984, 492, 84);
        yield return new Tabs([Say("Chosen", "선택됨"), Say("On paper", "종이 위")], isOnPaper: true).At(560, 984, 480, 84);
        // The growing column takes the width that the icon and the button leave over.
        yield return new ListRow(Icons.Quest)
        {
            new Column(gap: 6, align: eAlign.Fill)
            {
                new Label(Say("Win 3 battles", "전투 3번 이기기"), Lettering.Counter, eTextAlign.Left),
                new Gauge(Shade.Health, 20, 0.66f),
            }.Growing(),
            new FairButton(eButtonKind.Mint, Say("Take", "받기"), style: Lettering.Small).Sized(128, 70),
        }.At(40, 1090, 490, 92);
        // The same row on paper, with a label given directly and its values as children, as a
        // contrast to the one with a column inside.
        yield return new ListRow(Icons.Heart, Say("Health", "체력"), isOnPaper: true)
        {
            new Label("1,840", Lettering.Number.In(Colors.Ink)),
            new Chip("+92", fill: Colors.Mint),
        }.At(550, 1090, 490, 92);
    }

    private static IEnumerable<Node> Popup()
    {
        foreach (var widget in Heading(Say("Popup, toast, tooltip", "팝업, 알림, 설명"), 1208)) yield return widget;
        // Both buttons and their gap take 426 of the 490 in width, and the popup ends at 530,
        // before the toast at 560.
        yield return new PopupFrame(Say("Leave?", "나갈까요?"), width: 490, gap: 52)
        {
            new Label(Say("The run ends here and nothing is kept.", "여기서 도전이 끝나고 아무것도 남지 않아요."), Lettering.Sentence.In(Colors.Ink), fit: eTextFit.Wrap) { Width = 360 },
            new Row(gap: 26)
            {
                new FairButton(eButtonKind.Cream, Say("Stay", "머물기"), style: Lettering.Name).Sized(200, 104),
                new FairButton(eButtonKind.Coral, Say("Leave", "나가기"), style: Lettering.Name).Sized(200, 104),
            },
        }.At(40, 1268);
        yield return new CommonToast(Say("Not enough coins", "코인이 모자라요"), Icons.Coin).At(560, 1276, 480, 84);
        yield return new Label(Say("toast", "알림"), note) { Width = 480 }.At(560, 1370);
        // Kept in a variable because the tooltip needs this very widget to point at. It therefore
        // gets no place of its own; moving the icon is enough to move both.
        var stone = new Image(Icons.MythStone, 84).At(618, 1594);
        yield return stone;
        var tooltip = new Tooltip(Say("Myth stone", "신화석"), Say("Raises the level of myth units.", "신화 유닛의 레벨을 올려요."));
        yield return new PointsAt(tooltip, stone);
        yield return new Label(Say("tooltip, points at its icon", "설명은 그림을 가리켜요"), note).At(708, 1598);
    }

    private static IEnumerable<Node> Type()
    {
        foreach (var widget in Heading(Say("Type", "글자"), 1738)) yield return widget;
        (string Text, TextStyle Style, float X)[] samples =
        [
            ("88", Lettering.Loud, 40), ("68 Aa", Lettering.Title, 170), ("48 한글", Lettering.Name, 394),
            ("36 中文", Lettering.Button, 590), ("30 かな", Lettering.Sentence, 752), ("26 small", Lettering.Caption.In(Colors.White), 890),
        ];
        // Larger letters start higher, so that all samples stand on about the same line: size 88
        // starts near 1776 and size 26 near 1837, and both end close to 1862.
        foreach (var (text, style, x) in samples) yield return new Label(text, style).At(x, 1862 - 0.98f * style.Size);
    }
}
