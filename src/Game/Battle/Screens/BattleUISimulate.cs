using Fair.Game.Battle.Hud;

namespace Fair.Game.Battle.Screens;

/// <summary>A fight: what both sides have left, who uses a skill just now, and who does most.</summary>
[Screen(eSceneTaskType.BATTLE_RUN_START, eSceneTaskType.BATTLE_SIMULATE)]
public sealed class BattleUISimulate : UIBase
{
    private readonly SideGauge ours = new(Shade.Health, isMirrored: false), theirs = new(Shade.EnemyHealth, isMirrored: true);
    private readonly Label waveText = new(Lettering.Button);
    private readonly SkillFeed ourSkills = new(isOurs: true), theirSkills = new(isOurs: false);

    public BattleUISimulate()
    {
        Add(new ScreenBox(align: eAlign.Start)
        {
            ours.At(24, 152, 424, 62),
            theirs.At(632, 152, 424, 62),
            new Panel(static size => new BoxPaint(size, 37, Shade.Panel, Colors.Ink, 5)) { waveText }.At(440, 146, 200, 74),
            new Image(Icons.Heart, 88).At(8, 138),
            new Image(Icons.Boss, 88).At(984, 138),
            ourSkills.At(20, 1000, 344, 380),
            theirSkills.At(716, 1000, 344, 380),
            new UnitBattleLogView().At(0, 1410, 1080, 510),
        });
    }

    private static BattleManager Battle => BattleManager.Instance;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        switch (inCurrentViewType)
        {
            case eSceneTaskType.BATTLE_RUN_START:
                ours.Clear();
                theirs.Clear();
                waveText.Text = $"{Battle.Wave.CurrentWave}/{Battle.Wave.MaxWave}";
                break;
            case eSceneTaskType.BATTLE_SIMULATE:
                Battle.Unit.UpdateTotalHp(eUnitSide.PLAYER);
                Battle.Unit.UpdateTotalHp(eUnitSide.ENEMY);
                break;
            default:
                ourSkills.Clear();
                theirSkills.Clear();
                break;
        }
    }

    protected override void OnRegistEvent()
    {
        Battle.Unit.UpdatePlayerHpAction += ours.Show;
        Battle.Unit.UpdateEnemyHpAction += theirs.Show;
        Handler.PlayerSkillLogInBattle += ShowPlayerBattleSkillLog;
        Handler.EnemySkillLogInBattle += ShowEnemyBattleSkillLog;
    }

    protected override void OnReleaseEvent()
    {
        Battle.Unit.UpdatePlayerHpAction -= ours.Show;
        Battle.Unit.UpdateEnemyHpAction -= theirs.Show;
        Handler.PlayerSkillLogInBattle -= ShowPlayerBattleSkillLog;
        Handler.EnemySkillLogInBattle -= ShowEnemyBattleSkillLog;
    }

    private void ShowPlayerBattleSkillLog(int inUnitId, int inSkillIdx)
    {
        var skill = Battle.LocalSheet.UnitAbility.UnitAbilityDic.GetValueOrDefault(inUnitId)?.FirstOrDefault(row => row.SkillIndex == inSkillIdx);
        if (skill != null) ourSkills.Tell(inUnitId, Texts.Of(GameUtil.GetLocalizationKeyAbilityName(skill.ResId)));
    }

    private void ShowEnemyBattleSkillLog(int inUnitId, int inSkillId)
    {
        if (Battle.Table.MonsterAbilitySet.GetData(inSkillId) is { } skill)
            theirSkills.Tell(inUnitId, Texts.Of(GameUtil.GetLocalizationKeyMonsterAbilityName(skill.ResId)));
    }
}
