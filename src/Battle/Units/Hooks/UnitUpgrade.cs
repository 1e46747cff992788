namespace Fair.Game.Battle.Units;

/// <summary>A card as it acts on one unit, with what it notes there during a wave.</summary>
public sealed class UnitUpgrade(BattleUpgradeInfo inInfo, int inLevel)
{
    /// <summary>What it adds stands under this name.</summary>
    public string Name { get; } = $"upgrade_{inInfo.Id}";

    public int Level { get; private set; } = inLevel;

    /// <summary>Seconds until it acts again.</summary>
    public float CoolTime { get; set; }

    /// <summary>It has been set off and waits for its moment.</summary>
    public bool isActive { get; set; }

    /// <summary>Attacks, skills or hits, counted towards something.</summary>
    public int Count { get; set; }

    /// <summary>How much harder the next hit strikes; 0 for none.</summary>
    public int NextHit { get; set; }

    /// <summary>Spawn ids of those it has dealt with; the last one is the present one.</summary>
    public List<int> Targets { get; private set; } = [];

    /// <summary>One of the card's values; a row that leaves it out means 0.</summary>
    public int V(int inIndex) => inInfo.UpgradeValues.ElementAtOrDefault(inIndex);

    /// <summary>Taken again: its notes are gone, its time goes on.</summary>
    public void Renew(int inLevel)
    {
        Level = inLevel;
        isActive = false;
        Count = NextHit = 0;
        Targets = [];
    }

    /// <summary>Lets its time run; true in each frame in which none is left.</summary>
    public bool IsDue(float inSeconds)
    {
        if (CoolTime <= 0) return true;
        CoolTime -= inSeconds;
        return false;
    }
}
