/*
 * Shows the myths whose level is above zero in a grid, and below it the stats, skill, needed units
 * and summon button of the chosen one. SetCombineUnitScrollView fills the grid and picks the first
 * cell; that, like a click on a cell, runs UpdateUnitInfoView, which stores the target, rewrites
 * the labels and calls ShowMaterials. The button sends the stored target through MythMaking.Make
 * and then calls the callback. Completion and ticks are worked out only in these calls, so the
 * list must be filled again after the board changes.
 */
using System.Globalization;

namespace Fair.Game.Battle.Popups;

/// <summary>The myths of the player, those nearest to completion first, and what the chosen one needs.</summary>
public sealed class MythRecipes : Overlay
{
    private const int FIRST_SHOWN_SKILL = 10000;

    private readonly Action made;
    private readonly Grid list = new(columns: 5, gap: 20, padding: new Sides(26, 26));
    private readonly ScrollView scroll = new();
    private readonly Overlay detail = new(align: eAlign.Start);
    private readonly Label unitInfoTitleNameText = new("", Lettering.Name, eTextAlign.Left), unitInfoTitleLevelText = new(Lettering.Button.Plain().In(Colors.Of(0xFFE98A)));
    private readonly Label atkText = Value(), atkSpeedText = Value(), hpText = Value();
    private readonly Label skillName = new("", Lettering.Counter.At(34).In(Colors.Ink), eTextAlign.Left);
    private readonly Label unitInfoTitleDescText = new("", Lettering.Sentence.In(Colors.Rust), eTextAlign.Left, eTextFit.Wrap), infoDetailProgressText = new(Lettering.Title);
    private readonly Overlay portrait = new(align: eAlign.Start);
    private readonly FairButton combineButton;
    /// <summary>
    /// The myth that the summon button asks for; 0 until one has been shown. It changes only
    /// together with the texts, in UpdateUnitInfoView.
    /// </summary>
    private int currentCombineTargetUnitId;

    /// <param name="inMade">Told when a myth has been asked for, made or not.</param>
    public MythRecipes(Action inMade) : base(align: eAlign.Start)
    {
        made = inMade;
        scroll.Add(list);
        Add(new Panel(static size => new BoxPaint(size, 36, Colors.PaperWell), new Sides(0, 6)) { scroll.Filling(), new ScrollEdge(scroll, Colors.PaperWell) }.At(44, 306, 992, 540));
        Add(detail.Sized(Stage.Width, Stage.Height));
        detail.Add(
            new Panel(static size => new BoxPaint(size, 40, Colors.PaperRow)).At(44, 874, 992, 508),
            portrait.At(44, 874, 428, 508),
            new Row(gap: 14) { new Image(Icons.Grade(5), 62), unitInfoTitleNameText }.At(500, 888),
            unitInfoTitleLevelText.OnPill(1).Sized(132, 52).At(500, 958),
            Line(Icons.Sword, Texts.CommonStatAttack, atkText).At(500, 1020), Line(Icons.Speed, Texts.CommonStatAttackSpeed, atkSpeedText).At(500, 1092),
            Line(Icons.Heart, Texts.CommonStatHealth, hpText).At(500, 1164),
            new Column(gap: 0, align: eAlign.Start, pack: eAlign.Start) { skillName, unitInfoTitleDescText.Sized(500, 76) }.At(504, 1236, 510, 120),
            Materials.At(60, 1404, 700, 190),
            new Column(gap: -4) { new Label(Texts.Progress, Lettering.Sentence.In(Colors.Brown)), infoDetailProgressText }.At(770, 1426, 250, 140),
            (combineButton = new FairButton(eButtonKind.Mint, Texts.Summon, Icons.Units, Lettering.Loud, 110) { Name = "Summon", OnClick = OnTouchCombine }).At(180, 1640, 720, 196));
    }

    /// <summary>The units that the chosen recipe needs.</summary>
    public Row Materials { get; } = new(gap: 8, pack: eAlign.Start);

    public FairButton CombineButton => combineButton;

    private static BattleManager Battle => BattleManager.Instance;

    /// <summary>Among equals the last of the sheet stands first.</summary>
    public void SetCombineUnitScrollView()
    {
        scroll.Offset = 0;
        list.Clear();
        // A recipe with two of its three units there scores 66.7. The stable sort runs upwards and
        // Reverse turns it whole, ties included. Levels are looked up by Id but cells are made by
        // ResultUnitId, so both must name the same unit.
        foreach (var (recipe, completion) in Battle.Table.UnitCombinationInfo.Values
            .Where(static recipe => recipe.isUse && Battle.Player.GetUnitLevel(recipe.Id) > 0)
            .Select(static recipe => (Recipe: recipe, Completion: CompletionOf(MythMaking.Present(recipe))))
            .OrderBy(static one => one.Completion).Reverse())
        {
            int id = recipe.ResultUnitId;
            list.Add(new LegendPopupUnitItem(id, completion) { OnClick = () => UpdateUnitInfoView(id) });
        }
        // Without a usable myth the list holds no LegendPopupUnitItem, and the details are
        // switched off, so that no summon is offered without a target.
        detail.IsActive = list.Children is [LegendPopupUnitItem, ..];
        if (list.Children is [LegendPopupUnitItem first, ..])
        {
            // The locked ones are plain FigureCells: they get no click, and the selection in
            // UpdateUnitInfoView passes over them.
            ShowOthers();
            UpdateUnitInfoView(first.TargetLegendUnitId);
        }
        else list.Add(new Label(Texts.BattleRecipesEmpty, Lettering.Sentence.At(36).In(Colors.Brown)));
    }

