using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>What is announced between and in the fights, one thing at a time. It is only a show: the run does not wait for it.</summary>
[Screen(eSceneTaskType.BATTLE_RUN_START, eSceneTaskType.BATTLE_SIMULATE, eSceneTaskType.BATTLE_RESULT, eSceneTaskType.BATTLE_RUN_END, eSceneTaskType.BATTLE_READY, Layer = 1)]
public sealed class BattleUINews : UIBase
{
    private const float FROZEN = 0.02f, SLOW = 0.33f, SILENCE = 0.35f;

    /// <summary>Seconds of the player's time.</summary>
    private static readonly (float Frozen, float Slow) lastBlow = (0.08f, 0.3f), lastBlowOnBoss = (0.16f, 0.6f);

    /// <summary>So long the field of a lost run can be looked at; a touch on its tables gives as much again.</summary>
    private const double LOST_SECONDS = 1.5;

    private const int FRIENDS = 5, COINS_OF_A_BOSS = 20;

    private readonly WaveBand band = new();
    private readonly BossEntrance entrance = new();
    private readonly VictoryBanner victory = new();
    private readonly DawnRing ring = new();
    private readonly LastStand lastStand = new();

    /// <summary>Where the last monster stood.</summary>
    private Vector2 lastPlace;

    private bool isWaveOpen;
    private MonsterUnitBase? boss;
    private int coinsBefore;

    public BattleUINews() => Add(ring, band, entrance, victory, lastStand);

    /// <summary>What the last won wave has paid so far.</summary>
    public int WonCoins => Battle.Asset.CurrentCoin - coinsBefore;

    /// <summary>The great one who leads the monsters of this wave, or the golem; beaten ones too.</summary>
    public static MonsterUnitBase? Boss => IsBossWave ? Battle.Unit.SpawnedEnemyUnits.MaxBy(static monster => monster.UnitGrade) : null;

    private static string[] Cheering =>
        [.. Battle.Unit.SpawnedPlayerUnits.OrderByDescending(static unit => unit.UnitGrade).Select(static unit => unit.unitGO.Picture).Distinct().Take(FRIENDS)];

    private static BattleManager Battle => BattleManager.Instance;

    private static bool IsBossWave => Battle.Challenge.CurrentChallengeWave != null || Battle.CurrentWaveData is { BossLevel: > 0 };

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        isWaveOpen = inCurrentViewType == eSceneTaskType.BATTLE_SIMULATE;
        boss = isWaveOpen ? Boss : null;
        if (inCurrentViewType == eSceneTaskType.BATTLE_RUN_START) Announce();
        if (inCurrentViewType == eSceneTaskType.BATTLE_READY) victory.Skip();
    }

    /// <summary>The last field, in the light of all won waves or in silence. Whoever touches anything but the tables has seen enough.</summary>
    public async Task ShowEndOfRun(bool isWon)
    {
        if (isWon)
        {
            ring.Start(Battle.Field.WorldToScreen(lastPlace));
            await victory.Play(0, Cheering, isWholeRun: true);
            return;
        }
        double end = Clock.RealTime + LOST_SECONDS;
        Scene.SoundSystem.StopBGM();
        if (Boss is { isInBattle: true } left) lastStand.Show(left);
        Input.Pressed += Touch;
        try
        {
            await Waits.Until(() => Clock.RealTime >= end, Battle.RunEnded);
        }
        finally
        {
            Input.Pressed -= Touch;
            lastStand.IsActive = false;
        }

        void Touch(Widget? inTouched) => end = inTouched == null ? 0 : Math.Max(end, Clock.RealTime + LOST_SECONDS);
    }

    protected override void OnRegistEvent()
    {
        Battle.WaveClearCallback += CheckWaveClear;
        Input.Pressed += Skip;
    }

    protected override void OnReleaseEvent()
    {
        Battle.WaveClearCallback -= CheckWaveClear;
        Input.Pressed -= Skip;
    }

    /// <summary>Watches for the blow after which nobody is left on the other side.</summary>
    protected override void OnUpdate()
    {
        if (!isWaveOpen || Battle.isPause) return;
        if (boss is { isInBattle: false })
        {
            FallenBoss.Show(boss, COINS_OF_A_BOSS * (Battle.Challenge.CurrentChallengeWave == null ? Battle.CurrentWaveData?.BossLevel ?? 0 : 0));
            boss = null;
        }
        bool isOpen = false;
        foreach (var monster in Battle.Unit.SpawnedEnemyUnits) isOpen |= Watch(monster);
        foreach (var monster in Battle.Unit.SpawnedConsumableEnemyUnits) isOpen |= Watch(monster);
        if (isOpen) return;
        isWaveOpen = false;
        ShowLastBlow().Forget("the last blow");
    }

    private bool Watch(UnitBase inMonster)
    {
        if (!inMonster.activeSimulation || inMonster.statData.currentHp <= 0) return false;
        lastPlace = inMonster.WorldPosition;
        return true;
    }

    /// <summary>Everything stands still for a blink and then goes on slowly: the silence before the cheers.</summary>
    private async Task ShowLastBlow()
    {
        var (frozen, slow) = IsBossWave ? lastBlowOnBoss : lastBlow;
        var (time, end) = (Battle.BattleTime, Battle.RunEnded);
        try
        {
            Clock.Scale = FROZEN;
            await Waits.Milliseconds(1000 * frozen, end);
            Clock.Scale = SLOW;
            await Waits.Milliseconds(1000 * slow, end);
        }
        finally
        {
            if (end.IsCancellationRequested) Clock.Scale = 1;
            else time.RefreshTimeScale();
        }
    }

    private void Announce()
    {
        string wave = Texts.BattleWaveNumber(Battle.Wave.CurrentWave);
        if (Boss is not { } leader) band.Play(wave);
        else
        {
            bool isGolem = Battle.Challenge.CurrentChallengeWave != null;
            entrance.Play(leader.unitGO.Picture, Texts.Of(GameUtil.GetLocalizationKeyMonsterName(leader.UnitId)), wave, !isGolem && Battle.CurrentWaveData?.BossLevel > 1, isGolem)
                .Forget("the entrance of a boss");
        }
    }

    private void CheckWaveClear(bool isClear)
    {
        coinsBefore = Battle.Asset.CurrentCoin;
        if (isClear) Cheer().Forget("the cheers for a won wave");
    }

    /// <summary>Light runs over the meadow, and then comes the noise.</summary>
    private async Task Cheer()
    {
        ring.Start(Battle.Field.WorldToScreen(lastPlace));
        await Waits.Milliseconds(1000 * SILENCE, Battle.RunEnded);
        if (Scene.PopupSystem.CurrentPopup != null || Battle.Scene.IsReadyPhase) return; // something else is told already
        await victory.Play(WonCoins, Cheering);
    }

    private void Skip(Widget? inTouched) => victory.Skip();
}
