using System.Numerics;
using Fair.TestKit;
using SkiaSharp;

namespace Fair.Engine.Tests;

public sealed class FieldTests
{
    private const int UNITS = 1, WALLS = 2;

    private readonly Stage stage = new();
    private readonly Field field = new();

    public FieldTests() => stage.Root.Add(field);

    [Fact]
    public void TheCameraLeadsFromTheFieldToTheScreenAndBack()
    {
        field.Camera.Position = new(3, 1);
        field.Camera.Size = 8;
        Assert.Equal(new Vector2(540, 960), field.WorldToScreen(new(3, 1)));
        Assert.Equal(new Vector2(540, 0), field.WorldToScreen(new(3, 9)));
        Assert.Equal(new Vector2(0.5f, 1), field.WorldToView(new(3, 9)));
        field.Camera.Zoom = 2;
        var place = new Vector2(-2.5f, 4);
        Assert.Equal(0, Vector2.Distance(place, field.ScreenToWorld(field.WorldToScreen(place))), 0.001);
        Assert.Equal(0, Vector2.Distance(place, field.ViewToWorld(field.WorldToView(place))), 0.001);
        Assert.True(Field.OrderAt(1) < Field.OrderAt(0.5f));
    }

    [Fact]
    public void WhatStandsUprightIsMeasuredInPixelsOfItsDrawing()
    {
        var picture = new Node { Position = new(0, -100) };
        field.Add(new Upright { Position = new(2, 3) });
        field.Children[^1].Add(picture);
        Assert.Equal(new Vector2(2, 4), picture.WorldPosition);
    }

    [Fact]
    public void QueriesFindBodiesByPlaceLineAndLayer()
    {
        var unit = Stand(new CircleBody(0.5f, UNITS), 4, 0);
        var big = Stand(new CircleBody(0.5f, UNITS), 8, 0);
        big.Parent!.Scale = new(-2, 2);
        var wall = Stand(new BoxBody(new(2, 1), WALLS), 6, 0);
        wall.Parent!.Rotation = 90;
        var found = new List<Body>();

        field.FindAt(new(4.4f, 0), UNITS | WALLS, found);
        Assert.Equal([unit], found);
        field.FindAt(new(7.1f, 0), UNITS, found);
        Assert.Equal([big], found);
        field.FindAt(new(6, 0.9f), WALLS, found);
        Assert.Equal([wall], found);

        Assert.True(field.TryCut(Vector2.Zero, new(10, 0), UNITS, out var first, out var at));
        Assert.Equal((unit, 3.5f), (first, at.X));
        Assert.True(field.TryCut(Vector2.Zero, new(10, 0), WALLS, out first, out at));
        Assert.Equal(5.5f, at.X, 0.001f);
        Assert.False(field.TryCut(Vector2.Zero, new(3, 0), UNITS, out _, out at));
        Assert.False(field.TryCut(new(0, 2), new(10, 2), UNITS | WALLS, out _, out _));
        unit.Parent!.IsActive = false;
        field.TryCut(Vector2.Zero, new(10, 0), UNITS, out first, out _);
        Assert.Equal(big, first);
    }

    [Fact]
    public void MeetingsAreToldOnceWhenTheyBeginAndWhenTheyEnd()
    {
        var beam = Stand(new BoxBody(new(10, 1), WALLS), 0, 0);
        var unit = Stand(new CircleBody(0.5f, UNITS), 0, 5);
        var told = new List<string>();
        beam.Entered += _ => told.Add("in");
        beam.Left += _ => told.Add("out");
        void StepAt(float inY)
        {
            unit.Parent!.Y = inY;
            stage.Advance(0.02);
            stage.Advance(0.02);
        }
        StepAt(5);
        StepAt(0.9f);
        StepAt(0);
        StepAt(1.1f);
        StepAt(0);
        unit.Parent!.IsActive = false;
        stage.Advance(0.02);
        unit.Parent!.IsActive = true;
        stage.Advance(0.02);
        beam.IsActive = false;
        Assert.Equal(["in", "out", "in", "out", "in", "out"], told);
    }

    [Fact]
    public void UnderAHailOfBlowsTheOldestNumbersOfOnePlaceGo()
    {
        var texts = new FloatingTexts();
        stage.Root.Add(texts);
        var style = new FloatingStyle(new TextStyle(30, SKColors.White));
        for (int i = 0; i < 40; i++) texts.Show("57", new(300, 300), style);
        Assert.InRange(texts.Count, 3, 9); // three columns of three lines
        texts.Show("57", new(800, 300), style);
        texts.Show("57", new(800, 800), style);
        Assert.InRange(texts.Count, 5, 11);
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
