using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="ICameraControl"/>
public sealed class CameraControl(BattleManager inBattle) : IngameControlBase(inBattle), ICameraControl
{
    /// <summary>Half the height of what is seen at a board: figures then are as large as they are drawn.</summary>
    private const float SIZE = Stage.Height / 2 / Upright.PIXELS_PER_UNIT;

    /// <summary>How much higher than the middle of the screen a board and the battlefield lie: below them there is something to press or to read.</summary>
    private const float BOARD_RISE = 2.7f, FIELD_RISE = 1.6f;

    /// <summary>It arrives a moment before the units do.</summary>
    private const float AHEAD = 0.01f;

    /// <summary>From the middle of the field to the middle of a formation.</summary>
    private const float FORMATION = 3.5f;

    /// <summary>It keeps the order of the board, but has half the width of the screen for it: as wide as there, it would begin outside and end among the enemies.</summary>
    private static readonly Vector2 closeness = new(0.4f, 1.3f);

    private static readonly Vector2 boardView = new(0, -BOARD_RISE);

    private static readonly Vector2 shake = new(0.03f, 0.3f); // strength, seconds

    private Tween? zoomTweener, positionTweener;

    public Vector2 PlayerSidePosition => new(-BattleField.SIDE, 0);

    public Vector2 BattleFieldPosition => Vector2.Zero;

    public Vector2 EnemySidePosition => new(BattleField.SIDE, 0);

    private Camera Camera => Battle.Field.Camera;

    public override void Init() => SetPlayerSide();

    public override void Dispose()
    {
        zoomTweener?.Stop();
        positionTweener?.Stop();
        Camera.Size = SIZE;
    }

    public override void SetBattle() => SetPlayerSide();

    public override void WaveReady() => SetPlayerSide();

    public override Task WaveStart(float inRunSec) => GoTo(BattleFieldPosition - new Vector2(0, FIELD_RISE), inRunSec);

    public override Task WaveEnd(float inRunSec) => GoTo(EnemySidePosition + boardView, inRunSec);

    public override void BattlePause(bool onPause)
    {
        foreach (var tween in (Tween?[])[zoomTweener, positionTweener])
        {
            if (onPause) tween?.Pause();
            else tween?.Resume();
        }
    }

    public Vector2 PlaceInField(eUnitSide inSide, Vector2 inPlace) => inSide == eUnitSide.PLAYER
        ? new Vector2(-FORMATION, 0) + (inPlace - PlayerSidePosition) * closeness
        : new Vector2(FORMATION, 0) + (inPlace - EnemySidePosition) * closeness;

    public Task WaveStartZoom(float inZoomSec) => ZoomTo(SIZE + Battle.Settings.BattleZoomValue, inZoomSec);

    public Task WaveEndZoom(float inZoomSec) => ZoomTo(SIZE, inZoomSec);

    /// <summary>Stands before a board at once.</summary>
    public void SetSide(Vector2 inMiddle)
    {
        zoomTweener?.Stop();
        positionTweener?.Stop();
        (Camera.Position, Camera.Size) = (inMiddle + boardView, SIZE);
    }

    public void ShakeCamera() => Camera.Shake(shake.X, shake.Y);

    private void SetPlayerSide() => SetSide(PlayerSidePosition);

    private Task ZoomTo(float inSize, float inSeconds)
    {
        zoomTweener?.Stop();
        zoomTweener = Camera.SizeTo(inSize, inSeconds, Ease.Linear);
        return zoomTweener.Done.OrUntil(Battle.RunEnded);
    }

    private Task GoTo(Vector2 inPlace, float inSeconds)
    {
        positionTweener?.Stop();
        positionTweener = Camera.MoveTo(inPlace, inSeconds - AHEAD, Ease.Linear);
        return positionTweener.Done.OrUntil(Battle.RunEnded);
    }
}
