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
        BattleCamera = new CameraControl(this);
        BattleTime = new TimeControl(this);
        Asset = new AssetControl(this);
        Equipment = new EquipmentControl(this);
        Spin = new SpinControl(this);
        Slot = new SlotControl(this);
        Wave = new WaveControl(this);
        BattleEffect = new BattleEffectControl(this);
        Challenge = new ChallengeControl(this);
        Mission = new MissionControl(this);
        Upgrade = new UpgradeControl(this);
        BattleTouch = new TouchControl(this);
        BattleLog = new BattleLogControl(this);
        BuildField();
    }

    public static BattleManager Instance => instance ?? throw new InvalidOperationException("There is no fight.");

    /// <summary>The same, for those who may be asked outside a fight.</summary>
    public static BattleManager? Current => instance is { IsDestroyed: false } ? instance : null;

    public required IBattleScene Scene { get; init; }

    public required IBattlePlayer Player { get; init; }

    /// <summary>Who answers what the run asks: the player, or somebody in his place.</summary>
    public required IBattlePopups Popups { get; set; }

    public required GameSettings Settings { get; init; }

    public required NollvikTableData Table { get; init; }

    public required LocalSheetData LocalSheet { get; init; }

    /// <summary>The game's own generator.</summary>
    public required Well512 Well512 { get; init; }

    /// <summary>The plain one. Which of the two a draw uses is part of the rules.</summary>
    public required Chance Chance { get; init; }

    public ICameraControl BattleCamera { get; internal set; }

    public ITimeControl BattleTime { get; }

    public IAssetControl Asset { get; }

    /// <summary>The units, for everybody in the fight.</summary>
    public IUnitControl Unit => UnitControl;

    /// <summary>The same for whoever leads the run: it tells the phases and places the units.</summary>
    public UnitControl UnitControl { get; }

    public IEquipmentControl Equipment { get; }

    public ISpinControl Spin { get; }

    public ISlotControl Slot { get; internal set; }

    public IWaveControl Wave { get; }

    public IBattleEffectControl BattleEffect { get; }

    public IChallengeControl Challenge { get; }

    public IMissionControl Mission { get; }

    public IUpgradeControl Upgrade { get; }

    public ITouchControl BattleTouch { get; }

    public IBattleLogControl BattleLog { get; internal set; }

    public eBattleMode CurBattleMode => Player.Mode;

    public IReadOnlyDictionary<int, WaveInfoData> CurBattleWaveData => Player.Waves;

    /// <summary>The wave that is being prepared or fought; none if the sheet does not have it.</summary>
    public WaveInfoData? CurrentWaveData => CurBattleWaveData.TryGetValue(Wave.CurrentWave, out var wave) ? wave : null;

    /// <summary>
    /// Everybody who hears of the phases, in the order in which they hear. The order is part of the rules: the units of a wave come before
    /// the board is arranged, a wave pays before its cards are dealt, and whoever counts comes last.
    /// </summary>
    private IngameControlBase[] ingameControlModule => field ??=
    [
        .. ((IIngameControlBase[])
        [
            BattleCamera, BattleTime, Asset, Unit, Equipment, Spin, Slot, Wave, BattleEffect, Challenge, Mission, Upgrade, BattleTouch, BattleLog,
        ]).Cast<IngameControlBase>(),
    ];

    /// <summary>The strength of an artifact at the level that the player owns it at, if he does.</summary>
    public int? ValueOfArtifact(int inId) =>
        Player.ArtifactLevels.GetValueOrDefault(inId) is > 0 and var level && Table.ArtifactInfo.GetData(inId) is { } row
            ? row.DefaultValue + row.LevelPerValue * (level - 1)
            : null;

    protected override void OnDestroy()
    {
        if (isOn) Clock.Scale = 1; // its scene was left without a word
        run.Cancel();
        Stage!.Context.Post(_ => Forget(), null); // the screens that leave with it still look at it
    }

    private void Forget()
    {
        if (instance == this) instance = null;
    }
}
