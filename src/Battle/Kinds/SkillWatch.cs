namespace Fair.Game.Battle.Kinds;

/// <summary>Hears when somebody who stands on the board at the beginning of the fight uses an SP skill.</summary>
internal sealed class SkillWatch(Action<UnitBase> inReact)
{
    private readonly List<UnitBase> watched = [];

    public void Start()
    {
        Stop();
        watched.AddRange(BattleManager.Instance.Unit.SpawnedPlayerUnits.OfType<SkillPointUnitBase>());
        foreach (var unit in watched) unit.SkillAction += inReact;
    }

    public void Stop()
    {
        foreach (var unit in watched) unit.SkillAction -= inReact;
        watched.Clear();
    }
}
