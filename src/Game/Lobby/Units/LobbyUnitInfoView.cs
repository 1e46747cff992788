using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>Everything about one unit: its values, abilities and recipe, and the way to its next level.</summary>
public sealed partial class LobbyUnitInfoView : Node
{
    private const float ENTRANCE = 240;
    private const int STAT = 0, ABILITY = 1, RECIPE = 2;

    /// <summary>Those who fight together, each with the next one to show.</summary>
    private static readonly Dictionary<int, int> linked = new() { [101101] = 102101, [102101] = 105201, [105201] = 101101, [101102] = 105210, [105210] = 101102 };

    private readonly LobbyUIUnit parentView;
    private readonly Overlay stage = new(align: eAlign.Start), tabs = new(), page = new(align: eAlign.Start), tags = new(align: eAlign.End);
    private readonly Image moon = new(Icons.Grade(1), 84);
    private readonly Label grade = new("", Lettering.Small, eTextAlign.Left), name = new("", Lettering.Name, eTextAlign.Left), level = new(Lettering.Name.In(Colors.GoldText));
    private readonly Row icons = new(gap: 16), skills;
    private readonly Overlay family = new();
    private readonly UnitExpGaugeView gauge = new(height: 44);
    private readonly SkillDescriptionView description = new();
    private readonly PortraitFrame summoner = new("101101", 108);
    private readonly PriceButton buy, levelUp;
    private readonly Panel highest;
    private readonly CounterPill gold = new CounterPill(Icons.Gold, height: 64) { Width = 250 }.Counting(eAssetType.GOLD),
        cash = new CounterPill(Icons.Diamond, height: 64) { Width = 210 }.Counting(eAssetType.CASH),
        stones = new CounterPill(Icons.MythStone, height: 64) { Width = 210 }.Counting(eAssetType.MYTH_STONE);

    private UnitInfo unit = new();
    private int currentTab;
    private UnitAbilitySet? chosenSkill;

    public LobbyUnitInfoView(LobbyUIUnit parentView)
    {
        this.parentView = parentView;
        IsActive = false;
        Add(new ScreenBox(align: eAlign.Start)
        {
            gold.At(24, 44), cash.At(290, 44), stones.At(516, 44),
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
            (skills = new Row(gap: 24) { icons, description.Growing() }).At(52, 1490, 976, 144),
            family.At(52, 1602, 976, 254),
            (buy = new PriceButton(eButtonKind.Sun, Texts.CommonBuy, "Buy") { OnClick = OnTouchUnitBuy }).At(52, 1666, 976, 190),
            (levelUp = new PriceButton(eButtonKind.Mint, Texts.LobbyLevelUp, "Level up") { OnClick = OnTouchUpgrade }).At(52, 1666, 976, 190),
            (highest = new Panel(static size => new BoxPaint(size, 58, Shade.Brass, Colors.Ink, 5)) { new Label(Texts.HighestLevel, Lettering.Title) }).At(52, 1666, 976, 182),
        });
        summoner.Name = "Summoner";
        summoner.OnClick = () => OpenInfoView(Units[linked[unit.Id]]);
    }

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    private static IReadOnlyDictionary<int, UnitInfo> Units => GameControl.LocalSheet.UnitInfo.UnitDic;

    /// <summary>They come and grow with a myth, not by themselves.</summary>
    private bool IsCompanion => linked.ContainsKey(unit.Id) && unit.Grade < UnitGrowth.MYTH_GRADE;

