using Fair.Game.Battle.Control;
using Fair.Game.Common;
using Fair.Game.Look;
using Fair.Tables;

namespace Fair.Game.Shell;

/// <summary>Writes the tooltips of everything that has a number.</summary>
internal static class TooltipTexts
{
    private static readonly string[] grades = ["common_4", "common_5", "common_6", "common_7", "common_8"];

    /// <summary>None when the sheets or texts do not know it.</summary>
    public static Tooltip? Make(eTooltipType inType, int inId) => inType switch
    {
        eTooltipType.ASSET => Of((eAssetType)inId, $"asset_name_{inId:000}", $"asset_desc_{inId:000}"),
        eTooltipType.STAT => Of(inId, "lobby_ui_138", "lobby_ui_138"),
        eTooltipType.ARTIFACT when TableLoader.Table.ArtifactInfo.TryGetUsableData(inId, out var artifact) =>
            Of(inId, "lobby_ui_003", GameUtil.GetLocalizationKeyArtifactName(inId), (int)artifact.Grade),
        eTooltipType.UNIT when GameControl.LocalSheet.UnitInfo.UnitDic.TryGetValue(inId, out var unit) =>
            Of(inId, "lobby_ui_002", GameUtil.GetLocalizationKeyUnitName(inId), unit.Grade),
        eTooltipType.UPGRADE when GameControl.LocalSheet.Upgrade.InfoDic.TryGetValue((eUpgradeType)inId, out var card) => OfUpgrade(card),
        _ => null,
    };

    private static Tooltip? Of(object inSubject, string inTitle, string inText, int inGrade = 0)
    {
        string? title = Find(inSubject, inTitle), text = Find(inSubject, inText);
        if (title == null || text == null) return null;
        var tooltip = new Tooltip(title, text);
        if (inGrade > 0) tooltip.Add(GradeBadge(inGrade));
        return tooltip;
    }

    private static Tooltip OfUpgrade(BattleUpgradeInfo inCard)
    {
        int level = BattleManager.Current?.Upgrade.CurrentActiveUpgradeDic.GetValueOrDefault(inCard.FunctionType) ?? 0;
        string count = inCard.ApplyCount < 1 ? "" : $"   {level}/{inCard.ApplyCount}";
        var tooltip = new Tooltip(UpgradeTexts.Name(inCard), UpgradeTexts.Description(inCard));
        tooltip.Add(new Label(LocalizationManager.GetLocalizationString("battle_ui_001", level) + count, Lettering.Caption, eTextAlign.Left));
        return tooltip;
    }

    private static Panel GradeBadge(int inGrade) => new(size => new BoxPaint(size, 999, Shade.Grade(inGrade), Colors.Ink, 4), new Sides(20, 4))
    {
        new Label(LocalizationManager.GetLocalizationString(grades[Math.Clamp(inGrade, 1, grades.Length) - 1]), Lettering.Tiny),
    };

    private static string? Find(object inSubject, string inId)
    {
        string text = LocalizationManager.GetLocalizationString(inId);
        if (text != inId) return text;
        Log.Error($"{inSubject}에 해당하는 값의 경우 {inId}에 해당하는 로컬 텍스트가 없었습니다.");
        return null;
    }
}
