using System.Numerics;

namespace Fair.Game.Battle.Units;

// How it is seen: its figure, gauges, numbers and whatever plays on it.
public abstract partial class UnitBase
{
    /// <summary>So much of the clip of its arrival is over when its feet touch the ground.</summary>
    private const float LANDED = 0.3f;

    /// <summary>Its picture, whose clips say when a blow falls.</summary>
    public Figure unitGO => Body.Figure;

    public UnitBattlePointBar HpBar { get; } = UnitBattlePointBar.ForHp();

    public UnitBattlePointBar spBar { get; } = UnitBattlePointBar.ForSp();

    /// <summary>Nothing of it shows until the light that brings it has arrived. Meanwhile it lives, and fights if there is a fight.</summary>
    public bool IsSeen
    {
        get => Alpha > 0;
        set => Alpha = value ? 1 : 0;
    }

    /// <summary>There is something to be seen that gauges could float over.</summary>
    public bool HasGauges => IsLive && IsSeen && Body.IsOnGround;

    /// <summary>How far from its place it is shown, for those who stand on one spot.</summary>
    public Vector2 Aside
    {
        get => Body.Aside;
        internal set => Body.Aside = value;
    }

    public bool IsLookingRight
    {
        get => Body.IsLookingRight;
        set => Body.IsLookingRight = value;
    }

    protected Animator unitAnimator => Body.Animator;

    /// <summary>It has just landed: flat for a blink, and up again. Whoever walks on already does not stop for it.</summary>
    public void Bounce()
    {
        if (CurrentState == SpawnState.Instance && !IsWalking) unitAnimator.Play(ANIMATION_NAME_SPAWN, LANDED);
    }

    /// <summary>Highlights it. While the board is arranged and in the fight, each has its own reasons.</summary>
    public void UpdateMaterial(bool isOn, MaterialType inType) => Body.UpdateMaterial(isOn, inType);

    /// <summary>Something on it that is only to be seen, for so many seconds.</summary>
    public void PlayUnitBodyEffect(float inPlaySec, string inResName) =>
        PlayEffect(inPlaySec, inResName, bodyEffectController.Scale.X * Scale.X, bodyEffectController);

    /// <summary>The same at its feet.</summary>
    public void PlayUnitFieldEffect(float inPlaySec, float inScale, string inResName) => PlayEffect(inPlaySec, inResName, inScale, this);

    public void ShowHpBar(bool isShow)
    {
        if (isShow) HpBar.UpdateUnitHpBar(statData);
        HpBar.IsActive = isShow;
    }

    /// <summary>The gauge shows only while something is in it.</summary>
    public virtual void UpdateSpBar()
    {
        spBar.UpdateUnitSpBar(statData);
        spBar.IsActive = isInBattle && statData is { currentSp: > 0, spValue: > 0 };
    }

    public void ShowSpChargeText(long inChargeValue) => Numbers.ShowSpChargeText(inChargeValue);

    /// <summary>Coins that the unit brought or cost.</summary>
    public void ShowCoinText(int inCoins)
    {
        Battle.Scene.PlaySFX("ingame_ui_coin_get");
        Numbers.ShowCoinText(inCoins);
    }

    /// <summary>In the fight the colours of the grades step back a little.</summary>
    public virtual void UpdateShadow(bool isCommon) =>
        (shadowTrans.Grade, shadowTrans.Alpha) = (UnitSide == eUnitSide.PLAYER ? UnitGrade : 0, isCommon ? 0.9f : 1);

    /// <summary>Below the ground, high above it, or in a cloud of smoke: it casts no shadow, and its gauges are gone too, however often it is hit.</summary>
    protected void Disappear() => Body.IsOnGround = false;

    /// <summary>It is back, unless it has fallen. A stun may cut its absence short.</summary>
    protected void Surface() => Body.IsOnGround = isInBattle;

    /// <summary>Once, when it is built: what it looks like and how much room it takes.</summary>
    internal void Dress(Figure inFigure, float inRadius)
    {
        circleCollider.Radius = inRadius;
        bodyEffectController.Scale = new Vector2(0.5f + inRadius / (2 * USUAL_RADIUS));
        bodyEffectController.Position = new Vector2(0, 0.45f) * bodyEffectController.Scale;
        Body.Dress(inFigure, inRadius);
        unitAnimator.EventFired += HearAnimation;
    }

    private void PlayEffect(float inPlaySec, string inResName, float inScale, Node inAt)
    {
        if (Battle.Spawn<FieldEffectBase>(inResName, inAt.WorldPosition + Aside, inScale) is not { } effect) return;
        effect.Init();
        effect.SetField(inPlaySec);
    }
}
