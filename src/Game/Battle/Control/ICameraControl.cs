using System.Numerics;

namespace Fair.Game.Battle.Control;

public interface ICameraControl
{
    /// <summary>The middle of each side's board.</summary>
    Vector2 PlayerSidePosition { get; }

    Vector2 EnemySidePosition { get; }

    void ShakeCamera();
}
