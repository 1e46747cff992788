using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>
/// Brings a small fight near, so that a few friends are not lost on a wide meadow. It only changes how the field is seen:
/// the camera's place and size, which rules know, stay.
/// </summary>
public sealed class CloseUp(BattleScene scene) : Node("CloseUp")
{
    /// <summary>How much larger everybody becomes at most.</summary>
    public const float NEAREST = 1.65f;

    /// <summary>Half of what a figure takes up beside it, weapon, numbers and all, for each unit of its size.</summary>
    private const float WIDTH = 2.5f;

    /// <summary>Where feet may stand on the screen.</summary>
    private static readonly Vector2 roomFrom = new(70, 580), roomTo = new(1010, 1190);

    /// <summary>So much of the way is left after a second.</summary>
    private const float LEFT_COMING = 0.1f, LEFT_GOING = 0.02f;

    private BattleManager Battle => scene.Battle;

    protected override void OnLateUpdate()
    {
        if (Battle.isPause) return;
        var camera = Battle.Field.Camera;
        bool isFight = scene.IsFightSeen;
        var (zoom, aside) = isFight || scene.TaskSystem.CurrentSceneTask == eSceneTaskType.BATTLE_RESULT ? Frame() : (1, Vector2.Zero);
        float step = 1 - MathF.Pow(isFight ? LEFT_COMING : LEFT_GOING, Clock.Delta);
        camera.Zoom += (zoom - camera.Zoom) * step;
        camera.Aside += (aside - camera.Aside) * step;
    }

    /// <summary>As near as all who fight have room. Where the last one fell, the view rests.</summary>
    private (float Zoom, Vector2 Aside) Frame()
    {
        Vector2 from = new(float.PositiveInfinity), to = new(float.NegativeInfinity);
        var sides = (Ours: false, Theirs: false);
        foreach (var unit in Battle.Unit.SpawnedAllUnits)
        {
            if (!unit.activeSimulation || !unit.isInBattle) continue;
            if (unit is PlayerUnitBase) sides.Ours = true;
            else sides.Theirs = true;
            var place = Meadow.Inside(unit.WorldPosition + unit.Aside);
            var wide = new Vector2(WIDTH * unit.UnitAreaSize, 0);
            (from, to) = (Vector2.Min(from, place - wide), Vector2.Max(to, place + wide));
        }
        if (sides is not (true, true)) return (Battle.Field.Camera.Zoom, Battle.Field.Camera.Aside);
        var field = Battle.Field;
        float pixels = field.UnitPixels / field.Camera.Zoom;
        var room = (roomTo - roomFrom) / (pixels * Vector2.Max(to - from, new Vector2(0.1f)));
        float zoom = Math.Clamp(MathF.Min(room.X, room.Y), 1, NEAREST);
        // The middle of those who fight goes to the middle of the room.
        var middle = (roomFrom + roomTo - new Vector2(Fair.Engine.Stage.Width, Fair.Engine.Stage.Height)) / (2 * pixels * zoom);
        return (zoom, (from + to) / 2 + new Vector2(-middle.X, middle.Y) - field.Camera.Position);
    }
}
