/*
 * Moves the camera along with the phases of a wave: it rests on the player's board, glides to the
 * battlefield at WaveStart and on to the enemy's side at WaveEnd. Before the next wave
 * SetPlayerSide jumps straight back. Position and zoom run as separate tweens, kept in fields so
 * that a new move can stop the old one and a pause can hold both.
 */
using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="ICameraControl"/>
public sealed class CameraControl(BattleManager inBattle) : IngameControlBase(inBattle), ICameraControl
{
    /// <summary>From the middle of the field to the middle of a board.</summary>
    private const float SIDE = 12;

    /// <summary>Half the height of what is seen of a board.</summary>
    private const float SIZE = 10;

    /// <summary>It arrives a moment before the units do.</summary>
    private const float AHEAD = 0.01f;

    private static readonly Vector2 shake = new(0.03f, 0.3f); // strength, seconds

    /// <summary>
    /// The latest tween of each sort, or null before the first one.
    /// </summary>
    private Tween? zoom, position;

    public Vector2 PlayerSidePosition => new(-SIDE, 0);

    public Vector2 BattleFieldPosition => Vector2.Zero;

    public Vector2 EnemySidePosition => new(SIDE, 0);

    private Camera Camera => Battle.Field.Camera;

    public override void Init() => SetPlayerSide();

    public override void Dispose()
    {
        zoom?.Stop();
        position?.Stop();
        Camera.Size = SIZE;
    }

    public override void SetBattle() => SetPlayerSide();

    public override void WaveReady() => SetPlayerSide();

    public override Task WaveStart(float inRunSec) => GoTo(BattleFieldPosition, inRunSec);

    public override Task WaveEnd(float inRunSec) => GoTo(EnemySidePosition, inRunSec);

    public override void BattlePause(bool onPause)
    {
        foreach (var tween in (Tween?[])[zoom, position])
        {
            if (onPause) tween?.Pause();
            else tween?.Resume();
        }
    }

    /// <summary>
    /// The setting is added to the normal size, so a negative value zooms in and 0 changes nothing.
    /// </summary>
    public Task WaveStartZoom(float inZoomSec) => ZoomTo(SIZE + Battle.Settings.BattleZoomValue, inZoomSec);

    public Task WaveEndZoom(float inZoomSec) => ZoomTo(SIZE, inZoomSec);

    public void ShakeCamera() => Camera.Shake(shake.X, shake.Y);

    private void SetPlayerSide()
    {
        // A tween still running would overwrite the position and size set below.
        zoom?.Stop();
        position?.Stop();
        (Camera.Position, Camera.Size) = (PlayerSidePosition, SIZE);
    }

    private Task ZoomTo(float inSize, float inSeconds)
    {
        zoom?.Stop();
        zoom = Camera.SizeTo(inSize, inSeconds, Ease.Linear);
        // Once the run ends the wait stops too, so callers don't hang on a tween that never
        // finishes.
        return zoom.Done.WaitAsync(Battle.RunEnded);
    }

    private Task GoTo(Vector2 inPlace, float inSeconds)
    {
        position?.Stop();
        // A march of 1 second gives a camera move of 0.99.
        position = Camera.MoveTo(inPlace, inSeconds - AHEAD, Ease.Linear);
        return position.Done.WaitAsync(Battle.RunEnded);
    }
}
