namespace Fair.Game.Battle.Popups;

/// <summary>Something that a golem guards. What is not certain says how likely it is.</summary>
public sealed class ChallengeRewardItem : GradeCell
{
    private const int COINS = 0, ITEMS = 1;

    /// <param name="id">Of items 0 for simple ones; of cards their grade.</param>
    public ChallengeRewardItem(int type, int id, int value, int prob = Ratio.ONE, float size = 138) : base(GradeOf(type, id), size, IconOf(type), hasMoon: false)
    {
        Amount = type == COINS ? StringUtil.ParsingNumberToString(value) : $"x{value}";
        if (prob < Ratio.ONE) Add(new Chip($"{prob / 100}%", fill: Colors.Of(0x2F9FEA), style: Lettering.Counter.At(26)).Anchored(eAlign.End, eAlign.Start, 36, -18));
    }

    private static int GradeOf(int inType, int inId) => inType switch { COINS => 4, ITEMS => inId == 0 ? 1 : 3, _ => Math.Clamp(inId, 3, 4) };

    private static string IconOf(int inType) => inType switch { COINS => Icons.Coin, ITEMS => Icons.Backpack, _ => Icons.ReelUpgrade };
}
