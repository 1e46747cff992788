using Fair.Game.Battle.Effects;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

public abstract partial class UnitBase
{
    private const float FLASH_SECONDS = 0.3f;

    private static readonly SKColor damagedColor = new(255, 0, 0, 60);
    private static readonly SKColor healedColor = new(0, 255, 0, 60);

    private readonly SortedSet<MaterialType> readyMaterials = [];
    private readonly SortedSet<MaterialType> battleMaterials = [];

    /// <summary>Highlights it. While the board is arranged and in the fight, each has its own reasons.</summary>
    public void UpdateMaterial(bool isOn, MaterialType inType)
    {
        var materials = Battle.Scene.IsReadyPhase ? readyMaterials : battleMaterials;
        if (isOn ? materials.Add(inType) : materials.Remove(inType)) ShowMaterial(materials.Count == 0 ? null : materials.Max);
    }

    /// <summary>Something on it that is only to be seen, for so many seconds.</summary>
    public void PlayUnitBodyEffect(float inPlaySec, string inResName) => PlayEffect(inPlaySec, inResName, bodyEffectController.Scale.X, bodyEffectController);

    /// <summary>The same at its feet.</summary>
    public void PlayUnitFieldEffect(float inPlaySec, float inScale, string inResName) => PlayEffect(inPlaySec, inResName, inScale, this);

    protected virtual void ShowHpBar(bool isShow)
    {
        if (isShow) HpBar.UpdateUnitHpBar(statData);
        HpBar.IsActive = isShow;
    }

    private static void PlayEffect(float inPlaySec, string inResName, float inScale, Node inAt)
    {
        if (Battle.Spawn<FieldEffectBase>(inResName, inAt.WorldPosition, inScale) is not { } effect) return;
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

    private IEnumerable<Step> StartDamagedEffect()
    {
        unitGO.Flinch();
        return Flash(damagedColor);
    }

    private IEnumerable<Step> StartHealedEffect() => Flash(healedColor);

    /// <summary>A new one takes the place of the last; cut short by a pause, it ends with that.</summary>
    private IEnumerable<Step> Flash(SKColor inColor)
    {
        unitGO.Wash = inColor;
        yield return Step.Seconds(FLASH_SECONDS);
        unitGO.Wash = null;
    }
}
