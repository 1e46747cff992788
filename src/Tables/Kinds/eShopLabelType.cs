namespace Fair.Tables;

/// <summary>The badge on a product.</summary>
public enum eShopLabelType
{
    NONE,
    BEST_VALUE,
    FAST_GROWTH,
    CLOSING_SOON,
}
