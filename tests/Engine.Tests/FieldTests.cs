/*
 * Tests the Field and what stands in a running Stage: camera, upright drawings, bodies that meet,
 * floating numbers and a whole fight. The constructor puts one field under the stage root, and
 * Stand hangs a body below a node of its own there, through which the tests move, turn and scale
 * it. Where time matters, stage.Advance drives it frame by frame, and meetings and numbers are
 * checked after it.
 */
using System.Numerics;
using Fair.TestKit;
using SkiaSharp;

namespace Fair.Engine.Tests;

public sealed class FieldTests
{
    private readonly Stage stage = new();
    private readonly Field field = new();

    public FieldTests() => stage.Root.Add(field);

    [Fact]
    public void TheCameraLeadsFromTheFieldToTheScreenAndBack()
    {
        field.Camera.Position = new(3, 1);
        field.Camera.Size = 8;
        Assert.Equal(new Vector2(540, 960), field.WorldToScreen(new(3, 1)));
        // Size is half the height seen: 8 units take 960 pixels, 120 each, and y grows upward in
        // the field but downward on the screen.
        Assert.Equal(new Vector2(540, 0), field.WorldToScreen(new(3, 9)));
        field.Camera.Zoom = 2;
        var place = new Vector2(-2.5f, 4);
        Assert.Equal(0, Vector2.Distance(place, field.ScreenToWorld(field.WorldToScreen(place))), 0.001);
        Assert.True(Field.OrderAt(1) < Field.OrderAt(0.5f));
    }

    [Fact]
    public void WhatStandsUprightIsMeasuredInPixelsOfItsDrawing()
    {
        // 100 pixels of a drawing make one unit, and up is negative in it: 3 + 1 = 4.
        var picture = new Node { Position = new(0, -100) };
        field.Add(new Upright { Position = new(2, 3) });
        field.Children[^1].Add(picture);
        Assert.Equal(new Vector2(2, 4), picture.WorldPosition);
    }

    [Fact]
    public void BodiesTurnAndGrowWithWhatCarriesThem()
    {
        var unit = Stand(new CircleBody(0.5f), 4, 0);
        var big = Stand(new CircleBody(0.5f), 8, 0);
        // A mirrored scale must not make the radius negative: it is 1 here, so the circle reaches
        // from 7 to 9.
        big.Parent!.Scale = new(-2, 2);
        var wall = Stand(new BoxBody(new(2, 1)), 6, 0);
        // Upright now, the wall spans 5.5 to 6.5 across and -1 to 1 in height.
        wall.Parent!.Rotation = 90;
        Assert.Equal([unit], At(4.4f, 0));
        Assert.Equal([big], At(7.1f, 0));
        Assert.Equal([wall], At(6, 0.9f));
        Assert.Empty(At(6.6f, 0));
        Assert.Equal((false, true), (wall.Meets(unit), wall.Meets(Stand(new CircleBody(0.2f), 6.6f, 0))));

        IEnumerable<Body> At(float inX, float inY) => ((Body[])[unit, big, wall]).Where(body => body.Reaches(new(inX, inY), 0));
    }

    [Fact]
    public void MeetingsAreToldOnceWhenTheyBeginAndWhenTheyEnd()
    {
        var beam = Stand(new BoxBody(new(10, 1)), 0, 0);
        var unit = Stand(new CircleBody(0.5f), 0, 5);
        var told = new List<string>();
        beam.Entered += _ => told.Add("in");
        beam.Left += _ => told.Add("out");
        // The second frame moves nothing and must tell nothing, or a lasting meeting would be told
        // again.
        void StepAt(float inY)
        {
            unit.Parent!.Y = inY;
            stage.Advance(0.02);
            stage.Advance(0.02);
        }
        StepAt(5);
        // The beam reaches to 0.5 and the unit by 0.5 more, so they meet below 1: 0.9 is in, 1.1
        // is out.
        StepAt(0.9f);
        StepAt(0);
        StepAt(1.1f);
        StepAt(0);
        unit.Parent!.IsActive = false;
        stage.Advance(0.02);
        unit.Parent!.IsActive = true;
        stage.Advance(0.02);
        // No frame follows, so the last "out" must be told by the switch itself.
        beam.IsActive = false;
        Assert.Equal(["in", "out", "in", "out", "in", "out"], told);
    }

    [Fact]
    public void UnderAHailOfBlowsTheOldestNumbersOfOnePlaceGo()
    {
        var texts = new FloatingTexts();
        stage.Root.Add(texts);
        var style = new FloatingStyle(new TextStyle(30, SKColors.White));
        // No time passes between the calls, so numbers go only by crowding, not by age.
        for (int i = 0; i < 40; i++) texts.Show("57", new(300, 300), style);
        Assert.InRange(texts.Count, 3, 9); // three columns of three lines
        texts.Show("57", new(800, 300), style);
        texts.Show("57", new(800, 800), style);
        Assert.InRange(texts.Count, 5, 11);
    }

    /// <summary>Nor what stands before them. They jump up larger than they stay.</summary>
    [Theory]
    [InlineData("1234567", null)]
    [InlineData("+5", "icons/coin")]
    public void NumbersLoseNoLetterAtTheSidesOfTheScreen(string text, string? icon)
    {
        var texts = new FloatingTexts();
        stage.Root.Add(texts);
        // Half the height of the screen halves the scale, so the screen fills columns 270 to 809
        // and whatever is drawn beyond its sides shows in the margins.
        using var wide = new OffscreenView(1080, 960);
        byte[] Look()
        {
            wide.Draw(stage);
            return wide.Pixels();
        }
        byte[] empty = Look();
        foreach (float x in (float[])[0, Stage.Width])
            texts.Show(text, new(x, 900), new FloatingStyle(new TextStyle(50, SKColors.White, Outline: SKColors.Black, OutlineWidth: 10), Pop: 1.6f, Icon: icon));
        for (int frame = 0; frame < 40; frame++)
        {
            stage.Advance(0.02);
            byte[] seen = Look();
            Assert.DoesNotContain(Enumerable.Range(0, seen.Length / 4), i => i % 1080 is < 270 or >= 810 && !seen.AsSpan(4 * i, 4).SequenceEqual(empty.AsSpan(4 * i, 4)));
            // Still seen after 0.78 s and gone after 0.8, so the frames cover its life to the end.
            Assert.Equal(frame < 39, !seen.AsSpan().SequenceEqual(empty));
        }
    }

    /// <summary>Leaves a picture to be looked at beside the drafts.</summary>
    [Fact]
    public void ABusyFightGoesOnWithoutFaultsAndWithoutAllocating()
    {
        var faults = new List<string>();
        Log.Sink = faults.Add;
        var fight = new Skirmish(20, 10);
        stage.Root.Add(new Image("scenery/fight"));
        stage.Root.Add(fight);
        // Fifteen seconds of fight come first, so that the bytes counted later are those of a
        // fight under way.
        for (int i = 0; i < 900; i++) stage.Advance(1 / 60d);
        OffscreenView.Save(stage, "skirmish");
        Assert.Empty(faults);
        Assert.Contains(fight.Fighters, fighter => fighter.Health is > 0 and < 600);
        Assert.InRange(fight.Particles.Count, 50, 1024);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 600; i++) stage.Advance(1 / 60d);
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 600, 0, 2000);
    }

    private Body Stand(Body inBody, float inX, float inY)
    {
        field.Add(new Node { inBody });
        inBody.Parent!.Position = new(inX, inY);
        return inBody;
    }
}
