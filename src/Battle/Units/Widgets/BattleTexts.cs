using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>The numbers that rise from a fight.</summary>
public sealed class BattleTexts : Node
{
    private static readonly FloatingStyle dealt = Small(Colors.White);
    private static readonly FloatingStyle taken = Small(Colors.Of(0xFF9C8A));
    private static readonly FloatingStyle healed = Small(Colors.Of(0x8CFFA0));
    private static readonly FloatingStyle charged = Small(Colors.Of(0x8FD8FF));
    private static readonly FloatingStyle won = Small(Colors.GoldText) with { Seconds = 0.9f, Rise = 60, Icon = Icons.Coin };
    private static readonly FloatingStyle lost = won with { Text = Lettering.Small.In(Colors.TooLittle) };
    private static readonly FloatingStyle critical =
        new(Lettering.Button.At(50).In(Colors.Of(0xFFF09A)), 0.6f, 80, 1.6f, "effects/critical");

    /// <summary>With more of them in the air nobody reads any; ordinary blows then pass without a number.</summary>
    private const int READABLE = 12;

    private readonly FloatingTexts texts = new();

    public BattleTexts() : base("Texts") => Add(texts);

    public int Count => texts.Count;

    public void ShowDamage(eDamageType inType, long inValue, Vector2 inAt, bool isOurs)
    {
        if (inType != eDamageType.CRITICAL && texts.Count >= READABLE) return;
        string text = inType == eDamageType.MISS ? "MISS" : StringUtil.ParsingNumberToString(inValue);
        Show(text, inAt, inType == eDamageType.CRITICAL ? critical : isOurs ? taken : dealt);
    }

    public void ShowHeal(long inValue, Vector2 inAt) => Show("+" + StringUtil.ParsingNumberToString(inValue), inAt, healed);

    public void ShowSpCharge(long inValue, Vector2 inAt) => Show("+" + StringUtil.ParsingNumberToString(inValue), inAt, charged);

    public void ShowCoins(int inValue, Vector2 inAt) => Show(inValue < 0 ? $"{inValue}" : $"+{inValue}", inAt, inValue < 0 ? lost : won);

    private static FloatingStyle Small(SKColor inColor) => new(Lettering.Small.At(36).In(inColor), 0.5f, 80);

    private void Show(string inText, Vector2 inAt, FloatingStyle inStyle) => texts.Show(inText, inAt, inStyle);
}
