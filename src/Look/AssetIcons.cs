namespace Fair.Game.Look;

/// <summary>The pictures of what the player collects.</summary>
public static class AssetIcons
{
    public static string Of(eAssetType inAsset) => inAsset switch
    {
        eAssetType.USER_EXP => Icons.Experience,
        eAssetType.STAMINA => Icons.Stamina,
        eAssetType.PASS_EXP => Icons.Pass,
        eAssetType.CASH => Icons.Diamond,
        eAssetType.GOLD => Icons.Gold,
        eAssetType.MYTH_STONE => Icons.MythStone,
        eAssetType.PICKUP_TOKEN => Icons.RecruitScroll,
        eAssetType.ARTIFACT_TOKEN => Icons.ArtifactKey,
        eAssetType.DAILY_QUEST_TOKEN => Icons.QuestPoint,
        eAssetType.TAVORA_POINT => Icons.Wheel,
        _ => Icons.Gift,
    };

    /// <summary>How precious it is, as the colour of its cell tells.</summary>
    public static int GradeOf(eAssetType inAsset) => inAsset switch
    {
        eAssetType.GOLD => 4,
        eAssetType.CASH or eAssetType.STAMINA or eAssetType.DAILY_QUEST_TOKEN => 2,
        eAssetType.ARTIFACT_TOKEN => 3,
        eAssetType.MYTH_STONE => 5,
        _ => 1,
    };

    /// <param name="inResId">The picture's number in the sheet of artifacts.</param>
    public static string OfArtifact(int inResId) => $"icons/artifacts/{inResId}";

    /// <param name="inResId">The picture's number in the sheet of upgrade cards.</param>
    public static string OfCard(string inResId) => $"icons/cards/{inResId}";

    /// <summary>An item of the backpack.</summary>
    public static string OfItem(int inEquipmentId) => $"icons/equipment/{inEquipmentId}";
}
