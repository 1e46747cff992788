/*
 * Holds the player's progress on the spin wheel and shows it through a read-only interface. The
 * interface is implemented explicitly, so its getters are reached through IUserSpinWheelData, and
 * each reads the settable property at the time of the call.
 */
using Fair.Tables;

namespace Fair.Rules.Records;

public sealed class SpinWheelData : CommonRotateEventData, IUserSpinWheelData
{
    public int spinPoint { get; set; }
    public int gaugePoint { get; set; }
    public int lastRewardedId { get; set; }
    public override DateTime targetTime { get; set; }
    public override bool isNew { get; set; }
    public override eRotateOutGameType outGameType { get; set; } = eRotateOutGameType.SPIN_WHEEL;

    int IUserSpinWheelData.SpinPoint => spinPoint;
    int IUserSpinWheelData.GaugePoint => gaugePoint;
    int IUserSpinWheelData.LastRewardedId => lastRewardedId;
    DateTime IUserSpinWheelData.TargetTime => targetTime;
}

/// <summary>The spin wheel, to read.</summary>
public interface IUserSpinWheelData
{
    int SpinPoint { get; }
    int GaugePoint { get; }
    int LastRewardedId { get; }
    DateTime TargetTime { get; }
}
