/*
 * Shows one unit in full and lets the player step to its neighbours or companions. OpenInfoView is
 * the way in for every change: it sets unitInfoData, replaces the figure if the unit is another
 * one, then calls ShowTabs and ShowTab. ShowTab fills the page and decides, by tab, ownership and
 * companionship, which of the skills, family picture and buttons are seen. Values are read afresh
 * through UnitProgress, so opening the same unit again is how a purchase or upgrade becomes
 * visible. The chosen tab outlives a change of unit where possible, the chosen skill doesn't.
 */
using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>Everything about one unit: its values, abilities and recipe, and the way to its next level.</summary>
public sealed partial class LobbyUnitInfoView : Node
{
    /// <summary>
    /// How far to the side a figure starts when the player steps to a neighbour.
    /// </summary>
    private const float ENTRANCE = 240;

    /// <summary>Those who fight together, each with the next one to show.</summary>
    private static readonly Dictionary<int, int> linked = new()
    {
        [UnitIds.HAMSTER] = UnitIds.WINDUP_BOT, [UnitIds.WINDUP_BOT] = UnitIds.COPPER_BOT, [UnitIds.COPPER_BOT] = UnitIds.HAMSTER,
        [UnitIds.BEAVER] = UnitIds.TURTLE, [UnitIds.TURTLE] = UnitIds.BEAVER,
    };

    private readonly LobbyUIUnit parentView;
    /// <summary>
    /// Stage, tabs, page and tags are empty holders with a fixed place; their contents are cleared
    /// and built again for each unit or tab.
    /// </summary>
    private readonly Overlay stage = new(align: eAlign.Start), tabs = new(), page = new(align: eAlign.Start), tags = new(align: eAlign.End);
    private readonly Image moon = new(Icons.Grade(1), 84);
    private readonly Label grade = new("", Lettering.Small, eTextAlign.Left), name = new("", Lettering.Name, eTextAlign.Left), level = new(Lettering.Name.In(Colors.GoldText));
    private readonly Row icons = new(gap: 12), skills;
    private readonly Overlay family = new();
    private readonly UnitExpGaugeView gauge = new(height: 44);
    private readonly SkillDescriptionView description = new();
    private readonly PortraitFrame summoner = new("101101", 108);
    private readonly PriceButton buyButton, upgradeButton;
    private readonly Panel upgradeMaxButton;
    private readonly AssetItemView goldView = new AssetItemView(Icons.Gold, height: 64) { Width = 270 }.Counting(eAssetType.GOLD),
        cashView = new AssetItemView(Icons.Diamond, height: 64) { Width = 240 }.Counting(eAssetType.CASH),
        stones = new AssetItemView(Icons.MythStone, height: 64) { Width = 240 }.Counting(eAssetType.MYTH_STONE);

    /// <summary>
    /// A blank unit until the first opening, so OpenInfoView finds a different one and places a
    /// figure.
    /// </summary>
    private UnitInfo unitInfoData = new();
    /// <summary>
    /// Its number also serves as the position in the tab bar, so the enum's order must match the
    /// titles in ShowTabs.
    /// </summary>
    private eUnitInfoTabType currentTabType;
    /// <summary>
    /// Null while no skill is picked; the description then tells about the unit.
    /// </summary>
    private UnitAbilitySet? chosenSkill;

    public LobbyUnitInfoView(LobbyUIUnit parentView)
    {
        this.parentView = parentView;
        IsActive = false;
        // The three buttons share one place, and the family picture reaches into it. ShowPrices
        // and ShowFamily decide what is seen there.
        Add(new ScreenBox(align: eAlign.Start)
        {
            goldView.At(24, 44), cashView.At(310, 44), stones.At(566, 44),
            new FairButton(eButtonKind.Coral, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = OnTouchCloseView }.At(960, 26, 96, 96),
            Panel.Paper().At(20, 690, 1040, 1196),
            stage.Filling(),
            Neighbour(-1).At(36, 420, 96, 130),
            Neighbour(1).At(948, 420, 96, 130),
            summoner.At(934, 566),
            moon.At(56, 766),
            grade.At(150, 752, 300, 40),
            name.At(150, 794, 480, 72),
            tags.At(620, 776, 404, 60),
            new Panel(static size => new BoxPaint(size, 30, Colors.Of(0xF3E0BF))).At(52, 876, 976, 84),
            level.At(60, 880, 132, 76),
            gauge.At(212, 896, 790, 44),
            tabs.At(52, 980, 976, 88),
            page.At(52, 1090, 976, 384),
            (skills = new Row(gap: 24) { icons, description.Growing() }).At(52, 1486, 976, 168),
            family.At(52, 1602, 976, 254),
            (buyButton = new PriceButton(eButtonKind.Sun, Texts.CommonBuy, "Buy") { OnClick = OnTouchUnitBuy }).At(52, 1666, 976, 190),
            (upgradeButton = new PriceButton(eButtonKind.Mint, Texts.LobbyLevelUp, "Level up") { OnClick = OnTouchUpgrade }).At(52, 1666, 976, 190),
            (upgradeMaxButton = new Panel(static size => new BoxPaint(size, 58, Shade.Brass, Colors.Ink, 5)) { new Label(Texts.HighestLevel, Lettering.Title) }).At(52, 1666, 976, 182),
        });
        summoner.Name = "Summoner";
        summoner.OnClick = OnTouchSummoner;
    }

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    private static IReadOnlyDictionary<int, UnitInfo> Units => GameControl.LocalSheet.UnitInfo.UnitDic;

