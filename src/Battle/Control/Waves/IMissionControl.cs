namespace Fair.Game.Battle.Control;

/// <summary>Small goals of a hard run that pay coins.</summary>
public interface IMissionControl : IIngameControlBase
{
    IReadOnlyList<IBattleMissionData> BattleMissionDatas { get; }

    Action<IBattleMissionData>? MissionCompleteCallback { get; set; }

    /// <summary>Something happened that these missions count.</summary>
    void UpdateMission(int inCheckMissionFuncId, int inEquipmentId = 0);
}
