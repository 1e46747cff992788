/*
 * Builds text ids from a fixed prefix and the id of a row, so unit 7 has its name under
 * "unit_name_7". Nothing is looked up here, and an id without a text goes unnoticed. The prefixes
 * must match the ids in the text files letter for letter; changing one here alone cuts off its
 * texts.
 */
namespace Fair.Game.Common;

/// <summary>The ids of the texts that belong to things of the sheets.</summary>
public static class GameUtil
{
    public static string GetLocalizationKeyUnitName(int inId) => $"unit_name_{inId}";
    public static string GetLocalizationKeyUnitDesc(int inId) => $"unit_desc_{inId}";
    public static string GetLocalizationKeyMonsterName(int inId) => $"monster_name_{inId}";
    public static string GetLocalizationKeyMonsterDesc(int inId) => $"monster_desc_{inId}";
    public static string GetLocalizationKeyMonsterInGameDesc(int inId) => $"monster_ingame_desc_{inId}";
    /// <summary>
    /// Has a prefix apart from the plain abilities below, so ability 5 of each kind keeps its own
    /// text.
    /// </summary>
    public static string GetLocalizationKeyMonsterAbilityName(int inId) => $"monster_ability_name_{inId}";
    public static string GetLocalizationKeyMonsterAbilityDesc(int inId) => $"monster_ability_desc_{inId}";
    public static string GetLocalizationKeyBattleUpgradeName(int inId) => $"upgrade_name_{inId}";
    public static string GetLocalizationKeyBattleUpgradeDesc(int inId) => $"upgrade_desc_{inId}";
    /// <summary>
    /// Effects are named by a resource id, a string that goes in unchanged, upper and lower case
    /// included.
    /// </summary>
    public static string GetLocalizationKeyBattleEffectName(string inResId) => $"battle_effect_name_{inResId}";
    public static string GetLocalizationKeyBattleEffectDesc(string inResId) => $"battle_effect_desc_{inResId}";
    public static string GetLocalizationKeyAbilityName(int inId) => $"ability_name_{inId}";
    public static string GetLocalizationKeyAbilityDesc(int inId) => $"ability_desc_{inId}";
    public static string GetLocalizationKeyEquipmentName(int inId) => $"equip_name_{inId}";
    public static string GetLocalizationKeyEquipmentDesc(int inId) => $"equip_desc_{inId}";
    public static string GetLocalizationKeyArtifactName(int inId) => $"artifact_name_{inId}";
    public static string GetLocalizationKeyArtifactDesc(int inId) => $"artifact_desc_{inId}";
    public static string GetLocalizationKeyBattleMission(string inResId) => $"mission_name_{inResId}";
    /// <summary>
    /// The underscore between the numbers keeps pairs apart: 1 and 12 give "tutorial_1_12", 11 and
    /// 2 give "tutorial_11_2".
    /// </summary>
    public static string GetLocalizationKeyTutorialText(int inTutorialId, int inDialogue) => $"tutorial_{inTutorialId}_{inDialogue}";
}
