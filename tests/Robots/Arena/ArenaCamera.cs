using System.Numerics;

namespace Fair.Robots;

/// <summary>Stands still, and tells whoever listens when it would shake.</summary>
public sealed class ArenaCamera(BattleManager inBattle) : IngameControlBase(inBattle), ICameraControl
{
    /// <summary>How far both sides march in. Without it everybody is placed where the fight begins.</summary>
    public float March { get; set; }

    public Vector2 PlayerSidePosition => new(-3.5f - March, 0);

    public Vector2 BattleFieldPosition => Vector2.Zero;

    public Vector2 EnemySidePosition => new(3.5f + March, 0);

    public event Action? Shaken;

    public Vector2 PlaceInField(eUnitSide inSide, Vector2 inPlace) => inPlace + new Vector2(inSide == eUnitSide.PLAYER ? March : -March, 0);

    public Task WaveStartZoom(float inZoomSec) => Task.CompletedTask;

    public Task WaveEndZoom(float inZoomSec) => Task.CompletedTask;

    public void ShakeCamera() => Shaken?.Invoke();
}
