/*
 * Holds tables of how cards, battle rules and items alter a fight, and compares them with what the
 * fights really show. For each kind a test passes its types and a way to add one to a skirmish.
 * The shared helper has each compared in a bout, drops those without a difference and joins the
 * rest into text of the same form as the table. A change in behaviour therefore shows up as a
 * changed, missing or additional row.
 */
namespace Fair.Game.Tests.Battle;

/// <summary>What each card, each rule and each item of a run does to those who fight, with the values of the sheets. Those that are not named do nothing to them.</summary>
public sealed class EveryEffectTests
{
    /// <summary>
    /// A row is the type, then the stages of the bout at which something differed, parted by
    /// semicolons, with a plus or minus for the direction. "ATKSPD_KILLER_A kill: speed+; time:
    /// speed-" means faster after a kill and slower again as time passes. Stages keep one order,
    /// with start first and death last, and a stage without a difference is left out. Rows follow
    /// the enum's values, so a new card belongs at its value's place. The text is compared exactly
    /// with lines joined by a line feed, so this source needs the same line endings.
    /// </summary>
    private const string CARDS = """
        LEGENDARY_KNIGHT hits: next hit+; time: foe hit+ next hit+
        STEP_UPGRADE_STAT_02 start: health+ friend+; hits: healed-
        STEP_UPGRADE_STAT_03 start: attack+; hits: foe hit+; skill: foe hit+ next hit+
        STEP_UPGRADE_STAT_04 start: speed+
        STEP_UPGRADE_STAT_05 hits: healed+; skill: healed+; worn foe: healed+; kill: healed+
        START_USE_SKILL start: points+
        GENOCIDE idle: leaps+; time: leaps-
        TWICE_SKILL skill: points+
        ATTACK_INSTEAD_CRITICAL start: attack+; hits: foe hit+; skill: foe hit+ next hit+
        NORMAL_UNIT_DEAD_COST death: coins+
        HP_RISING_A hits: health+ healed- friend+; time: health+ healed- friend+
        HP_RISING_B time: health+ healed- friend+
        DAMAGE_FIELD_A time: foe hit+ next hit+
        DAMAGE_FIELD_B time: foe hit+ next hit+
        ATKSPD_KILLER_A kill: speed+; time: speed-
        ATKSPD_KILLER_B kill: speed+; time: speed-
        ATKSPD_PER_KILL_A kill: speed+
        ATKSPD_PER_KILL_B kill: speed+
        SPLASH_ATK_A hits: foe hit+ next hit+; time: foe hit+ next hit+
        SPLASH_ATK_B hits: foe hit+ next hit+; time: foe hit+ next hit+
        MANUAL_FILL_SP_A time: points+
        MANUAL_FILL_SP_B time: points+
        SP_KILLER_A kill: points+
        SP_KILLER_B kill: points+
        BUFF_ATK_PER_ATK_A hits: attack+ foe hit+; skill: foe hit+ next hit+
        BUFF_ATK_PER_ATK_B hits: attack+ foe hit+; skill: foe hit+ next hit+
        HEAL_PER_ATK_A hits: healed+ foe hit+; kill: healed+
        HEAL_PER_ATK_B hits: healed+ foe hit+; skill: healed+ next hit+
        EXPLOSION_A death: foe hit+ next hit+
        EXPLOSION_B death: foe hit+ next hit+
        GOLD_ATTACK start: attack+; hits: foe hit+; skill: foe hit+ next hit+
        BLOODY_SLOT start: attack+; hits: healed+ foe hit+; skill: healed+ foe hit+ next hit+; worn foe: healed+; kill: healed+
        HEALTHY_SLOT start: health+ friend+; hits: healed-
        FORTRESS_SLOT start: reach+; skill: foe hit+; worn foe: foe hit+; kill: foe hit+
        WARRIORS_SLOT start: health+ speed+ friend+; hits: healed-
        ATKSPD_FRONT_LINE start: speed+
        CRIPROB_FRONT_LINE start: critical+
        ATK_BACK_LINE start: attack+; hits: foe hit+; skill: foe hit+ next hit+
        HP_BACK_LINE start: health+ friend+; hits: healed-
        SKILL_RECOVERY skill: healed+
        SKILL_BASIC_ATTACK skill: next hit+
        DEATH_ATTACK_UP death: attack+
        NO_SKILL_STAT_UP skill: health+ attack+ speed+ points- foe hit+ next hit+
        UNIT_NUM_STAT_UP start: health+ attack+ speed+ friend+; hits: healed- foe hit+; skill: foe hit+ next hit+
        ENHANCE_FIRST_ATTACK hits: foe hit+; skill: next hit+
        SKILL_ATTACK_UP skill: attack+ foe hit+ next hit+
        SINGLE_TARGET_DAMAGE_UP hits: foe hit+; skill: foe hit+
        """;

