using System.Numerics;

namespace Fair.Game.Battle.Popups;

/// <summary>The beaten one behind a ribbon, between two of our own. Or, if it was not beaten, large and unmoved.</summary>
public sealed class Triumph : Overlay
{
    private const float GROUND = 770, STARS = 3;

    private readonly Ribbon ribbon;
    private readonly FigureStand foe;
    private readonly List<FigureStand> friends = [];
    private readonly List<Image> stars = [];

    public Triumph(string title, eMood mood, string foe, bool isWon = true) : base(align: eAlign.Start)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        float scale = isWon ? 2.3f : 3;
        if (isWon) Add(new Rays(2400).At(-660, -480));
        Add((this.foe = new FigureStand(foe, scale: scale, isOurs: false)).At(540 - 55 * scale, GROUND - 122 * scale));
        string[] ours = Friends();
        for (int i = 0; i < 2; i++)
        {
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
            float angle = (float)Clock.RealTime * 2.4f + i * MathF.Tau / STARS;
            stars[i].AlignX = stars[i].AlignY = eAlign.Start;
            stars[i].Position = new Vector2(516 + 110 * MathF.Cos(angle), GROUND - 330 + 26 * MathF.Sin(angle));
        }
    }

    /// <summary>The two best of the board.</summary>
    private static string[] Friends()
    {
        var best = BattleManager.Current?.Unit.SpawnedPlayerUnits.OrderByDescending(static unit => unit.UnitGrade).Select(static unit => unit.unitGO.Picture).Distinct().Take(2) ?? [];
        return [.. best, "101005", "102001"];
    }
}
