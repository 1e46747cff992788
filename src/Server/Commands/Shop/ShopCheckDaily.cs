using Fair.Protocol;

namespace Fair.Server;

/// <summary>The goods of the day are in the role.</summary>
public sealed class ShopCheckDaily : Rule<Shop_CheckDaily, Shop_CheckDailyR>
{
    protected override void Answer(Shop_CheckDaily inAsked, Shop_CheckDailyR outAnswer, Turn inTurn) { }
}
