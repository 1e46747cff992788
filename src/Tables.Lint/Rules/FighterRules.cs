using Fair.Engine;
using Fair.Game.Battle.Control;

namespace Fair.Tables.Lint;

/// <summary>Everybody in the sheets can take part in a fight: there is a class for it, and its figure moves and strikes.</summary>
internal static class FighterRules
{
    private static readonly string[] states = ["Idle", "Walk", "Spawn", "Stun", "Frozen", "Dead", "Attack_1", "Skill_1", "Skill_2", "Skill_3"];

    public static void Check(Lint lint)
    {
        ClipBook.Forget();
        var templates = new BattleTemplates().Names.ToHashSet();
        foreach (var row in lint.Tables.UnitInfo.Values) CheckFighter(row, row.ResId);
        foreach (var row in lint.Tables.MonsterInfo.Values) CheckFighter(row, row.ResId);

        void CheckFighter(ITableData inRow, string inFigure)
        {
            lint.Expect(inRow, templates.Contains($"Unit_{inRow.Id}"), $"a class for fighter {inRow.Id}");
            var clips = ClipBook.For(inFigure);
            string missing = string.Join(", ", states.Where(state => clips.Find(state) == null));
            lint.Expect(inRow, missing == "", $"clips of figure {inFigure} for {missing}");
            lint.Expect(inRow, clips.Find("Attack_1") is null or { Events.Length: > 0 }, $"the attack of figure {inFigure} to tell its blow");
        }
    }
}
