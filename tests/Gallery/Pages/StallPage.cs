/*
 * Arranges the pieces of a shop in one column: two peeking figures, a pennant for each cloth, two
 * seals and two price plates. It is all built in the constructor and has no handlers.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>What goods are sold with: somebody behind the counter, flags, seals and prices.</summary>
public sealed class StallPage : GalleryPage
{
    private static readonly Shade[] cloths = [Shade.Coral, Shade.Lilac, Shade.Sun, Shade.Mint];

    public StallPage()
    {
        Add(Backdrop.Night());
        Add(new ScreenBox
        {
            new Column(gap: 48)
            {
                new Row(gap: 40)
                {
                    new Peeker("shopkeeper-badger", 2.4f, 78).Sized(420, 340),
                    new Peeker("judge-hare", 2.4f, 24, isLookingRight: true).Sized(420, 340),
                },
                new Row(gap: 24) { cloths.Select(static cloth => new Pennant(Say("Once only", "한 번만"), cloth)) },
                new Row(gap: 48) { new Seal("500%"), new Seal("+20", 116) },
                new Row(gap: 24)
                {
                    new ButtonPlate(eButtonKind.Mint) { new Label(Say("Free", "무료"), Lettering.Button) { Width = 220 } },
                    new ButtonPlate(eButtonKind.Lilac) { new Row(gap: 12) { new Image(Icons.Ad, 46), new Label("2/2", Lettering.Button) { Width = 160 } } },
                },
            },
        });
    }
}
