using System.Numerics;

namespace Fair.Game.Battle.Effects;

/// <summary>Something that is seen at a place for a while. <c>Init</c>, then <c>SetField</c>, which starts it.</summary>
public class FieldEffectBase(FieldEffectRow inRow) : Node(inRow.Name), IPainted
{
    /// <summary>Lets each use of it look a little different.</summary>
    private int uses;

    public FieldEffectRow Row { get; } = inRow;

    /// <summary>The player wants to see effects. Without, it sounds and strikes all the same.</summary>
    public bool IsSeen { get; private set; }

    /// <summary>Below 0 it is over.</summary>
    protected float leftSec { get; set; }

    /// <summary>Its whole life.</summary>
    protected float duractionSec { get; private set; }

    protected static BattleManager Battle => BattleManager.Instance;

    public virtual void Init()
    {
        leftSec = duractionSec = Rotation = 0;
        uses++;
        IsSeen = Battle.Scene.SettingVFX;
    }

    /// <summary>Lasts this long, then goes back to the pool.</summary>
    public void SetField(float inDurationSec)
    {
        leftSec = duractionSec = inDurationSec;
        SetEffect();
    }

    /// <summary>Turns it towards a place.</summary>
    public void LookAt(Vector2 inPlace)
    {
        var way = inPlace - WorldPosition;
        Rotation = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI);
    }

    void IPainted.Paint(EffectBrush inBrush)
    {
        if (IsSeen) Paint(inBrush);
    }

    internal virtual void Paint(EffectBrush inBrush)
    {
        inBrush.Start(WorldPosition, Scale.X, Rotation, duractionSec - leftSec, duractionSec, uses);
        Row.Look(inBrush);
    }

    protected virtual void SetEffect()
    {
        foreach (string sound in Row.Sounds) EffectSounds.Play(sound);
    }

    /// <summary>Each frame of its life.</summary>
    protected virtual void Burn() { }

    protected virtual void OnComplete() => Battle.Despawn(this);

    protected override void OnUpdate()
    {
        if (Battle.isPause || leftSec < 0) return;
        Burn();
        if (!IsLive) return; // what it did has ended the fight
        leftSec -= Clock.Delta;
        if (leftSec <= 0) OnComplete();
    }
}
