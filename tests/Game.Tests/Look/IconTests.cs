/*
 * Checks that each asset type has an icon, and that an icon is found only by the right pair of
 * atlas and name.
 */
namespace Fair.Game.Tests.Look;

public sealed class IconTests
{
    [Fact]
    public void EverythingToCollectHasAnIcon() =>
        Assert.All(Enum.GetValues<eAssetType>(), static type => Assert.True(SpriteAtlasManager.TryGetAssetSprite(type, out _), $"{type}"));

    /// <summary>
    /// A null picture means that the lookup must fail: for a name without its prefix, an unknown
    /// number or an unknown atlas.
    /// </summary>
    [Theory]
    [InlineData("AssetAtlas", "icon_resource_gold", Icons.Gold)]
    [InlineData("AssetAtlas", "gold", null)]
    [InlineData("ArtifactAtlas", "icon_artifact_101", "icons/artifacts/101")]
    [InlineData("ArtifactAtlas", "icon_artifact_7777777", null)]
    [InlineData("ShopAtlas", "10101", "icons/shop/10101")]
    [InlineData("NoAtlas", "10101", null)]
    public void IconsAreFoundByAtlasAndName(string inAtlas, string inName, string? inPicture)
    {
        Assert.Equal(inPicture != null, SpriteAtlasManager.TryGetSprite(inAtlas, inName, out var picture));
        Assert.Equal(inPicture, picture?.Name);
    }
}
