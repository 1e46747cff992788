using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Look;

/// <summary>Finds icons by the names that the sheets have for them, in the atlas they belong to. What an atlas lacks it is asked for once.</summary>
public static class SpriteAtlasManager
{
    private const string ASSETS = "AssetAtlas", ARTIFACTS = "ArtifactAtlas", SHOP = "ShopAtlas", ARTIFACT = "icon_artifact_";

    private static readonly Dictionary<eAssetType, string> assetSpriteName = new()
    {
        [eAssetType.USER_EXP] = "icon_exp",
        [eAssetType.STAMINA] = "icon_stamina",
        [eAssetType.PASS_EXP] = "icon_resource_wave_pass_point",
        [eAssetType.CASH] = "icon_resource_dia",
        [eAssetType.GOLD] = "icon_resource_gold",
        [eAssetType.MYTH_STONE] = "icon_Mythstone",
        [eAssetType.PICKUP_TOKEN] = "icon_resource_scroll",
        [eAssetType.ARTIFACT_TOKEN] = "icon_resource_key",
        [eAssetType.DAILY_QUEST_TOKEN] = "icon_daily_quest_token",
        [eAssetType.TAVORA_POINT] = "icon_SpinWheel",
    };

    /// <summary>Where the pictures of an atlas are, by their names in it.</summary>
    private static readonly Dictionary<string, Func<string, string>> atlases = new()
    {
        [ASSETS] = static name => assetSpriteName.Where(asset => asset.Value == name).Select(static asset => AssetIcons.Of(asset.Key)).FirstOrDefault(""),
        [ARTIFACTS] = static name => name.StartsWith(ARTIFACT, StringComparison.Ordinal) ? "icons/artifacts/" + name[ARTIFACT.Length..] : "",
        [SHOP] = static name => "icons/shop/" + name,
    };

    private static readonly Dictionary<(string Atlas, string Name), Picture?> sprites = [];

    public static bool TryGetSprite(string atlasName, string spriteName, [NotNullWhen(true)] out Picture? resultSprite)
    {
        if (!sprites.TryGetValue((atlasName, spriteName), out resultSprite) && atlases.TryGetValue(atlasName, out var pathOf))
        {
            string path = pathOf(spriteName);
            sprites[(atlasName, spriteName)] = resultSprite = path != "" && Pictures.Exists(path) ? Pictures.Get(path) : null;
        }
        return resultSprite != null;
    }

    public static bool TryGetAssetSprite(eAssetType type, [NotNullWhen(true)] out Picture? resultSprite)
    {
        resultSprite = null;
        return assetSpriteName.TryGetValue(type, out string? name) && TryGetSprite(ASSETS, name, out resultSprite);
    }

    /// <param name="artifactId">The picture's number in the sheet of artifacts.</param>
    public static bool TryGetArtifactSprite(int artifactId, [NotNullWhen(true)] out Picture? resultSprite) =>
        TryGetSprite(ARTIFACTS, ARTIFACT + artifactId, out resultSprite);

    /// <summary>Every icon is looked for anew.</summary>
    public static void ClearSprites() => sprites.Clear();
}
