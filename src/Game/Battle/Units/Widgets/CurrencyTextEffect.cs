/*
 * Plays a sound, then lifts a number with a coin icon from START_HEIGHT, fades it and gives the
 * node back to the BattleManager by itself.
 */
using Fair.Game.Battle.Control;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>Coins that were won or lost at a place: a number that rises beside a coin and fades.</summary>
public sealed class CurrencyTextEffect : Node
{
    private const float START_HEIGHT = 1.1f;

    private static readonly SKColor addTextColor = SKColor.Parse("#FFE27A");
    private static readonly SKColor removeTextColor = SKColor.Parse("#FF6B6B");
    /// <summary>
    /// Static fields are set in the order of the text, so addTextColor must stay above this one.
    /// </summary>
    private static readonly TextStyle style = new(30, addTextColor, Outline: SKColor.Parse("#2A1638"), OutlineWidth: 7);

    private readonly FloatingText root = new() { Icon = "icons/coin" };

    public CurrencyTextEffect() => Add(root);

    public string Text => root.Text;

    public void PlayCoinEffect(int inValue)
    {
        BattleManager.Instance.Scene.PlaySFX("ingame_ui_coin_get");
        root.Set(inValue < 0 ? $"{inValue}" : $"+{inValue}", style with { Color = inValue < 0 ? removeTextColor : addTextColor });
        // The last fade left it at 0, so a node that plays again needs this.
        root.Alpha = 1;
        root.Position = new(0, START_HEIGHT);
        root.MoveBy(new(0, 0.6f), 1);
        root.Over(0).Then(0.5f).Then(0.4f).FadeTo(0).Then(() => BattleManager.Instance.Despawn(this));
    }
}
