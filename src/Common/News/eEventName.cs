/*
 * Names the events under which EventManager files its handlers.
 */
namespace Fair.Game.Common;

/// <summary>What <see cref="EventManager"/> tells.</summary>
public enum eEventName
{
    REFRESH_MAIL_REDDOT = 0,
    REFRESH_NOTICE_REDDOT = 1,
    NETWORK_RECONNECT_OK = 2,
    Refresh_Rotate = 3,
}
