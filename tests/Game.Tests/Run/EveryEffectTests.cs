/*
 * Checks in whole runs what each card, rule and artifact changes, by comparing text made from real
 * runs with three fixed tables. Each test hands Tell a list of types or ids and a way to compare
 * one of them; Tell turns every entry into one line, and the joined lines must equal the table.
 * Cards and rules are put into a run by hand, through Take and Rule of HandRun, while an artifact
 * is part of the growth that the comparison is given. The lines follow the order of the enum or of
 * the artifact table, so a new entry needs its own line at its own place, even if it changes
 * nothing.
 */
using Fair.Robots;

namespace Fair.Game.Tests.Run;

/// <summary>
/// What each card, each rule and each artifact changes in a wave of a real run, with the values of the sheets. A bare name changes nothing but the fight,
/// which has tables of its own.
/// </summary>
public sealed class EveryEffectTests
{
    /// <summary>"myth" and "others" count the cards at work on the myth and on the others. The first step only opens the way to the next ones.</summary>
    private const string CARDS = """
        ALL_HP_BUFF_NORMAL now: health+; march: life+
        ALL_HP_BUFF_RARE now: health+; march: life+
        ALL_ATK_BUFF_NORMAL now: attack+; march: strength+
        ALL_ATK_BUFF_RARE now: attack+; march: strength+
        ALL_ATKSPD_BUFF_NORMAL now: speed+
        ALL_ATKSPD_BUFF_RARE now: speed+
        ALL_CRIRATE_BUFF_NORMAL now: critical+
        ALL_CRIRATE_BUFF_RARE now: critical+
        FIXED_STAT_UPGRADE_HP now: health+ attack-; march: strength- life+
        FIXED_STAT_UPGRADE_ATK now: attack+; march: strength+
        FIXED_STAT_UPGRADE_ATKSPD now: attack- speed+; march: strength-
        FIXED_STAT_UPGRADE_CRIPROB now: attack- critical+; march: strength-
        ADD_SPAWN_NORMAL spin: common+ strength+ life+; march: strength+
        LEGEND_OTONUM now: legends+ strength+ life+; march: strength+
        COMBINATION_ITEM_RARE now: items+ kinds+
        COMBINATION_ITEM now: items+ kinds+
        COMPLETION_ITEM now: items+ finished+ kinds+
        ALL_COMBINATION_ITEM now: coins+ items+ kinds+
        ALL_ITEM_CONVERSION now: kinds+; next: kinds+; victory: kinds+
        ITEM_DISARM now: items+ tools+ kinds+
        ITEM_CONVERSION now: items+ tools+ kinds+
        INVENTORY_SLOT_COST next: coins+; victory: coins+
        TWICE_EPIC_SPIN spin: reels+ common- epic+ strength+ life+; march: strength+
        TWICE_LEGENDARY_SPIN spin: reels+ common- legends+ strength+ life+; march: strength+
        LEGENDARY_KNIGHT march: myth+
        STEP_UPGRADE_STAT_01
        STEP_UPGRADE_STAT_02 march: life+ myth+ others+
        STEP_UPGRADE_STAT_03 march: strength+ myth+ others+
        STEP_UPGRADE_STAT_04 march: myth+ others+
        STEP_UPGRADE_STAT_05 march: myth+ others+
        START_USE_SKILL march: myth+ others+
        GENOCIDE march: myth+
        TWICE_SKILL march: myth+
        ITEM_SUBSCRIBE now: items+ kinds+
        UNIT_SUBSCRIBE now: rare+ strength+ life+; next: rare+ strength+ life+; march: strength+; victory: rare+ strength+ life+
        ATTACK_INSTEAD_CRITICAL march: strength+ myth+ others+
        SPAWN_2_1 now: rare+ strength+ life+; march: strength+
        SPAWN_2_3 now: rare+ strength+ life+; march: strength+
        SPAWN_2_5 now: rare+ strength+ life+; march: strength+
        SPAWN_3_3 now: epic+ strength+ life+; march: strength+
        SPAWN_3_4 now: epic+ strength+ life+; march: strength+
        SPAWN_3_7 now: epic+ strength+ life+; march: strength+
        FILL_NORMAL_UNIT now: common+ strength+ life+; spin: coins+ common- strength- life-; march: strength+
        FILL_TARGET_UNIT now: common+ strength+ life+; march: strength+
        FILL_ALL_UNIT now: common+ rare+ epic+ legends+ strength+ life+; march: strength+
        REMOVE_MYTH now: myths- strength- life-; march: strength-
        UPGRADE_ALL_UNIT now: price- common- rare+ strength+ life+; spin: price+; sale: coins+ common+ rare- strength- life-; march: strength+
        UPGRADE_PER_SELL march: strength+ life+ myth+ others+
        NORMAL_UNIT_DEAD_COST march: myth+ others+
        HP_RISING_A march: life+ myth+
        HP_RISING_B march: myth+
        DAMAGE_FIELD_A march: myth+
        DAMAGE_FIELD_B march: myth+
        ATKSPD_KILLER_A march: myth+
        ATKSPD_KILLER_B march: myth+
        ATKSPD_PER_KILL_A march: myth+
        ATKSPD_PER_KILL_B march: myth+
        SPLASH_ATK_A march: myth+
        SPLASH_ATK_B march: myth+
        MANUAL_FILL_SP_A march: myth+
        MANUAL_FILL_SP_B march: myth+
        SP_KILLER_A march: myth+
        SP_KILLER_B march: myth+
        BUFF_ATK_PER_ATK_A march: myth+
        BUFF_ATK_PER_ATK_B march: myth+
        HEAL_PER_ATK_A march: myth+
        HEAL_PER_ATK_B march: myth+
        EXPLOSION_A march: myth+ others+
        EXPLOSION_B march: myth+ others+
        GOLD_ATTACK march: strength+ myth+ others+
        SUPER_SELL now: price+; sale: coins+; victory: price-
        FIXED_SLOTMACHINE victory: coins+
        REMOVE_COIN_FREE_SPIN now: coins- free+; spin: coins+; march: free-
        OVER_COST_SPIN now: cost+; spin: coins- reels+ common- legends+ strength+ life+; next: cost-; march: strength+
        BLOODY_SLOT now: stones+; march: strength+ others+
        MONEY_SLOT now: stones+; next: coins+; march: others+; victory: coins+
        HEALTHY_SLOT now: stones+; march: life+ others+
        FORTRESS_SLOT now: stones+; march: others+
        WARRIORS_SLOT now: stones+; march: life+ others+
        ATKSPD_FRONT_LINE now: stones+; march: myth+
        CRIPROB_FRONT_LINE now: stones+; march: myth+
        ATK_BACK_LINE now: stones+; march: strength+ others+
        HP_BACK_LINE now: stones+; march: life+ others+
        SKILL_RECOVERY march: myth+ others+
        SKILL_BASIC_ATTACK march: myth+ others+
        DEATH_ATTACK_UP march: myth+ others+
        NO_SKILL_STAT_UP march: myth+
        GET_HAVE_COIN now: coins+
        UNIT_NUM_STAT_UP march: strength+ life+ myth+
        ENHANCE_FIRST_ATTACK march: myth+ others+
        SKILL_ATTACK_UP march: myth+ others+
        SINGLE_TARGET_DAMAGE_UP march: myth+ others+
        """;

