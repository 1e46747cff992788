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

    private static readonly FloatingStyle lucky = Small(Colors.Of(0xFFF09A));

    /// <summary>With more of them in the air nobody reads any. A new one takes the place of the oldest, once that could be read.</summary>
    private const int READABLE = 12;
    private const float READ = 0.2f;

    /// <summary>Of the largest blow of the fight: less is not great, however lucky it was.</summary>
    private const float GREAT = 0.5f;

    /// <summary>Seconds without a blow, after which another fight has begun.</summary>
    private const double PEACE = 2.5;

    private readonly FloatingTexts texts = new();
    private readonly long[] largest = new long[2];
    private double lastBlow;

    public BattleTexts() : base("Texts") => Add(texts);

    public int Count => texts.Count;

    public void PlayDamageEffect(eDamageType inType, long inValue, Vector2 inAt, bool isOurs)
    {
        string text = inType == eDamageType.MISS ? "MISS" : StringUtil.ParsingNumberToString(inValue);
        bool isGreat = IsLarge(inValue, isOurs) && inType == eDamageType.CRITICAL;
        Show(text, inAt, isGreat ? critical : isOurs ? taken : inType == eDamageType.CRITICAL ? lucky : dealt);
    }

    public void PlayHealEffect(long inValue, Vector2 inAt) => Show("+" + StringUtil.ParsingNumberToString(inValue), inAt, healed);

    public void PlaySpChargeEffect(long inValue, Vector2 inAt) => Show("+" + StringUtil.ParsingNumberToString(inValue), inAt, charged);

    public void PlayCoinEffect(int inValue, Vector2 inAt) => Show(inValue < 0 ? $"{inValue}" : $"+{inValue}", inAt, inValue < 0 ? lost : won);

    private static FloatingStyle Small(SKColor inColor) => new(Lettering.Small.At(36).In(inColor), 0.5f, 80);

    private bool IsLarge(long inValue, bool isOurs)
    {
        if (Clock.Time - lastBlow > PEACE) Array.Clear(largest);
        lastBlow = Clock.Time;
        ref long most = ref largest[isOurs ? 1 : 0];
        most = Math.Max(most, inValue);
        return inValue >= GREAT * most;
    }

    /// <summary>What is great is always shown, and what is said of coins.</summary>
    private void Show(string inText, Vector2 inAt, FloatingStyle inStyle)
    {
        bool isNeeded = inStyle == critical || inStyle.Icon != null;
        if (texts.Count >= READABLE && !texts.DropOldest(isNeeded ? 0 : READ)) return;
        texts.Show(inText, inAt, inStyle);
    }
}
