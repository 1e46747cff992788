namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="ISpinControl"/>
public sealed class SpinControl(BattleManager inBattle) : IngameControlBase(inBattle), ISpinControl
{
    public int CurrentSpinLevel => 1;

    public int CurrentSpinCost => Battle.Settings.DefaultSpinValue;

    public Action<int>? UpdateSpinLevelAction { get; set; }

    public Action<int>? UpdateSpinCostAction { get; set; }

    public IReadOnlyDictionary<int, eSpinType> SpinSlotTypeDic { get; } = new Dictionary<int, eSpinType>();

    public IReadOnlyDictionary<eSpinType, int> MatchCountDic { get; } = new Dictionary<eSpinType, int>();

    public int GetLuckyRankingPoint => 0;

    public eSpinType TrySpin() => eSpinType.NONE;

    public int GetHighMatchCount() => 0;

    public void Reset() { }
}
