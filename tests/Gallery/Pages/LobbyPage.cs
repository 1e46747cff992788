/*
 * Composes a whole lobby screen from ready pieces, with fixed sample values and no behaviour of
 * its own. The constructor adds the fairground, then the walkers, then the veils, and last the box
 * with the controls. Top, Sides and Actions yield those controls, already placed, while the box is
 * being filled.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>The pieces as they stand together on a whole screen.</summary>
public sealed class LobbyPage : GalleryPage
{
    /// <summary>
    /// Sorted by Y, from 1024 down to 1262, so that figures standing lower on the screen come later
    /// among the children. Keep that order when adding one.
    /// </summary>
    private static readonly (string Figure, int X, int Y, float Scale, bool IsLookingRight)[] walkers =
    [
        ("103001-mage-owl", 410, 1024, 1, true), ("104007-gunner-duck", 690, 1024, 1, false), ("105208-healer-sheep", 222, 1066, 1.12f, true),
        ("105201-mecha-hamster", 872, 1066, 1.18f, false), ("105209-poison-toad-king", 156, 1246, 1.3f, true), ("105007-ninja-cat", 916, 1246, 1.4f, false),
        ("105106-dragon-rider-mouse", 552, 1262, 1.72f, false),
    ];

    public LobbyPage()
    {
        Add(new Fairground());
        Add(walkers.Select(static walker =>
        {
            // A negative X scale mirrors the figure: the owl at scale 1 looks right with (-1, 1),
            // and the duck looks left with (1, 1).
            var figure = new Figure(walker.Figure) { Position = new(walker.X, walker.Y), Scale = new(walker.IsLookingRight ? -walker.Scale : walker.Scale, walker.Scale) };
            figure.Play("Idle");
            return figure;
        }));
        Add(Veil.Above(), new Veil(1270, 460, (0, Colors.Of(0x2A1748).WithAlpha(0)), (0.32f, Colors.Of(0x2A1748).At(0.6f)), (1, Colors.Of(0x2A1748))));
        Add(new ScreenBox(align: eAlign.Start) { Top(), Sides(), Actions() });
    }

    /// <summary>
    /// Builds new nodes whenever it is enumerated, as Sides and Actions do, so the result should be
    /// walked through once.
    /// </summary>
    private static IEnumerable<Node> Top()
    {
        yield return new PortraitFrame("102001-archer-fox", 104, Colors.Of(0x6FC7E8)).At(22, 26);
        yield return new AssetItemView(Icons.Stamina, "38/40", hasPlus: true) { Width = 216 }.At(312, 50);
        yield return new AssetItemView(Icons.Gold, "12.4K", hasPlus: true) { Width = 214 }.At(546, 50);
        yield return new AssetItemView(Icons.Diamond, "860", hasPlus: true) { Width = 182 }.At(778, 50);
        yield return new FairButton(eButtonKind.Lilac, icon: Icons.Menu, iconSize: 50).At(976, 40, 80, 80);
    }

    private static IEnumerable<Node> Sides()
    {
        SideButton[] left = [new(Icons.Chest, Say("Wave gifts", "웨이브 선물")), new(Icons.Pass, Say("Pass", "패스")),
            new(Icons.Quest, Say("Quests", "퀘스트")), new(Icons.Gift, Say("Starter", "스타터"), eButtonKind.Coral) { Time = "1d 22h" }];
        SideButton[] right = [new(Icons.Wheel, Say("Wheel", "행운 바퀴")) { Time = "5h 12m" }, new(Icons.Race, Say("Race", "달리기")) { Time = "21h 40m" }, new(Icons.ReelLucky, Say("Lucky", "행운"))];
        // Both marks are set before the first yield, so the buttons are complete when they are
        // handed out.
        left[0].Mark.IsActive = right[0].Mark.IsActive = true;
        // Left buttons stand 160 apart, at 178, 338, 498 and 658; the right column uses 196, which
        // gives 178, 374 and 570.
        for (int i = 0; i < left.Length; i++) yield return left[i].At(22, 178 + 160 * i);
        for (int i = 0; i < right.Length; i++) yield return right[i].At(934, 178 + 196 * i);
    }

    private static IEnumerable<Node> Actions()
    {
        // The three buttons share the width with gaps of 20: 24 to 240, 260 to 820 and 840 to
        // 1056. A wider one means moving its neighbours.
        yield return new FairButton(eButtonKind.Lilac) { new Column { new Image(Icons.Star, 96), new Label(Say("Normal", "보통"), Lettering.Button) } }.At(24, 1400, 216, 184);
        yield return new FairButton(eButtonKind.Mint)
        {
            new Column { new Label(Say("Battle!", "전투!"), Lettering.Loud),
                new Row(gap: 20, padding: new Sides(10, 0, 40, 0)) { new Image(Icons.Stamina, 58), new Label("10", Lettering.Number) }.OnPill() },
        }.At(260, 1388, 560, 202);
        yield return new FairButton(eButtonKind.Sky, "x2", style: Lettering.Title).At(840, 1400, 216, 184);
        // Ends at y 1364, which is 24 above the top of the middle button, and spans the same right
        // edge as the x2 button.
        yield return new Speech(Say("Boost 2/2", "부스트 2/2"), Icons.Stamina).At(820, 1284, 236, 80);
    }
}