    /// <param name="inStep">The side it comes from: 1 for the next one, -1 for the one before.</param>
    public void OpenInfoView(UnitInfo inUnit, int inStep = 0)
    {
        bool isOther = inUnit != unit;
        unit = inUnit;
        if (isOther)
        {
            chosenSkill = null;
            stage.Clear();
            var figure = UnitStage.Place(stage, unit, y: 712, scale: 3.1f);
            figure.Over(Motion.Normal).ScaleFrom(0.86f, Ease.Back).MoveFrom(figure.Position + new Vector2(ENTRANCE * inStep, 0));
        }
        moon.Source = Icons.Grade(unit.Grade);
        (grade.Text, grade.Color) = (Texts.Grade(unit.Grade), Shade.Grade(unit.Grade).Top);
        name.Text = Texts.Of(GameUtil.GetLocalizationKeyUnitName(unit.Id));
        tags.Clear();
        tags.Add(new Row(gap: 10) { unit.UnitType.Select(static type => new UnitTypeTag(type, height: 60)) }.Anchored(eAlign.End, eAlign.Center));
        level.Text = $"Lv.{UnitProgress.Of(unit).Level}";
        (gauge.Unit, gauge.IsActive) = (unit, !IsCompanion);
        if (linked.TryGetValue(unit.Id, out int next)) summoner.Figure = Units[next].ResId;
        ShowTabs();
        ShowTab(currentTab);
    }

    protected override void OnShow() => Input.Pressed += ForgetSkill;

    protected override void OnHide() => Input.Pressed -= ForgetSkill;

    private ArrowButton Neighbour(int inStep) => new(inStep) { OnClick = () => OpenInfoView(parentView.GetUpdateSelectUnitItem(inStep), inStep) };

    /// <summary>A tab stays open from unit to unit as long as they have it.</summary>
    private void ShowTabs()
    {
        if (unit.Grade < UnitGrowth.MYTH_GRADE && currentTab == RECIPE || IsCompanion) currentTab = STAT;
        string[] titles = IsCompanion ? [Texts.LobbyUnitStats]
            : unit.Grade < UnitGrowth.MYTH_GRADE ? [Texts.LobbyUnitStats, Texts.LobbyUnitSkills]
            : [Texts.LobbyUnitStats, Texts.LobbyUnitSkills, Texts.LobbyUnitRecipe];
        tabs.Clear();
        tabs.Add(new Tabs(titles, isOnPaper: true) { Chosen = currentTab, OnChoose = ShowTab }.Filling());
    }

    private void ShowTab(int inTab)
    {
        currentTab = inTab;
        page.Clear();
        page.Add(inTab switch { STAT => Stats(), ABILITY => Abilities(), _ => Recipe() });
        skills.IsActive = inTab != RECIPE;
        skills.Height = IsCompanion ? 100 : 144;
        ShowFamily();
        ShowSkills();
        summoner.IsActive = inTab == STAT && linked.ContainsKey(unit.Id);
        ShowPrices();
    }

    /// <summary>Nothing can be bought for a companion, so the place of the prices is free.</summary>
    private void ShowFamily()
    {
        family.Clear();
        if (IsCompanion) family.Add(new FamilyPicture(Family(unit.Id).Select(static id => Units[id]), 1.7f).Filling());
    }

    private static IEnumerable<int> Family(int inUnitId)
    {
        int id = inUnitId;
        do yield return id;
        while ((id = linked[id]) != inUnitId);
    }

    private void ShowPrices()
    {
        var now = UnitProgress.Of(unit);
        bool canPay = currentTab != RECIPE && !IsCompanion;
        buy.IsActive = canPay && !now.IsOwned;
        levelUp.IsActive = canPay && now.IsOwned && !now.IsHighest;
        highest.IsActive = currentTab != RECIPE && now.IsHighest;
        var purse = Hub.Assets.Data.AssetData;
        buy.SetPrices((Icons.Diamond, GameControl.GameSetting.UnitBuyCost, purse.Cash));
        levelUp.SetPrices((Icons.Gold, now.Gold, purse.Gold), (now.IsMyth ? Icons.MythStone : Icons.Units, now.Needed, now.Held));
    }

