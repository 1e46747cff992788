namespace Fair.Game.Battle.Screens;

/// <summary>The dark ground below the meadow, on which everything to press and to read stands. A fight needs less of it, and a won meadow none.</summary>
public sealed class BattleGround(BattleScene scene) : Node
{
    private const float NEAR = 966, FAR = 1354, SINKING = 1400, RISING = 4500;

    /// <summary>So far below its soft edge nothing shines through.</summary>
    private const float EDGE = 104;

    private readonly Veil veil = Veil.Ground(NEAR);

    /// <summary>What lies lower on the screen is covered.</summary>
    public float Top => veil.Y + NEAR + EDGE;

    private float Goal => scene.IsFightSeen ? FAR - NEAR : scene.TaskSystem.CurrentSceneTask switch
    {
        <= eSceneTaskType.BATTLE_READY => 0,
        eSceneTaskType.BATTLE_RESULT or eSceneTaskType.BATTLE_RUN_END => Stage.Height - NEAR,
        _ => FAR - NEAR,
    };

    protected override void OnAwake() => Add(veil);

    protected override void OnUpdate()
    {
        float goal = Goal;
        veil.Y = goal > veil.Y ? MathF.Min(goal, veil.Y + SINKING * Clock.UnscaledDelta) : MathF.Max(goal, veil.Y - RISING * Clock.UnscaledDelta);
    }
}
