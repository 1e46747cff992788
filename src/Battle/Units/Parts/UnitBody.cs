using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>What is seen of a unit: its figure and the clips that move it, where it looks, what colours it for a while.</summary>
internal sealed class UnitBody(UnitBase inUnit)
{
    private const float CLIP_END = 0.99f;
    private const float FLASH_SECONDS = 0.3f, BLOW_SECONDS = 0.1f;
    private const byte WASH = 60;

    private static readonly Vector2 lookLeft = new(1, 1);
    private static readonly Vector2 lookRight = new(-1, 1);

    private readonly SortedSet<MaterialType> readyMaterials = [];
    private readonly SortedSet<MaterialType> battleMaterials = [];

    /// <summary>The clip's speed before the pause, while there is one.</summary>
    private float? heldSpeed;

    public Figure Figure { get; private set; } = null!;

    /// <summary>Turns all that it holds.</summary>
    public Node Direction { get; } = new("Direction");

    public Node Weapon { get; } = new("Weapon");

    public UnitShadow Shadow { get; } = new();

    private static BattleManager Battle => BattleManager.Instance;

    public Animator Animator => Figure.Animator;

    public bool IsClipDone => Animator.NormalizedTime >= CLIP_END;

    public bool IsLookingRight
    {
        get => Direction.Scale.X < 0;
        set
        {
            if (value == IsLookingRight) return;
            Direction.Scale = value ? lookRight : lookLeft;
            Figure.X = -Figure.X; // it is shown where it was
        }
    }

    public Vector2 Aside
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            var inside = Shadow.Position = value / inUnit.Scale;
            Figure.Position = new Vector2(inside.X * Direction.Scale.X, -inside.Y) * Upright.PIXELS_PER_UNIT;
        }
    }

    /// <summary>It casts a shadow, and so stands where it can be seen.</summary>
    public bool IsOnGround
    {
        get => Shadow.IsActive;
        set => Shadow.IsActive = Figure.IsShadowShown = value;
    }

    public void Dress(Figure inFigure, float inRadius)
    {
        Figure = inFigure;
        Shadow.Radius = inRadius;
        Weapon.Position = new Vector2(-inRadius, 0.01f + 1.1f * inRadius);
        Direction.Add(Weapon, new Upright { inFigure });
    }

    /// <summary>Goes on if the clip plays already.</summary>
    public void Play(string inState, float inSpeed = 1)
    {
        if (Animator.State != inState) PlayAgain(inState, inSpeed);
    }

    public void PlayAgain(string inState, float inSpeed = 1)
    {
        SetSpeed(inSpeed);
        Animator.Play(inState);
    }

    /// <summary>In a pause it takes effect when that ends.</summary>
    public void SetSpeed(float inSpeed)
    {
        if (heldSpeed != null) heldSpeed = inSpeed;
        else Animator.Speed = inSpeed;
    }

    public void Hold(bool isHeld)
    {
        if (isHeld == (heldSpeed != null)) return;
        (float speed, heldSpeed) = isHeld ? (0, Animator.Speed) : (heldSpeed!.Value, (float?)null);
        Animator.Speed = speed;
    }

    /// <summary>Back in the pool no pause holds it any longer.</summary>
    public void Free()
    {
        heldSpeed = null;
        Animator.Speed = 1;
    }

    /// <summary>While the board is arranged and in the fight, each has its own reasons to highlight it.</summary>
    public void UpdateMaterial(bool isOn, MaterialType inType)
    {
        var materials = Battle.Scene.IsReadyPhase ? readyMaterials : battleMaterials;
        // What begins in one of them may end in the other, like an item that is dragged while the wave ends
        bool isChanged = isOn ? materials.Add(inType) : readyMaterials.Remove(inType) | battleMaterials.Remove(inType);
        if (isChanged) ShowMaterial(materials.Count == 0 ? null : materials.Max);
    }

    public void ResetMaterial()
    {
        readyMaterials.Clear();
        battleMaterials.Clear();
        ShowMaterial(null);
    }

    /// <summary>Everything that made it look other than it is.</summary>
    public void ResetColor()
    {
        Figure.StopTweens();
        Figure.Alpha = 1;
        Figure.Wash = null;
    }

    /// <summary>Under a hail of blows it keeps its own colours in between.</summary>
    public void ShowBlow()
    {
        Figure.Flinch();
        if (!inUnit.IsRoutineRunning("StartDamagedEffect")) inUnit.StartUnitCoroutine("StartDamagedEffect", StartDamagedEffect());
    }

    public void ShowHealing() => inUnit.StartUnitCoroutine("StartHealedEffect", Flash(Battle.Settings.HealedColor, FLASH_SECONDS));

    private void ShowMaterial(MaterialType? inType) => Figure.Glow = inType switch
    {
        null => null,
        MaterialType.MergeAble => SKColor.Parse("#FFC93C"),
        MaterialType.ConnectCarter => SKColor.Parse("#B9A4E8"),
        MaterialType.LuckyShot => SKColor.Parse("#5FC8FF"),
        MaterialType.Rage => SKColor.Parse("#FF5A4E"),
        _ => SKColors.White,
    };

    private IEnumerable<Step> StartDamagedEffect()
    {
        foreach (var step in Flash(Battle.Settings.DamagedColor, BLOW_SECONDS)) yield return step;
        yield return Step.Seconds(FLASH_SECONDS - BLOW_SECONDS);
    }

    /// <summary>A new one takes the place of the last.</summary>
    private IEnumerable<Step> Flash(SKColor inColor, float inSeconds)
    {
        Figure.Wash = inColor.WithAlpha(WASH);
        yield return Step.Seconds(inSeconds);
        Figure.Wash = null;
    }
}