    private Column Stats()
    {
        var now = UnitProgress.Of(unit);
        int grown = Math.Max(1, now.Level) - 1;
        int health = Ratio.Share(unit.HpValue, unit.HpUpgradePerValue), attack = Ratio.Share(unit.AtkValue, unit.AtkUpgradePerValue);
        bool isGrowing = now.IsOwned && !now.IsHighest;
        return new Column(gap: 12)
        {
            Line(Stat(Icons.Heart, Texts.CommonStatHealth, $"{unit.HpValue + grown * health:N0}", isGrowing ? health : 0),
                Stat(Icons.Sword, Texts.CommonStatAttack, $"{unit.AtkValue + grown * attack:N0}", isGrowing ? attack : 0)),
            Line(Stat(Icons.SkillPoint, Texts.CommonStatSkillPoints, $"{unit.SpValue}"), Stat(Icons.Speed, Texts.CommonStatAttackSpeed, Decimal(unit.AtkSpeed))),
            Line(Stat(Icons.Range, Texts.CommonStatRange, Decimal(unit.AtkRange + 1)), Stat(Icons.GearBoots, Texts.CommonStatWalkingSpeed, Decimal(unit.MoveSpeed))),
            Stat(Icons.Target, Texts.CommonStatTarget, Texts.Of($"common_{16 + unit.TargetType}"), isSentence: true),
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

    private ScrollView Abilities()
    {
        int level = UnitProgress.Of(unit).Level;
        return new ScrollView { new Column(gap: 12) { Skills.Select(skill => new UnitAbilityItem(skill, level >= skill.UnlockLevel)) } }.Filling();
    }

    private Widget Recipe()
    {
        var recipe = TableLoader.Table.UnitCombinationInfo.Values.FirstOrDefault(row => row.isUse && row.ResultUnitId == unit.Id);
        if (recipe is not { CombinationUnitIds.Length: > 0 })
        {
            Log.Error($"{unit.Id}에 해당하는 UnitCombinationInfo 테이블에 재료 Id가 없었습니다");
            return new Widget();
        }
        var row = new Row(gap: 24).Anchored(eAlign.Center, eAlign.Start, 0, 20);
        foreach (int material in recipe.CombinationUnitIds)
        {
            if (row.Children.Count > 0) row.Add(new Image(Icons.Plus, 56));
            row.Add(new RecipeMaterial(Units[material]));
        }
        var result = new FigureStand(unit.ResId, unit.Grade, 1.7f).Anchored(eAlign.Center, eAlign.Start, 0, 460);
        return new Overlay(align: eAlign.Start)
        {
            new Rays(560, Colors.Gold.At(0.3f)).Anchored(eAlign.Center, eAlign.Start, 0, 290),
            new Image(Icons.Arrow, 108) { Rotation = 90 }.Anchored(eAlign.Center, eAlign.Start, 0, 332),
            row,
            result,
        }.At(0, 0, 976, 740);
    }

    private IReadOnlyList<UnitAbilitySet> Skills => GameControl.LocalSheet.UnitAbility.UnitAbilityDic.GetValueOrDefault(unit.Id) ?? [];

    private void ShowSkills()
    {
        const int LEAST_ICON = 10000;
        int level = UnitProgress.Of(unit).Level;
        icons.Clear();
        icons.Add(Skills.Where(static skill => skill.ResId >= LEAST_ICON)
            .Select(skill => new SkillButton(skill, level >= skill.UnlockLevel) { IsChosen = skill == chosenSkill, OnClick = () => Choose(skill) }));
        icons.IsActive = !IsCompanion;
        description.Show(unit, chosenSkill, IsCompanion);
    }

    private void Choose(UnitAbilitySet? inSkill)
    {
        chosenSkill = inSkill;
        if (skills.IsLive) ShowSkills();
    }

    /// <summary>The next touch anywhere else closes what was told of a skill.</summary>
    private void ForgetSkill(Widget? inTouched)
    {
        if (chosenSkill != null && inTouched is not SkillButton) Choose(null);
    }
}
