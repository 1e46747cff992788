namespace Fair.Protocol;

public sealed class GDAsset : DataBase
{
    public long staminaChargeTimeTicks; // From when the next stamina counts, Unix seconds
    public int stamina;
    public int gold;
    public int cash;
    public int mythUpItem;
    public int pickupToken;
    public int artifactToken;
}
