/*
 * Declares the calls of the wheel event: refreshing it, claiming its lucky reward and spinning.
 * Only the spin is marked as paid and so travels under an order.
 */
namespace Fair.Protocol;

public sealed class RotateEvent_RefreshAll : ReqBase<RotateEvent_RefreshAllR>;

public sealed class RotateEvent_RefreshAllR : RespBase
{
    public GDRole? role;
    public GDRotateEvent? serverData;
}

public sealed class RotateEvent_SetLuckyReward : ReqBase<RotateEvent_SetLuckyRewardR>;

public sealed class RotateEvent_SetLuckyRewardR : RespBase
{
    public GDRole? role;
}

[Paid]
public sealed class RotateEvent_SpinWheel : ReqBase<RotateEvent_SpinWheelR>
{
    public int spinRatio;
}

public sealed class RotateEvent_SpinWheelR : RespBase
{
    public GDRole? role;
    public List<int>? selectedIndices;
}
