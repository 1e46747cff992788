/*
 * Shows the controls that take input: toggles, a text field, a long list and a strip that scrolls
 * sideways. The constructor builds the list first, because it has to be at hand when the layout
 * places it in its panel. Nothing is stored or passed on; the controls keep their own state.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>Switches, a line to write in, and lists to drag.</summary>
public sealed class ControlsPage : GalleryPage
{
    private readonly LongList<int, ListRow> list;

    public ControlsPage()
    {
        // Making a row and filling it are separate: MakeRow builds it without a number, and the
        // second function writes the item's text. That one relies on the row having a label.
        list = new(height: 92, MakeRow, static (row, item) => row.Label!.Text = Say($"Row {item:N0}", $"{item:N0}번째 줄"), gap: 10)
        {
            Items = [.. Enumerable.Range(1, 5000)],
            Padding = 12,
        };
        Add(Backdrop.Night());
        // The cells in the strip take i % 5 + 1 as their grade, so 15 of them go through the five
        // grades three times: index 7 shows grade 3 and x8.
        Add(new ScreenBox
        {
            new Column(gap: 40)
            {
                new PopupFrame(Say("Settings", "설정"), eMood.Neutral, width: 1000)
                {
                    new ListRow(Icons.Settings, Say("Music", "음악"), isOnPaper: true) { new FairToggle(isOn: true) }.Filling(),
                    new ListRow(Icons.Chat, Say("Cries", "울음소리"), isOnPaper: true) { new FairToggle() }.Filling(),
                    new FairField(Say("Your name", "이름을 적어 주세요"), mostCharacters: 12).Filling(),
                },
                Panel.Plum(16).With(list.Sized(940, 620)),
                new ScrollView(isAcross: true)
                {
                    new Row(gap: 20, padding: new Sides(20, 24)) { Enumerable.Range(0, 15).Select(static i => new GradeCell(i % 5 + 1, icon: Icons.Artifact) { Amount = $"x{i + 1}" }) },
                }.Sized(1080, 240),
            },
        });
    }

    /// <summary>
    /// Holds only what is the same for all items; whatever depends on the item belongs in the
    /// filling function.
    /// </summary>
    private static ListRow MakeRow()
    {
        var row = new ListRow(Icons.Quest, "");
        row.Add(new FairButton(eButtonKind.Mint, Say("Take", "받기"), style: Lettering.Small).Sized(128, 70));
        return row;
    }
}
