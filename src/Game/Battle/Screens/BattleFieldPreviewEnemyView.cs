using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>A look at those who are coming, for as long as the finger is down.</summary>
public sealed class BattleFieldPreviewEnemyView : Node
{
    private const float LIST_TOP = 1122, ROW = 274, SCROLL_SPEED = 60, SCROLL_WAIT = 1.5f;

    private readonly EnemyStones stones = new();
    private readonly Label monsterCount = Number(), monsterTotalHP = Number(), monsterTotalATK = Number();
    private readonly Label heading = new(Texts.BattleEnemiesBeware, Lettering.Name.In(Colors.GoldText), eTextAlign.Left);
    private readonly Column rows = new(gap: 18);
    private float time;

    public BattleFieldPreviewEnemyView()
    {
        IsActive = false;
        bool isHard = BattleManager.Instance.CurBattleMode == eBattleMode.HARD;
        Add(Backdrop.Fight(isHard), new Gloom(), stones, Veil.Ground(966));
        Add(new ScreenBox(align: eAlign.Start)
        {
            new WaveStrip().At(304, 26),
            Counter(Icons.Boss, monsterCount).At(38, 162),
            Counter(Icons.Heart, monsterTotalHP).At(380, 162),
            Counter(Icons.Sword, monsterTotalATK).At(722, 162),
            heading.At(48, 1040, 900, 70),
            new Widget { IsClipping = true }.Holding(rows.Anchored(eAlign.Center, eAlign.Start, 0, 10)).At(0, LIST_TOP - 10, 1080, 2 * ROW + 10),
        });
    }

    private static BattleManager Battle => BattleManager.Instance;

    private static IEnumerable<int> Monsters =>
        Battle.Challenge.CurrentChallengeWave is { } golem ? [golem.ChallengeUnitId] : Battle.CurrentWaveData?.WaveInfoMonsterIds ?? [];

    public void Open()
    {
        monsterCount.Text = $"{Battle.Unit.SpawnedEnemyUnits.Count}";
        monsterTotalHP.Text = StringUtil.ParsingNumberToString(Battle.Unit.UpdateTotalHp(eUnitSide.ENEMY));
        monsterTotalATK.Text = StringUtil.ParsingNumberToString(Battle.Unit.UpdateTotalAtk(eUnitSide.ENEMY));
        rows.Clear();
        var known = Monsters.Select(id => Battle.LocalSheet.MonsterInfo.MonsterDic.GetValueOrDefault(id)).OfType<MonsterInfo>().ToList();
        rows.Add(known.Select(static monster => new EnemyInfoListItem(monster)));
        heading.IsActive = known.Count > 0;
        (rows.Y, time, IsActive) = (10, 0, true);
        this.StopTweens();
        this.FadeIn(0.12f);
    }

    public void Close()
    {
        if (!IsActive) return;
        this.StopTweens();
        this.Over(0.1f).FadeTo(0).Then(() => IsActive = false);
    }

    /// <summary>A finger that holds cannot scroll.</summary>
    protected override void OnUpdate()
    {
        time += Clock.UnscaledDelta;
        float hidden = rows.Size.Y - 2 * ROW;
        if (hidden > 0 && time > SCROLL_WAIT) rows.Y = 10 - MathF.Min(hidden + 18, (time - SCROLL_WAIT) * SCROLL_SPEED);
    }

    private static Label Number() => new(Lettering.Button.At(42));

    private static Panel Counter(string inIcon, Label inNumber)
    {
        var panel = new Panel(static size => new BoxPaint(size, 45, Shade.Of(0x8A2448, 0x4A1230), Colors.Ink, 6));
        panel.Add(new Image(inIcon, 78).Anchored(eAlign.Start, eAlign.Center, 14), inNumber.Sized(200, 80).Anchored(eAlign.End, eAlign.Center, -20));
        return panel.Sized(320, 90);
    }

    /// <summary>Their stones stand where ours do.</summary>
    private sealed class EnemyStones : Node
    {
        private const float SCALE = 0.95f;

        protected override void OnDraw(Painter inPainter)
        {
            foreach (var slot in Battle.EnemySpawnSlotList) Draw(inPainter, slot.WorldPosition, new Stone(slot.IsFrontLine));
            foreach (var slot in Battle.EnemySpawnSlotList.OrderByDescending(static slot => slot.WorldPosition.Y)) DrawUnits(inPainter, slot);
        }

        private static void DrawUnits(Painter inPainter, PlayerUnitSlot inSlot)
        {
            var units = Battle.Slot.GetEnemySlotData(inSlot.SlotId)?.InUnitSpawnIdList ?? [];
            for (int i = 0; i < units.Count; i++)
            {
                if (Battle.Unit.GetSpawnedEnemyUnit(units[i]) is not { } monster) continue;
                var picture = Pictures.Get("figures/" + monster.unitGO.Picture);
                var place = ToScreen(inSlot.PlaceOf(Math.Min(i, 2), units.Count));
                inPainter.Push(Matrix3x2.CreateScale(SCALE * monster.Scale.X) * Matrix3x2.CreateTranslation(place), 1);
                inPainter.DrawPicture(picture, picture.Drawing.Bounds);
                inPainter.Pop();
            }
        }

        private static void Draw(Painter inPainter, Vector2 inAt, Paint inPaint)
        {
            inPainter.Push(Matrix3x2.CreateTranslation(ToScreen(inAt)), 1);
            inPaint.DrawWith(inPainter);
            inPainter.Pop();
        }

        private static Vector2 ToScreen(Vector2 inWorld) =>
            Battle.Field.WorldToScreen(inWorld - Battle.BattleCamera.EnemySidePosition + Battle.BattleCamera.PlayerSidePosition);
    }

    private sealed record Stone(bool IsFront) : Paint(new Vector2(240, 118))
    {
        protected override SKRect Bounds => Box.Moved(-120, -59).Inset(-12);

        protected override void Draw(SKCanvas inCanvas)
        {
            var box = Box.Moved(-120, -59);
            inCanvas.FillBox(box.Moved(0, 8), 49, Colors.Night.At(0.35f));
            inCanvas.FillBox(box, 49, IsFront ? Shade.Of(0x8E5E98, 0x6B4380) : Shade.Of(0x66467E, 0x4C3068));
            inCanvas.StrokeBox(box, 49, Colors.Of(0x2E1844), 4);
            inCanvas.StrokeBox(box.Inset(9), 40, Colors.Of(0xE0A8D8).At(0.3f), 3);
        }
    }
}
