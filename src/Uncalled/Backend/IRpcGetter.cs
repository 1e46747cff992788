/*
 * Hands out senders by type; new() lets implementations construct them.
 */
namespace Fair.Game.Bridge.Backend;

public interface IRpcGetter
{
    TRpcSender Get<TRpcSender>() where TRpcSender : new();
}
