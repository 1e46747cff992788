/*
 * Lists the icons by reading the constants of Icons through reflection, so a new constant appears
 * here without a change to the page.
 */
using System.Reflection;

namespace Fair.Gallery.Pages;

/// <summary>Every icon with its name.</summary>
public sealed class IconsPage : GalleryPage
{
    public IconsPage()
    {
        // IsLiteral keeps constants and drops static readonly fields, which have no raw constant
        // value to read. The cast below expects strings, so a constant of another type would
        // throw.
        var icons = typeof(Icons).GetFields(BindingFlags.Public | BindingFlags.Static).Where(static field => field.IsLiteral);
        Add(new Panel(static size => new BoxPaint(size, 0, Shade.Of(0x4A2F8C, 0x24143C))).At(0, 0, 1080, 1920));
        Add(new ScreenBox
        {
            new ScrollView
            {
                new Grid(6, gap: 16, padding: new Sides(24, 40))
                {
                    icons.Select(static field => new Column(gap: 6)
                    {
                        new Image((string)field.GetRawConstantValue()!, 96),
                        new Label(field.Name, Lettering.Caption.At(22)) { Width = 160 },
                    }),
                },
            }.Filling(),
        });
    }
}
