/*
 * Declares a sealed class without members of its own.
 */
namespace Fair.Game.Bridge.Backend;

public sealed class Test1;
