using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>What is announced between and in the fights, one thing at a time. It is only a show: the run does not wait for it.</summary>
[Screen(eSceneTaskType.BATTLE_RUN_START, eSceneTaskType.BATTLE_SIMULATE, eSceneTaskType.BATTLE_RESULT, eSceneTaskType.BATTLE_RUN_END, eSceneTaskType.BATTLE_READY, Layer = 1)]
public sealed class BattleUINews : UIBase
{
    private const float SLOW = 0.3f, SLOW_SECONDS = 0.3f, GREAT_SLOW_SECONDS = 0.6f, SILENCE = 0.35f;
    private const int FRIENDS = 5;

    private readonly WaveBand band = new();
    private readonly BossEntrance entrance = new();
    private readonly VictoryBanner victory = new();
    private readonly DawnRing ring = new();

    /// <summary>Where the last monster stood.</summary>
    private Vector2 lastPlace;

    public BattleUINews() => Add(ring, band, entrance, victory);

    private static BattleManager Battle => BattleManager.Instance;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        if (inCurrentViewType == eSceneTaskType.BATTLE_RUN_START) Announce();
        if (inCurrentViewType == eSceneTaskType.BATTLE_READY) victory.Skip();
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

    protected override void OnUpdate()
    {
        if (!Battle.Scene.IsSimulatePhase) return;
        foreach (var monster in Battle.Unit.SpawnedEnemyUnits)
            if (monster.activeSimulation) lastPlace = monster.WorldPosition;
    }

    private void Announce()
    {
        string wave = $"{Texts.Wave} {Battle.Wave.CurrentWave}";
        if (Battle.Challenge.CurrentChallengeWave is { } golem) Enter(golem.ChallengeUnitId, wave, isGreat: false, isGolem: true);
        else if (Battle.CurrentWaveData is { BossLevel: > 0 } row && Battle.Unit.SpawnedEnemyUnits.MaxBy(static monster => monster.statData.HpValue) is { } boss) Enter(boss.UnitId, wave, row.BossLevel > 1, isGolem: false);
        else band.Play(wave);
    }

    private void Enter(int inMonsterId, string inWave, bool isGreat, bool isGolem) =>
        entrance.Play(Battle.Templates.FigureOf(inMonsterId), Texts.Of(GameUtil.GetLocalizationKeyMonsterName(inMonsterId)), inWave, isGreat, isGolem).Forget("the entrance of a boss");

    private void CheckWaveClear(bool isClear)
    {
        if (isClear) Cheer(Battle.Asset.CurrentCoin, Battle.CurrentWaveData is { BossLevel: > 0 }).Forget("the cheers for a won wave");
    }

    /// <summary>Everything slows down for a moment, light runs over the meadow, and only then comes the noise.</summary>
    private async Task Cheer(int inCoins, bool isBoss)
    {
        ring.Start(Battle.Field.WorldToScreen(lastPlace));
        Clock.Scale = SLOW;
        try
        {
            await Waits.Milliseconds(1000 * (isBoss ? GREAT_SLOW_SECONDS : SLOW_SECONDS), Battle.RunEnded);
        }
        finally
        {
            Battle.BattleTime.RefreshTimeScale();
        }
        await Waits.Milliseconds(1000 * SILENCE, Battle.RunEnded);
        if (Scene.PopupSystem.CurrentPopup != null || Battle.Scene.IsReadyPhase) return; // something else is told already
        string[] friends = [.. Battle.Unit.SpawnedPlayerUnits.OrderByDescending(static unit => unit.UnitGrade).Select(static unit => unit.unitGO.Picture).Distinct().Take(FRIENDS)];
        await victory.Play(Battle.Asset.CurrentCoin - inCoins, friends);
    }

    private void Skip(Widget? inTouched) => victory.Skip();
}
