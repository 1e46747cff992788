/*
 * Fills and slides in a sheet about the units of one stone. SetTooltip looks up the first unit and
 * its table row, shows the sheet, then rewrites portraits, names, stats and skills. Tapping a
 * skill icon comes back through UpdateSkillView, which SetSkills also calls for the first icon.
 * Show and Hide share isShown, so repeated calls don't restart the movement.
 */
using System.Globalization;
using System.Numerics;
using Fair.Game.Battle.Hud;

namespace Fair.Game.Battle.Screens;

/// <summary>The sheet of a tapped unit, over the machine: who it is, what it can do, and what a myth wears.</summary>
public sealed class UnitTooltip : Node
{
    private const float TOP = 1122;
    /// <summary>
    /// Abilities with a ResId below FIRST_SHOWN_SKILL get no icon: 9999 is left out and 10000 is
    /// shown.
    /// </summary>
    private const int FIRST_SHOWN_SKILL = 10000, TOO_LONG = 100_000;

    private readonly Widget sheet;
    private readonly Column title = new(gap: 8, align: eAlign.Start);
    private readonly Overlay thumbnailImages = new(align: eAlign.Start);
    private readonly Image moon = new(Icons.Grade(1), 60);
    private readonly Label nameText = new("", Lettering.Name, eTextAlign.Left), levelText = new(Lettering.Button.Plain().In(Colors.Of(0xFFE98A)));
    private readonly Row tags = new(gap: 14), skills = new(gap: 12, pack: eAlign.Start);
    private readonly List<SkillIconItem> spawnSkillIconList = [];
    private readonly Grid values = new(columns: 2, gap: 10);
    private readonly Label skillNameText = new("", Lettering.Heading, eTextAlign.Left), skillDescText = new("", Lettering.Sentence.At(34), eTextAlign.Left, eTextFit.Wrap);
    private readonly Label skillKind = new(Lettering.Counter.At(26));
    private readonly Image skillLock = new(Icons.Lock, 44);

    /// <summary>
    /// Shared with the equipment row, which receives it in the constructor. It is added last, so it
    /// lies over the stats when visible.
    /// </summary>
    private readonly EquipmentInfoView equipInfoView = new() { Width = 1020 };
    private readonly EquipmentRow items;

    /// <summary>
    /// Whether the sheet is wanted, which differs from IsActive while it slides out.
    /// </summary>
    private bool isShown;

    public UnitTooltip()
    {
        (Name, IsActive) = ("UnitTooltip_ignore", false);
        title.Add(new Row(gap: 14) { moon, nameText }, tags);
        Add(Veil.Ground(1096));
        Add(new ScreenBox(align: eAlign.Start) { (sheet = Panel.Plum(0)).At(16, TOP, 1048, 778) });
        sheet.IsTouchable = true;
        sheet.Add(new Overlay(align: eAlign.Start)
        {
            thumbnailImages.At(24, 24, 264, 140),
            title.At(310, 26),
            levelText.OnPill().Sized(128, 58).Anchored(eAlign.End, eAlign.Start, -28, 32),
            values.At(24, 178, 1000, 252),
            skills.At(24, 440, 640, 104),
            (items = new EquipmentRow(equipInfoView)).At(688, 440),
            Panel.Inset(0, 30).At(24, 564, 1000, 192).Holding(
                new Column(gap: 10, align: eAlign.Start) { new Row(gap: 12) { skillNameText, skillLock }, skillDescText }.Sized(940, 160).Anchored(eAlign.Start, eAlign.Start, 30, 18),
                new Panel(static size => new BoxPaint(size, 24, Colors.Of(0x7A55E0), Colors.Ink, 4), new Sides(26, 5)) { skillKind }.Anchored(eAlign.End, eAlign.Start, -24, 18)),
            equipInfoView.At(14, 162),
        }.Filling());
    }

    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>Fills it for the units of a stone; without one to show it stays as it is.</summary>
    public void SetTooltip(ISlotData inSlot)
    {
        // An empty stone yields the default id. When no unit is found for it, nothing on the sheet
        // is touched.
        if (Battle.Unit.GetSpawnedPlayerUnit(inSlot.InUnitSpawnIdList.FirstOrDefault()) is not { } unit) return;
        Battle.Scene.PlaySFX("ingame_ui_info");
        if (Battle.LocalSheet.UnitInfo.UnitDic.GetValueOrDefault(unit.UnitId) is not { } row) return;
        Show();
        thumbnailImages.Clear();
        int count = inSlot.InUnitSpawnIdList.Count;
        // Added from the last to the first, so the leftmost portrait lies on top. Three units
        // stand at 124, 62 and 0.
        for (int i = count - 1; i >= 0; i--) thumbnailImages.Add(new FigureCell(unit.unitGO.Picture, row.Grade).At(62 * i, 0));
        // Makes room for the overlapping portraits: the title begins at 186 for one unit and at
        // 310 for three.
        title.X = 186 + 62 * (count - 1);
        nameText.Text = Texts.Of(GameUtil.GetLocalizationKeyUnitName(unit.UnitId));
        moon.Source = Icons.Grade(row.Grade);
        tags.Clear();
        foreach (int type in row.UnitType) tags.Add(new UnitTypeTag(type));
        // Has to come before SetStat, which only reads the numbers held in statData.
        unit.RefreshStat();
        levelText.Text = $"Lv.{unit.unitLevel}";
        items.Unit = unit;
        SetStat(unit.statData, row.TargetType);
        // A unit without an entry in the ability table gets an empty list, and so no icons.
        SetSkills(Battle.LocalSheet.UnitAbility.UnitAbilityDic.GetValueOrDefault(unit.UnitId) ?? [], unit.unitLevel);
    }

