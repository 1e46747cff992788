/*
 * Holds a player's stamina, currencies and tokens as plain settable values; the time passed in
 * only seeds the stamina charge ticks.
 */
namespace Fair.Rules.Records;

public sealed class DbAsset(DateTime inLocalNow)
{
    public long staminaChargeTimeTicks { get; set; } = inLocalNow.Ticks;
    public int stamina { get; set; } = -1; // -1 until the server has told
    public int gold { get; set; }
    public int cash { get; set; }
    public int mythUpItem { get; set; }
    public int pickupToken { get; set; }
    public int artifactToken { get; set; }
}
