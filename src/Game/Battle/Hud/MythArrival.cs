using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Hud;

/// <summary>The friends of a recipe fly together, and out of the light steps the myth.</summary>
public sealed class MythArrival : ScreenBox
{
    private const float FLIGHT = 0.38f, SIZE = 0.95f, LIGHT = 760, SHINES = 1;
    private const int STARS = 12;

    private readonly List<FigureImage> friends = [];

    /// <summary>Made while the friends still stand on their stones.</summary>
    public MythArrival(UnitCombinationInfo recipe) : base(align: eAlign.Start)
    {
        var board = Battle.Unit.SpawnedPlayerUnits.ToList();
        foreach (int id in recipe.CombinationUnitIds)
        {
            if (board.Find(unit => unit.UnitId == id) is not { } unit) continue;
            board.Remove(unit);
            friends.Add(new FigureImage(unit.unitGO.Picture, scale: SIZE).At(0, 0));
            friends[^1].Position = CornerOf(unit);
        }
    }

    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>Shows it over a screen and goes by itself.</summary>
    public async Task Play(Node inScreen, PlayerUnitBase inMyth)
    {
        int spawnId = inMyth.spawnId;
        inMyth.IsSeen = false;
        try
        {
            var goal = CornerOf(inMyth);
            Add(friends);
            inScreen.Add(this);
            foreach (var friend in friends)
            {
                var bend = (friend.Position + goal) / 2 - new Vector2(0, 160);
                friend.Over(FLIGHT).MoveAlong([bend, goal], Ease.In).ScaleTo(0.35f, Ease.In);
            }
            await Waits.Milliseconds(FLIGHT * 1000, Ended);
        }
        finally
        {
            if (inMyth.spawnId == spawnId) inMyth.IsSeen = true;
        }
        Clear();
        await Shine(Battle.Field.WorldToScreen(inMyth.WorldPosition) - new Vector2(0, 50), Texts.Of(GameUtil.GetLocalizationKeyUnitName(inMyth.UnitId)));
        Destroy();
    }

    private static Vector2 CornerOf(UnitBase inUnit) => Battle.Field.WorldToScreen(inUnit.WorldPosition) - new Vector2(55, 122) * SIZE;

    private async Task Shine(Vector2 inMiddle, string inName)
    {
        Battle.Scene.Vibrate(isHeavy: true);
        var corner = inMiddle - new Vector2(LIGHT / 2);
        var rays = new Rays(LIGHT, Colors.Of(0xFFF3C0).At(0.45f)) { Speed = 40 }.At(corner.X, corner.Y);
        var flash = new Flash(0.7f * LIGHT).At(inMiddle.X - 0.35f * LIGHT, inMiddle.Y - 0.35f * LIGHT);
        var ring = new Panel(static size => new BoxPaint(size, size.X / 2, Colors.White.WithAlpha(0), Colors.Of(0xFFE27A), 16)).At(corner.X, corner.Y, LIGHT, LIGHT);
        var name = new Label(inName, Lettering.Title.In(Colors.GoldText));
        float half = name.Measure(new Vector2(float.PositiveInfinity)).X / 2;
        name.At(Math.Clamp(inMiddle.X, half + 24, Stage.Width - half - 24) - half, inMiddle.Y - 190);
        Add(rays, ring, flash);
        for (int i = 0; i < STARS; i++)
        {
            var way = Vector2.Transform(new Vector2(0, -190 - 60 * (i % 3)), Matrix3x2.CreateRotation(i * MathF.Tau / STARS));
            var star = new Twinkle(inMiddle.X, inMiddle.Y, 38 + 10 * (i % 3));
            Add(star);
            star.Over(0.6f).MoveBy(way, Ease.Out).FadeTo(0, Ease.In);
        }
        Add(name);
        flash.Over(0.3f).FadeTo(0);
        ring.Over(0.45f).ScaleFrom(0.1f, Ease.Out).FadeTo(0, Ease.In);
        rays.Over(SHINES).FadeTo(0, Ease.In);
        name.ScaleFrom(0.4f, Motion.Normal, Ease.Back);
        await Waits.Milliseconds(SHINES * 1000, Ended);
        await name.Over(0.2f).MoveBy(new Vector2(0, -40), Ease.In).FadeTo(0).Done;
    }

    private sealed class Flash : Widget
    {
        public Flash(float size) => (Width, Height) = (size, size);

        protected override void OnDraw(Painter inPainter) => new Light(Size).DrawWith(inPainter);

        private sealed record Light(Vector2 Size) : Paint(Size)
        {
            protected override void Draw(SKCanvas inCanvas) => inCanvas.Glow(Size / 2, Size.X / 2, Colors.White);
        }
    }
}