    public void Show()
    {
        if (isShown) return;
        (isShown, IsActive) = (true, true);
        // Ends a slide-out still under way, which would otherwise pull against the new movement
        // and switch the sheet off.
        this.StopTweens();
        (Position, Alpha) = (new Vector2(0, 500), 0);
        this.Over(0.2f).MoveYTo(0).FadeTo(1);
    }

    public void Hide()
    {
        if (!isShown) return;
        // Falls at once and not at the end of the tween, so that Show isn't turned away while the
        // sheet is still leaving.
        isShown = false;
        this.StopTweens();
        this.Over(Motion.Quick).MoveYTo(400, Ease.In).FadeTo(0, Ease.In).Then(() => IsActive = isShown);
    }

    private void SetStat(IUnitState inStat, int inTargetType)
    {
        values.Clear();
        // Each row holds the base value and, beside it, what was gained over that. Target types 0
        // to 4 read the texts common_16 to common_20; others leave the value blank.
        List<StatRow> rows =
        [
            new(Icons.Heart, Texts.CommonStatHealth, $"{inStat.HpOriginValue:N0}", Gain(inStat.HpValue - inStat.HpOriginValue)),
            new(Icons.Sword, Texts.CommonStatAttack, $"{inStat.AttackOriginValue:N0}", Gain(inStat.AttackValue - inStat.AttackOriginValue)),
            new(Icons.Speed, Texts.CommonStatAttackSpeed, Plain(inStat.AtkSpdOrigin), Gain(inStat.AtkSpdValue - inStat.AtkSpdOrigin)),
            new(Icons.Range, Texts.CommonStatRange, Plain(inStat.AttackRangeOrigin), Gain(inStat.AttackRange - inStat.AttackRangeOrigin)),
            new(Icons.GearBoots, Texts.CommonStatWalkingSpeed, Plain(inStat.MoveSpeedOrigin), Gain(inStat.MoveSpeed - inStat.MoveSpeedOrigin)),
            new(Icons.Target, Texts.CommonStatTarget, inTargetType is >= 0 and <= 4 ? Texts.Of($"common_{16 + inTargetType}") : "", ""),
        ];
        if (inStat.SpValue >= 1) rows.Add(new(Icons.SkillPoint, Texts.CommonStatSkillPoints, $"{inStat.SpValue}", ""));
        // Keeps the grid within its 252 height. Six rows make three lines of 76 with two gaps, 248
        // in all; a seventh makes four lines, so they shrink to 52 and take 238.
        foreach (var row in rows) values.Add(row.Sized(495, rows.Count > 6 ? 52 : 76));
    }

    private void SetSkills(IReadOnlyList<UnitAbilitySet> inSkills, int inUnitLevel)
    {
        skills.Clear();
        spawnSkillIconList.Clear();
        // The list must be complete before UpdateSkillView runs, since that goes through it to
        // mark the selected icon.
        spawnSkillIconList.AddRange(inSkills.Where(static row => row.ResId >= FIRST_SHOWN_SKILL).Select(row => new SkillIconItem(row, inUnitLevel, UpdateSkillView)));
        skills.Add(spawnSkillIconList);
        if (spawnSkillIconList is [var first, ..]) UpdateSkillView(first.AbilityData, inUnitLevel);
    }

    private void UpdateSkillView(UnitAbilitySet inAbilityData, int inUnitLevel)
    {
        foreach (var icon in spawnSkillIconList) icon.IsSelected = icon.AbilityData.Id == inAbilityData.Id;
        skillNameText.Text = Texts.Of(GameUtil.GetLocalizationKeyAbilityName(inAbilityData.ResId));
        skillDescText.Text = Texts.Of(GameUtil.GetLocalizationKeyAbilityDesc(inAbilityData.ResId), [.. inAbilityData.LocalizingValues]);
        // A skill unlocked at level 5 shows the lock at level 4 and loses it at 5.
        skillLock.IsActive = inUnitLevel < inAbilityData.UnlockLevel;
        skillKind.Text = SkillIconItem.KindsOf(inAbilityData);
    }

    /// <summary>
    /// At most two decimals and no trailing zeros: 1.50 becomes 1.5 and 2 stays 2.
    /// </summary>
    private static string Plain(float inValue) => inValue.ToString("0.##", CultureInfo.InvariantCulture);

    /// <summary>
    /// Chosen for whole numbers such as health and attack. No gain or a loss gives an empty text,
    /// which StatRow takes as a sign to leave the column out.
    /// </summary>
    private static string Gain(int inGain) => inGain < 1 ? "" : "+" + StringUtil.ParsingNumberToComma3(inGain, TOO_LONG);

    /// <summary>
    /// Chosen for speeds and range, where a gain below 1 still counts: 0.25 becomes +0.25.
    /// </summary>
    private static string Gain(float inGain) => inGain > 0 ? string.Create(CultureInfo.InvariantCulture, $"+{inGain:0.00}") : "";

    private sealed class StatRow : Row
    {
        public StatRow(string inIcon, string inName, string inValue, string inGain) : base(gap: 8, padding: new Sides(12, 0, 16, 0))
        {
            Add(new Image(inIcon, 48), new Label(inName, Lettering.Sentence.In(Colors.Mist), eTextAlign.Left).Growing(), new Label(inValue, Lettering.Button.Plain(), eTextAlign.Right));
            // Without a gain there is no empty column of 100, so the value moves to the right
            // edge.
            if (inGain.Length > 0) Add(new Label(inGain, Lettering.Counter.In(Colors.Of(0x8CFFA0)), eTextAlign.Right) { Width = 100 });
        }

        protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 22, Colors.Night.At(0.5f)).DrawWith(inPainter);
    }
}
