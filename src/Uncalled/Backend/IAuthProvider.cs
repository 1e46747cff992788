/*
 * Marker without members, accepted by ValidateAddAuthProvider.
 */
namespace Fair.Game.Bridge.Backend;

public interface IAuthProvider;
