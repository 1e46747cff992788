/*
 * Has no members; a server handler exposes it as its Agent.
 */
namespace Fair.Game.Bridge.Backend;

public sealed class AuthAgent;
