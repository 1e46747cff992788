/*
 * Chooses title and text by the kind of subject, looks them up and builds the tooltip. Make sends
 * most kinds through Find and Of, where one missing text means no tooltip, while upgrade cards
 * take their words from UpgradeTexts. An id missing from its sheet falls through to null.
 */
namespace Fair.Game.Shell;

/// <summary>Writes the tooltips of everything that has a number.</summary>
internal static class TooltipTexts
{
    /// <summary>None when the sheets or texts do not know it.</summary>
    public static Tooltip? Make(eTooltipType inType, int inId) => inType switch
    {
        eTooltipType.ASSET => Of(Find((eAssetType)inId, $"asset_name_{inId:000}"), Find((eAssetType)inId, $"asset_desc_{inId:000}")),
        eTooltipType.STAT => Of(Texts.BonusesOfRun, Texts.BonusesOfRun),
        eTooltipType.ARTIFACT when TableLoader.Table.ArtifactInfo.TryGetUsableData(inId, out var artifact) =>
            Of(Texts.Artifacts, Find(inId, GameUtil.GetLocalizationKeyArtifactName(inId)), (int)artifact.Grade),
        eTooltipType.UNIT when GameControl.LocalSheet.UnitInfo.UnitDic.TryGetValue(inId, out var unit) =>
            Of(Texts.Unit, Find(inId, GameUtil.GetLocalizationKeyUnitName(inId)), unit.Grade),
        eTooltipType.UPGRADE when GameControl.LocalSheet.Upgrade.InfoDic.TryGetValue((eUpgradeType)inId, out var card) => OfUpgrade(card),
        _ => null,
    };

    /// <summary>
    /// Only a grade above 0 gets a badge; kinds without a grade leave it at 0.
    /// </summary>
    private static Tooltip? Of(string? inTitle, string? inText, int inGrade = 0)
    {
        if (inTitle == null || inText == null) return null;
        var tooltip = new Tooltip(inTitle, inText);
        if (inGrade > 0) tooltip.Add(GradeBadge(inGrade));
        return tooltip;
    }

    private static Tooltip OfUpgrade(BattleUpgradeInfo inCard)
    {
        // Outside a battle, or for a card not yet held, the level is 0.
        int level = BattleManager.Current?.Upgrade.CurrentActiveUpgradeDic.GetValueOrDefault(inCard.FunctionType) ?? 0;
        // An ApplyCount below 1 is shown as no limit; otherwise level 2 with an ApplyCount of 5
        // reads "2/5" after the level.
        string count = inCard.ApplyCount < 1 ? "   ∞" : $"   {level}/{inCard.ApplyCount}";
        var tooltip = new Tooltip(UpgradeTexts.Name(inCard), UpgradeTexts.Description(inCard));
        tooltip.Add(new Label(Texts.Level(level) + count, Lettering.Caption, eTextAlign.Left));
        return tooltip;
    }

    private static Panel GradeBadge(int inGrade) => new(size => new BoxPaint(size, 999, Shade.Grade(inGrade), Colors.Ink, 4), new Sides(20, 4))
    {
        new Label(Texts.Grade(inGrade), Lettering.Tiny),
    };

    /// <summary>
    /// A text equal to its own id counts as missing: it is logged and becomes null, which makes Of
    /// give no tooltip.
    /// </summary>
    private static string? Find(object inSubject, string inId)
    {
        string text = Texts.Of(inId);
        if (text != inId) return text;
        Log.Error($"{inSubject}에 해당하는 값의 경우 {inId}에 해당하는 로컬 텍스트가 없었습니다.");
        return null;
    }
}
