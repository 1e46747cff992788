/*
 * Runs the top gauges, the two skill feeds and the lower log of a fight. UpdateView receives the
 * scene tasks: the run's start empties the gauges and slides them in, the simulation asks for
 * fresh health totals, and other tasks clear the feeds and, at the result, may send the screen
 * away. Health and skills arrive in between through events, which OnRegistEvent and OnReleaseEvent
 * tie and untie in matching pairs.
 */
using Fair.Game.Battle.Hud;

namespace Fair.Game.Battle.Screens;

/// <summary>A fight: what both sides have left, who uses a skill just now, and who does most.</summary>
[Screen(eSceneTaskType.BATTLE_RUN_START, eSceneTaskType.BATTLE_SIMULATE, Layer = -1)]
public sealed class BattleUISimulate : UIBase
{
    /// <summary>So far up, the gauges are out of sight.</summary>
    private const float HIDDEN = 260;

    private readonly SideGauge playerUnitGauge = new(Shade.Health, isMirrored: false), enemyUnitGauge = new(Shade.EnemyHealth, isMirrored: true);
    private readonly Label waveText = new(Lettering.Button);
    private readonly SkillFeed playerSkillLogItems = new(isOurs: true), enemySkillLogItems = new(isOurs: false);

    private readonly Node gauges;
    private readonly Shelf log;
    private readonly UnitBattleLogView deeds = new();

    public BattleUISimulate()
    {
        // The row mirrors about x = 540: the gauges span 24 to 448 and 632 to 1056, and the wave
        // panel from 440 to 640 shares 8 with each. If one side moves, the other has to follow.
        Add(gauges = new ScreenBox(align: eAlign.Start)
        {
            playerUnitGauge.At(24, 152, 424, 62),
            enemyUnitGauge.At(632, 152, 424, 62),
            new Panel(static size => new BoxPaint(size, 37, Shade.Panel, Colors.Ink, 5)) { waveText }.At(440, 146, 200, 74),
            new Image(Icons.Heart, 88).At(8, 138),
            new Image(Icons.Boss, 88).At(984, 138),
        });
        Add(new ScreenBox(align: eAlign.Start) { playerSkillLogItems.At(20, 1124, 344, 300), enemySkillLogItems.At(716, 1124, 344, 300) });
        Add(log = new Shelf(new ScreenBox(align: eAlign.Start) { deeds.At(0, 1410, 1080, 510) }));
    }

    private static BattleManager Battle => BattleManager.Instance;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        // Read before the base call, which may change IsActive; afterwards nothing here could tell
        // whether the screen had been up.
        bool wasShown = IsActive;
        base.UpdateView(inCurrentViewType, inData);
        switch (inCurrentViewType)
        {
            case eSceneTaskType.BATTLE_RUN_START:
                Enter();
                playerUnitGauge.Clear();
                enemyUnitGauge.Clear();
                waveText.Text = $"{Battle.Wave.CurrentWave}/{Battle.Wave.MaxWave}";
                break;
            case eSceneTaskType.BATTLE_SIMULATE:
                Battle.Unit.UpdateTotalHp(eUnitSide.PLAYER);
                Battle.Unit.UpdateTotalHp(eUnitSide.ENEMY);
                break;
            default:
                playerSkillLogItems.Clear();
                enemySkillLogItems.Clear();
                // The slide out needs a screen that was up and a fight with a result. Otherwise
                // IsActive stays as the base call left it.
                if (!wasShown || inCurrentViewType != eSceneTaskType.BATTLE_RESULT) break;
                // Matches just two values, true then false. Null, another length or other values
                // lead to Leave.
                if (inData is [true, false]) IsActive = true; // why the run was lost can still be read
                else Leave();
                break;
        }
    }

    protected override void OnRegistEvent()
    {
        Battle.Unit.UpdatePlayerHpAction += playerUnitGauge.Show;
        Battle.Unit.UpdateEnemyHpAction += enemyUnitGauge.Show;
        Handler.PlayerSkillLogInBattle += ShowPlayerBattleSkillLog;
        Handler.EnemySkillLogInBattle += ShowEnemyBattleSkillLog;
    }

    /// <summary>
    /// A handler is found again by its target and method, so these lines must name the same gauges
    /// and the same Battle.Unit as the ones above.
    /// </summary>
    protected override void OnReleaseEvent()
    {
        Battle.Unit.UpdatePlayerHpAction -= playerUnitGauge.Show;
        Battle.Unit.UpdateEnemyHpAction -= enemyUnitGauge.Show;
        Handler.PlayerSkillLogInBattle -= ShowPlayerBattleSkillLog;
        Handler.EnemySkillLogInBattle -= ShowEnemyBattleSkillLog;
    }

    private void Enter()
    {
        deeds.Clear();
        log.Rise();
        // A slide still under way would go on moving the gauges, so it ends before their start is
        // set. The wave panel reaches down to 146 + 74 = 220, so 260 up takes it past the top
        // edge.
        gauges.StopTweens();
        gauges.Y = -HIDDEN;
        gauges.Over(Motion.Normal).MoveYTo(0);
    }

    /// <summary>The meadow is for the winners now.</summary>
    private void Leave()
    {
        // The slide can be seen only while the screen is active; the callback of Sink switches it
        // off at the end.
        IsActive = true;
        gauges.Over(Motion.Normal).MoveYTo(-HIDDEN, Ease.In);
        log.Sink(() => IsActive = false);
    }

    private void ShowPlayerBattleSkillLog(int inUnitId, int inSkillIdx)
    {
        // The number is matched with SkillIndex among this unit's own abilities, not used as a
        // position. An unknown unit or index gives null, and the feed stays as it is.
        var skill = Battle.LocalSheet.UnitAbility.UnitAbilityDic.GetValueOrDefault(inUnitId)?.FirstOrDefault(row => row.SkillIndex == inSkillIdx);
        if (skill != null) playerSkillLogItems.Tell(inUnitId, Texts.Of(GameUtil.GetLocalizationKeyAbilityName(skill.ResId)));
    }

    private void ShowEnemyBattleSkillLog(int inUnitId, int inSkillId)
    {
        // Here the number is itself the key into the monster table, so the unit's id merely goes
        // along to the feed.
        if (Battle.Table.MonsterAbilitySet.GetData(inSkillId) is { } skill)
            enemySkillLogItems.Tell(inUnitId, Texts.Of(GameUtil.GetLocalizationKeyMonsterAbilityName(skill.ResId)));
    }
}
