namespace Fair.Tables;

/// <summary>How the store treats a product.</summary>
public enum eShopProductType
{
    Consumable,
    NonConsumable,
    Subscription,
}