    /// <summary>
    /// Rules often give and take in one row. CRITICAL_AMPLIFICATION lowers attack and the plain hit
    /// but raises critical chance and the next hit of a skill. In all three tables a row with
    /// health+ at the start has healed- under hits, and one with health- has healed+. A change to
    /// starting health should therefore be expected to move both stages.
    /// </summary>
    private const string RULES = """
        EXECUTION worn foe: killed+
        CRITICAL_AMPLIFICATION start: attack- critical+; hits: foe hit-; skill: foe hit- next hit+
        HEALTH_POWER start: attack-; hits: foe hit+; skill: foe hit- next hit+
        UPGRADE_AND_STUN time: health+ attack+ friend+ stunned+; death: stunned-
        KILL_GETCOIN_DEATH_LOSSCOIN kill: coins+; death: coins-
        ATTACK_INCREASE_OVERTIME start: attack-; hits: foe hit-; skill: foe hit- next hit-; time: attack+; death: attack+
        HP_INCREASE_HEAL_DECREASE start: health+ healing- friend+; hits: healed-
        HP_DECREASE_AND_INCREASE start: health+; hits: healed-
        FIXED_RANGE start: reach-
        ATTACK_MAXMANA_INCREASE start: attack+ gauge+; hits: foe hit+; skill: foe hit+ next hit+
        ATTACK_DECREASE_SPEED_INCREASE start: attack- speed+; hits: foe hit-; skill: foe hit- next hit-
        ALL_STUN_IMMUNITY blow: stunned-; idle: stunned+
        MAGE_SKILL_DAMAGEUP skill: attack+ gauge+ foe hit+ next hit+
        RANGE_LIMIT_SPEED_INCREASE start: pace+
        SPEED_DECREASE_MANA_GAIN start: speed-; hits: points+; skill: points+; worn foe: points+; kill: points+
        SKILL_SPEED start: speed-; skill: speed+; time: speed-
        RANGER_HP_BUFF start: health+ friend+; hits: healed-
        MAGE_DAMAGEUP_MANA_LIMIT start: gauge+; skill: foe hit+
        RANGE_DECREASE_HP_INCREASE start: health+ reach-; hits: healed-
        HP_DECREASE_REGEN start: health- friend-; hits: healed+; time: healed+
        HP_DECREASE_DODGE start: health- dodge+ friend-; hits: healed+
        DEATH_BUFF start: attack-; hits: foe hit-; skill: foe hit- next hit-; death: attack+
        MYTH_NERF_OTHERS_BUFF start: health- attack- friend+; hits: healed+ foe hit-; skill: foe hit- next hit-
        ALL_STAT_UP start: health+ attack+ speed+ friend+; hits: healed- foe hit+; skill: foe hit+ next hit+
        WAVE_HP_ATK_UP start: health+ attack+ friend+; hits: healed- foe hit+; skill: foe hit+ next hit+
        CRI_PROB_SWITCH_DAMAGE start: critical hit+
        NUM_MERIT_DEATH_PENALTY start: health+ friend+; hits: healed-; death: healed-
        METEOR_BE time: healed- foe hit+ next hit+
        LIGHTNING_STRIKE_BE time: stunned+; death: stunned-
        """;

