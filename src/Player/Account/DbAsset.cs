/*
 * DbAsset carries the server's amounts, which ContentsPartAssets copies into its purse;
 * IUserAssetData is the reading side, whose amounts can be lower.
 */
namespace Fair.Game.Player;

public sealed class DbAsset(DateTime inLocalNow)
{
    /// <summary>
    /// In ticks of 100 nanoseconds, as UntilNextStamina reckons.
    /// </summary>
    public long staminaChargeTimeTicks { get; set; } = inLocalNow.Ticks;
    public int stamina { get; set; } = -1; // -1 until the server has told
    public int gold { get; set; }
    public int cash { get; set; }
    public int mythUpItem { get; set; }
    public int pickupToken { get; set; }
    public int artifactToken { get; set; }
}

/// <summary>The purse, to read.</summary>
public interface IUserAssetData
{
    long StaminaChargeTimeTicks { get; }
    int Stamina { get; }
    int Gold { get; }
    int Cash { get; }
    int MythUpItem { get; }
    int PickupToken { get; }
    int ArtifactToken { get; }
}
