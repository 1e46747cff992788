/*
 * Turns the values of a fight into styled words and hands them to a single FloatingTexts child.
 * Each public Show method only picks the text and the style; the private Show raises the place by
 * HEIGHT above the given feet. Count is read from that child, which holds the words.
 */
using System.Numerics;
using Fair.Game.Common;
using Fair.Game.Look;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>The numbers that rise from a fight.</summary>
public sealed class BattleTexts : Node
{
    private const float HEIGHT = 1.15f;

    private static readonly FloatingStyle dealt = Small(Colors.White);
    private static readonly FloatingStyle taken = Small(Colors.Of(0xFF9C8A));
    private static readonly FloatingStyle healed = Small(Colors.Of(0x8CFFA0));
    private static readonly FloatingStyle charged = Small(Colors.Of(0x8FD8FF));
    private static readonly FloatingStyle won = Small(Colors.GoldText) with { Seconds = 0.9f };
    private static readonly FloatingStyle lost = Small(Colors.TooLittle) with { Seconds = 0.9f };
    private static readonly FloatingStyle critical =
        new(Lettering.Button.At(40).In(Colors.Of(0xFFF09A)) with { Outline = Colors.Rust }, 0.6f, 80, 1.6f);

    private readonly FloatingTexts texts = new();

    public BattleTexts() : base("Texts") => Add(texts);

    public int Count => texts.Count;

    /// <summary>
    /// A miss shows the word and drops the value. The critical style is chosen before the side is
    /// looked at, so a critical hit looks alike on friend and foe; only the others differ by
    /// isOurs.
    /// </summary>
    public void ShowDamage(eDamageType inType, long inValue, Vector2 inFeet, bool isOurs)
    {
        string text = inType == eDamageType.MISS ? "MISS" : StringUtil.ParsingNumberToString(inValue);
        Show(text, inFeet, inType == eDamageType.CRITICAL ? critical : isOurs ? taken : dealt);
    }

    public void ShowHeal(long inValue, Vector2 inFeet) => Show("+" + StringUtil.ParsingNumberToString(inValue), inFeet, healed);

    public void ShowSpCharge(long inValue, Vector2 inFeet) => Show("+" + StringUtil.ParsingNumberToString(inValue), inFeet, charged);

    /// <summary>
    /// A loss brings its minus sign with the number; zero counts as won and shows +0.
    /// </summary>
    public void ShowCoins(int inValue, Vector2 inFeet) => Show(inValue < 0 ? $"{inValue}" : $"+{inValue}", inFeet, inValue < 0 ? lost : won);

    private static FloatingStyle Small(SKColor inColor) => new(Lettering.Small.In(inColor), 0.5f, 80);

    private void Show(string inText, Vector2 inFeet, FloatingStyle inStyle) => texts.Show(inText, inFeet + new Vector2(0, HEIGHT), inStyle);
}
