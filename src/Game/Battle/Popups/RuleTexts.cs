using System.Globalization;

namespace Fair.Game.Battle.Popups;

/// <summary>What the house rules are called, say and look like.</summary>
public static class RuleTexts
{
    extension(BattleEffectInfo inRule)
    {
        public string Name => Texts.Of(GameUtil.GetLocalizationKeyBattleEffectName(inRule.ResId));

        public string Description
        {
            get
            {
                string id = GameUtil.GetLocalizationKeyBattleEffectDesc(inRule.ResId);
                return inRule.LocalizingValues is [] ? Texts.Of(id) : Texts.Of(id, [.. inRule.LocalizingValues.Select(Grouped)]);
            }
        }

        public string Icon => $"icons/modifiers/{inRule.ResId}";
    }

    /// <summary>200000 as "200,000".</summary>
    private static string Grouped(string inValue) => int.TryParse(inValue, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? StringUtil.ParsingNumberToComma3(number) : inValue;
}
