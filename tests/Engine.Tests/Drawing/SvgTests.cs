/*
 * Checks what SvgDrawing makes of an SVG text: that a sample looks like a kept picture, that a
 * named part can be left out, and that a text it cannot draw is refused with its place and reason.
 * Drawings are parsed from texts in the tests, so they need no content files. The exception is the
 * kept picture, which is read from the folder of the built tests. The last test turns to Pictures
 * and a name that has no file.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Engine.Tests.Drawing;

public sealed class SvgTests
{
    /// <summary>One of everything that the reader understands.</summary>
    private const string SAMPLE = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">
        <defs><linearGradient id="a" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#FFE27A"/><stop offset="1" stop-color="#C96A10" stop-opacity=".5"/></linearGradient>
        <radialGradient id="b"><stop offset=".2" stop-color="#fff"/><stop offset="1" stop-color="#5B3AA0"/></radialGradient>
        <clipPath id="c"><circle cx="50" cy="50" r="40"/></clipPath></defs>
        <rect x="5" y="5" width="90" height="90" rx="12" fill="url(#a)" stroke="#2A1638" stroke-width="4"/>
        <g clip-path="url(#c)" opacity=".8"><ellipse cx="50" cy="60" rx="45" ry="20" fill="url(#b)"/></g>
        <g id="arm" transform="translate(50 50) rotate(20)" stroke="#2A1638" stroke-linecap="round" stroke-linejoin="round">
          <path d="M0 0H30" fill="none" stroke-width="8" stroke-dasharray="6 10"/>
          <g id="hand" transform="translate(30 0) scale(.5)"><path d="M0-8A8 8 0 1 0 8 0Z" fill="#F08A3C" fill-rule="evenodd" opacity=".7"/></g>
        </g></svg>
        """;

    /// <summary>Each processor rounds in its own way, by a step or two of 255.</summary>
    [Fact]
    public void APictureLooksAsItAlwaysDid()
    {
        using var view = new OffscreenView(270, 480);
        var drawing = SvgDrawing.Parse(SAMPLE, "sample");
        view.Draw(painter =>
        {
            // The sample is 100 units wide, so this makes it 1000 wide on the stage.
            painter.Push(Matrix3x2.CreateScale(10), 1);
            foreach (var layer in drawing.Layers) painter.DrawPart(layer, layer.Part.Whole);
            painter.Pop();
        });
        // Saved before the comparison, so that the new picture can be held against the old one
        // after a failure.
        view.Save("sample");
        // Bytes are compared by position, so the kept picture must have the size and channel order
        // of the view. A change to SAMPLE needs a new one.
        using var golden = SKBitmap.Decode(Path.Combine(AppContext.BaseDirectory, "Drawing", "sample.png"));
        Assert.InRange(view.Pixels().Zip(golden.Bytes, static (drawn, kept) => Math.Abs(drawn - kept)).Max(), 0, 6);
    }

    /// <summary>So a wide window has one moon, in the middle.</summary>
    [Fact]
    public void APartIsLeftOutWithAllThatBelongsToIt()
    {
        var night = SvgDrawing.Parse("<svg viewBox='0 0 9 9'><path d='M0 0H9'/><g id='once'><path d='M1 1H2'/><g id='crater'><path d='M2 2H3'/></g></g><path d='M0 5H9'/></svg>", "night");
        // Each path is a level line, so the middle of its bounds is its y. Those at 1 and 2 go
        // with "once", the second because its group "crater" lies inside; those at 0 and 5 stay in
        // their order.
        Assert.Equal([0, 5], night.Without("once").Layers.Select(static layer => (int)layer.Bounds.MidY));
    }

    [Theory]
    [InlineData("<svg viewBox='0 0 9 9'>\n<text>hi</text></svg>", "line 2", "<text>")]
    [InlineData("<svg viewBox='0 0 9 9'><path d='M0 0' filter='url(#x)'/></svg>", "line 1", "\"filter\"")]
    [InlineData("<svg viewBox='0 0 9 9'>\n\n<path d='M0 0 L5'/></svg>", "line 3", "not a path")]
    [InlineData("<svg viewBox='0 0 9 9'><rect width='5' height='5' fill='url(#gone)'/></svg>", "line 1", "url(#gone)")]
    [InlineData("<svg viewBox='0 0 9 9'><rect width='5' height='5' fill='url(#'/></svg>", "line 1", "url(#")]
    [InlineData("<svg viewBox='0 0 9 9'><rect width='5' height='5' fill='red'/></svg>", "line 1", "\"red\"")]
    [InlineData("<svg viewBox='0 0 9 9'><rect width='wide' height='5'/></svg>", "line 1", "\"wide\"")]
    [InlineData("<svg viewBox='0 0 9 9'><g transform='skewX(3)'/></svg>", "line 1", "skewX(3)")]
    [InlineData("<svg viewBox='0 0 9'/>", "line 1", "viewBox")]
    [InlineData("<svg viewBox='0 0 9 9'><g></svg>", "bad.svg", "'g'")]
    [InlineData("", "bad.svg", "Root element")]
    public void WhatCannotBeDrawnIsNamedWithItsPlace(string inText, string inPlace, string inReason)
    {
        var fault = Assert.Throws<InvalidDataException>(() => SvgDrawing.Parse(inText, "bad.svg"));
        // The name comes first, so whoever reads the message knows which file to open.
        Assert.StartsWith("bad.svg", fault.Message);
        Assert.Contains(inPlace, fault.Message);
        Assert.Contains(inReason, fault.Message);
    }

    [Fact]
    public void AMissingPictureHasAPlaceholder()
    {
        var picture = Pictures.Get("icons/nothing-of-this-name");
        Assert.True(picture.IsPlaceholder);
        // The placeholder is kept under the missing name, so asking again gives the same object.
        Assert.Same(picture, Pictures.Get("icons/nothing-of-this-name"));
    }

    private static SKColor ColorAt(OffscreenView inView, int inX, int inY)
    {
        var pixel = inView.Pixels().AsSpan((inY * 1080 + inX) * 4, 4);
        return new SKColor(pixel[2], pixel[1], pixel[0], pixel[3]);
    }
}
