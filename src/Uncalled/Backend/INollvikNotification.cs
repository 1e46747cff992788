/*
 * Marker without members, handed to listeners of received notifications.
 */
namespace Fair.Game.Bridge.Backend;

public interface INollvikNotification;
