using System.Numerics;

namespace Fair.Game.Battle.Hud;

/// <summary>
/// The friends of a recipe fly together over the dark board, out of the light steps the myth, large and with its name, and drops into its place.
/// A touch ends it; for the run it is there from the beginning.
/// </summary>
public sealed class MythArrival : Node
{
    private const float BOOK = 0.16f, FLIGHT = 0.34f, SHINES = 1, DROP = 0.24f, SIZE = 0.95f, HEIGHT = 560, GROUND = 900;
    private const int STARS = 12;

    private static readonly Vector2 middle = new(540, 640);

    private readonly List<FigureImage> friends = [];
    private readonly Dimming dark = new(0.7f) { IsTouchable = false };
    private PlayerUnitBase myth = null!;
    private int spawnId;

    /// <summary>Made while the friends still stand on their stones.</summary>
    public MythArrival(UnitCombinationInfo recipe)
    {
        var board = Battle.Unit.SpawnedPlayerUnits.ToList();
        foreach (int id in recipe.CombinationUnitIds)
        {
            if (board.Find(unit => unit.UnitId == id) is not { } unit) continue;
            board.Remove(unit);
            friends.Add(new FigureImage(unit.unitGO.Picture, scale: SIZE).At(0, 0));
            friends[^1].Position = Battle.Field.WorldToScreen(unit.WorldPosition) - new Vector2(55, 122) * SIZE;
        }
    }

    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>Shows it over a screen, once the recipe book no longer covers that, and goes by itself.</summary>
    public async Task Play(Node inScreen, PlayerUnitBase inMyth)
    {
        (myth, spawnId) = (inMyth, inMyth.spawnId);
        myth.IsSeen = false;
        dark.Alpha = 0;
        Add(dark, new ScreenBox(align: eAlign.Start) { friends });
        inScreen.Add(this);
        if (ScenebaseSystem.CurrentScene?.PopupSystem is { CurrentPopup: not null } popups)
        {
            await Waits.While(() => popups.CurrentPopup != null, Ended);
            await Waits.Milliseconds(1000 * BOOK, Ended);
        }
        dark.FadeTo(1, FLIGHT);
        foreach (var friend in friends)
        {
            var goal = middle - new Vector2(55, 80) * SIZE;
            var bend = (friend.Position + goal) / 2 - new Vector2(0, 200);
            friend.Over(FLIGHT).MoveAlong([bend, goal], Ease.In).ScaleTo(0.5f, Ease.In);
        }
        await Waits.Milliseconds(FLIGHT * 1000, Ended);
        Input.Pressed += End; // whoever taps on after "Summon" still sees who comes
        foreach (var friend in friends) friend.Destroy();
        var figure = new Figure(myth.unitGO.Picture) { IsShadowShown = false };
        var show = Shine(figure);
        await Waits.Milliseconds(SHINES * 1000, Ended);
        foreach (var light in show) light.Over(0.12f).FadeTo(0, Ease.In);
        dark.FadeTo(0, DROP, Ease.In);
        float near = Battle.Field.UnitPixels / Upright.PIXELS_PER_UNIT;
        await figure.Over(DROP).MoveTo(Battle.Field.WorldToScreen(myth.WorldPosition), Ease.In).ScaleTo(new Vector2(-near, near), Ease.In).Done;
        End(null);
    }

    /// <summary>Whatever becomes of the show, the myth is there.</summary>
    protected override void OnDestroy()
    {
        Input.Pressed -= End;
        if (myth.spawnId == spawnId) myth.IsSeen = true;
    }

    private void End(Widget? inTouched)
    {
        Destroy();
        if (myth.spawnId != spawnId || !Battle.Scene.IsReadyPhase) return;
        myth.Bounce();
        myth.PlayUnitFieldEffect(0.7f, 1, $"Effect_Merged_{UnitBase.MYTH_GRADE}");
    }

    /// <summary>As large as a boss who enters, but in warm light.</summary>
    private Node[] Shine(Figure inFigure)
    {
        Battle.Scene.Vibrate(isHeavy: true);
        var bounds = Pictures.Get("figures/" + inFigure.Picture).Drawing.Bounds;
        float size = MathF.Min(HEIGHT / bounds.Height, 860 / bounds.Width);
        (inFigure.Scale, inFigure.Position) = (new Vector2(-size, size), new Vector2(middle.X + bounds.MidX * size, GROUND));
        inFigure.Play("Idle");
        var rays = new Rays(2400, Colors.Triumph) { Speed = 24 }.At(middle.X - 1200, middle.Y - 1200);
        var halo = new Halo(middle.X, middle.Y, 430, Colors.Of(0xFFF3C0).At(0.8f));
        var ribbon = new Ribbon(Texts.Of(GameUtil.GetLocalizationKeyUnitName(myth.UnitId)), eMood.Victory, 860, Lettering.Loud);
        var (behind, before) = (new ScreenBox(align: eAlign.Start) { rays, halo }, new ScreenBox(align: eAlign.Start) { ribbon.Anchored(eAlign.Center, eAlign.Start, 0, GROUND - 24) });
        for (int i = 0; i < STARS; i++)
        {
            var way = Vector2.Transform(new Vector2(0, -380 - 90 * (i % 3)), Matrix3x2.CreateRotation(i * MathF.Tau / STARS));
            var star = new Twinkle(middle.X, middle.Y, 66 + 20 * (i % 3));
            behind.Add(star);
            star.Over(0.7f).MoveBy(way, Ease.Out).FadeTo(0, Ease.In);
        }
        Add(behind, inFigure, before);
        halo.ScaleFrom(0.2f, 0.25f, Ease.Back);
        rays.FadeIn(0.12f);
        inFigure.Over(0.28f).ScaleFrom(0.3f, Ease.Back);
        ribbon.FadeIn(0.06f).Delay(0.14f);
        ribbon.Over(0.2f).ScaleFrom(0.5f, Ease.Back).Delay(0.14f);
        return [behind, before];
    }
}