    /// <summary>Those who may join some day stand in the dark after them.</summary>
    private void ShowOthers() => list.Add(Battle.Table.UnitCombinationInfo.Values
        .Where(static recipe => recipe.isUse && Battle.Player.GetUnitLevel(recipe.Id) <= 0)
        .Select(static recipe => new FigureCell(Battle.Templates.FigureOf(recipe.ResultUnitId), 5, 172) { Height = 194, IsLocked = true }));

    /// <summary>
    /// A recipe without units gives 0, since dividing zero by zero would yield NaN.
    /// </summary>
    private static float CompletionOf(bool[] inPresent) => inPresent.Length == 0 ? 0 : inPresent.Count(static isHere => isHere) * 100f / inPresent.Length;

    private static Label Value() => new("", Lettering.Number.At(34).In(Colors.Ink), eTextAlign.Right);

    private static StatLine Line(string inIcon, string inName, Label inValue) => new StatLine(inIcon, inName) { inValue }.Sized(508, 64);

    private void UpdateUnitInfoView(int inLegendUnitId)
    {
        // Both rows are fetched before anything is written, so a missing one leaves the former
        // myth, its texts and the summon target in step.
        if (Battle.Table.UnitCombinationInfo.GetData(inLegendUnitId) is not { } recipe || Battle.LocalSheet.UnitInfo.UnitDic.GetValueOrDefault(inLegendUnitId) is not { } unit) return;
        currentCombineTargetUnitId = inLegendUnitId;
        int level = Battle.Player.GetUnitLevel(inLegendUnitId);
        unitInfoTitleNameText.Text = Texts.Of(GameUtil.GetLocalizationKeyUnitName(inLegendUnitId));
        unitInfoTitleLevelText.Text = $"Lv.{level}";
        atkText.Text = $"{UnitGrowth.ValueAt(level, unit.AtkValue, unit.AtkUpgradePerValue):N0}";
        // At most two decimals, with a point whatever the language: 1.5 stays 1.5, and 2 is shown
        // without any.
        atkSpeedText.Text = unit.AtkSpeed.ToString("0.##", CultureInfo.InvariantCulture);
        hpText.Text = $"{UnitGrowth.ValueAt(level, unit.HpValue, unit.HpUpgradePerValue):N0}";
        (skillName.Text, unitInfoTitleDescText.Text) = SkillOf(inLegendUnitId, level);
        portrait.Clear();
        portrait.Add(new MythStage(unit.ResId).Filling());
        ShowMaterials(recipe);
        foreach (var item in list.Children.OfType<LegendPopupUnitItem>()) item.IsSelected = item.TargetLegendUnitId == inLegendUnitId;
    }

    private void ShowMaterials(UnitCombinationInfo inRecipe)
    {
        // One flag for each needed unit, in the order of the recipe, so one index serves both
        // arrays. If a unit is needed twice and stands there once, its first flag is true and its
        // second false.
        bool[] present = MythMaking.Present(inRecipe);
        Materials.Clear();
        // Four units of 172 with their plus signs and gaps would take 868 of the 700 that the row
        // is wide; at 124 they take 676. Three of 172 take 636.
        float size = present.Length > 3 ? 124 : 172;
        for (int i = 0; i < present.Length; i++)
        {
            if (i > 0) Materials.Add(new Image(Icons.Plus, 44));
            Materials.Add(new LegendPopupMaterialItem(inRecipe.CombinationUnitIds[i], present[i], size));
        }
        float completion = CompletionOf(present);
        infoDetailProgressText.Text = $"{completion:0}%";
        infoDetailProgressText.Color = completion >= 100 ? Colors.Of(0x8CF5A0) : Colors.GoldText;
        // The button's state is fixed here, but a refusal looks at the free places again when it
        // happens, and names a lack of place before missing units.
        combineButton.IsEnabled = Battle.Unit.GetEmptyMythSlotCount > 0 && present.All(static isHere => isHere);
        combineButton.OnRefuse = () => Battle.Scene.Say(Battle.Unit.GetEmptyMythSlotCount > 0 ? Texts.NotEnoughYet : Texts.NoMythPlace);
    }

    private static (string Name, string About) SkillOf(int inUnitId, int inLevel)
    {
        // The first fitting row in the order of the sheet wins. A unit without rows, or with none
        // unlocked at this level, gives two empty strings, which clear the labels of the former
        // myth.
        var skill = Battle.LocalSheet.UnitAbility.UnitAbilityDic.GetValueOrDefault(inUnitId)?.FirstOrDefault(row => row.ResId >= FIRST_SHOWN_SKILL && row.UnlockLevel <= inLevel);
        return skill == null ? ("", "") : (Texts.Of(GameUtil.GetLocalizationKeyAbilityName(skill.ResId)), Texts.Of(GameUtil.GetLocalizationKeyAbilityDesc(skill.ResId), [.. skill.LocalizingValues]));
    }

    public void OnTouchCombine()
    {
        MythMaking.Make(currentCombineTargetUnitId, "receipe");
        made();
    }

    /// <summary>
    /// Takes its row from ListRow but paints its own background; the height is the same 64 that
    /// Line gives it.
    /// </summary>
    private sealed class StatLine(string inIcon, string inName) : ListRow(inIcon, inName, isOnPaper: true, height: 64)
    {
        protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 24, Colors.Of(0xFFFBF0)).DrawWith(inPainter);
    }
}
