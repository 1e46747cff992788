namespace Fair.Game.Shop;

/// <summary>The parts of the shop that can be gone to from elsewhere.</summary>
public enum eShopSection
{
    PACKAGES = 0,
    DAILY = 1,
    GOLD = 2,
    DIAMONDS = 3,
    MYTH_STONES = 4,
}
