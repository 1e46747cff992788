/*
 * Builds a card with a framed portrait, a name and something about the monster. Two public
 * constructors, one for a single monster's description and one for a group's health and attack,
 * prepare that last part and hand it to the private one, which lays out the card and chooses its
 * colour by id.
 */
using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>A monster to beware of, and what helps against it.</summary>
public sealed class EnemyInfoListItem : Row
{
    /// <summary>The thousands of the ids of ordinary monsters; bosses and golems have higher ones.</summary>
    private const int ORDINARY = 201;

    private static readonly Shade great = Shade.Of(0x8A2E5A, 0x4A1D44);

    private readonly bool isGreat;

    /// <summary>
    /// The text wraps at 710, which fits the card: 26 + 202 + 32 + 710 = 970 of 1024, with the
    /// right padding still free.
    /// </summary>
    public EnemyInfoListItem(MonsterInfo inMonster)
        : this(inMonster.Id, "", new Label(Texts.Of(GameUtil.GetLocalizationKeyMonsterInGameDesc(inMonster.Id)), Lettering.Sentence.At(34), eTextAlign.Left, eTextFit.Wrap) { Width = 710 }) { }

    /// <summary>Some of an ordinary kind, with what each of them brings.</summary>
    public EnemyInfoListItem(IReadOnlyList<UnitBase> inAlike) : this(inAlike[0].UnitId, $" x{inAlike.Count}", new Row(gap: 16, pack: eAlign.Start)
    {
        Value(Icons.Heart, inAlike[0].statData.HpValue), Value(Icons.Sword, inAlike[0].statData.AttackValue),
    }) { }

    private EnemyInfoListItem(int inId, string inCount, Widget inAbout) : base(gap: 32, padding: 26, align: eAlign.Start, pack: eAlign.Start)
    {
        // Whole division drops the last three digits: 201999 gives 201 and stays ordinary, 202000
        // gives 202 and counts as great.
        isGreat = inId / 1000 > ORDINARY;
        this.Sized(1024, 256);
        Add(new Window(Pictures.Get("figures/" + BattleManager.Instance.Templates.FigureOf(inId))), new Column(gap: 10, align: eAlign.Start)
        {
            new Label(Texts.Of(GameUtil.GetLocalizationKeyMonsterName(inId)) + inCount, Lettering.Name, eTextAlign.Left),
            inAbout,
        });
    }

    /// <summary>
    /// Takes the value of one monster; the group's card reads it from the first and shows the
    /// number of them beside the name, so the list must be neither empty nor mixed.
    /// </summary>
    private static Chip Value(string inIcon, int inValue) =>
        new(StringUtil.ParsingNumberToString(inValue), inIcon, Colors.Ink.At(0.6f), Lettering.Counter.At(36), 72);

    protected override void OnDraw(Painter inPainter) =>
        new BoxPaint(Size, 44, isGreat ? great : Shade.Panel, Colors.Ink, 6, Colors.PlumRim.At(0.45f), RimInset: 7, Shadow: 10).DrawWith(inPainter);

    private sealed class Window : Widget
    {
        private readonly MonsterPortrait portrait;

        public Window(Picture inFigure)
        {
            this.Sized(202, 202);
            portrait = new MonsterPortrait(inFigure, new Vector2(202), 42);
        }

        protected override void OnDraw(Painter inPainter)
        {
            // The frame goes first, as the portrait has the same 202 square and is drawn onto it.
            new BoxPaint(Size, 44, Shade.Of(0x8A5090, 0x5A2F6A), Colors.Ink, 5, Shadow: 4).DrawWith(inPainter);
            portrait.DrawWith(inPainter);
        }
    }
}