    /// <summary>They come and grow with a myth, not by themselves.</summary>
    private bool IsCompanion => linked.ContainsKey(unitInfoData.Id) && unitInfoData.Grade < UnitGrowth.MYTH_GRADE;

    /// <param name="inStep">The side it comes from: 1 for the next one, -1 for the one before.</param>
    public void OpenInfoView(UnitInfo inUnit, int inStep = 0)
    {
        // After a purchase or upgrade the same unit is opened again: its figure and chosen skill
        // stay, and only the values are renewed.
        bool isOther = inUnit != unitInfoData;
        unitInfoData = inUnit;
        parentView.Scenery.Show(inUnit);
        if (isOther)
        {
            chosenSkill = null;
            stage.Clear();
            var figure = UnitStage.Place(stage, unitInfoData, y: 712, scale: 3.1f);
            // Step 1 lets the figure come from 240 to the right, -1 from 240 to the left; with 0
            // it just grows where it stands.
            figure.Over(Motion.Normal).ScaleFrom(Motion.NearlyGrown, Ease.Back).MoveFrom(figure.Position + new Vector2(ENTRANCE * inStep, 0));
        }
        moon.Source = Icons.Grade(unitInfoData.Grade);
        (grade.Text, grade.Color) = (Texts.Grade(unitInfoData.Grade), Shade.Grade(unitInfoData.Grade).Top);
        name.Text = Texts.Of(GameUtil.GetLocalizationKeyUnitName(unitInfoData.Id));
        tags.Clear();
        tags.Add(new Row(gap: 10) { unitInfoData.UnitType.Select(static type => new UnitTypeTag(type, height: 60)) }.Anchored(eAlign.End, eAlign.Center));
        level.Text = $"Lv.{UnitProgress.Of(unitInfoData).Level}";
        (gauge.Unit, gauge.IsActive) = (unitInfoData, !IsCompanion);
        // Units without companions leave the old portrait in place, since ShowTab hides it for
        // them.
        if (linked.TryGetValue(unitInfoData.Id, out int next)) summoner.Figure = Units[next].ResId;
        // Has to come before ShowTab, as it may put currentTabType back to a tab this unit has.
        ShowTabs();
        ShowTab(currentTabType);
    }

    /// <summary>
    /// Touches are followed only while the view is shown. OnHide must remove the same handler, or
    /// each new showing would add another.
    /// </summary>
    protected override void OnShow() => Input.Pressed += ForgetSkill;

    protected override void OnHide() => Input.Pressed -= ForgetSkill;

    /// <summary>
    /// The parent moves its own position in the list, so after closing, the unit last stepped to is
    /// the chosen one.
    /// </summary>
    private ArrowButton Neighbour(int inStep) => new(inStep) { OnClick = () => OpenInfoView(parentView.GetUpdateSelectUnitItem(inStep), inStep) };

    /// <summary>
    /// Leaves the parent's position alone, so the arrows go on from the unit reached in the list.
    /// The lookup needs an entry in linked, and the portrait is shown only for units that have one.
    /// </summary>
    private void OnTouchSummoner() => OpenInfoView(Units[linked[unitInfoData.Id]]);

    /// <summary>A tab stays open from unit to unit as long as they have it.</summary>
    private void ShowTabs()
    {
        // The recipe tab falls back to the values for units below myth grade, and companions get
        // the values whatever was open. An open abilities tab stays for all others.
        if (unitInfoData.Grade < UnitGrowth.MYTH_GRADE && currentTabType == eUnitInfoTabType.RECIPE || IsCompanion) currentTabType = eUnitInfoTabType.STAT;
        string[] titles = IsCompanion ? [Texts.LobbyUnitStats]
            : unitInfoData.Grade < UnitGrowth.MYTH_GRADE ? [Texts.LobbyUnitStats, Texts.LobbyUnitSkills]
            : [Texts.LobbyUnitStats, Texts.LobbyUnitSkills, Texts.LobbyUnitRecipe];
        tabs.Clear();
        // Built anew for each unit, because the number of titles runs from one to three.
        tabs.Add(new Tabs(titles, isOnPaper: true) { Chosen = (int)currentTabType, OnChoose = tab => ShowTab((eUnitInfoTabType)tab) }.Filling());
    }

