/*
 * Blends four backdrops and a gloom by the current task of the scene. Each update moves three
 * strengths a step towards on or off: the fight picture, the gloom and the golem's quarry.
 * Pictures that are fully covered or fully faded are then switched off. Painting stops at the top
 * of the ground, which is asked for its height at each draw.
 */
namespace Fair.Game.Battle.Screens;

/// <summary>The meadow behind the field: near while the board is arranged, farther away in a fight, when the dark comes in.</summary>
public sealed class BattleScenery : Node
{
    /// <summary>The first is as long as the camera takes to step back.</summary>
    private const float SECONDS = 0.4f, GLOOM_COMES = 1.2f, GLOOM_GOES = 0.5f;

    private readonly BattleScene scene;
    private readonly BattleGround ground;
    private readonly bool isHard = ContentsPartSystem.Instance.Battle.CurBattleData.CurrentBattleMode == eBattleMode.HARD;
    private readonly Backdrop meadow, fight, quarry = Backdrop.Quarry(isNear: true), golemFight = Backdrop.Quarry(isNear: false);
    private readonly Node golems = new() { Alpha = 0 };
    private readonly Gloom gloom = new() { Strength = 0 };

    public BattleScenery(BattleScene scene, BattleGround ground)
    {
        (this.scene, this.ground) = (scene, ground);
        // Later ones lie on top: the fight covers the meadow, the quarries cover both, and the
        // gloom darkens them all.
        Add(meadow = Backdrop.Meadow(isHard), fight = Backdrop.Fight(isHard), golems, gloom);
        golems.Add(quarry, golemFight);
        fight.Alpha = 0;
    }

    protected override void OnUpdate()
    {
        var task = scene.TaskSystem.CurrentSceneTask;
        // The comparison relies on the order of the task types: everything up to BATTLE_READY
        // counts as near.
        bool isNear = task <= eSceneTaskType.BATTLE_READY, isDark = scene.IsFightSeen || task is eSceneTaskType.BATTLE_RUN_START or eSceneTaskType.BATTLE_EXIT;
        // A full change takes SECONDS in either direction. If the task changes halfway, the blend
        // turns back from where it is, without a jump.
        fight.Alpha = Math.Clamp(fight.Alpha + Clock.UnscaledDelta / (isNear ? -SECONDS : SECONDS), 0, 1);
        gloom.Strength = Math.Clamp(gloom.Strength + Clock.UnscaledDelta / (isDark ? GLOOM_COMES : -GLOOM_GOES), 0, 1);
        // The quarries fade as one group over the meadow and the fight. Inside it, golemFight
        // takes the alpha of the fight picture, so near and far blend there too.
        golems.Alpha = Math.Clamp(golems.Alpha + Clock.UnscaledDelta / (scene.Battle.Challenge.CurrentChallengeWave != null ? SECONDS : -SECONDS), 0, 1);
        golems.IsActive = golems.Alpha > 0;
        (meadow.IsActive, fight.IsActive) = (fight.Alpha < 1 && golems.Alpha < 1, fight.Alpha > 0 && golems.Alpha < 1);
        (quarry.IsActive, golemFight.IsActive, golemFight.Alpha) = (fight.Alpha < 1, fight.Alpha > 0, fight.Alpha);
    }

    /// <summary>What the ground covers is not painted.</summary>
    protected override void DrawInside(Painter inPainter)
    {
        var canvas = inPainter.Canvas;
        canvas.Save();
        // Only the bottom edge is replaced. The clip has to stand before the children are drawn,
        // and Restore lifts it for whatever is painted next.
        canvas.ClipRect(canvas.LocalClipBounds with { Bottom = ground.Top });
        base.DrawInside(inPainter);
        canvas.Restore();
    }
}
