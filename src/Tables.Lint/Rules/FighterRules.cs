/*
 * Holds the fighter classes listed by BattleTemplates against the UnitInfo and MonsterInfo rows,
 * in both directions. Check first walks the classes and looks up each row with RowOf, then walks
 * both sheets and hands each row to CheckFighter, which wants a class and the clips of its figure.
 * SkillShapes also uses RowOf.
 */
using Fair.Engine;
using Fair.Game.Battle.Control;

namespace Fair.Tables.Lint;

/// <summary>Everybody in the sheets can take part in a fight: there is a class for it, and its figure moves and strikes. And the other way round.</summary>
internal static class FighterRules
{
    private static readonly string[] states = ["Idle", "Walk", "Spawn", "Stun", "Frozen", "Dead", "Attack_1", "Skill_1", "Skill_2", "Skill_3"];

    private const int FIRST_MONSTER = 200000;

    /// <summary>
    /// Units are asked first, so an id found in both sheets gives the unit's row.
    /// </summary>
    public static ITableData? RowOf(Lint lint, int inFighter) => (ITableData?)lint.Tables.UnitInfo.GetData(inFighter) ?? lint.Tables.MonsterInfo.GetData(inFighter);

    public static void Check(Lint lint)
    {
        ClipBook.Forget();
        var kinds = new BattleTemplates().Kinds;
        foreach (var (id, kind) in kinds)
        {
            // Without a row there is nothing to pin the finding to, so the id picks the sheet
            // name: 199999 goes to UnitInfo, 200000 to MonsterInfo.
            if (RowOf(lint, id) is { } row) lint.Expect(row, Pictures.Exists("figures/" + kind.Figure), $"a figure {kind.Figure}");
            else lint.Expect(id < FIRST_MONSTER ? "UnitInfo" : "MonsterInfo", false, $"a row for fighter {id}, who has a class");
        }
        foreach (var row in lint.Tables.UnitInfo.Values) CheckFighter(row, row.ResId);
        foreach (var row in lint.Tables.MonsterInfo.Values) CheckFighter(row, row.ResId);

        void CheckFighter(ITableData inRow, string inFigure)
        {
            lint.Expect(inRow, kinds.ContainsKey(inRow.Id), $"a class for fighter {inRow.Id}");
            var clips = ClipBook.For(inFigure);
            string missing = string.Join(", ", states.Where(state => clips.Find(state) == null));
            lint.Expect(inRow, missing == "", $"clips of figure {inFigure} for {missing}");
            // A missing Attack_1 passes here, as the line above has already named it.
            lint.Expect(inRow, clips.Find("Attack_1") is null or { Events.Length: > 0 }, $"the attack of figure {inFigure} to tell its blow");
        }
    }
}
