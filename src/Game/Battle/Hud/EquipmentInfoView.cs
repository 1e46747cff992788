namespace Fair.Game.Battle.Hud;

/// <summary>
/// What an item is and does; of a better one also what it is made of. While two that fit are held together, a bar tells how long still.
/// It only shows that: the run decides by its own clock.
/// </summary>
public sealed class EquipmentInfoView : Overlay
{
    private const float LOW = 264, HIGH = 394;

    private readonly Overlay content = new(align: eAlign.Start);
    private readonly Gauge mergeSlider = new(Shade.Sun, 78, 0);
    private readonly Row merging = new(gap: 24) { IsActive = false };
    private (int Main, int Result, bool IsMyth, int Stacks) shown;
    private float held;

    public EquipmentInfoView() : base(align: eAlign.Start)
    {
        (Width, Height, IsTouchable) = (1032, LOW, true);
        merging.Add(mergeSlider.Growing(), new Image(Icons.Merge, 78));
        Add(Panel.Paper().Filling(), content.Filling(), merging.At(30, 272, 972, 90));
    }

    public int ShownItem => shown.Main;

    private static BattleManager Battle => BattleManager.Instance;

    /// <param name="inMainId">The item touched or carried; below 1 hides the box.</param>
    /// <param name="inTargetId">What it would become with the one below it, else 0.</param>
    /// <param name="mythUnitTrigger">That one is worn by a myth, so they become one when it is let go.</param>
    public void UpdateEquipmentInfoView(int inMainId, int inTargetId, bool mythUnitTrigger, UnitMountEquipData? inUserEquipData = null)
    {
        IsActive = inMainId > 0;
        var now = (inMainId, inTargetId, mythUnitTrigger, inUserEquipData?.StackCount ?? 0);
        if (shown == now) return;
        (shown, held) = (now, 0);
        mergeSlider.Reset(0);
        bool isMerging = inTargetId > 0 && !mythUnitTrigger;
        if (merging.IsActive != isMerging) (isMerging ? Battle.BattleTouch.EquipCombStartAction : Battle.BattleTouch.EquipCombEndAction)?.Invoke();
        merging.IsActive = isMerging;
        Height = merging.IsActive ? HIGH : LOW;
        if (IsActive) Show(inTargetId > 0 ? inTargetId : inMainId, now.Item4);
    }

    protected override void OnUpdate()
    {
        if (!merging.IsActive || held >= Battle.Settings.EquipCombTime) return;
        held += Clock.UnscaledDelta;
        mergeSlider.Reset(MathF.Min(1, held / Battle.Settings.EquipCombTime));
        if (held >= Battle.Settings.EquipCombTime) Battle.Scene.Vibrate(isHeavy: false);
    }

    private void Show(int inEquipId, int inStacks)
    {
        content.Clear();
        content.Add(
            new BattleEquipIconItemUI(inEquipId, 190).At(30, 34),
            new Column(gap: 10, align: eAlign.Start, pack: eAlign.Center)
            {
                new Label(ItemTexts.Name(inEquipId), Lettering.Name, eTextAlign.Left),
                new ItemValues(Battle.LocalSheet.Equipment.InfoDic[inEquipId]),
                new Label(ItemTexts.Description(inEquipId), Lettering.Sentence.At(32).In(Colors.Ink), eTextAlign.Left, eTextFit.Wrap) { Width = 740 },
            }.Sized(760, 216).At(250, 22));
        if (inStacks > 0) content.Add(new Chip(Texts.Stacks(inStacks), fill: Colors.Ink).Anchored(eAlign.End, eAlign.End, -30, -40));
        if (!Battle.LocalSheet.Equipment.CombDic.TryGetValue(inEquipId, out var recipe)) return;
        content.Add(new Row(gap: 10) { new BattleEquipIconItemUI(recipe.CombEquipId01, 108), new Image(Icons.Plus, 36), new BattleEquipIconItemUI(recipe.CombEquipId02, 108) }
            .Anchored(eAlign.End, eAlign.Start, -34, 44));
    }
}
