/*
 * Turns coins earned by its skill and raccoons counted at each start of battle into stats.
 * getCoinStack drives the attack speed in HastenByCoins and the picture of the bag through
 * CoinStackLevel; banditBuffCount drives health and attack in RefreshStat and the critical buff in
 * SetStartBattle. Both add up until Init clears them.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The magpie baron: a full gauge is a shower of coins, which stay in the purse. Its bag swells with them, and every raccoon on the board is family.</summary>
public sealed class Unit_105203 : MythUnitBase
{
    /// <summary>
    /// 0 to 199 coins are level 1, 450 are level 3, and from 800 on the level stays at 5.
    /// </summary>
    private const int COINS_PER_LEVEL = 200, MOST_LEVEL = 5;

    private readonly Figure coinBag = new("5203-bag-1") { Position = new(29, -8) };
    private int getCoinStack, banditBuffCount;

    public Unit_105203() => SpSkill = new(99, 1, SkillMoneyBagShot);

    /// <summary>From 1 on.</summary>
    public int CoinStackLevel => Math.Min(MOST_LEVEL, getCoinStack / COINS_PER_LEVEL + 1);

    public override void Init()
    {
        base.Init();
        getCoinStack = banditBuffCount = 0;
        UpdateCoinStackLevel();
    }

    public override void RefreshStat()
    {
        base.RefreshStat();
        // Comes before the check for Skill(2), because the speed from coins does not depend on the
        // raccoons.
        HastenByCoins();
        if (Skill(2)?.SkillValues is not { } family) return;
        statData.hpValue += banditBuffCount * family[0];
        statData.attackValue += banditBuffCount * family[1];
    }

    /// <summary>The raccoons of each wave count anew, on top of those before.</summary>
    public override void SetStartBattle()
    {
        // Added to the old count, not put in its place: 2 raccoons in one wave and 3 in the next
        // make 5.
        if (Skill(2) != null) banditBuffCount += Battle.Unit.SpawnedPlayerUnits.Count(unit => unit.UnitId == UnitIds.RACCOON);
        if (Skill(98) is { } tip)
        {
            // One buff object is handed to all who are in battle. Its worth is the tip times the
            // whole raccoon count, so 2 a head with 5 counted gives 10.
            var luck = new UnitBuffData($"{UnitId}_{tip.Id}") { Value = tip.SkillValues[0] * banditBuffCount };
            foreach (var unit in Battle.Unit.SpawnedPlayerUnits.Where(unit => unit.isInBattle)) unit.OnActiveBuff(eBuffType.CRI_PROB_UP, luck);
        }
        base.SetStartBattle();
    }

    protected override void AttackDefault() => HitOrReach("Effect_Slash");

    private void SkillMoneyBagShot(int[] inValues)
    {
        if (Target is { } target)
        {
            float range = inValues.Measure(2);
            attackDamageData.SetDamage(inValues.ShareOf(statData.AttackValue, 0), range);
            Battle.PlaceArea("HitEffect_10520301", target.WorldPosition, range, 1, attackDamageData);
        }
        // Stands outside the check for a target, so a full gauge pays its coins even when there is
        // nobody to hit.
        int coins = inValues[1];
        Battle.Asset.AddCoin(coins, 0);
        ShowCoinText(coins);
        getCoinStack += coins;
        HastenByCoins();
        UpdateCoinStackLevel();
    }

    private void HastenByCoins()
    {
        // Worked out from the whole stack and assigned under one key, so calling this again
        // replaces the bonus instead of piling it up. At a share of 0.001, 400 coins add 0.4 of
        // the original speed.
        if (Skill(11)?.SkillValues is { } greed) statData.atkSpdAddValues[$"{UnitId}"] = statData.AtkSpdOrigin * greed.Share(0) * getCoinStack;
    }

    private void UpdateCoinStackLevel()
    {
        // Only the first call hides the body's own bag and hangs this one on; later calls just
        // change the picture.
        if (coinBag.Parent == null)
        {
            unitGO.ShowPart("bag", false);
            unitGO.Add(coinBag);
        }
        coinBag.Picture = $"5203-bag-{CoinStackLevel}";
    }
}
