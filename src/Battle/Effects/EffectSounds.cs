namespace Fair.Game.Battle.Effects;

internal static class EffectSounds
{
    /// <summary>A name that ends in "{2}" or "{3}" stands for so many sounds, of which one is drawn.</summary>
    public static void Play(string inName)
    {
        var battle = BattleManager.Instance;
        if (inName.EndsWith('}')) inName = inName[..^3] + battle.Well512.Next(1, inName[^2] - '0' + 1);
        battle.Scene.PlaySFX(inName);
    }
}
