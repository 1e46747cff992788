/*
 * Collects cropped pictures of a running battle and, when disposed, saves them as one sheet. Take
 * draws the run's stage, keeps the wanted part and lets the run go on. Callers hold it in a using
 * declaration, so the sheet is also written when an assertion fails after the first picture.
 */
using SkiaSharp;

namespace Fair.Game.Tests.Run.Moments;

/// <summary>A moment of a run as a row of pictures, for somebody to look at: artifacts/pictures/moments.</summary>
internal sealed class Film(string inName, HandRun inRun, SKRect inView, int inColumns = 6) : IDisposable
{
    private const float SIZE = 0.75f;

    private readonly OffscreenView view = new((int)(Stage.Width * SIZE), (int)(Stage.Height * SIZE));
    private readonly List<SKImage> pictures = [];

    /// <summary>So many pictures, each so many seconds after the one before.</summary>
    public Film Take(int inCount, double inGap)
    {
        for (int i = 0; i < inCount; i++)
        {
            // Draws before it waits, so a gap of 0 gives a still and calls in a row continue
            // evenly: Take(22, 0.04) moves the run on by 0.88 seconds.
            view.Draw(inRun.Scene.Stage!);
            using var whole = view.Picture();
            // The view is given in stage units and the picture is smaller, so each edge is scaled:
            // 400 becomes 300.
            pictures.Add(whole.Subset(SKRectI.Round(new SKRect(inView.Left * SIZE, inView.Top * SIZE, inView.Right * SIZE, inView.Bottom * SIZE))));
            inRun.Wait(inGap);
        }
        return this;
    }

    public void Dispose()
    {
        // Needs at least one picture. They share one size, since view and scale do not change, and
        // 4 pixels between them stay black.
        var (width, height) = (pictures[0].Width + 4, pictures[0].Height + 4);
        // Rounds the rows up: 14 pictures in 9 columns give (14 + 8) / 9 = 2.
        using var row = new OffscreenView(width * Math.Min(inColumns, pictures.Count), height * ((pictures.Count + inColumns - 1) / inColumns));
        row.Canvas.Clear(SKColors.Black);
        for (int i = 0; i < pictures.Count; i++)
        {
            // Fills row by row: with 9 columns, picture 10 goes to column 1 of row 1, counted from
            // 0.
            row.Canvas.DrawImage(pictures[i], SKRect.Create(i % inColumns * width, i / inColumns * height, width - 4, height - 4), SKSamplingOptions.Default);
            pictures[i].Dispose();
        }
        row.Save("moments/" + inName);
        view.Dispose();
    }
}
