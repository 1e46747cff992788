using Fair.Game.Battle.Effects;
using Fair.Game.Battle.Units;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Game.Battle.Control;

/// <summary>The fight as a whole: everything in it reaches its controllers through here. There is one at a time.</summary>
public sealed partial class BattleManager : Node
{
    [ThreadStatic]
    private static BattleManager? instance;

    public BattleManager() : base("Battle")
    {
        instance = this;
        UnitControl = new UnitControl(this);
        Add(battleField);
        Add(pool);
        battleField.Add(new EffectLayer(this, isGround: true) { DrawOrder = -1 });
        battleField.Add(UnitViewContainerTrans);
        battleField.Add(EffectViewContainerTrans);
        battleField.Add(new EffectLayer(this, isGround: false) { DrawOrder = 1 });
        battleField.Add(new UnitBars(this) { DrawOrder = 2 });
        battleField.Add(new ElbowRoom(this));
        battleField.Add(Texts);
    }

    public static BattleManager Instance => instance ?? throw new InvalidOperationException("There is no fight.");

    /// <summary>The same, for those who may be asked outside a fight.</summary>
    public static BattleManager? Current => instance is { IsDestroyed: false } ? instance : null;

    /// <summary>While it is set, nothing in the fight moves.</summary>
    public bool isPause { get; private set; }

    /// <summary>Monsters that player units killed in this wave, by monster id.</summary>
    public Dictionary<int, int> LastKilledMonsterCount { get; } = [];

    /// <summary>The units, for everybody in the fight.</summary>
    public IUnitControl Unit => UnitControl;

    /// <summary>The same for whoever leads the run: it tells the phases and places the units.</summary>
    public UnitControl UnitControl { get; }

    public required IBattleScene Scene { get; init; }

    public required IBattlePlayer Player { get; init; }

    public required NollvikTableData Table { get; init; }

    public required LocalSheetData LocalSheet { get; init; }

    /// <summary>The game's own generator.</summary>
    public required Well512 Well512 { get; init; }

    /// <summary>The plain one. Which of the two a draw uses is part of the rules.</summary>
    public required Chance Chance { get; init; }

    public required IAssetControl Asset { get; init; }

    public required IBattleEffectControl BattleEffect { get; init; }

    public required IUpgradeControl Upgrade { get; init; }

    public required IEquipmentControl Equipment { get; init; }

    public required ISlotControl Slot { get; init; }

    public required IWaveControl Wave { get; init; }

    public required IBattleLogControl BattleLog { get; init; }

    public required IMissionControl Mission { get; init; }

    public required ICameraControl BattleCamera { get; init; }

    public void BattlePause(bool onPause)
    {
        isPause = onPause;
        UnitControl.BattlePause(onPause);
    }

    /// <summary>The strength of an artifact at the level that the player owns it at, if he does.</summary>
    public int? ValueOfArtifact(int inId) =>
        Player.ArtifactLevels.GetValueOrDefault(inId) is > 0 and var level && Table.ArtifactInfo.GetData(inId) is { } row
            ? row.DefaultValue + row.LevelPerValue * (level - 1)
            : null;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
