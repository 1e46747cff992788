namespace Fair.Game.Battle.Hud;

/// <summary>The values that an item adds to its wearer. What it does not touch is left out.</summary>
public sealed class ItemValues : Row
{
    public ItemValues(BattleEquipInfo item) : base(gap: 16, pack: eAlign.Start)
    {
        Show(Icons.Heart, item.HpWeight);
        Show(Icons.Sword, item.AtkWeight);
        Show(Icons.Critical, item.CriProb);
        Show(Icons.Speed, item.AtkSpeedWeight);
        Show(Icons.SkillPoint, item.ChargeSp, "");
        Show(Icons.Stamina, item.StealHp);
        Show(Icons.Shield, item.DefWeight);
    }

    private void Show(string inIcon, int inValue, string inUnit = "%")
    {
        if (inValue > 0) Add(new Chip($"+{inValue}{inUnit}", inIcon, Colors.Ink, Lettering.Counter.At(32).In(Colors.Gain), 64));
    }
}
