/*
 * Lets one put together a Match and hands it to start. The kinds are made once, in the order of
 * the tabs, but their cells are lazy queries, so each ShowChoice builds new widgets from the match
 * as it is then. Fighters enter a team through Join and appear in the upper grids; cards, items
 * and the like are toggled by Thing. After a change of the teams ShowChosen must run, and after
 * match is replaced ShowChoice too, or the screen shows what was before.
 */
namespace Fair.Gallery.Fights;

/// <summary>Chooses who fights whom, and with what: a press adds, a press on what was chosen takes away.</summary>
public sealed class LineUp : ScreenBox
{
    private const int MOST = 66;
    private const float CELL = 116;

    /// <summary>
    /// levelAt is an index into this; it begins at 4, which is level 10.
    /// </summary>
    private static readonly int[] levels = [1, 3, 5, 8, 10, 12, 15, 20, 30, 50, 80, 120, 200, 300];

    private readonly BattleManager battle;
    private readonly Kind[] kinds;
    private readonly Action<Match> start;
    private readonly Widget chosenOurs = new Grid(10, 4), chosenTheirs = new Grid(10, 4);
    private readonly ScrollView choice = new();
    private readonly Label level = new(Lettering.Button);
    private readonly Tabs tabs;
    private Match match;
    private int levelAt = 4;

    /// <summary>
    /// Works on a copy, so that choosing does not change the match it was opened with.
    /// </summary>
    public LineUp(BattleManager inBattle, Match inMatch, Action<Match> inStart)
    {
        (battle, match, start) = (inBattle, inMatch.Copy(), inStart);
        // Must come before the tabs, which take their titles from it, and before ShowChoice, which
        // looks up a kind by the chosen tab.
        kinds = MakeKinds();
        tabs = new Tabs([.. kinds.Select(static kind => kind.Title)]) { OnChoose = _ => ShowChoice() };
        Add(new Dimming());
        Add(Panel.Plum(new Sides(24, 24)).Sized(1040, 1780).With(new Column(gap: 14, align: eAlign.Fill)
        {
            new Label(Words.Say("Who fights whom?", "누가 싸울까요?", "だれとだれが戦う？", "谁和谁打？", "誰和誰打？"), Lettering.Name),
            new ScrollView { new Overlay(align: eAlign.Start) { chosenOurs } }.Sized(988, 196),
            new ScrollView { new Overlay(align: eAlign.Start) { chosenTheirs } }.Sized(988, 196),
            new Row(gap: Space.M)
            {
                new FairButton(eButtonKind.Cream, "-") { Name = "Weaker", OnClick = () => SetLevel(levelAt - 1) }.Sized(96, 80),
                level.Sized(260, 80),
                new FairButton(eButtonKind.Cream, "+") { Name = "Stronger", OnClick = () => SetLevel(levelAt + 1) }.Sized(96, 80),
                new FairButton(eButtonKind.Coral, Words.Say("Clear", "비우기", "空にする", "清空", "清空")) { Name = "Clear", OnClick = Empty }.Sized(230, 92),
                new FairButton(eButtonKind.Mint, Words.Say("Fight!", "싸움!", "勝負！", "开打！", "開打！")) { Name = "Fight!", OnClick = Begin }.Sized(260, 92),
            },
            tabs,
            choice.Growing(),
        }.Filling()));
        SetLevel(levelAt);
        ShowChosen();
        ShowChoice();
    }

    /// <summary>
    /// Titles and scene names are fixed here, in the language of this moment, while the widgets
    /// wait until they are shown. The handlers of the fighters read the match field when pressed,
    /// so they still reach the right lists after Empty has replaced it.
    /// </summary>
    private Kind[] MakeKinds() =>
    [
        new(Words.Say("Scenes", "장면", "場面", "场景", "場景"), Matches.All.Select(one => Button(one.Name, () => start(one.Copy()))), 2),
        new(Words.Say("Ours", "우리", "味方", "我方", "我方"), battle.LocalSheet.UnitInfo.UnitDic.Values.Select(row => Fighter(row.Id, row.Grade, () => Join(match.Ours, row.Id)))),
        new(Words.Say("Theirs", "상대", "相手", "对方", "對方"), battle.LocalSheet.MonsterInfo.MonsterDic.Values.Select(row => Fighter(row.Id, 0, () => Join(match.Theirs, row.Id)))),
        new(Words.Say("Cards", "카드", "カード", "卡牌", "卡牌"), battle.Table.BattleUpgradeInfo.Values.Where(static card => card.UpgradeType is 1 or 5)
            .Select(card => Thing("cards", card.Id, card.Grade, match => match.Cards))),
        new(Words.Say("Items", "장비", "装備", "装备", "裝備"), battle.Table.BattleEquipInfo.Values.Where(static item => item.Id < 3000)
            .Select(item => Thing("equipment", item.Id, item.Id < 2000 ? 1 : 4, match => match.Items))),
        new(Words.Say("Relics", "유물", "遺物", "遗物", "遺物"), battle.Table.ArtifactInfo.Values.Select(relic => Thing("artifacts", relic.Id, 2, match => match.Artifacts))),
        new(Words.Say("Rules", "규칙", "ルール", "规则", "規則"), battle.Table.BattleEffectInfo.Values.Select(rule => Thing("modifiers", rule.Id, 3, match => match.Modifiers))),
    ];

