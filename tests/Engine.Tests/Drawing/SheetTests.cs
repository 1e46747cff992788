/*
 * Draws the pictures of one folder into a grid, saves it as a sheet and fails if a picture had to
 * be replaced by a placeholder.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Engine.Tests.Drawing;

/// <summary>Every figure and icon is read and drawn; the sheets are left in artifacts/pictures to be looked at.</summary>
public sealed class SheetTests
{
    [Theory]
    [InlineData("figures", 8, 1.0f)]
    [InlineData("icons", 16, 1.0f)]
    [InlineData("scenery", 6, 0.95f)]
    public void EveryPictureIsWhole(string inFolder, int inColumns, float inFill)
    {
        string[] names = Names(inFolder);
        float cell = Stage.Width / inColumns;
        // The rows are rounded up: 17 names in 8 columns give (17 + 7) / 8 = 3.
        using var view = new OffscreenView(1080, (int)(cell * ((names.Length + inColumns - 1) / inColumns)));
        var whole = new List<string>();
        view.Draw(painter =>
        {
            // Cancels the scale and shift that the painter starts with, so the grid is laid out in
            // the view's own pixels.
            painter.Push(Matrix3x2.CreateScale(1 / painter.Matrix.MeanScale()) * Matrix3x2.CreateTranslation(-painter.Matrix.Translation / painter.Matrix.MeanScale()), 1);
            painter.Canvas.Clear(new SKColor(0x6C, 0xCB, 0xA2));
            for (int i = 0; i < names.Length; i++)
            {
                var picture = Pictures.Get(names[i]);
                // Placeholders are left out, so the comparison below shows which names are
                // missing.
                if (!picture.IsPlaceholder) whole.Add(names[i]);
                var room = SKRect.Create(i % inColumns * cell, i / inColumns * cell, cell * inFill, cell * inFill);
                painter.DrawPicture(picture, picture.FitInto(room));
            }
            painter.Pop();
        });
        // Saved before anything is asserted, so the sheet can be looked at after a failure too.
        view.Save("sheet-" + inFolder);
        Assert.Equal(names, whole);
        // Without this an empty folder would pass, since two empty lists are equal.
        Assert.NotEmpty(names);
    }

    /// <summary>
    /// Names are paths from the content folder without extension and with forward slashes on each
    /// system, the form that Pictures.Get is given. Ordinal order keeps the sheet the same
    /// everywhere.
    /// </summary>
    private static string[] Names(string inFolder) =>
    [
        .. Directory.EnumerateFiles(ContentFiles.PathOf(inFolder), "*.svg", SearchOption.AllDirectories)
            .Select(path => Path.ChangeExtension(Path.GetRelativePath(ContentFiles.Folder, path), null).Replace('\\', '/')).Order(StringComparer.Ordinal),
    ];
}
