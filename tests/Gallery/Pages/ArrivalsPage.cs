/*
 * Sends in one unit arrival per grade each second, both in the battle and on the screen above it.
 * Each arrival is a chain of callbacks: the projectile ends in a warp with a floating number, and
 * the crown ends in a vanishing effect at its goal. The routine starts with the page and loops
 * without an end of its own.
 */
using System.Numerics;
using Fair.Robots;

namespace Fair.Gallery.Pages;

/// <summary>How units come into the fight and onto the screen, and the coins and great blows that float up.</summary>
public sealed class ArrivalsPage : GalleryPage
{
    private const int GRADES = 5;

    private static readonly NodeTemplate<DespawnUIEffect> vanishing = new("Vanishing", static () => new DespawnUIEffect());

    /// <summary>
    /// Stored from index 0 while grades start at 1, hence the inGrade - 1 in Bring.
    /// </summary>
    private static readonly NodeTemplate<SpawnUIEffectTail>[] crowns =
        [.. Enumerable.Range(1, GRADES).Select(static grade => new NodeTemplate<SpawnUIEffectTail>($"Crown {grade}",
            () => new SpawnUIEffectTail(Shade.Grade(grade)) { new Image(Icons.Trophy, 72) { Position = new(-36) } }))];

    private readonly Arena arena = new();

    public ArrivalsPage()
    {
        Add(Backdrop.Meadow());
        Add(arena.Battle);
        arena.Battle.Field.Camera.Size = Stage.Height / 2 / Upright.PIXELS_PER_UNIT;
    }

    /// <summary>
    /// Both moments lie shortly after the first wave, which comes at one second.
    /// </summary>
    public override IReadOnlyList<float> PicturesAt => [1.12f, 1.35f];

    protected override void OnStart() => StartRoutine(Repeat());

    private IEnumerable<Step> Repeat()
    {
        while (true)
        {
            yield return Step.Seconds(1);
            for (int grade = 1; grade <= GRADES; grade++) Bring(grade);
        }
    }

    private void Bring(int inGrade)
    {
        var battle = arena.Battle;
        // Spreads the grades evenly around the middle: grade 1 lands at -3.6, grade 3 at 0 and
        // grade 5 at 3.6.
        var place = new Vector2(inGrade * 1.8f - 5.4f, 0);
        battle.Spawn<SpawnEffectTail>($"Fx_Spawn_Projectile_{inGrade:00}", place)?.PlayEffect(place, () =>
        {
            battle.Spawn<SpawnEffectWarp>($"Fx_Spawn_Warp_{inGrade:00}", place)?.PlayEffect(0.5f);
            // Even grades show coins, -3 for grade 2 and +3 for grade 4; odd ones show critical
            // damage of 700, 2100 and 3500.
            if (inGrade % 2 == 0) battle.Texts.PlayCoinEffect(inGrade * 3 - 9, place);
            else battle.Texts.PlayDamageEffect(eDamageType.CRITICAL, 700 * inGrade, place, isOurs: false);
        });
        var goal = new Vector2(inGrade * 180, 520);
        crowns[inGrade - 1].SpawnObject(this).PlayEffect(new Vector2(540, 1700), goal, () => vanishing.SpawnObject(this).PlayEffect(goal), imageRotFix: inGrade % 2 == 0);
    }
}
