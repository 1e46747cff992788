/*
 * Plays the same fight twice. Moments runs it once to note when the subject first enters each
 * attack or skill state; Take then begins it anew and draws ten pictures for each moment into one
 * row of a sheet, which it saves. The times fit only while both runs go through Begin with the
 * same match and equal steps. A fight only goes forward, so the moments must be in rising order,
 * as Moments adds them.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Gallery.Fights;

/// <summary>
/// The first blow and the skills of a unit or monster as rows of pictures: artifacts/pictures/film. Whoever sees only a row should know what happened.
/// </summary>
internal static class SkillFilm
{
    /// <summary>
    /// A row is set to start 0.06 s before the blow is noticed and to span nine gaps of 0.08, that
    /// is 0.72 s.
    /// </summary>
    private const double UNTIL = 45, BEFORE = 0.06, GAP = 0.08;
    private const int PICTURES = 10, LEVEL = 12, FOE = 260;
    private const float WIDTH = 640, HEIGHT = 528, NEAR = 1.3f;

    public static string Take(int inId)
    {
        var moments = Moments(inId);
        int width = (int)(WIDTH / 2.5f), height = (int)(HEIGHT / 2.5f);
        // At least one row high, so that a subject who does not strike still gives a sheet.
        using var rows = new OffscreenView(PICTURES * width, Math.Max(1, moments.Count) * height);
        rows.Canvas.Clear(SKColors.Black);
        using var view = new OffscreenView();
        var (stage, fight) = Begin(inId);
        for (int row = 0; row < moments.Count; row++)
        {
            while (fight.Seconds < moments[row].At) fight.Go();
            // Taken once for the row, so that the view does not wander with the fighters.
            var middle = MiddleOf(fight, inId);
            for (int i = 0; i < PICTURES; i++)
            {
                while (fight.Seconds < moments[row].At + i * GAP) fight.Go();
                view.Draw(stage);
                using var picture = view.Picture();
                // Cuts 640 by 528 out of the stage, with the middle 62 % down, and shrinks it into
                // a field of 256 by 211, of which 2 stay black as a gap.
                rows.Canvas.DrawImage(picture, SKRect.Create(middle.X - WIDTH / 2, middle.Y - 0.62f * HEIGHT, WIDTH, HEIGHT),
                    SKRect.Create(i * width, row * height, width - 2, height - 2), SKSamplingOptions.Default);
            }
        }
        string path = rows.Save($"film/{inId}");
        return $"{inId}: {string.Join(", ", moments.Select(static moment => $"{moment.State} after {moment.At:0.0} s"))}\n{path}";
    }

    /// <summary>When each kind of blow is dealt for the first time.</summary>
    private static List<(double At, string State)> Moments(int inId)
    {
        var moments = new List<(double At, string State)>();
        var (_, fight) = Begin(inId);
        while (fight.Seconds < UNTIL && !fight.IsOver)
        {
            fight.Go();
            string state = Subject(fight, inId)?.unitGO.Animator.State ?? "";
            // A state seen before is passed over, so each name gives one row; a missing subject
            // yields an empty name and matches neither.
            if ((state.StartsWith("Attack", StringComparison.Ordinal) || state.StartsWith("Skill", StringComparison.Ordinal)) && moments.TrueForAll(moment => moment.State != state))
                moments.Add((fight.Seconds - BEFORE, state));
        }
        return moments;
    }

    private static (Stage Stage, Fight Fight) Begin(int inId)
    {
        // Ids below 200000 are put on our side, others among the monsters.
        bool isOurs = inId < 200000;
        var match = new Match("film");
        match.Ours.AddRange(Match.Team(LEVEL, isOurs ? [inId, 101005, 102001] : [101005, 102002, 102001, 105007]));
        match.Theirs.AddRange(Match.Team(FOE, isOurs ? [201001, 201004, 201001, 201002] : [inId, 201001, 201004]));
        var stage = new Stage();
        var fight = new Fight(match);
        fight.Battle.Field.Camera.Zoom = NEAR;
        var page = new Node("film");
        page.Add(Backdrop.Fight(), new Gloom(), fight);
        stage.ShowScene(() => page);
        stage.Advance(Fight.STEP);
        fight.Begin();
        return (stage, fight);
    }

    private static UnitBase? Subject(Fight inFight, int inId) => inFight.Battle.Unit.SpawnedAllUnits.FirstOrDefault(unit => unit.UnitId == inId);

    /// <summary>Between the one and whom he strikes.</summary>
    private static Vector2 MiddleOf(Fight inFight, int inId)
    {
        if (Subject(inFight, inId) is not { } unit) return new(Stage.Width / 2, Stage.Height / 2);
        var place = unit.MainTarget?.TargetUnit is { } target ? Vector2.Lerp(unit.WorldPosition, target.WorldPosition, 0.5f) : unit.WorldPosition;
        var middle = inFight.Battle.Field.WorldToScreen(place);
        // Keeps the cut within the stage at left and right.
        return new(Math.Clamp(middle.X, WIDTH / 2, Stage.Width - WIDTH / 2), middle.Y);
    }
}
