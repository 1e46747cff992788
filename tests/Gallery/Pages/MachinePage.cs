/*
 * Shows the wishing machine with its buttons and runs a spin whose outcome is fixed. The
 * constructor places the machine, hangs three panels on it and ties the large button to Spin;
 * OnStart calls the same method once. Spin sets the reels going, stops them one by one on the
 * symbols in result, and then lets the matching ones win.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>The wishing machine: it spins by itself at first, then whenever the large button is pressed.</summary>
public sealed class MachinePage : GalleryPage
{
    private const int WON = 2;

    private static readonly string[] symbols = [Icons.ReelUnit, Icons.ReelCoin, Icons.ReelUpgrade, Icons.ReelNone];
    /// <summary>
    /// Holds one symbol per reel, in the order of machine.Reels, which must have at least these
    /// six. ReelUnit stands at 0, 1, 3 and 4, so four of these reels win.
    /// </summary>
    private static readonly string[] result = [Icons.ReelUnit, Icons.ReelUnit, Icons.ReelCoin, Icons.ReelUnit, Icons.ReelUnit, Icons.ReelUpgrade];

    private readonly WishingMachine machine = new(symbols);
    private readonly FairButton spin;

    public MachinePage()
    {
        Add(Backdrop.Meadow());
        Add(Veil.Ground(986));
        Add(new ScreenBox(align: eAlign.Start)
        {
            machine.At(22, 1152),
            new FairButton(eButtonKind.Lilac) { new Column(gap: 10) { new Image(Icons.Eye, 98), new Label(Say("Enemies", "적 정보"), Lettering.Small) } }.At(24, 1664, 148, 196),
            (spin = new FairButton(eButtonKind.Sun)
            {
                new Column
                {
                    new Label(Say("Spin!", "돌리기!"), Lettering.Loud),
                    new Row(gap: 24, padding: new Sides(10, 0, 40, 0)) { new Image(Icons.Coin, 54), new Label("20", Lettering.Number) }.OnPill(),
                },
            }.At(196, 1664, 540, 196)),
            new FairButton(eButtonKind.Mint) { new Column { new Image(Icons.Sword, 92), new Label(Say("Fight", "전투 시작"), Lettering.Name) } }.At(760, 1664, 296, 196),
        });
        // These places are counted from the corner of the machine, not of the screen. The panels
        // leave gaps of 26: 36 to 290, 316 to 720 and 746 to 1000.
        machine.Add(
            new Panel(static size => new BoxPaint(size, 30, Colors.Of(0x2A1450), Colors.Ink, 4)) { new Row(gap: 30) { Value(Say("Spin level", "스핀 레벨"), "Lv.3"), new Image(Icons.Info, 62) } }
                .At(36, 330, 254, 104),
            new Panel(static size => new BoxPaint(size, 52, Shade.Of(0x1B0D33, 0x3A2163), Colors.Gold)) { new Row(gap: 70) { new Image(Icons.Coin, 96),
                new Label("137", Lettering.Loud.In(Colors.Of(0xFFE98A))) } }.At(316, 330, 404, 104),
            new Panel(static size => new BoxPaint(size, 30, Colors.Of(0x2A1450), Colors.Ink, 4)) { new Row(gap: 10) { new Image(Icons.Units, 76), Value(Say("Bonus", "보너스 소환"), "+2") } }
                .At(746, 330, 254, 104));
        spin.OnClick = Spin;
    }

    /// <summary>
    /// The fixed waits of a spin add up to 0.7 + 6 × 0.12 = 1.42 seconds, and the stopping of the
    /// reels comes on top. Longer waits may call for a later picture.
    /// </summary>
    public override float PictureAt => 3;

    protected override void OnStart() => Spin().Forget();

    private static Column Value(string inName, string inValue) => new() { new Label(inName, Lettering.Caption), new Label(inValue, Lettering.Name) };

    private async Task Spin()
    {
        machine.IsLively = true;
        foreach (var reel in machine.Reels) reel.Spin();
        await Waits.Milliseconds(700, Ended);
        for (int i = 0; i < result.Length; i++)
        {
            // Each stop is awaited before the short pause, so the reels come to rest in order and
            // not together.
            await machine.Reels[i].Stop(result[i]);
            await Waits.Milliseconds(120, Ended);
        }
        // Winners are picked by the symbol a reel shows, so this has to come after the last stop.
        foreach (var reel in machine.Reels.Where(static reel => reel.Symbol == Icons.ReelUnit)) reel.Win(WON);
        machine.IsLively = false;
    }
}
