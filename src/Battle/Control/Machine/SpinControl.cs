/*
 * Runs a spin on six reels: TrySpin takes the payment, settles how many reels match and with what,
 * and Show lays it out. A lesson step decides before a card, and a card before the odds.
 * Battle.Well512 rolls payment luck, count, symbol and next price in this order, so moving a call
 * changes what later ones get. Battle.Chance picks the matching reels and fills the others.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="ISpinControl"/>
public sealed partial class SpinControl(BattleManager inBattle) : IngameControlBase(inBattle), ISpinControl
{
    private const int REELS = 6, FREE_SPINS = 206;

    /// <summary>
    /// The order has to follow SlotTypeProb in the settings, because DrawSymbol pairs weights and
    /// symbols by position.
    /// </summary>
    private static readonly eSpinType[] symbols = [eSpinType.UNIT, eSpinType.UPGRADE, eSpinType.COIN];

    /// <summary>
    /// Counts spins by their number of matching reels. That number is also read as an eSlotGrade
    /// when points are added up.
    /// </summary>
    private readonly OrderedDictionary<int, int> totalMatchCountDic = [];
    private readonly Dictionary<int, eSpinType> spinSlotTypeDic = [];
    private readonly Dictionary<eSpinType, int> matchCountDic = [];

    public IReadOnlyDictionary<int, eSpinType> SpinSlotTypeDic => spinSlotTypeDic;

    public IReadOnlyDictionary<eSpinType, int> MatchCountDic => matchCountDic;

    private LessonStep Lesson => Battle.Player.Lesson;

    public int GetLuckyRankingPoint => totalMatchCountDic.Sum(spins => spins.Value * PointsOf((eSlotGrade)spins.Key));

    public eSpinType TrySpin()
    {
        if (!TryPay())
        {
            Log.Info("[PickupControl] TrySpin() Coin is not enough.");
            Battle.Scene.Say(Texts.NotEnoughCoins);
            return eSpinType.NONE;
        }
        int count = GetSpinFixMatchCount();
        var type = DrawSymbol(); // both are drawn, even if something else decides
        // In a lesson CountOfCards is not called, so no card loses a spin.
        if (Lesson is { Win: > eSpinType.NONE } lesson) (type, count) = (lesson.Win, lesson.WinCount);
        else count = CountOfCards() ?? count;

        totalMatchCountDic[count] = totalMatchCountDic.GetValueOrDefault(count) + 1;
        Show(type, DrawReels(count));
        // Rolled after payment, so the new price holds for the next spin.
        if (Battle.BattleEffect.GetBattleEffect(eBattleEffectType.RANDOM_SPIN_COST, out var random)) RollCost(random.TableData.UpgradeValues[0]);
        return type;
    }

    /// <summary>
    /// Gives 0 after Reset, when no symbol has been counted.
    /// </summary>
    public int GetHighMatchCount() => matchCountDic.Values.DefaultIfEmpty().Max();

    public void Reset()
    {
        for (int reel = 0; reel < REELS; reel++) spinSlotTypeDic[reel] = eSpinType.NONE;
        matchCountDic.Clear();
    }

    private int PointsOf(eSlotGrade inGrade)
    {
        if (Battle.Table.LuckyRankingSlotPoint.Values.FirstOrDefault(row => row.Grade == inGrade) is { } row) return row.Point;
        Log.Error($"{inGrade}에 해당하는 데이터가 LuckyRankingSlotPoint 테이블에 없습니다");
        return 0;
    }

    /// <summary>Free with a card, or by luck with an artifact.</summary>
    private bool TryPay()
    {
        // The order matters: a card's spin is used before luck is rolled, and coins go only when
        // both fail.
        if (TakeFreeSpin()) return true;
        if (Battle.ValueOfArtifact(FREE_SPINS) is { } chance && Battle.Well512.Below(Ratio.ONE) < chance) return true;
        return Battle.Asset.UseCoin(CurrentSpinCost);
    }

    /// <summary>How many reels match, by the odds of the machine's level. The game's own generator draws.</summary>
    private int GetSpinFixMatchCount()
    {
        var row = Battle.Table.SpinGradeSet.GetData(CurrentSpinLevel)!;
        int help = Battle.Player.CorrectionLevel;
        int[] odds = [row.Normal, row.Rare, row.Epic, row.Unique];
        // A grade without a correction value gets nothing added. Help of 2 with a correction of 5
        // adds 10 to the weight.
        for (int i = 0; i < odds.Length; i++) odds[i] += help * row.CorrectionPerValue.ElementAtOrDefault(i);
        // The grade's distance from NORMAL is the index into odds, so the grades have to be NORMAL
        // and the three numbers after it. If no weight takes the draw, the result is 0.
        return (int)Lottery.Draw(Enum.GetValues<eSlotGrade>(), grade => odds[grade - eSlotGrade.NORMAL], Battle.Well512.Below);
    }

    /// <summary>What they show, by the same generator.</summary>
    private eSpinType DrawSymbol() => Lottery.Draw([.. Battle.Settings.SlotTypeProb.Zip(symbols)], static symbol => symbol.First, Battle.Well512.Below).Second;

    /// <summary>Which of the reels match. The plain generator draws.</summary>
    private HashSet<int> DrawReels(int inCount)
    {
        List<int> reels = [.. Enumerable.Range(0, REELS)];
        HashSet<int> matching = [];
        for (int i = 0; i < inCount; i++)
        {
            // Drawn reels leave the list, so none comes twice, and inCount may not exceed 6. After
            // index 2 is drawn, index 2 means reel 3.
            int drawn = Battle.Chance.Below(reels.Count);
            matching.Add(reels[drawn]);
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
            // Beside COIN a UNIT is twice as likely as an UPGRADE. In a lesson these rolls still
            // happen and are then overwritten.
            var symbol = inMatching.Contains(reel) ? inType : GetRandomSlotType(inType);
            if (Lesson is { Win: > eSpinType.NONE } lesson) symbol = lesson.Reel(reel);
            spinSlotTypeDic[reel] = symbol;
            // Counts what is really shown, so the other reels can match among themselves: beside
            // three UNIT there may be three COIN.
            matchCountDic[symbol] = matchCountDic.GetValueOrDefault(symbol) + 1;
        }
    }

    /// <summary>The plain generator draws.</summary>
    private eSpinType GetRandomSlotType(eSpinType inIgnoreType) => inIgnoreType switch
    {
        eSpinType.COIN => Battle.Chance.Below(3) == 2 ? eSpinType.UPGRADE : eSpinType.UNIT,
        eSpinType.UNIT => Battle.Chance.Below(2) == 0 ? eSpinType.UPGRADE : eSpinType.COIN,
        eSpinType.UPGRADE => Battle.Chance.Below(2) == 0 ? eSpinType.UNIT : eSpinType.COIN,
        _ => DrawSymbol(),
    };
}