    /// <summary>
    /// Each line is the enum name, then the moments of the run with what rose (+) or fell (-)
    /// there, parted by semicolons. SELL_SPIN_INCREASE, for example, raises the cost at once,
    /// leaves fewer coins after a spin and more after a sale. The order of moments and of words
    /// counts, because the table is compared as one text. The raw string drops the indentation and
    /// the last line break, so the table ends without an empty line, just as the joined text does.
    /// </summary>
    private const string RULES = """
        START_EQUIP now: items+ kinds+
        SPIN_LEVEL_INC now: level+
        GOLD_SUBSCRIBE now: coins+
        CARD_SUBSCRIBE now: picks+
        PLUNDERER victory: coins+
        RANDOM_REWARD victory: items+ kinds+
        START_EPIC_CARD now: picks+
        START_LEGEND_CARD now: picks+
        START_LEGEND_UNIT now: legends+ strength+ life+; march: strength+
        SPEED_CHALLENGE golem: wait-
        INTEREST march: coins+
        EXECUTION
        CRITICAL_AMPLIFICATION march: strength-
        HEALTH_POWER march: strength-
        UPGRADE_AND_STUN
        KILL_GETCOIN_DEATH_LOSSCOIN
        COIN_DECREASE_GET_EQUIP victory: coins-
        WAVECOIN_RANDOM_GET victory: coins-
        ATTACK_INCREASE_OVERTIME march: strength-
        HP_INCREASE_HEAL_DECREASE march: life+
        HP_DECREASE_AND_INCREASE march: life+
        SHARED_HP_POOL march: life+
        FIXED_RANGE
        ATTACK_MAXMANA_INCREASE march: strength+
        ATTACK_DECREASE_SPEED_INCREASE march: strength-
        ALL_STUN_IMMUNITY
        RANDOM_SPIN_COST spin: cost- strength- life-; next: cost+
        MAGE_SKILL_DAMAGEUP
        RANGE_LIMIT_SPEED_INCREASE
        SPEED_DECREASE_MANA_GAIN
        SKILL_SPEED
        RANGER_HP_BUFF march: life+
        MAGE_DAMAGEUP_MANA_LIMIT
        RANGE_DECREASE_HP_INCREASE march: life+
        HP_DECREASE_REGEN march: life-
        HP_DECREASE_DODGE march: life-
        DEATH_BUFF march: strength-
        SELL_SPIN_INCREASE now: cost+; spin: coins-; sale: coins+
        MYTH_NERF_OTHERS_BUFF march: strength- life-
        ALL_STAT_UP march: strength+ life+
        WAVE_HP_ATK_UP march: strength+ life+
        SPIN_LEVEL_MAX now: level+
        TWIN_COMPLETION_EQUIP now: items+ finished+ kinds+
        ALL_COMBINATION_EQUIP now: coins+ items+ kinds+
        CRI_PROB_SWITCH_DAMAGE
        SELL_PENALTY now: cost-; spin: coins+; sale: coins-
        NUM_MERIT_DEATH_PENALTY march: life+
        METEOR_BE
        LIGHTNING_STRIKE_BE
        """;

