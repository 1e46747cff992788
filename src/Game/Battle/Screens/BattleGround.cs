namespace Fair.Game.Battle.Screens;

/// <summary>The dark ground below the meadow, on which everything to press and to read stands. In a fight it gives way a little.</summary>
public sealed class BattleGround(BattleScene scene) : Node
{
    private const float NEAR = 966, FAR = 1354, SPEED = 1400;

    private readonly Veil veil = Veil.Ground(NEAR);
    private float y;

    protected override void OnAwake() => Add(veil);

    protected override void OnUpdate()
    {
        float goal = scene.TaskSystem.CurrentSceneTask <= eSceneTaskType.BATTLE_READY ? 0 : FAR - NEAR;
        y = goal > y ? MathF.Min(goal, y + SPEED * Clock.UnscaledDelta) : MathF.Max(goal, y - 2 * SPEED * Clock.UnscaledDelta);
        veil.Y = y;
    }
}