    private void ShowTab(eUnitInfoTabType inTab)
    {
        // Set first, since ShowPrices reads the field and not the argument.
        currentTabType = inTab;
        page.Clear();
        page.Add(inTab switch { eUnitInfoTabType.STAT => Stats(), eUnitInfoTabType.ABILITY => Abilities(), _ => Recipe() });
        skills.IsActive = inTab != eUnitInfoTabType.RECIPE;
        // The row starts at 1486. With 168 it ends at 1654, just above the buttons at 1666; a
        // companion's 100 ends at 1586, above the family picture at 1602.
        skills.Height = IsCompanion ? 100 : 168;
        ShowFamily();
        ShowSkills();
        summoner.IsActive = inTab == eUnitInfoTabType.STAT && linked.ContainsKey(unitInfoData.Id);
        ShowPrices();
    }

    /// <summary>Nothing can be bought for a companion, so the place of the prices is free.</summary>
    private void ShowFamily()
    {
        family.Clear();
        if (IsCompanion) family.Add(new FamilyPicture(Family(unitInfoData.Id).Select(static id => Units[id]), 1.7f).Filling());
    }

    /// <summary>
    /// Follows linked from the given unit until it comes round again: HAMSTER yields HAMSTER,
    /// WINDUP_BOT, COPPER_BOT. The links must form a closed ring through the starting unit, or the
    /// walk would throw on a missing key or never end.
    /// </summary>
    private static IEnumerable<int> Family(int inUnitId)
    {
        int id = inUnitId;
        do yield return id;
        while ((id = linked[id]) != inUnitId);
    }

    private void ShowPrices()
    {
        var now = UnitProgress.Of(unitInfoData);
        bool canPay = currentTabType != eUnitInfoTabType.RECIPE && !IsCompanion;
        // Ownership decides between buying and upgrading, so these two are never seen together.
        buyButton.IsActive = canPay && !now.IsOwned;
        upgradeButton.IsActive = canPay && now.IsOwned && !now.IsHighest;
        upgradeMaxButton.IsActive = currentTabType != eUnitInfoTabType.RECIPE && now.IsHighest;
        var purse = Hub.Assets.Data.AssetData;
        buyButton.SetPrices((Icons.Diamond, GameControl.GameSetting.UnitBuyCost, purse.Cash));
        // The second price is paid in myth stones for a myth and in the unit's own copies
        // otherwise. Prices are set on hidden buttons too, which does no harm.
        upgradeButton.SetPrices((Icons.Gold, now.Gold, purse.Gold), (now.IsMyth ? Icons.MythStone : Icons.Units, now.Needed, now.Held));
    }

    private Column Stats()
    {
        var now = UnitProgress.Of(unitInfoData);
        // Levels gained beyond the first. A unit not owned has level 0 and counts as level 1, so
        // it shows its base values.
        int grown = Math.Max(1, now.Level) - 1;
        // The gain per level is a share of the base value and doesn't compound: with a base of
        // 1000 and a gain of 50, level 4 shows 1000 + 3 * 50 = 1150.
        int health = Ratio.Share(unitInfoData.HpValue, unitInfoData.HpUpgradePerValue), attack = Ratio.Share(unitInfoData.AtkValue, unitInfoData.AtkUpgradePerValue);
        // The gain of the next level is shown only where there is one to reach; otherwise 0 is
        // passed.
        bool isGrowing = now.IsOwned && !now.IsHighest;
        return new Column(gap: 12)
        {
            Line(Stat(Icons.Heart, Texts.CommonStatHealth, $"{unitInfoData.HpValue + grown * health:N0}", isGrowing ? health : 0),
                Stat(Icons.Sword, Texts.CommonStatAttack, $"{unitInfoData.AtkValue + grown * attack:N0}", isGrowing ? attack : 0)),
            Line(Stat(Icons.SkillPoint, Texts.CommonStatSkillPoints, $"{unitInfoData.SpValue}"), Stat(Icons.Speed, Texts.CommonStatAttackSpeed, Decimal(unitInfoData.AtkSpeed))),
            Line(Stat(Icons.Range, Texts.CommonStatRange, Decimal(unitInfoData.AtkRange + 1)), Stat(Icons.GearBoots, Texts.CommonStatWalkingSpeed, Decimal(unitInfoData.MoveSpeed))),
            Stat(Icons.Target, Texts.CommonStatTarget, Texts.Of($"common_{16 + unitInfoData.TargetType}"), isSentence: true),
        }.Filling();

        static Row Line(UnitStatItem inLeft, UnitStatItem inRight) => new Row(gap: 8) { inLeft.Growing(), inRight.Growing() }.Anchored(eAlign.Fill, eAlign.Start);
        static string Decimal(float inValue) => StringUtil.ParsingNumberToDecimal2(inValue);
    }

