/*
 * Plays one scripted fight and notes the hero's and the others' figures after each step. The
 * constructor sets up the units, applies the rule and runs Play at once, so a finished Bout is
 * only a record in its pages. Compare fights once with the given rule and holds the result against
 * the plain fight, which is shared by all comparisons. A new step in Play therefore changes both
 * sides alike, but can add moments to the texts that tests expect.
 */
namespace Fair.Game.Tests.Battle;

/// <summary>
/// The same little fight each time: a hero of 100 attack and 1000 health with a friend, against foes who only stand there. What a card or a
/// rule changes shows when the fight is fought with it and without.
/// </summary>
internal sealed class Bout
{
    private const int FOE_HEALTH = 1_000_000;

    /// <summary>Helper and mage.</summary>
    private const int HERO = 105208;

    /// <summary>
    /// Fought on first use and then kept, so its pages must not be changed afterwards.
    /// </summary>
    private static readonly Lazy<Bout> plain = new(() => new Bout(static _ => { }));

    private readonly Skirmish skirmish = new();
    private readonly Bruiser hero, friend;
    private readonly Brute foe, next, weak, worn;
    private readonly Pages pages = new();

    private Bout(Action<Skirmish> inRule)
    {
        // The hero's id needs its template before a unit of that id is added.
        skirmish.Battle.Templates.AddUnit<Bruiser>(HERO, "105202-walrus");
        skirmish.Arena.Run.CurrentCoin = 1000;
        (hero, friend) = (skirmish.AddOurs(inId: HERO), skirmish.AddOurs(1, 1, inId: 101005));
        hero.Plain = friend.Plain = true;
        (foe, next, weak, worn) = (skirmish.AddTheirs(1.5f), skirmish.AddTheirs(2), skirmish.AddTheirs(1.5f, -1), skirmish.AddTheirs(2, -1));
        // The rule finds all units in place but the battle not yet begun, so it can still add
        // cards or change the run before stats are drawn up.
        inRule(skirmish);
        Play();
    }

    /// <summary>Like "start: attack-; time: attack+": in which moments the rule made a difference, and to what.</summary>
    public static string Compare(Action<Skirmish> inRule) => Pages.Compare(plain.Value.pages, new Bout(inRule).pages);

    private void Play()
    {
        skirmish.Begin();
        // A cooldown this long keeps units from attacking by themselves during the waits, so the
        // blows are those of the script.
        foreach (var unit in skirmish.Battle.Unit.SpawnedAllUnits) unit.attackCoolTime = 1e6f;
        // Set after Begin and large enough that foes survive ordinary blows; damage is read as
        // what is missing from it.
        foreach (var monster in skirmish.Battle.Unit.SpawnedEnemyUnits) monster.statData.hpValue = monster.statData.currentHp = FOE_HEALTH;
        Turn("start");
        // At half health, 500 of 1000, healing has room to show.
        hero.statData.currentHp = hero.statData.HpValue / 2;
        for (int i = 0; i < 5; i++) Strike(foe);
        skirmish.Run(0.8);
        Turn("hits");
        Strike(foe, isSp: true);
        Strike(next);
        Turn("skill");
        // Leaves 50,000, a twentieth, for rules that look at how worn a foe is.
        worn.statData.currentHp = FOE_HEALTH / 20;
        Strike(worn);
        Turn("worn foe");
        // With 1 health left the next strike kills, which is the only kill by the hero in the
        // script.
        weak.statData.currentHp = 1;
        Strike(weak);
        Turn("kill");
        foreach (int damage in (int[])[150, 10]) foe.Strike(hero, damage);
        Turn("wounds");
        // The packet is filled by hand because this blow carries a stun and no damage is set.
        foe.Packet.Init();
        foe.Packet.Ready(foe, true);
        foe.Packet.Stun(0.2f);
        foe.Packet.Go(hero);
        Turn("blow");
        hero.ChangeState(IdleState.Instance);
        Turn("idle");
        skirmish.Run(6);
        Turn("time");
        // The friend dies on the foe's spot, so a rule that acts around the dead can reach it.
        friend.WorldPosition = foe.WorldPosition;
        friend.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        skirmish.Run(0.6);
        Turn("death");
    }

    private void Strike(UnitBase inTarget, bool isSp = false)
    {
        // Target and attack state are set as in a real attack before the blow goes out, for rules
        // that hang on either. An SP strike also counts as a skill.
        hero.MainTarget = new FindTargetData(inTarget, hero.WorldPosition);
        hero.EnterAttack(isSp, isSp);
        hero.Strike(inTarget, hit => hit.isSpAttackIdx = isSp ? 1 : 0, isSp);
    }

    private void Turn(string inMoment)
    {
        var stat = hero.statData;
        // "healed" is 0 at full health and negative below it: 500 of 1000 gives -500. "killed" and
        // "weaker foes" are counted over all spawned enemies, the others read from single units or
        // the run.
        pages.Turn(inMoment, new Dictionary<string, double>
        {
            ["health"] = stat.HpValue, ["healed"] = stat.CurrentHp - stat.HpValue, ["attack"] = stat.AttackValue, ["speed"] = stat.AtkSpdValue,
            ["critical"] = stat.CriProbValue, ["critical hit"] = stat.CriValue, ["shield"] = stat.shieldValue, ["reach"] = stat.AttackRange, ["pace"] = stat.MoveSpeed,
            ["dodge"] = stat.dodgeProb, ["healing"] = stat.HealWeight, ["gauge"] = stat.SpValue, ["points"] = stat.currentSp,
            ["coins"] = skirmish.Arena.Run.CurrentCoin, ["friend"] = friend.statData.HpValue,
            ["weaker foes"] = skirmish.Battle.Unit.SpawnedEnemyUnits.Count(monster => monster.statData.AttackValue < monster.statData.attackOriginValue),
            ["foe hit"] = FOE_HEALTH - foe.statData.CurrentHp, ["next hit"] = FOE_HEALTH - next.statData.CurrentHp,
            ["killed"] = skirmish.Battle.Unit.SpawnedEnemyUnits.Count(monster => !monster.isInBattle),
            ["leaps"] = hero.ForceActionController.IsEnforceActionApply ? 1 : 0,
            ["stunned"] = skirmish.Battle.Unit.SpawnedAllUnits.Count(unit => unit.CurrentState == StunState.Instance),
        });
    }
}
