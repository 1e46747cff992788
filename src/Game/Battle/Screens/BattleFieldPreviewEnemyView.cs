/*
 * Fills the screen with the enemy's board, its totals and a list of who is coming. UpdateView
 * rebuilds the numbers and the list and fades the view in, Close fades it out and then switches it
 * off. Monsters named by the wave or the challenge come first; if they are fewer than SHOWN,
 * groups of ordinary spawned units fill up the list, those with the highest health first. While
 * the view is open, OnUpdate scrolls the list by itself after a short wait.
 */
namespace Fair.Game.Battle.Screens;

/// <summary>A look at those who are coming, for as long as the finger is down.</summary>
public sealed class BattleFieldPreviewEnemyView : Node
{
    private const float LIST_TOP = 1122, ROW = 274, SCROLL_SPEED = 60, SCROLL_WAIT = 1.5f;

    /// <summary>Rows that find room at once.</summary>
    private const int SHOWN = 2;

    private readonly BoardPicture stones = new(eUnitSide.ENEMY);
    private readonly Label monsterCount = Number(), monsterTotalHP = Number(), monsterTotalATK = Number();
    private readonly Label heading = new(Texts.BattleEnemiesBeware, Lettering.Name.In(Colors.GoldText), eTextAlign.Left);
    private readonly Column enemyInfoList = new(gap: 18, padding: new Sides(0, 10, 0, 18));
    private readonly ScrollView enemyWindow;
    private float time;

    public BattleFieldPreviewEnemyView()
    {
        // Hidden until the first UpdateView.
        IsActive = false;
        bool isHard = BattleManager.Instance.CurBattleMode == eBattleMode.HARD;
        Add(Backdrop.Fight(isHard), new Gloom(), Veil.Dusk(400), stones, Veil.Ground(966));
        Add(new ScreenBox(align: eAlign.Start)
        {
            new WaveView().At(304, 26),
            Counter(Icons.Boss, monsterCount).At(38, 162),
            Counter(Icons.Heart, monsterTotalHP).At(380, 162),
            Counter(Icons.Sword, monsterTotalATK).At(722, 162),
            heading.At(48, 1040, 900, 70),
            (enemyWindow = new ScrollView { enemyInfoList }).At(0, LIST_TOP - 10, 1080, SHOWN * ROW + 10),
        });
    }

    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>
    /// A running challenge replaces the monsters of the wave, it does not add to them. Without wave
    /// data the list is empty.
    /// </summary>
    private static IEnumerable<int> Monsters =>
        Battle.Challenge.CurrentChallengeWave is { } golem ? [golem.ChallengeUnitId] : Battle.CurrentWaveData?.WaveInfoMonsterIds ?? [];

    public void UpdateView()
    {
        monsterCount.Text = $"{Battle.Unit.SpawnedEnemyUnits.Count}";
        monsterTotalHP.Text = StringUtil.ParsingNumberToString(Battle.Unit.UpdateTotalHp(eUnitSide.ENEMY));
        monsterTotalATK.Text = StringUtil.ParsingNumberToString(Battle.Unit.UpdateTotalAtk(eUnitSide.ENEMY));
        enemyInfoList.Clear();
        // Ids that the monster sheet lacks come back as null, and OfType drops them, so the count
        // below is of real entries only.
        var known = Monsters.Select(id => Battle.LocalSheet.MonsterInfo.MonsterDic.GetValueOrDefault(id)).OfType<MonsterInfo>().ToList();
        enemyInfoList.Add(known.Select(static monster => new EnemyInfoListItem(monster)));
        heading.Text = known.Count > 0 ? Texts.BattleEnemiesBeware : Texts.BattleEnemiesComing;
        // With one known monster a single group is added, with none up to two. Ordinary leaves out
        // the ids already listed, so nobody appears twice.
        if (known.Count < SHOWN) enemyInfoList.Add(Ordinary(known).Take(SHOWN - known.Count).Select(static alike => new EnemyInfoListItem(alike)));
        (enemyWindow.Offset, time, IsActive) = (0, 0, true);
        // A Close that is still fading would otherwise finish later and switch the reopened view
        // off.
        this.StopTweens();
        this.FadeIn(0.12f);
    }

    public void Close()
    {
        // Closing twice, or before anything was opened, does nothing.
        if (!IsActive) return;
        this.StopTweens();
        this.Over(0.1f).FadeTo(0).Then(() => IsActive = false);
    }

    /// <summary>A finger that holds cannot scroll.</summary>
    protected override void OnUpdate()
    {
        // Unscaled, so the wait and the scrolling keep their pace whatever the speed of the game.
        time += Clock.UnscaledDelta;
        // The wait is subtracted so that the list starts from its top without a jump: 2.5 seconds
        // after opening it has moved by 60.
        if (time > SCROLL_WAIT) enemyWindow.Offset = (time - SCROLL_WAIT) * SCROLL_SPEED;
    }

    /// <summary>The strongest kinds first, so that there is always somebody to meet.</summary>
    private static IEnumerable<IReadOnlyList<UnitBase>> Ordinary(List<MonsterInfo> inKnown) => Battle.Unit.SpawnedEnemyUnits
        .Where(unit => inKnown.TrueForAll(monster => monster.Id != unit.UnitId))
        .GroupBy(static unit => unit.UnitId).Select(static alike => alike.ToList<UnitBase>()).OrderByDescending(static alike => alike[0].statData.HpValue);

    private static Label Number() => new(Lettering.Button.At(42));

    private static Panel Counter(string inIcon, Label inNumber)
    {
        var panel = new Panel(static size => new BoxPaint(size, 45, Shade.Of(0x8A2448, 0x4A1230), Colors.Ink, 6));
        panel.Add(new Image(inIcon, 78).Anchored(eAlign.Start, eAlign.Center, 14), inNumber.Sized(200, 80).Anchored(eAlign.End, eAlign.Center, -20));
        return panel.Sized(320, 90);
    }
}
