using System.Numerics;
using Fair.Game.Battle.Effects;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

public abstract partial class UnitBase
{
    private const float FLASH_SECONDS = 0.3f, BLOW_SECONDS = 0.1f;

    private static readonly SKColor damagedColor = new(255, 0, 0, 60);
    private static readonly SKColor healedColor = new(0, 255, 0, 60);

    private readonly SortedSet<MaterialType> readyMaterials = [];
    private readonly SortedSet<MaterialType> battleMaterials = [];

    /// <summary>Nothing of it shows until the light that brings it has arrived. Meanwhile it lives, and fights if there is a fight.</summary>
    public bool IsSeen
    {
        get => Alpha > 0;
        set => Alpha = value ? 1 : 0;
    }

    /// <summary>There is something to be seen that gauges could float over.</summary>
    public bool HasGauges => IsLive && IsSeen && shadowTrans.IsActive;

    /// <summary>How far from its place it is shown, for those who stand on one spot.</summary>
    public Vector2 Aside
    {
        get;
        internal set
        {
            if (field == value) return;
            field = value;
            var inside = shadowTrans.Position = value / Scale;
            unitGO.Position = new Vector2(inside.X * dirContainer.Scale.X, -inside.Y) * Upright.PixelsPerUnit;
        }
    }

    /// <summary>Highlights it. While the board is arranged and in the fight, each has its own reasons.</summary>
    public void UpdateMaterial(bool isOn, MaterialType inType)
    {
        var materials = Battle.Scene.IsReadyPhase ? readyMaterials : battleMaterials;
        if (isOn ? materials.Add(inType) : materials.Remove(inType)) ShowMaterial(materials.Count == 0 ? null : materials.Max);
    }

    /// <summary>Something on it that is only to be seen, for so many seconds.</summary>
    public void PlayUnitBodyEffect(float inPlaySec, string inResName) => PlayEffect(inPlaySec, inResName, bodyEffectController.Scale.X * Scale.X, bodyEffectController);

    /// <summary>The same at its feet.</summary>
    public void PlayUnitFieldEffect(float inPlaySec, float inScale, string inResName) => PlayEffect(inPlaySec, inResName, inScale, this);

    public void ShowHpBar(bool isShow)
    {
        if (isShow) HpBar.UpdateUnitHpBar(statData);
        HpBar.IsActive = isShow;
    }

    private void PlayEffect(float inPlaySec, string inResName, float inScale, Node inAt)
    {
        if (Battle.Spawn<FieldEffectBase>(inResName, inAt.WorldPosition + Aside, inScale) is not { } effect) return;
        effect.Init();
        effect.SetField(inPlaySec);
    }

    private void ResetMaterial()
    {
        readyMaterials.Clear();
        battleMaterials.Clear();
        ShowMaterial(null);
    }

    private void ShowMaterial(MaterialType? inType) => unitGO.Glow = inType switch
    {
        null => null,
        MaterialType.MergeAble => SKColor.Parse("#FFC93C"),
        MaterialType.ConnectCarter => SKColor.Parse("#B9A4E8"),
        MaterialType.LuckyShot => SKColor.Parse("#5FC8FF"),
        MaterialType.Rage => SKColor.Parse("#FF5A4E"),
        _ => SKColors.White,
    };

    /// <summary>Everything that made it look other than it is.</summary>
    private void ResetColor()
    {
        unitGO.StopTweens();
        unitGO.Alpha = 1;
        unitGO.Wash = null;
    }

    /// <summary>Under a hail of blows it keeps its own colours in between.</summary>
    private void ShowBlow()
    {
        unitGO.Flinch();
        if (!IsRoutineRunning("StartDamagedEffect")) StartUnitCoroutine("StartDamagedEffect", StartDamagedEffect());
    }

    private IEnumerable<Step> StartDamagedEffect()
    {
        foreach (var step in Flash(damagedColor, BLOW_SECONDS)) yield return step;
        yield return Step.Seconds(FLASH_SECONDS - BLOW_SECONDS);
    }

    private IEnumerable<Step> StartHealedEffect() => Flash(healedColor, FLASH_SECONDS);

    /// <summary>A new one takes the place of the last; cut short by a pause, it ends with that.</summary>
    private IEnumerable<Step> Flash(SKColor inColor, float inSeconds)
    {
        unitGO.Wash = inColor;
        yield return Step.Seconds(inSeconds);
        unitGO.Wash = null;
    }
}
