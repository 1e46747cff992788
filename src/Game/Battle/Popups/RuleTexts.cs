/*
 * Gives a BattleEffectInfo a name, a description and an icon path, each worked out from its ResId
 * when read.
 */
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
                // Values are handed over only if the rule has some to fill into its text.
                return inRule.LocalizingValues is [] ? Texts.Of(id) : Texts.Of(id, [.. inRule.LocalizingValues]);
            }
        }

        public string Icon => $"icons/modifiers/{inRule.ResId}";
    }
}
