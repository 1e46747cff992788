/*
 * Speeds up a fight the longer it lasts. BattleUpdater adds up battleTimeSec and picks a gear from
 * it, and UpdateTimeScale turns the gear's speed into Clock.Scale. ResetTime puts gear, time and
 * speed back at Init, SetBattle, WaveReady and Dispose.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="ITimeControl"/>
public sealed class TimeControl(BattleManager inBattle) : IngameControlBase(inBattle), ITimeControl
{
    private const float GEAR_START_SEC = 15, GEAR_PER_SEC = 5, FIRST_GEAR_SPEED = 1.2f, SPEED_PER_GEAR = 0.6f;
    private const int LAST_GEAR = 5;

    /// <summary>No fight is slower than this for a player who likes it fast.</summary>
    private const float FAST = 1.8f;

    private float gameTimeScale = 1;
    private int battleSpdGear = 1;
    private float battleTimeSec;

    private static Clock Clock => Stage.Current.Clock;

    public override void Init() => ResetTime();

    public override void SetBattle() => ResetTime();

    public override void WaveReady() => ResetTime();

    public override void Dispose()
    {
        ResetTime();
        // ResetTime may leave FAST on the clock, so the plain speed is set after it.
        Clock.Scale = 1;
    }

    /// <summary>The longer a fight lasts, the faster it goes.</summary>
    public override void BattleUpdater()
    {
        battleTimeSec += Clock.Delta;
        if (battleTimeSec <= GEAR_START_SEC || battleSpdGear > LAST_GEAR) return;
        bool isFirst = battleSpdGear == 1;
        // After the first step the gear follows from the time. At 20 s it is 5 / 5 + 2 = 3, with
        // speed 1.8; at 35 s gear 6 gives 3.6 and, being above LAST_GEAR, ends the climb.
        battleSpdGear = isFirst ? 2 : (int)((battleTimeSec - GEAR_START_SEC) / GEAR_PER_SEC) + 2;
        float speed = isFirst ? FIRST_GEAR_SPEED : battleSpdGear * SPEED_PER_GEAR;
        if (speed != gameTimeScale) UpdateTimeScale(speed);
    }

    public void RefreshTimeScale() => UpdateTimeScale(gameTimeScale);

    public void ResetTime()
    {
        (battleSpdGear, battleTimeSec) = (1, 0);
        UpdateTimeScale(1);
    }

    public void UpdateTimeScale(float inSetScale)
    {
        gameTimeScale = inSetScale;
        // gameTimeScale keeps the speed without FAST, so RefreshTimeScale can weigh IsFast anew.
        Clock.Scale = Math.Max(Battle.Scene.IsFast ? FAST : 1, inSetScale);
    }
}
