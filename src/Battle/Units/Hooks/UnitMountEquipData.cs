namespace Fair.Game.Battle.Units;

/// <summary>An item as a unit wears it.</summary>
/// <param name="inConsumable">Lent for one wave.</param>
public sealed class UnitMountEquipData(BattleEquipInfo inEquipData, bool inConsumable)
{
    public BattleEquipInfo EquipData => inEquipData;

    public bool isConsumable => inConsumable;

    public int Id => inEquipData.Id;

    /// <summary>What it adds in the fight stands under this name.</summary>
    public string Name { get; } = $"equip_{inEquipData.Id}";

    /// <summary>Seconds until it acts again.</summary>
    public float CoolTime { get; set; }

    /// <summary>Kills or waves, gathered as long as it is worn.</summary>
    public int StackCount { get; set; }

    /// <summary>The orb that floats beside the unit.</summary>
    public Node? Orb { get; set; }

    /// <summary>It has acted in this wave.</summary>
    public bool isActive { get; set; }

    public int AttackCount { get; set; }

    /// <summary>One of its values; a row that leaves it out means 0.</summary>
    public int V(int inIndex) => inEquipData.AbilityValues.ElementAtOrDefault(inIndex);

    /// <summary>A new wave.</summary>
    public void Reset()
    {
        CoolTime = 0;
        isActive = false;
        AttackCount = 0;
    }
}