    /// <summary>
    /// Rows start with the item's number and follow the order of the item sheet. Effects that need
    /// a trigger appear only at their stage: 2016 raises health from the start, but its shield
    /// shows under wounds, once the wearer is hurt.
    /// </summary>
    private const string ITEMS = """
        1001 start: health+; hits: healed-
        1002 start: attack+; hits: foe hit+; skill: foe hit+ next hit+
        1003 wounds: healed+
        1004 start: critical+
        1005 start: speed+
        1006 start: points+
        2001 start: attack+; hits: foe hit+; skill: foe hit+ next hit+; kill: attack+
        2002 start: attack+ critical+; hits: foe hit+; skill: foe hit+ next hit+
        2003 start: points+
        2004 start: health+ attack+; hits: healed- foe hit+; skill: foe hit+ next hit+; wounds: health+ healed- attack+
        2005 start: critical+; skill: foe hit+
        2006 start: speed+; hits: speed+
        2007 start: attack+ points+; hits: foe hit+ next hit+; skill: foe hit+ next hit+
        2008 start: critical+ points+; skill: speed+; time: speed-
        2009 start: attack+ speed+ reach+; hits: foe hit+; skill: foe hit+ next hit+
        2010 start: gauge- points+; wounds: healed+
        2011 start: health+ critical+; hits: healed-; time: healed+
        2012 start: health+ points+; hits: healed-; kill: points+
        2013 start: health+; hits: healed-
        2014 start: health+ speed+ friend+; hits: healed-
        2015 start: speed+ critical+ points+; skill: foe hit+
        2016 start: health+; hits: healed-; wounds: healed+ shield+
        2017 start: speed+ critical+; skill: next hit+; time: foe hit+
        2018 start: attack+; hits: foe hit+; skill: foe hit+ next hit+; wounds: healed+
        2019 wounds: healed+
        2020 start: critical+; hits: weaker foes+; kill: weaker foes-; wounds: healed+
        2021 start: speed+; wounds: healed+; blow: stunned-; idle: stunned+
        """;

    /// <summary>
    /// The enum's first value is skipped. The others take their values from the sheet, so a new
    /// card needs a row there before this test can run. NORMAL_UNIT_DEAD_COST is the exception and
    /// gets 100 and 2, which the table shows as coins+ at a death.
    /// </summary>
    [Fact]
    public void EveryCardForUnitsChangesTheirFight() => Assert.Equal(CARDS, Tell(Enum.GetValues<eUpgradeType>().Skip(1), static (skirmish, type) =>
        skirmish.AddCard(type, type == eUpgradeType.NORMAL_UNIT_DEAD_COST ? [100, 2] : skirmish.Battle.LocalSheet.Upgrade.InfoDic[type].UpgradeValues)));

    /// <summary>
    /// Of several rows with the same effect the first one's values are used, so reordering the
    /// sheet can change the table. A rule without any row makes First throw, which fails the test
    /// before anything is compared.
    /// </summary>
    [Fact]
    public void EveryRuleForUnitsChangesTheirFight() => Assert.Equal(RULES, Tell(Enum.GetValues<eBattleEffectType>().Skip(1), static (skirmish, type) =>
        skirmish.AddModifier(type, skirmish.Battle.Table.BattleEffectInfo.Values.First(row => row.EffectId == type).UpgradeValues)));

    /// <summary>
    /// The skirmish made here only supplies the item numbers. The items are tried in the skirmishes
    /// that the bout hands to the callback.
    /// </summary>
    [Fact]
    public void EveryItemHelpsItsMyth() => Assert.Equal(ITEMS, Tell(new Skirmish().Battle.LocalSheet.Equipment.InfoDic.Keys, static (skirmish, id) =>
    {
        skirmish.Battle.Equipment.AddEquipment(id);
        // Only the first unit wears the item. Single demands that the backpack holds nothing else.
        // The result of mounting is not looked at, but a refused item changes nothing, so its row
        // would be missing from the text.
        skirmish.Battle.Unit.SpawnedPlayerUnits[0].Equipment.MountEquipment(skirmish.Battle.Equipment.InventoryEquipDic.Keys.Single());
    }));

    /// <summary>
    /// Each type is compared once and its text kept beside it, so filtering does not fight the bout
    /// again. An empty text means no difference, and leaving it out keeps the tables to what
    /// matters. To accept an intended change, the table has to be edited to match this text.
    /// </summary>
    private static string Tell<T>(IEnumerable<T> inTypes, Action<Skirmish, T> inAdd) => string.Join('\n', inTypes
        .Select(type => (type, Text: Bout.Compare(skirmish => inAdd(skirmish, type))))
        .Where(static one => one.Text.Length > 0)
        .Select(static one => $"{one.type} {one.Text}"));
}