    private void Join(List<(int, int)> inTeam, int inId)
    {
        // A press on a full team does nothing. The same id may join more than once.
        if (inTeam.Count >= MOST) return;
        // The level is fixed on joining; changing it later touches only those who join after.
        inTeam.Add((inId, levels[levelAt]));
        ShowChosen();
    }

    private void Begin()
    {
        // Both sides need at least one fighter. The new record keeps the seed and shares the lists
        // instead of copying them.
        if (match.Ours.Count > 0 && match.Theirs.Count > 0) start(match with { Name = Words.Say("Your own", "나의 싸움", "自分の勝負", "自定义", "自訂") });
    }

    private void Empty()
    {
        // Keeps only the name: the lists are new and the seed is 1 again.
        match = new Match(match.Name);
        ShowChosen();
        ShowChoice();
    }

    private void SetLevel(int inAt)
    {
        // Pressing past either end stays there: -1 becomes 0, level 1, and 14 becomes 13, level
        // 300.
        levelAt = Math.Clamp(inAt, 0, levels.Length - 1);
        level.Text = Words.Say("Level ", "레벨 ", "レベル", "等级", "等級") + levels[levelAt];
    }

    private void ShowChosen()
    {
        Fill(chosenOurs, match.Ours);
        Fill(chosenTheirs, match.Theirs);

        void Fill(Widget inGrid, List<(int Id, int Level)> inTeam)
        {
            inGrid.Clear();
            foreach (var one in inTeam)
            {
                inGrid.Add(new Cell(FigureOf(one.Id), 0, 92, $"{one.Level}")
                {
                    OnClick = () =>
                    {
                        // Takes out the first pair with the same id and level, so of twins just
                        // one leaves.
                        inTeam.Remove(one);
                        ShowChosen();
                    },
                });
            }
        }
    }

    private void ShowChoice()
    {
        choice.Clear();
        var kind = kinds[tabs.Chosen];
        var grid = new Grid(kind.Columns, 8);
        foreach (var cell in kind.Cells) grid.Add(cell);
        choice.Add(grid);
        choice.Offset = 0;
    }

    private static Widget Button(string inName, Action inClick) => new FairButton(eButtonKind.Lilac, inName, style: Lettering.Small) { OnClick = inClick }.Sized(480, 92);

    private Widget Fighter(int inId, int inGrade, Action inClick) => new Cell(FigureOf(inId), inGrade, CELL) { Name = $"{inId}", OnClick = inClick };

    private Widget Thing(string inFolder, int inId, int inGrade, Func<Match, List<int>> inChosen)
    {
        var cell = new Cell($"icons/{inFolder}/{inId}", inGrade, CELL) { Name = $"{inId}", IsSelected = inChosen(match).Contains(inId) };
        cell.OnClick = () =>
        {
            // Asks for the list at the press, not when the cell was made. An absent id is added, a
            // present one removed; then the mark follows the list itself.
            var chosen = inChosen(match);
            if (!chosen.Remove(inId)) chosen.Add(inId);
            cell.IsSelected = chosen.Contains(inId);
        };
        return cell;
    }

    /// <summary>
    /// Makes a whole unit just to read the name of its picture, so each id needs a template of its
    /// own.
    /// </summary>
    private string FigureOf(int inId) => "figures/" + ((UnitBase)battle.Templates.Find($"Unit_{inId}")!.Make()).unitGO.Picture;

    /// <summary>
    /// Eight cells of 116 take 928 across, two scene buttons of 480 take 960.
    /// </summary>
    private sealed record Kind(string Title, IEnumerable<Widget> Cells, int Columns = 8);

    /// <summary>A small picture in a box, with a number at its lower edge.</summary>
    private sealed class Cell : Button
    {
        private readonly Picture picture;
        private readonly int grade;

        public Cell(string inPicture, int inGrade, float inSize, string? inNumber = null)
        {
            (picture, grade) = (Pictures.Get(inPicture), inGrade);
            this.Sized(inSize, inSize);
            if (inNumber != null) Add(new Label(inNumber, Lettering.Tiny).Anchored(eAlign.End, eAlign.End, -6, -2));
        }

        public bool IsSelected { get; set; }

        protected override void OnDraw(Painter inPainter)
        {
            // Grade 0 stands for having none, as with the monsters and the fighters already
            // chosen.
            var face = grade == 0 ? Shade.Portrait : Shade.Grade(grade);
            new BoxPaint(Size, 18, face, IsSelected || State == eButtonState.Hovered ? Colors.Glow : Colors.Ink, IsSelected ? 8 : 5).DrawWith(inPainter);
            var drawn = picture.Size;
            // The longer side fills the cell less 16: a picture of 200 by 100 in a cell of 116 is
            // halved, and its corner lands at 8, 33.
            float scale = (Size.X - 16) / MathF.Max(drawn.X, drawn.Y);
            var corner = (Size - drawn * scale) / 2;
            inPainter.DrawPicture(picture, SkiaSharp.SKRect.Create(corner.X, corner.Y, drawn.X * scale, drawn.Y * scale));
        }
    }
}
