namespace Fair.Game.Battle.Screens;

/// <summary>One reel as the spins of a run use it: it knows what it has to show and how far that belongs to a win.</summary>
public sealed class BattleSlotItem(Reel inReel, int inSlotId)
{
    /// <summary>So many reels alike are the first that win.</summary>
    private const int FIRST_WIN = 2;

    private int matchingNowGrade = -1;

    public int SlotId => inSlotId;

    public Reel Reel => inReel;

    public eSpinType CurrentSlotType { get; private set; }

    private static ISpinControl Spin => BattleManager.Instance.Spin;

    public static string IconOf(eSpinType inType) => inType switch
    {
        eSpinType.COIN => Icons.ReelCoin,
        eSpinType.UNIT => Icons.ReelUnit,
        eSpinType.UPGRADE => Icons.ReelUpgrade,
        _ => Icons.ReelNone,
    };

    /// <summary>Shows what the machine says, at rest.</summary>
    public void UpdateUI()
    {
        (CurrentSlotType, matchingNowGrade) = (Spin.SpinSlotTypeDic.GetValueOrDefault(SlotId), -1);
        inReel.Show(IconOf(CurrentSlotType));
    }

    public void PlaySpin()
    {
        (CurrentSlotType, matchingNowGrade) = (Spin.SpinSlotTypeDic.GetValueOrDefault(SlotId), -1);
        inReel.Spin();
    }

    /// <summary>Stops it, and raises its colour with each further match among the reels that stand. Nothing moves when nothing changes.</summary>
    public void UpdateConfirmSlot(eSpinType inMatchingType, int inMatchingNowCount)
    {
        int count = Spin.MatchCountDic.GetValueOrDefault(CurrentSlotType);
        if (CurrentSlotType == inMatchingType) count = Math.Min(count, inMatchingNowCount);
        int grade = Math.Max(0, count - FIRST_WIN);
        if (grade == matchingNowGrade) return;
        if (matchingNowGrade < 0) inReel.Stop(IconOf(CurrentSlotType)).Forget("a reel that stops");
        matchingNowGrade = grade;
        if (grade > 0) inReel.Win(grade);
    }
}
