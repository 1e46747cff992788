/*
 * Offers an empty mission list and ignores updates, so a fight can report progress without any
 * mission coming of it.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IMissionControl"/>
public sealed class MissionControl(BattleManager inBattle) : IngameControlBase(inBattle), IMissionControl
{
    public IReadOnlyList<IBattleMissionData> BattleMissionDatas { get; } = [];

    public Action<IBattleMissionData>? MissionCompleteCallback { get; set; }

    public void UpdateMission(int inCheckMissionFuncId, int inEquipmentId = 0) { }
}
