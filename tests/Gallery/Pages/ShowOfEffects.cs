/*
 * Lays effects of a battle out in a grid and plays them all again every 1.3 seconds. The
 * constructor asks IsShown which templates belong to the page and stores a name and a battle place
 * for each in cells. OnUpdate then hands these to Show, where a derived page starts the effect
 * through Battle.
 */
using System.Numerics;
using Fair.Robots;

namespace Fair.Gallery.Pages;

/// <summary>A part of the effects of a fight, each in a cell under its name, again and again.</summary>
public abstract class ShowOfEffects : GalleryPage
{
    private const float ROUND = 1.3f;

    private static readonly TextStyle caption = new(19, Colors.White, eTextFace.Text) { Outline = Colors.Ink, OutlineWidth = 4 };

    private readonly List<(string Name, Vector2 Place)> cells = [];
    private double next;

    protected ShowOfEffects(int inColumns)
    {
        var battle = new Arena().Battle;
        // Makes one node per template just to ask IsShown about it; names with Unit_ are dropped
        // before that. IsShown runs inside this constructor, so it must not need anything a
        // derived constructor sets.
        string[] names = [.. battle.Templates.Names.Where(name => !name.StartsWith("Unit_", StringComparison.Ordinal) && IsShown(battle.Templates.Find(name)!.Make()))];
        // Rounds the number of rows up: 13 names in 6 columns give 18 / 6 = 3.
        float height = Stage.Height / ((names.Length + inColumns - 1) / inColumns);
        battle.Field.Camera.Size = Stage.Height / 2 / Upright.PIXELS_PER_UNIT;
        Add(battle);
        var captions = new ScreenBox(align: eAlign.Start);
        Add(captions);
        foreach (string name in names)
        {
            float x = (cells.Count % inColumns + 0.5f) * Stage.Width / inColumns, y = (cells.Count / inColumns + 0.5f) * height;
            // Turns screen places into battle units, with the origin in the middle and y upwards.
            // Cell 7 of 6 columns is column 1, row 1, so its x of a quarter of the width lies a
            // quarter left of the middle.
            cells.Add((name, new Vector2(x - Stage.Width / 2, Stage.Height / 2 - y) / Upright.PIXELS_PER_UNIT));
            captions.Add(new Label(name.Replace("projectile_", "").Replace("Effect_", ""), caption).At(x - 105, y + height / 2 - 26, 210, 24));
        }
    }

    public override float PictureAt => ROUND + 0.15f;

    protected static BattleManager Battle => BattleManager.Instance;

    protected abstract bool IsShown(Node inEffect);

    protected abstract void Show(string inName, Vector2 inPlace);

    protected override void OnDraw(Painter inPainter) => inPainter.Canvas.DrawColor(Colors.Of(0x6CCBA2));

    protected override void OnUpdate()
    {
        if (Clock.RealTime < next) return;
        next = Clock.RealTime + ROUND;
        foreach (var (name, place) in cells) Show(name, place);
    }
}
