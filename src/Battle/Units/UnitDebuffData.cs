namespace Fair.Game.Battle.Units;

/// <summary>A bad thing that lasts. It is a pattern: each unit that gets it keeps an entry of its own.</summary>
/// <param name="inId">Its source; the same source again renews the time and adds its stacks.</param>
public sealed class UnitDebuffData(int inId) : LastingEffect
{
    public int Id { get; } = inId;

    /// <summary>An immunity ends it.</summary>
    public bool IsImmunable { get; set; } = true;

    public int StackCount { get; set; } = 1;

    /// <summary>The share that it takes away.</summary>
    public float Value { get; set; }

    /// <summary>For slows that stack: as many count at most.</summary>
    public int MaxStackCount { get; set; } = 1;

    /// <summary>Who taunts, or who gets the credit for a poison.</summary>
    public UnitBase? Attacker { get; set; }

    public int PoisonDamage { get; set; }

    /// <summary>Mushroom poison: as many stacks count at most.</summary>
    public int PoisonStack { get; set; } = 1;

    /// <summary>Mushroom poison: a share of the most health that each tick takes besides.</summary>
    public float PoisonHp { get; set; }

    /// <summary>Mushroom poison: to how many neighbours it leaps when its bearer dies.</summary>
    public int PoisonBomb { get; set; }

    /// <summary>One stack and its full time again.</summary>
    public void Reset()
    {
        StackCount = 1;
        ActiveSec = EnableActiveSec;
        CoolTime = EnableCoolTime;
    }

    internal UnitDebuffData ForOneUnit() => ForOneUnit<UnitDebuffData>();
}
