/*
 * Looks in the content folder for the picture files that the sheets refer to. Figures are read
 * once into a set of names, while icons are looked up one by one as files under icons and a folder
 * for their sort.
 */
namespace Fair.Tables.Lint;

/// <summary>Everything that can be shown is drawn.</summary>
internal static class PictureRules
{
    public static void Check(Lint lint, string inContent)
    {
        var t = lint.Tables;
        // A name is cut at its first '-', so 12-Walk.svg and 12-Idle.svg both count as figure 12.
        // One file is enough to pass, and an id that itself holds a '-' would never be found.
        var figures = Directory.GetFiles(Path.Combine(inContent, "figures"))
            .Select(file => Path.GetFileName(file).Split('-')[0]).ToHashSet();
        foreach (var row in t.UnitInfo.Values) NeedFigure(row, row.ResId);
        foreach (var row in t.MonsterInfo.Values) NeedFigure(row, row.ResId);

        foreach (var row in t.UnitAbilitySet.Values) NeedIcon(row, "skills", row.ResId);
        // A card that calls a unit shows the unit.
        foreach (var row in t.BattleUpgradeInfo.Values.Where(row => row.UpgradeType != 3)) NeedIcon(row, "cards", row.ResId);
        foreach (var row in t.BattleEffectInfo.Values) NeedIcon(row, "modifiers", row.ResId);
        // Equipment icons are named after Id, where the other sheets here use ResId.
        foreach (var row in t.BattleEquipInfo.Values) NeedIcon(row, "equipment", row.Id);
        foreach (var row in t.ArtifactInfo.Values) NeedIcon(row, "artifacts", row.ResId);
        foreach (var row in t.PackageProductInfo.Values) NeedIcon(row, "shop", row.ResId);

        void NeedFigure(ITableData inRow, string inId) => lint.Expect(inRow, figures.Contains(inId), $"a figure {inId}");

        void NeedIcon(ITableData inRow, string inFolder, object inId)
            => lint.Expect(inRow, File.Exists(Path.Combine(inContent, "icons", inFolder, inId + ".svg")), $"an icon {inFolder}/{inId}");
    }
}
