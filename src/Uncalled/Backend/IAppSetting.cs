/*
 * Marks a type as app settings without demanding members; AppSetting carries it.
 */
namespace Fair.Game.Bridge.Backend;

public interface IAppSetting;