    private static UnitStatItem Stat(string inIcon, string inLabel, string inValue, int inAdded = 0, bool isSentence = false)
    {
        var row = new UnitStatItem(inIcon, inLabel, isSentence);
        row.SetStatView(inValue, inAdded);
        return row;
    }

    private Overlay Abilities()
    {
        int level = UnitProgress.Of(unitInfoData).Level;
        // Locked abilities are listed as well, in the order in which they open. One with
        // UnlockLevel 3 is open from level 3 on.
        var list = new ScrollView { new Column(gap: 8) { Skills.OrderBy(static skill => skill.UnlockLevel).Select(skill => new UnitAbilityItem(skill, level >= skill.UnlockLevel)) } };
        return ScrollEdge.Of(list, Shade.Paper.Bottom, 40).Filling();
    }

    private Widget Recipe()
    {
        // Rows not in use are passed over, and the first one that yields this unit counts.
        var recipe = TableLoader.Table.UnitCombinationInfo.Values.FirstOrDefault(row => row.isUse && row.ResultUnitId == unitInfoData.Id);
        // The pattern fails for a missing row, a null array and an empty one alike. The log tells
        // the first from the others, and the tab stays empty instead of throwing.
        if (recipe is not { CombinationUnitIds.Length: > 0 })
        {
            Log.Error(recipe == null ? $"{unitInfoData.Id}에 해당하는 Id가 UnitCombinationInfo에 없었습니다" : $"{unitInfoData.Id}에 해당하는 UnitCombinationInfo 테이블에 재료 Id가 없었습니다");
            return new Widget();
        }
        var row = new Row(gap: 24).Anchored(eAlign.Center, eAlign.Start, 0, 20);
        foreach (int material in recipe.CombinationUnitIds)
        {
            // A plus goes before each material but the first, so three materials get two.
            if (row.Children.Count > 0) row.Add(new Image(Icons.Plus, 56));
            row.Add(new RecipeMaterial(Units[material]));
        }
        var result = new FigureStand(unitInfoData.ResId, unitInfoData.Grade, 1.7f).Anchored(eAlign.Center, eAlign.Start, 0, 460);
        return new Overlay(align: eAlign.Start)
        {
            new Rays(560, Colors.Gold.At(0.3f)).Anchored(eAlign.Center, eAlign.Start, 0, 290),
            new Image(Icons.Arrow, 108) { Rotation = 90 }.Anchored(eAlign.Center, eAlign.Start, 0, 332),
            row,
            result,
        }.At(0, 0, 976, 740);
    }

    /// <summary>
    /// A unit without an entry in the sheet has an empty list, so callers need no null check.
    /// </summary>
    private IReadOnlyList<UnitAbilitySet> Skills => GameControl.LocalSheet.UnitAbility.UnitAbilityDic.GetValueOrDefault(unitInfoData.Id) ?? [];

    private void ShowSkills()
    {
        // Skills with a ResId below this get no button here: 9999 is left out, 10000 is in. The
        // abilities tab lists them all the same.
        const int LEAST_ICON = 10000;
        int level = UnitProgress.Of(unitInfoData).Level;
        icons.Clear();
        // IsChosen can be set only at creation, so each change of choice builds all buttons anew.
        icons.Add(Skills.Where(static skill => skill.ResId >= LEAST_ICON)
            .Select(skill => new SkillButton(skill, level >= skill.UnlockLevel) { IsChosen = skill == chosenSkill, OnClick = () => OnTouchAbility(skill) }));
        icons.IsActive = !IsCompanion;
        description.SetUI(unitInfoData, chosenSkill, IsCompanion);
    }

    private void OnTouchAbility(UnitAbilitySet? inSkill)
    {
        chosenSkill = inSkill;
        // On the recipe tab the row is hidden, and remembering the choice is enough; ShowTab draws
        // it when the row returns.
        if (skills.IsLive) ShowSkills();
    }

    /// <summary>The next touch anywhere else closes what was told of a skill.</summary>
    private void ForgetSkill(Widget? inTouched)
    {
        // A press on a skill button is left to its own click, which picks that skill; forgetting
        // here would rebuild the buttons under the finger. A press that hit no widget is null and
        // counts as elsewhere.
        if (chosenSkill != null && inTouched is not SkillButton) OnTouchAbility(null);
    }
}
