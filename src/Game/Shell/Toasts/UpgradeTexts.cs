/*
 * Builds the names and descriptions of upgrade cards from localized texts. DescriptionInRun starts
 * from Description and adds a percentage when a held card strengthens the same kind of bonus,
 * which StrengthenedBy looks up.
 */
namespace Fair.Game.Shell;

/// <summary>What the cards say of themselves.</summary>
public static class UpgradeTexts
{
    public static string Name(BattleUpgradeInfo inCard) => Texts.Of(GameUtil.GetLocalizationKeyBattleUpgradeName(inCard.Id));

    public static string Description(BattleUpgradeInfo inCard)
    {
        string text = Texts.Of(GameUtil.GetLocalizationKeyBattleUpgradeDesc(inCard.Id));
        // Without values the text is not formatted, so braces in it stay as they are.
        return inCard.LocalizingValues.Length > 0 ? text.SafeFormat([.. inCard.LocalizingValues]) : text;
    }

    /// <summary>With what a card that strengthens this kind of bonus adds to it, like "(+90%)".</summary>
    public static string DescriptionInRun(BattleUpgradeInfo inCard, IReadOnlyDictionary<eUpgradeType, int>? inHeldCards, UpgradeLocalSheetData inCards)
    {
        string text = Description(inCard);
        if (inCard.LocalizingValues.Length == 0 || StrengthenedBy(inCard.FunctionType) is not { } stronger) return text;
        if (inHeldCards?.ContainsKey(stronger) != true || !inCards.InfoDic.TryGetValue(stronger, out var row)) return text;
        // The row holds hundredths of a percent: 9000 / 100f gives "(+90%)" and 1250 gives
        // "(+12.5%)", with a point in every language. Only the HP text gets a space before it.
        string gap = stronger == eUpgradeType.FIXED_STAT_UPGRADE_HP ? " " : "";
        return text + FormattableString.Invariant($"{gap}(+{row.UpgradeValues[0] / 100f}%)");
    }

    /// <summary>
    /// The normal and the rare card of a bonus share one strengthener; null means that nothing is
    /// added.
    /// </summary>
    private static eUpgradeType? StrengthenedBy(eUpgradeType inType) => inType switch
    {
        eUpgradeType.ALL_HP_BUFF_NORMAL or eUpgradeType.ALL_HP_BUFF_RARE => eUpgradeType.FIXED_STAT_UPGRADE_HP,
        eUpgradeType.ALL_ATK_BUFF_NORMAL or eUpgradeType.ALL_ATK_BUFF_RARE => eUpgradeType.FIXED_STAT_UPGRADE_ATK,
        eUpgradeType.ALL_ATKSPD_BUFF_NORMAL or eUpgradeType.ALL_ATKSPD_BUFF_RARE => eUpgradeType.FIXED_STAT_UPGRADE_ATKSPD,
        eUpgradeType.ALL_CRIRATE_BUFF_NORMAL or eUpgradeType.ALL_CRIRATE_BUFF_RARE => eUpgradeType.FIXED_STAT_UPGRADE_CRIPROB,
        _ => null,
    };
}
