/*
 * Sets the scene for a win or a loss: the foe in the middle, two friends at its sides, a ribbon in
 * front. The constructor places them; after a win it also calls LayDown, which sets dizzy, the
 * point round which OnUpdate moves the stars. Play starts the entrance and needs the figures at
 * their final places, since it works out where the ribbon and the friends start from their
 * positions.
 */
using System.Numerics;

namespace Fair.Game.Battle.Popups;

/// <summary>The beaten one behind a ribbon, between two of our own. Or, if it was not beaten, large and unmoved.</summary>
public sealed class Triumph : Overlay
{
    private const float GROUND = 770, STARS = 3, BEATEN_HEIGHT = 460;

    private readonly Ribbon ribbon;
    private readonly FigureStand foe;
    private readonly List<FigureStand> friends = [];
    private readonly List<Image> stars = [];

    /// <summary>Over the head of the beaten one.</summary>
    private Vector2 dizzy;

    public Triumph(string title, eMood mood, string foe, bool isWon = true) : base(align: eAlign.Start)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        float scale = isWon ? 2.3f : 3;
        if (isWon) Add(new Rays(2400, Colors.Triumph).At(-660, -560), new Halo(540, 640, 420, Colors.GoldText.At(0.6f)));
        Add((this.foe = new FigureStand(foe, scale: scale, isOurs: false)).At(540 - 55 * scale, GROUND - 122 * scale));
        // Must follow the placing above, because LayDown works out the centre of the stars from
        // foe.Position.
        if (isWon) LayDown(this.foe.Figure);
        string[] ours = Friends();
        for (int i = 0; i < 2; i++)
        {
            // The two get opposite values: true and false after a win, false and true otherwise.
            var friend = new FigureStand(ours[i], scale: isWon ? 1.5f : 1.15f, isOurs: (i == 0) == isWon);
            friends.Add(friend);
            Add(friend.At(i == 0 ? 130 : 950 - friend.Width!.Value, GROUND - 122 * (isWon ? 1.5f : 1.15f)));
        }
        for (int i = 0; isWon && i < STARS; i++) stars.Add(new Image(Icons.Star, 48));
        Add(stars);
        Add((ribbon = new Ribbon(title, mood, 760, Lettering.Title)).Anchored(eAlign.Center, eAlign.Start, 0, GROUND - 18));
    }

    /// <summary>The ribbon drops in, the friends hop up behind it one after the other.</summary>
    public void Play()
    {
        ribbon.MoveFrom(ribbon.Position - new Vector2(0, 80), Motion.Normal, Ease.Back);
        foe.ScaleFrom(0.7f, Motion.Normal, Ease.Back);
        for (int i = 0; i < friends.Count; i++) friends[i].Over(Motion.Normal).MoveFrom(friends[i].Position + new Vector2(0, 120), Ease.Back).Delay(0.1f + 0.05f * i);
    }

    /// <summary>Stars circle round its head.</summary>
    protected override void OnUpdate()
    {
        for (int i = 0; i < stars.Count; i++)
        {
            // The three stars stay a third of a turn apart on a flat ellipse, 100 to the sides and
            // 26 up and down. Without a win the list is empty.
            float angle = (float)Clock.RealTime * 2.4f + i * MathF.Tau / STARS;
            stars[i].AlignX = stars[i].AlignY = eAlign.Start;
            stars[i].Position = dizzy + new Vector2(100 * MathF.Cos(angle) - 30, 26 * MathF.Sin(angle) - 30);
        }
    }

    /// <summary>On his back, seeing stars.</summary>
    private void LayDown(Figure inBeaten)
    {
        var bounds = Pictures.Get("figures/" + inBeaten.Picture).Drawing.Bounds;
        // A drawing 200 high is scaled by 2.3 to reach 460; one 100 high would need 4.6 and stops
        // at 2.6.
        float size = MathF.Min(2.6f, BEATEN_HEIGHT / bounds.Height);
        (inBeaten.Scale, inBeaten.Rotation) = (new Vector2(size), 80);
        inBeaten.Position += new Vector2(-bounds.Height * size / 2, -bounds.Right * size * 0.5f);
        inBeaten.IsShadowShown = false;
        inBeaten.Play("Stun");
        // Worked out after the shift above, since it builds on the new position of the figure.
        dizzy = foe.Position + inBeaten.Position + bounds.Height * size * new Vector2(0.72f, -0.42f);
    }

    /// <summary>The two best of the board.</summary>
    private static string[] Friends()
    {
        var best = BattleManager.Current?.Unit.SpawnedPlayerUnits.OrderByDescending(static unit => unit.UnitGrade).Select(static unit => unit.unitGO.Picture).Distinct().Take(2) ?? [];
        // The fixed two come last, so the constructor finds two pictures even without a battle or
        // with an empty board. With one picture from the board, the second friend is 101005.
        return [.. best, "101005", "102001"];
    }
}
