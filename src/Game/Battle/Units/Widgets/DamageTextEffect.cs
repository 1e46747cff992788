/*
 * Shows one number or word above a unit and then removes itself. The three public Play methods
 * choose text and style, and all go through the private Play, which sets the starting state and
 * chains rise, fade and despawn. A caller has only to spawn the node and play it.
 */
using System.Numerics;
using Fair.Game.Battle.Control;
using Fair.Game.Common;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>A number that rises from a unit and fades.</summary>
public sealed class DamageTextEffect : Node
{
    private const float MOVE_UP_VALUE = 0.8f;
    private const float MOVE_UP_SEC = 0.4f;
    private const float START_HEIGHT = 1.1f;

    private static readonly SKColor ink = SKColor.Parse("#2A1638");
    /// <summary>
    /// The ink must stand above this line, and this line above the styles copied from it, since
    /// static fields are set in the order of the text.
    /// </summary>
    private static readonly TextStyle dealt = new(30, SKColors.White, Outline: ink, OutlineWidth: 7);
    private static readonly TextStyle critical = dealt with { Size = 40, Color = SKColor.Parse("#FFF09A"), Outline = SKColor.Parse("#C23A1E"), OutlineWidth = 10 };
    private static readonly TextStyle heal = dealt with { Color = SKColor.Parse("#8CFFA0") };
    private static readonly TextStyle charge = dealt with { Color = SKColor.Parse("#8FD8FF") };

    private readonly FloatingText root = new();

    public DamageTextEffect() => Add(root);

    public string Text => root.Text;

    public void PlayDamageEffect(eDamageType inDamageType, long inDamageValue) =>
        Play(inDamageType == eDamageType.MISS ? "MISS" : StringUtil.ParsingNumberToString(inDamageValue), inDamageType == eDamageType.CRITICAL ? critical : dealt);

    public void PlayHealEffect(long inHealValue) => Play("+" + StringUtil.ParsingNumberToString(inHealValue), heal);

    public void PlaySpChargeEffect(long inChargeValue) => Play("+" + StringUtil.ParsingNumberToString(inChargeValue), charge);

    private void Play(string inText, TextStyle inStyle)
    {
        root.Set(inText, inStyle);
        root.Alpha = 1;
        root.Position = new Vector2(0, START_HEIGHT);
        // Rises from 1.1 to 1.9 in 0.4 seconds, then fades in another 0.1 before it is despawned.
        root.Over(MOVE_UP_SEC).MoveYTo(START_HEIGHT + MOVE_UP_VALUE).Then(0.1f).FadeTo(0).Then(() => BattleManager.Instance.Despawn(this));
    }
}
