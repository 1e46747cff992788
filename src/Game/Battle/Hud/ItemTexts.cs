/*
 * Turns an item's id into its localized name and description through keys that GameUtil builds
 * from it.
 */
namespace Fair.Game.Battle.Hud;

/// <summary>What the items of a run are called and do.</summary>
public static class ItemTexts
{
    public static string Name(int inEquipId) => Texts.Of(GameUtil.GetLocalizationKeyEquipmentName(inEquipId));

    public static string Description(int inEquipId)
    {
        string id = GameUtil.GetLocalizationKeyEquipmentDesc(inEquipId);
        // An item without values, or missing from the sheet, gets its text without arguments.
        return BattleManager.Instance.LocalSheet.Equipment.InfoDic.GetValueOrDefault(inEquipId) is { LocalizingValues: { Length: > 0 } values } ? Texts.Of(id, [.. values]) : Texts.Of(id);
    }
}
