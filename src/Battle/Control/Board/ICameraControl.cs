using System.Numerics;

namespace Fair.Game.Battle.Control;

public interface ICameraControl : IIngameControlBase
{
    /// <summary>The middle of each side's board.</summary>
    Vector2 PlayerSidePosition { get; }

    Vector2 BattleFieldPosition { get; }

    Vector2 EnemySidePosition { get; }

    /// <summary>Where somebody who stands here on his side's board will begin to fight.</summary>
    Vector2 PlaceInField(eUnitSide inSide, Vector2 inPlace);

    /// <summary>Steps back, so that the whole field is seen.</summary>
    Task WaveStartZoom(float inZoomSec);

    /// <summary>Comes near again.</summary>
    Task WaveEndZoom(float inZoomSec);

    void ShakeCamera();
}
