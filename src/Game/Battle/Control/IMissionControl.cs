/*
 * Lets the fight report progress to missions by a function number.
 */
namespace Fair.Game.Battle.Control;

public interface IMissionControl
{
    void UpdateMission(int inMissionFunc);
}
