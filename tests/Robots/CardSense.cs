/*
 * Gives cards and modifiers a number by which GoodPlayer picks the highest. Card arms are tried
 * from top to bottom, and whatever none of them names gets a share of the board: on a board of 100
 * a grade 3 card is worth 5, another 12. Such shares are 0 on an empty board.
 */
namespace Fair.Robots;

/// <summary>What an experienced player thinks of cards and modifiers, measured in common units.</summary>
public static class CardSense
{
    /// <param name="inBoard">What stands on the board already: cards that strengthen it gain with it.</param>
    public static float WorthOf(BattleUpgradeInfo inCard, float inBoard) => inCard.FunctionType switch
    {
        eUpgradeType.FILL_ALL_UNIT => 120,
        eUpgradeType.UPGRADE_ALL_UNIT => inBoard,
        eUpgradeType.LEGEND_OTONUM => 45,
        eUpgradeType.ALL_COMBINATION_ITEM => 30,
        eUpgradeType.UNIT_SUBSCRIBE or eUpgradeType.FILL_TARGET_UNIT => 25,
        eUpgradeType.TWICE_LEGENDARY_SPIN => 20,
        eUpgradeType.COMPLETION_ITEM or eUpgradeType.COMBINATION_ITEM => 15,
        eUpgradeType.TWICE_EPIC_SPIN or eUpgradeType.FILL_NORMAL_UNIT => 13,
        >= eUpgradeType.SPAWN_3_3 and <= eUpgradeType.SPAWN_3_7 => 9,
        >= eUpgradeType.SPAWN_2_1 and <= eUpgradeType.SPAWN_2_5 => 3,
        eUpgradeType.LEGENDARY_KNIGHT or eUpgradeType.ATTACK_INSTEAD_CRITICAL => 0.25f * inBoard,
        eUpgradeType.REMOVE_MYTH or eUpgradeType.FIXED_SLOTMACHINE or eUpgradeType.REMOVE_COIN_FREE_SPIN or eUpgradeType.NO_SKILL_STAT_UP => 0,
        _ => (inCard.Grade == 3 ? 0.05f : 0.12f) * inBoard,
    };

    /// <summary>
    /// A scale of its own, from 0 to 3, not to be compared with that of the cards. Unlisted effects
    /// get 2 and so beat those listed with 1.
    /// </summary>
    public static float WorthOf(eBattleEffectType inEffect) => inEffect switch
    {
        eBattleEffectType.ALL_STAT_UP or eBattleEffectType.WAVE_HP_ATK_UP => 3,
        eBattleEffectType.SHARED_HP_POOL or eBattleEffectType.MYTH_NERF_OTHERS_BUFF or eBattleEffectType.RANDOM_SPIN_COST => 0,
        eBattleEffectType.METEOR_BE or eBattleEffectType.LIGHTNING_STRIKE_BE or eBattleEffectType.CRI_PROB_SWITCH_DAMAGE => 1,
        _ => 2,
    };
}
