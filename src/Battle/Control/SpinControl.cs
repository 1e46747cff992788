/*
 * Plays one spin of the slot machine, from payment to the symbols on six reels. TrySpin draws a
 * count and a symbol by weight, lets a lesson or else a card replace them, and hands them to Show,
 * which fills the two dictionaries that callers read. Battle.Well512 makes the weighted draws and
 * Battle.Chance spreads the result over the reels, so the order of calls on each decides what
 * comes out. Finished spins are tallied for the ranking of luck.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="ISpinControl"/>
public sealed partial class SpinControl(BattleManager inBattle) : IngameControlBase(inBattle), ISpinControl
{
    private const int REELS = 6, FREE_SPINS = 206;

    /// <summary>
    /// The key is how many reels matched and the value how many spins did so. Reset leaves it
    /// alone, since it belongs to the whole run.
    /// </summary>
    private readonly OrderedDictionary<int, int> totalMatchCountDic = [];
    private readonly Dictionary<int, eSpinType> spinSlotTypeDic = [];
    private readonly Dictionary<eSpinType, int> matchCountDic = [];

    public IReadOnlyDictionary<int, eSpinType> SpinSlotTypeDic => spinSlotTypeDic;

    public IReadOnlyDictionary<eSpinType, int> MatchCountDic => matchCountDic;

    /// <summary>
    /// Two spins of a grade worth 10 points add 20.
    /// </summary>
    public int GetLuckyRankingPoint => totalMatchCountDic.Sum(spins => spins.Value * PointsOf((eSlotGrade)spins.Key));

    public eSpinType TrySpin()
    {
        // A spin that cannot be paid draws nothing and leaves the reels as they were.
        if (!TryPay())
        {
            Log.Info("[PickupControl] TrySpin() Coin is not enough.");
            Battle.Scene.Say(Texts.NotEnoughCoins);
            return eSpinType.NONE;
        }
        int count = GetSpinFixMatchCount();
        // The weights in SlotTypeProb are taken in the order UNIT, UPGRADE, COIN.
        var type = DrawSymbol(); // both are drawn, even if something else decides
        // A lesson leaves the cards alone, as CountOfCards would use up one of their spins.
        if (Lesson is { } lesson) (type, count) = (lesson.Type, lesson.Count);
        else count = CountOfCards() ?? count;

        totalMatchCountDic[count] = totalMatchCountDic.GetValueOrDefault(count) + 1;
        Show(type, DrawReels(count));
        // Comes last, because this spin is already paid and the roll prices the next one.
        if (Battle.BattleEffect.GetBattleEffect(eBattleEffectType.RANDOM_SPIN_COST, out var random)) RollCost(random.TableData.UpgradeValues[0]);
        return type;
    }

    /// <summary>
    /// The default entry keeps Max from throwing when the reels are empty.
    /// </summary>
    public int GetHighMatchCount() => matchCountDic.Values.DefaultIfEmpty().Max();

    public void Reset()
    {
        // Gives each reel an entry, so that SpinSlotTypeDic can be read by index before the first
        // spin.
        for (int reel = 0; reel < REELS; reel++) spinSlotTypeDic[reel] = eSpinType.NONE;
        matchCountDic.Clear();
    }

    private static int PointsOf(eSlotGrade inGrade)
    {
        if (TableLoader.Table.LuckyRankingSlotPoint.Values.FirstOrDefault(row => row.Grade == inGrade) is { } row) return row.Point;
        // A grade without a row is logged and adds no points, so the ranking still gets a sum.
        Log.Error($"{inGrade}에 해당하는 데이터가 LuckyRankingSlotPoint 테이블에 없습니다");
        return 0;
    }

    /// <summary>Free with a card, or by luck with an artifact.</summary>
    private bool TryPay()
    {
        if (TakeFreeSpin()) return true;
        // Luck is rolled only if no card has paid and the artifact has a value.
        if (Battle.ValueOfArtifact(FREE_SPINS) is { } chance && Battle.Well512.Next(0, Ratio.One) < chance) return true;
        return Battle.Asset.UseCoin(CurrentSpinCost);
    }

    /// <summary>How many reels match, by the odds of the machine's level. The game's own generator draws.</summary>
    private int GetSpinFixMatchCount()
    {
        var row = Battle.Table.SpinGradeSet.GetData(CurrentSpinLevel)!;
        int help = Battle.Player.CorrectionLevel;
        int[] weights = [row.Normal, row.Rare, row.Epic, row.Unique];
        // The player's correction level shifts the odds: level 2 with a correction of 5 adds 10.
        // Missing corrections count as 0.
        for (int i = 0; i < weights.Length; i++) weights[i] += help * row.CorrectionPerValue.ElementAtOrDefault(i);
        int drawn = Draw(weights);
        // Turns the index into a grade's number, which is also the number of matching reels: index
        // 0 is NORMAL, index 2 lies two above. Without a hit no reel matches.
        return drawn < 0 ? 0 : drawn + (int)eSlotGrade.NORMAL;
    }

    /// <summary>What they show, by the same generator.</summary>
    private eSpinType DrawSymbol() => Draw(Battle.Settings.SlotTypeProb) switch
    {
        < 0 => eSpinType.NONE,
        0 => eSpinType.UNIT,
        1 => eSpinType.UPGRADE,
        _ => eSpinType.COIN,
    };

    /// <summary>-1 when no weight takes the draw.</summary>
    private int Draw(IReadOnlyList<int> inWeights)
    {
        int rest = (int)Battle.Well512.Next(0, inWeights.Sum());
        for (int i = 0; i < inWeights.Count; i++)
        {
            // With weights 50, 30 and 20, a draw of 60 passes the first, leaves 10 and falls
            // within the second, so the index is 1.
            if (rest < inWeights[i]) return i;
            rest -= inWeights[i];
        }
        return -1;
    }

    /// <summary>Which of the reels match. The plain generator draws.</summary>
    private HashSet<int> DrawReels(int inCount)
    {
        List<int> reels = [.. Enumerable.Range(0, REELS)];
        HashSet<int> matching = [];
        for (int i = 0; i < inCount; i++)
        {
            int drawn = Battle.Chance.Range(0, reels.Count);
            matching.Add(reels[drawn]);
            // Taking the reel out keeps it from being drawn again. The count must not be above 6,
            // or the list runs empty.
            reels.RemoveAt(drawn);
        }
        return matching;
    }

    /// <summary>The other reels never show what matches.</summary>
    private void Show(eSpinType inType, HashSet<int> inMatching)
    {
        matchCountDic.Clear();
        for (int reel = 0; reel < REELS; reel++)
        {
            // For COIN, 2 of the numbers 0 to 2 gives UPGRADE and the others UNIT.
            var symbol = inMatching.Contains(reel) ? inType : DrawOther(inType);
            // Replaces the symbol only after the roll, so Battle.Chance moves on in a lesson too.
            if (Lesson is { } lesson) symbol = lesson.Reels[reel];
            spinSlotTypeDic[reel] = symbol;
            // Tallies the symbols shown, including chance matches among the other reels, and
            // GetHighMatchCount reads the result.
            matchCountDic[symbol] = matchCountDic.GetValueOrDefault(symbol) + 1;
        }
    }

    /// <summary>The plain generator draws.</summary>
    private eSpinType DrawOther(eSpinType inIgnoreType) => inIgnoreType switch
    {
        eSpinType.COIN => Battle.Chance.Range(0, 3) == 2 ? eSpinType.UPGRADE : eSpinType.UNIT,
        eSpinType.UNIT => Battle.Chance.Range(0, 2) == 0 ? eSpinType.UPGRADE : eSpinType.COIN,
        eSpinType.UPGRADE => Battle.Chance.Range(0, 2) == 0 ? eSpinType.UNIT : eSpinType.COIN,
        _ => DrawSymbol(),
    };
}
