using Fair.Tables;

namespace Fair.Rules.Records;

public sealed class SpinWheelData : CommonRotateEventData
{
    public int spinPoint { get; set; }
    public int gaugePoint { get; set; }
    public int lastRewardedId { get; set; }
    public override DateTime targetTime { get; set; }
    public override bool isNew { get; set; }
    public override eRotateOutGameType outGameType { get; set; } = eRotateOutGameType.SPIN_WHEEL;
}