    /// <summary>The last one counts at home.</summary>
    private const string ARTIFACTS = """
        101 start: strength+; spin: strength+; sale: strength-; march: strength+
        102 start: life+; spin: life+; sale: life-
        103
        104
        105
        106
        107
        108
        109
        110
        111
        112
        201
        202
        203
        204
        205 sale: coins+
        206 spin: coins+ strength- life-
        207
        208
        301 start: coins+
        302 spin: coins+
        303
        304 march: strength+
        401
        402 victory: coins+
        403 start: places+
        404
        """;

    /// <summary>
    /// Enum.GetValues sorts by number, not by place in the source, so the lines of CARDS must stand
    /// in the order of the enum's values; Skip(1) leaves out the lowest. Every card is compared on
    /// its own, and Take aims it at the first myth slot, which is why so many lines speak of the
    /// myth. The texts are compared as a whole: one changed sign fails the test, and the lines
    /// after the first difference have to be checked by hand.
    /// </summary>
    [Fact]
    public void EveryCardTakesEffect() => Assert.Equal(CARDS, Tell(Enum.GetValues<eUpgradeType>().Skip(1), static type => Diary.Compare(run =>
    {
        // The draw is forced before the card is taken, since Take adds the card at once and lets a
        // tenth of a second pass; forced afterwards, it would come too late for anything the card
        // draws on being added. The kind is read from the card's row, so a new card of this kind
        // is covered without a change here.
        if (run.RowOf(type).UpgradeType == 4) run.Battle.Well512.Force(15); // the stone of a unit
        run.Take(type);
    })));

    /// <summary>
    /// Two rules get values of their own in place of those in the sheet: PLUNDERER 10000 and 4,
    /// RANDOM_REWARD 2. For the others the switch gives null, and Rule then keeps the values of the
    /// row, as it does for an empty array. Rule also waits until the effect has been added and
    /// passes on an exception from it, so a rule that cannot be added fails the test instead of
    /// looking like one without effect.
    /// </summary>
    [Fact]
    public void EveryRuleTakesEffect() => Assert.Equal(RULES, Tell(Enum.GetValues<eBattleEffectType>().Skip(1), static type => Diary.Compare(run => run.Rule(type, type switch
    {
        eBattleEffectType.PLUNDERER => [10000, 4],
        eBattleEffectType.RANDOM_REWARD => [2],
        _ => null,
    }))));

    /// <summary>
    /// Artifacts have no enum here, so a HandRun is made only to read the ids from its table, and
    /// ARTIFACTS has to follow the order of that table. The "with" expression copies the growth of
    /// a first run and sets one artifact in the copy, so no artifact is mixed with the one before.
    /// Because growth is there before the run begins, these lines tell of "start", where cards and
    /// rules tell of "now".
    /// </summary>
    [Fact]
    public void EveryArtifactTakesEffect() => Assert.Equal(ARTIFACTS, Tell(new HandRun().Battle.Table.ArtifactInfo.Values.Select(static row => row.Id),
        static id => Diary.Compare(Growth.FirstRun with { OnlyArtifact = id })));

    /// <summary>
    /// Puts the name before the compared text, with a space between. When nothing changed, the text
    /// is empty and TrimEnd removes the space left over: "EXECUTION " becomes "EXECUTION", as in
    /// the table. The lines are joined with a bare line feed on every platform, while a raw string
    /// takes its line breaks from the source, so the source has to be stored with line feeds, too.
    /// Entries are compared one after the other, in the order given.
    /// </summary>
    private static string Tell<T>(IEnumerable<T> inTypes, Func<T, string> inCompare) => string.Join('\n', inTypes.Select(type => $"{type} {inCompare(type)}".TrimEnd()));
}
